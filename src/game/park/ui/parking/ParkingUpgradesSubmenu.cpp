/*
 * Shows the car park's upgrades and passes button presses to the menu service. The page does not
 * redraw after its own call; it waits for the purchase events on the message bus. Events for
 * extras refresh the page, and events for levels also animate the bar.
 */
#include "game/base/kernel/bus/IMessageBus.h"
#include "game/park/common/ParkEvents.h"
#include "game/park/ui/parking/IParkingMenuUIService.h"
#include "game/ui/widgets/bars/ProgressBarWidget.h"

namespace game {

/// The bar of the car park's level.
class ParkingProgressBarWidget : public GalvoreProgressBarWidget {
public:
    // The base method is named in full because this overload hides the Refresh without arguments.
    void Refresh(bool instantly) {
        if (instantly) {
            ModelWidget::Refresh();
            return;
        }
        RefreshAnimated(FillSeconds);
        PlayFX();
    }

private:
    static constexpr float FillSeconds = 0.1f;
};

/// The page on which places, guards and cameras are bought.
class ParkingUpgradesSubmenu : public UpgradesPage<IParkingUpgradesSubmenuUIModel, ParkingProgressBarWidget> {
public:
    static void Describe(Type<ParkingUpgradesSubmenu>& type) { INJECT(_menuService); }

    void OnUpgradeButtonClicked(const std::string& generatorId, const std::string& upgrade) override {
        _menuService->UpgradeGenerator(generatorId, upgrade);
    }

    // Purchases happen on the click, and the walkways are checked on release.
    void OnUpgradeButtonReleased(const std::string& generatorId, const std::string& upgrade) override {
        _menuService->CheckRefreshPathfinding(generatorId, upgrade);
    }

protected:
    // On opening, the bar takes its value at once, without the fill or the effect that mark a
    // purchase.
    void PreShow() override { _progressBarWidget->Refresh(true); }

    void SubscribeToEventsInternal() override {
        using Self = ParkingUpgradesSubmenu;
        // Keeps the subscriptions of the base page, which this override would otherwise replace.
        UpgradesPage::SubscribeToEventsInternal();
        Listen(*_messageBus, &Self::OnExtraBought<ParkingSecurityBought>, &Self::OnExtraBought<ParkingCamerasBought>,
               &Self::OnLevelBought<ParkingUpgradedEvent>, &Self::OnLevelBought<ParkingMarketingUpgradedEvent>);
    }

private:
    template <class Purchase>
    void OnExtraBought(const Purchase&) {
        Refresh();
    }

    template <class Purchase>
    void OnLevelBought(const Purchase&) {
        Refresh();
        _progressBarWidget->Refresh(false);
    }

    Inject<IParkingMenuUIService> _menuService;
};

REGISTER(ParkingProgressBarWidget);
REGISTER(ParkingUpgradesSubmenu);

} // namespace game
