#pragma once

#include "game/ui/menus/MarketMenu.h"

namespace game {

/// The machine that turns tickets into managers' figures.
class GachaponMenu : public MarketMenu {
public:
    /// Where tickets land.
    Node& GachaponTicketsTarget() const { return *_gachaponTicketsTarget; }

private:
    Ref<Node> _gachaponTicketsTarget;
};

} // namespace game
