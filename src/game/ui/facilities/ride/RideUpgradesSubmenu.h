#pragma once

#include "game/Game.h"

namespace game::ui {

/// The page of a ride's sheet on which its upgrades are bought.
class RideUpgradesSubmenu : public Component {
public:
    bool IsVisible() const;
    void RefreshUpgrades();
    void PlayManagerUpgradeAnimation();
};

} // namespace game::ui
