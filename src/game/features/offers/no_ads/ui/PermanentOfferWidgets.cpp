/*
 * Keeps the HUD's offer buttons in step with their offers. TimedOfferButtonWidget::Refresh() asks
 * the subclass for SecondsLeft() and sets the timed nodes and the countdown from that answer. The
 * subclasses supply the time and the menu that a click opens, and those with icons extend
 * Refresh(). NoAdsManagerWidget doesn't use that base: it shows one of three buttons, for ads
 * removed for good, for a while or not at all, and updates on every tick.
 */
#include "game/features/offers/no_ads/ui/PermanentOfferWidgets.h"

#include "engine/core/locale/Localization.h"
#include "engine/render/sprites/Sprite.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/data/variables/TestABUtils.h"
#include "game/features/offers/no_ads/GeneralManagerController.h"
#include "game/features/offers/no_ads/NoAdsItemsService.h"
#include "game/features/offers/no_ads/NoAdsQualitySealComboController.h"
#include "game/features/offers/no_ads/NoAdsSaleController.h"
#include "game/features/offers/no_ads/QualitySealController.h"
#include "game/hud/HudParts.h"
#include "game/park/market/MarketSystem.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/buttons/MarketButton.h"

namespace game {
namespace {

// Joins the active check and the time into one value, so a caller can't show the time of an offer
// that isn't running. An active offer with 90 left gives 90. One with 0 left still gives a value
// and counts as timed until its discount is no longer active.
std::optional<int> SecondsLeftOf(const TimedOfferController& offer) {
    return offer.IsDiscountActive() ? std::optional(offer.GetLimitOfferRemainingTime()) : std::nullopt;
}

} // namespace

void ShowNoAdsOffer(GalvoraUISystem& ui) {
    if (TestABUtils::NoAdsTemporalEnabled()) {
        ui.ShowShopMenu();
    } else {
        ui.ShowNoAdsMenu();
    }
}

DESCRIBE(TimedOfferButtonWidget) {
    INJECT(_uiSystem);
    FIELDS(_marketButton, _toActivateWhenTimed, _timerLabel);
}

void TimedOfferButtonWidget::Refresh() {
    // Asked once, so that the nodes and the label follow the same answer within a refresh.
    const std::optional<int> secondsLeft = SecondsLeft();
    for (const Ref<Node>& node : _toActivateWhenTimed) {
        node->SetActive(secondsLeft.has_value());
    }
    // Without a time there is nothing to format, so the label keeps its last text.
    if (secondsLeft) {
        _timerLabel->SetText(ToCountdown(*secondsLeft));
    }
}

void TimedOfferButtonWidget::SubscribeToEventsInternal() {
    Listen(_marketButton->onClick, {this, &TimedOfferButtonWidget::OnButtonClicked});
}

DESCRIBE(NoAdsMainMenuWidget) {
    INJECT(_noAdsSaleController);
}

std::optional<int> NoAdsMainMenuWidget::SecondsLeft() const {
    if (!_noAdsSaleController->TimedNoAdsOfferIsActive()) {
        return std::nullopt;
    }
    return _noAdsSaleController->GetTimedNoAdsOfferRemainingTime();
}

void NoAdsMainMenuWidget::OnButtonClicked() {
    ShowNoAdsOffer(*_uiSystem);
}

DESCRIBE(NoAdsQualitySealComboMainMenuWidget) {
    INJECT(_comboController);
}

std::optional<int> NoAdsQualitySealComboMainMenuWidget::SecondsLeft() const {
    return SecondsLeftOf(*_comboController);
}

void NoAdsQualitySealComboMainMenuWidget::OnButtonClicked() {
    _uiSystem->ShowNoAdsQualitySealMenu();
}

DESCRIBE(GeneralManagerMainMenuWidget) {
    INJECT(_generalManagerController);
    FIELDS(_icon);
}

void GeneralManagerMainMenuWidget::Refresh() {
    TimedOfferButtonWidget::Refresh();
    // The manager's face is asked for only while the offer runs; otherwise the icon keeps its
    // sprite.
    if (SecondsLeft()) {
        _icon->SetSprite(_generalManagerController->GetManagerFaceSprite());
    }
}

std::optional<int> GeneralManagerMainMenuWidget::SecondsLeft() const {
    return SecondsLeftOf(*_generalManagerController);
}

void GeneralManagerMainMenuWidget::OnButtonClicked() {
    _uiSystem->ShowGeneralManagerMenu();
}

DESCRIBE(QualitySealMainMenuWidget) {
    INJECT(_qualitySealController, _marketSystem);
    FIELDS(_icon, _eventIcon);
}

void QualitySealMainMenuWidget::Refresh() {
    TimedOfferButtonWidget::Refresh();
    // Exactly one of the two icons is active, whether or not the offer is timed at the moment.
    _icon->SetActive(!_marketSystem->IsCurrentIslandEventIsland());
    _eventIcon->SetActive(_marketSystem->IsCurrentIslandEventIsland());
}

std::optional<int> QualitySealMainMenuWidget::SecondsLeft() const {
    return SecondsLeftOf(*_qualitySealController);
}

void QualitySealMainMenuWidget::OnButtonClicked() {
    _uiSystem->ShowQualitySealMenu();
}

DESCRIBE(NoAdsManagerWidget) {
    INJECT(_uiSystem, _noAdsSaleController, _noAdsItemsService);
    FIELDS(_disabledButton, _temporaryButton, _permanentButton, _timerLabels);
}

void NoAdsManagerWidget::Refresh() {
    const bool isPermanent = _noAdsSaleController->SkipAds();
    // The permanent removal takes precedence: when an item is also running, this is false. That
    // way exactly one of the three buttons below is shown.
    const bool isTemporary = !isPermanent && _noAdsItemsService->IsAnyNoAdsItemActive();
    _permanentButton->GetNode().SetActive(isPermanent);
    _temporaryButton->GetNode().SetActive(isTemporary);
    _disabledButton->GetNode().SetActive(!isPermanent && !isTemporary);
    // This runs on every tick, so the texts are looked up and formatted only while the temporary
    // button shows.
    if (!isTemporary) {
        return;
    }
    // Every label gets the same text, with the title on the first line and the countdown on the
    // second.
    for (const Ref<Label>& label : _timerLabels) {
        label->SetText(fmt::format("{}<br>{}", Localization::Get("UI_SHOP_NO_ADS_TITLE"),
                                   ToCountdown(_noAdsItemsService->GetNoAdsTemporaryRemainingTime())));
    }
}

void NoAdsManagerWidget::InitializeInternal() {
    // This button only displays a state, and no click listener is added for it below either.
    _permanentButton->SetInteractable(false);
}

void NoAdsManagerWidget::SubscribeToEventsInternal() {
    // The temporary button leads to the offer too, since a player with a running item can still
    // buy more.
    for (const Ref<MarketButton>& button : {_disabledButton, _temporaryButton}) {
        Listen(button->onClick, {this, [this] { ShowNoAdsOffer(*_uiSystem); }});
    }
}

} // namespace game
