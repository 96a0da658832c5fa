#pragma once

#include "game/ui/core/menus/MarketMenu.h"

namespace game::ui {

/// The menu in which rides are built and token rides are placed.
class BuildOfficeMenu : public MarketMenu {
public:
    void PlayAssignedLegendaryRideFX(const std::string& slotId);
};

} // namespace game::ui
