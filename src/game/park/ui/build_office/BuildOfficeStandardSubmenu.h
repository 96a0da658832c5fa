#pragma once

#include "game/park/ui/build_office/IBuildOfficeMenuUIService.h"
#include "game/ui/widgets/base/SubMenuView.h"

namespace game {

class OfficeManagerBuildingsTab;

/// The build office's page of the island's rides, which is the office's buildings tab.
class BuildOfficeStandardSubmenu : public SubMenuView<IBuildOfficeStandardSubmenuUIModel> {
public:
    static void Describe(Type<BuildOfficeStandardSubmenu>& type);

protected:
    void InitializeInternal() override;
    void DisposeInternal() override;
    void PreShow() override;
    void RefreshInternal() override;
    void TickInternal(float deltaTime) override;

private:
    Ref<OfficeManagerBuildingsTab> _officeManagerBuildingsTab;
};

} // namespace game
