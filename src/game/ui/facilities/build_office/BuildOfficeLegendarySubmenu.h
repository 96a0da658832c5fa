#pragma once

#include "game/ui/facilities/build_office/IBuildOfficeMenuUIService.h"
#include "game/ui/widgets/base/SubMenuView.h"

namespace game::ui {

/// The build office's page of the token rides and their slots.
class BuildOfficeLegendarySubmenu : public SubMenuView<IBuildOfficeLegendarySubmenuUIModel> {
public:
    void PlayAssignedFX(const std::string& slotId);
};

} // namespace game::ui
