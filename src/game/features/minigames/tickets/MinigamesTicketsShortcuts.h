#pragma once

#include "game/Game.h"

namespace game {

class IMinigamesTicketsService;

/// A developer's handles on the arcade's tickets.
class MinigamesTicketsShortcuts : public Component {
public:
    static void Describe(Type<MinigamesTicketsShortcuts>& type);

    void PrintTickets();
    void AddTickets();
    void SpendTickets();

private:
    Inject<IMinigamesTicketsService> _ticketsService;
    int tickets = 1;
};

} // namespace game
