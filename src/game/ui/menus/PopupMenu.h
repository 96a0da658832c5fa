#pragma once

#include "game/ui/menus/MarketMenu.h"

namespace game {

/// A menu that leaves the park in view and covers the header. It lives on the same stack as the others.
class PopupMenu : public MarketMenu {
public:
    bool HideCameraOnShow() const override { return false; }

protected:
    void PreHide() override;
};

} // namespace game
