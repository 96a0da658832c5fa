#pragma once

#include "game/ui/core/menus/MarketMenu.h"

namespace game::ui {

class RideUpgradesSubmenu;

/// The sheet of a ride.
class RideMenu : public MarketMenu {
public:
    /// Empty until it has been given a ride.
    std::string RideId() const;
    RideUpgradesSubmenu& UpgradesSubmenu() const { return *_upgradesSubmenu; }

private:
    Ref<RideUpgradesSubmenu> _upgradesSubmenu;
};

} // namespace game::ui
