#pragma once

#include "game/ui/menus/MarketMenu.h"

namespace game {

/// The menu from which a minigame is entered.
class MinigameMenu : public MarketMenu {
public:
    void RefreshTickets();

    // Where rewards land.
    Node& GeneralTicketsTarget() const { return *_generalTicketsTarget; }
    Node& SpecificTicketsTarget() const { return *_specificTicketsTarget; }

private:
    Ref<Node> _generalTicketsTarget;
    Ref<Node> _specificTicketsTarget;
};

} // namespace game
