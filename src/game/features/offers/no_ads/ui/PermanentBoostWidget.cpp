/*
 * Drives the HUD chips for permanent boosts. The base class sets the icon in Refresh(), forwards
 * clicks to the subclass and, on each tick, turns BoostUnlocked() into a state for ShowState().
 * The manager and seal chips supply just a research id, an ownership check and a menu to open. The
 * no-ads chip replaces the tick, because it also has a state with a countdown.
 */
#include "game/features/offers/no_ads/ui/PermanentBoostWidget.h"

#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/kernel/format/TimeExtensionsUtil.h"
#include "game/base/services/assets/IAssetProvider.h"
#include "game/features/figures/PremiumResearchSystem.h"
#include "game/features/offers/no_ads/NoAdsItemsService.h"
#include "game/features/offers/no_ads/NoAdsSaleController.h"
#include "game/features/offers/no_ads/ui/NoAdsMenu.h"
#include "game/park/market/MarketSystem.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/buttons/MarketButton.h"

namespace game {

DESCRIBE(PermanentBoostWidget) {
    INJECT(_uiSystem, _marketSystem, _premiumResearchSystem, _assetProvider);
    FIELDS(_icon, _buyState, _boughtState, _buyWithTimerState, _button);
}

void PermanentBoostWidget::Refresh() {
    const std::string id = ResearchId();
    // An empty id skips the lookup, and a research that isn't found leaves the icon alone, so
    // neither case is an error here.
    if (const auto research = id.empty() ? nullptr : _premiumResearchSystem->GetResearchStaticModel(id)) {
        _icon->SetSprite(_assetProvider->ProvideResourceByName(research->bonus_icon));
    }
}

void PermanentBoostWidget::SubscribeToEventsInternal() {
    Listen(_button->onClick, {this, &PermanentBoostWidget::OnButtonClicked});
}

// Each state turns on its own node and turns the other two off. In BOUGHT the button can't be
// pressed either, so an owned boost no longer leads to its offer.
void PermanentBoostWidget::ShowState(eState state) {
    _buyState->SetActive(state == eState::BUY);
    _buyWithTimerState->SetActive(state == eState::BUY_WITH_TIMER);
    _boughtState->SetActive(state == eState::BOUGHT);
    _button->SetInteractable(state != eState::BOUGHT);
}

REGISTER(ManagerPermanentBoostWidget);

std::string ManagerPermanentBoostWidget::ResearchId() const {
    // With several managers the first one decides the icon. An island without any gives an empty
    // id, which Refresh() skips.
    const List<std::string>& managers = _marketSystem->CurrentIslandModel()->staticModel->general_manager;
    return managers.IsEmpty() ? "" : managers.First();
}

bool ManagerPermanentBoostWidget::BoostUnlocked() const {
    return _marketSystem->HasGeneralManager();
}

void ManagerPermanentBoostWidget::OnButtonClicked() {
    _uiSystem->ShowGeneralManagerMenu();
}

REGISTER(QualitySealPermanentBoostWidget);

std::string QualitySealPermanentBoostWidget::ResearchId() const {
    return _marketSystem->CurrentIslandModel()->staticModel->quality_research_id;
}

bool QualitySealPermanentBoostWidget::BoostUnlocked() const {
    return _marketSystem->HasCurrentIslandGates();
}

void QualitySealPermanentBoostWidget::OnButtonClicked() {
    _uiSystem->ShowQualitySealMenu();
}

DESCRIBE(NoAdsPermanentBoostWidget) {
    INJECT(_noAdsSaleController, _noAdsItemsService);
    FIELDS(_timerLabel);
}

void NoAdsPermanentBoostWidget::OnButtonClicked() {
    ShowNoAdsOffer(*_uiSystem);
}

void NoAdsPermanentBoostWidget::TickInternal(float deltaTime) {
    GetNode().SetActive(_noAdsSaleController->HasSeenEnoughAdsForNoAds());
    // The order sets the priority: a player who has both the permanent removal and a running item
    // sees BOUGHT, without a countdown.
    if (_noAdsSaleController->SkipAds()) {
        ShowState(eState::BOUGHT);
    } else if (_noAdsItemsService->IsAnyNoAdsItemActive()) {
        _timerLabel->SetText(ToCountdown(_noAdsItemsService->GetNoAdsTemporaryRemainingTime()));
        ShowState(eState::BUY_WITH_TIMER);
    } else {
        ShowState(eState::BUY);
    }
}

} // namespace game
