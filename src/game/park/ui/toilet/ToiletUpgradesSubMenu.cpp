/*
 * Turns presses on the upgrade buttons into purchases and keeps the page current. A click buys and
 * refreshes; the release asks for the pathfinding check, so clicks repeated before it share one
 * request.
 */
#include "game/park/ui/toilet/IToiletMenuUIService.h"
#include "game/park/ui/widgets/UpgradesPage.h"
#include "game/ui/widgets/bars/ProgressBarWidget.h"

namespace game {

/// The page on which stalls and levels are bought.
class ToiletUpgradesSubMenu : public UpgradesPage<IToiletUpgradesSubMenuModel, ProgressBarLabelWidget> {
public:
    static void Describe(Type<ToiletUpgradesSubMenu>& type) { INJECT(_toiletMenuUIService); }

    void OnUpgradeButtonClicked(const std::string& generatorId, const std::string& upgrade) override {
        _toiletMenuUIService->UpgradeGenerator(generatorId, upgrade);
        // Refreshing straight after the purchase brings the page up to date without waiting for
        // another event.
        Refresh();
    }

    void OnUpgradeButtonReleased(const std::string& generatorId, const std::string& upgrade) override {
        _toiletMenuUIService->CheckRefreshPathfinding(generatorId, upgrade);
    }

protected:
    // The bar is refreshed without animation on opening, so only changes made while the page is in
    // use are animated.
    void PreShow() override { _progressBarWidget->Refresh(); }

    void RefreshInternal() override {
        _progressBarWidget->RefreshAnimated(BarSeconds);
        UpgradesPage::RefreshInternal();
    }

private:
    static constexpr float BarSeconds = 0.12f;

    Inject<IToiletMenuUIService> _toiletMenuUIService;
};
REGISTER(ToiletUpgradesSubMenu);

} // namespace game
