#pragma once

#include "game/ui/core/menus/MarketMenu.h"

namespace game::ui {

/// The machine that turns tickets into managers' figures.
class GachaponMenu : public MarketMenu {
public:
    /// Where tickets land.
    Node& GachaponTicketsTarget() const { return *_gachaponTicketsTarget; }

private:
    Ref<Node> _gachaponTicketsTarget;
};

} // namespace game::ui
