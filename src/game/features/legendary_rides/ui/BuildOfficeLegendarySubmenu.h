#pragma once

#include "game/park/ui/build_office/IBuildOfficeMenuUIService.h"
#include "game/ui/widgets/base/SubMenuView.h"

namespace game {

/// The build office's page of the token rides and their slots.
class BuildOfficeLegendarySubmenu : public SubMenuView<IBuildOfficeLegendarySubmenuUIModel> {
public:
    void PlayAssignedFX(const std::string& slotId);
};

} // namespace game
