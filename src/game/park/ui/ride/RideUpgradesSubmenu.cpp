/*
 * Runs the page where a ride's upgrades are bought. Button clicks go to _menuService or _uiSystem,
 * and the page redraws when the message bus reports a purchase rather than at the click. The
 * ride's id comes from the level info widget's model, so data must have been set before RideId()
 * is used. _prevRideId helps decide whether the upgrade cards are spawned anew or just refreshed.
 */
#include "game/park/ui/ride/RideUpgradesSubmenu.h"

#include "game/base/kernel/bus/IMessageBus.h"
#include "game/park/common/ParkEvents.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"

namespace game {

DESCRIBE(RideUpgradesSubmenu) {
    INJECT(_menuService, _uiSystem);
    PARTS(_rideLevelInfoWidget, _upgradeWidgetPool);
}

void RideUpgradesSubmenu::InitializeInternal() {
    SubMenuView::InitializeInternal();
    _rideLevelInfoWidget->SetListeners(this, this, this, this);
    _upgradeWidgetPool->SetListener(this);
    _prevRideId.clear();
}

void RideUpgradesSubmenu::SubscribeToEventsInternal() {
    using Self = RideUpgradesSubmenu;
    Listen(*_messageBus, &Self::OnUpgradeBought<QueueExpandedEvent>, &Self::OnUpgradeBought<HireEmployeeEvent>,
           &Self::OnUpgradeBought<SpeedLevelUpEvent>, &Self::OnLevelBought, &Self::OnTierChanged);
}

void RideUpgradesSubmenu::SetDataInternal(const Ref<IRideUpgradesSubmenuUIModel>& model) {
    _rideLevelInfoWidget->SetData(model->RideLevelInfo());
}

Sequence RideUpgradesSubmenu::ShowInternal() {
    // The fill is set without animation before the page's own show steps run.
    return NewSequence()
        .AppendCallback({this, [this] { RefreshProgressBar(true); }})
        .Append(SubMenuView::ShowInternal());
}

void RideUpgradesSubmenu::RefreshInternal() {
    _rideLevelInfoWidget->Refresh();
    RefreshUpgrades();
}

void RideUpgradesSubmenu::RefreshUpgrades() {
    const bool hasCards = _model->ShouldShowUpgrades();
    const bool isOtherRide = std::exchange(_prevRideId, RideId()) != RideId();
    _upgradeWidgetPool->GetNode().SetActive(hasCards);
    if (!hasCards) {
        return;
    }
    if (isOtherRide || _upgradeWidgetPool->Widgets().IsEmpty()) {
        _upgradeWidgetPool->ShowWidgets(_model->UpgradeModels());
    } else {
        _upgradeWidgetPool->RefreshWidgets();
    }
}

void RideUpgradesSubmenu::OnRootMenuPostHide() {
    // Makes the next refresh treat its ride as a new one, even if the same ride is opened again.
    _prevRideId.clear();
    _rideLevelInfoWidget->OnRootMenuPostHide();
}

void RideUpgradesSubmenu::OnUpgradeButtonClicked(const std::string& generatorId, const std::string& upgrade) {
    _menuService->UpgradeGenerator(generatorId, upgrade);
}

void RideUpgradesSubmenu::OnUpgradeButtonReleased(const std::string& generatorId, const std::string& upgrade) {
    _menuService->CheckRefreshPathfinding(generatorId, upgrade);
}

void RideUpgradesSubmenu::OnInfoButtonClicked() {
    _uiSystem->ShowRideLevelsInfoMenu(RideId());
}

void RideUpgradesSubmenu::OnLegendaryRideRemoveButtonClicked() {
    // The id is taken at the click, so the removal concerns the ride that was asked about even if
    // the page shows another by then.
    const auto remove = [this, rideId = RideId()] { _menuService->RemoveLegendaryRide(rideId); };
    const auto accept = [this, remove] { _uiSystem->HideTopMostMenu({this, remove}); };
    _uiSystem->Popups->ShowBinaryChoicePopup("UI_LABEL_POPUP_TITLE", "UI_DESTROY_SPECIAL_RIDE_DESC", {this, accept});
}

void RideUpgradesSubmenu::OnLevelBought(const ProductUpgradedEvent&) {
    Refresh();
    // Read after Refresh. A level that opens a tier has an amount of 0, and the bar jumps there
    // instead of running backwards from nearly full; the level after it gives 1 and is animated.
    const bool startsTier = _rideLevelInfoWidget->Model()->ProgressBarModel()->CurrentAmount() <= 0;
    RefreshProgressBar(startsTier);
}

void RideUpgradesSubmenu::OnTierChanged(const ShopProductChangedEvent&) {
    Refresh();
    _rideLevelInfoWidget->OnVisualChanged();
}

} // namespace game
