#pragma once

#include "game/Game.h"

namespace game {

/// One layout of a building's queue. A template has one for each look that queue levels bring.
class GeneratorQueueVisualModel : public Component {
public:
    static void Describe(Type<GeneratorQueueVisualModel>& type);

    /// Takes the points from their container, and finds the child "TicketPosition".
    void RefreshReferences();

    Ref<Node> queueContainer;
    List<Ref<Node>> queuePoints; ///< The corners of the line, from its front.
    Ref<Node> ticketPosition;
    Ref<Node> leaveCabinPosition;
};

} // namespace game
