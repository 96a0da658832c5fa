#include "game/park/ui/toilet/ToiletMenu.h"

#include "game/park/market/MarketSystem.h"
#include "game/park/ui/toilet/IToiletMenuUIService.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/submenus/SubMenusController.h"
#include "game/ui/widgets/bars/ProgressBarWidget.h"

namespace game {

/// The page on which stalls and levels are bought.
class ToiletUpgradesSubMenu : public UpgradesPage<IToiletUpgradesSubMenuModel, ProgressBarLabelWidget> {
public:
    static void Describe(Type<ToiletUpgradesSubMenu>& type) { INJECT(_toiletMenuUIService); }

    void OnUpgradeButtonClicked(const std::string& generatorId, const std::string& upgrade) override {
        _toiletMenuUIService->UpgradeGenerator(generatorId, upgrade);
        Refresh();
    }

    void OnUpgradeButtonReleased(const std::string& generatorId, const std::string& upgrade) override {
        _toiletMenuUIService->CheckRefreshPathfinding(generatorId, upgrade);
    }

protected:
    void PreShow() override { _progressBarWidget->Refresh(); }

    void RefreshInternal() override {
        _progressBarWidget->RefreshAnimated(BarSeconds);
        UpgradesPage::RefreshInternal();
    }

private:
    static constexpr float BarSeconds = 0.12f;

    Inject<IToiletMenuUIService> _toiletMenuUIService;
};

class ToiletSubMenuController : public SubMenusController {};

REGISTER(ToiletUpgradesSubMenu);
REGISTER(ToiletSubMenuController);

DESCRIBE(ToiletMenu) {
    INJECT(_uiService);
}

void GalvoraUISystem::ShowToiletMenu() {
    ToiletMenu& menu = GetMenu<ToiletMenu>();
    menu.SetData(_marketSystem->CurrentIslandModel()->staticModel->toilet);
    ShowMenu(menu);
}

void ToiletMenu::SetDataInternal(const std::string& generatorId) {
    _model = _uiService->GetMenuUIModel(generatorId);
    _subMenusController->SetData({_model->ToiletUpgradesSubMenuModel()});
}

} // namespace game
