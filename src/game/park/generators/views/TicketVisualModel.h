#pragma once

#include "game/Game.h"

namespace engine {
class BoxCollider;
}

namespace game {

/// A row of ticket counters in a template, and the area in which visitors wait for one.
class TicketVisualModel : public Component {
public:
    static void Describe(Type<TicketVisualModel>& type);

    /// Takes the container's children as the counters. False when it has none.
    bool HasCheckouts(const Node& container);
    /// Empty when there is no such counter.
    Ref<Node> GetCheckoutPoint(int index) const;

    Ref<BoxCollider> checkoutWaitZone;
    Ref<Node> checkoutsContainer;
    List<Ref<Node>> checkoutsPoints;
};

} // namespace game
