/*
 * Offers the player one booster, paid for by a video or, when the booster has a premium price, by
 * a purchase. The PopupsSystem entry points share one path: fetch the popup, give it a booster
 * type, then show it. The type decides the text, the price and which button appears. Either button
 * hides the popup first; the video path then hands over to the boosters system, while the purchase
 * path goes through the in-game adapter and consumes the offered booster once the payment
 * succeeds.
 */
#include "game/features/boosters/ui/WatchVideoForBoosterPopup.h"

#include "engine/core/locale/Localization.h"
#include "engine/ui/controls/Button.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/kernel/format/TimeExtensionsUtil.h"
#include "game/base/services/analytics/IAnalyticsProvider.h"
#include "game/features/boosters/BoostersSystem.h"
#include "game/features/store/GalvoraInGameAdapter.h"
#include "game/features/store/GalvoraInGameStaticModel.h"
#include "game/features/videos/ui/PremiumMarketTestABButton.h"
#include "game/features/videos/ui/WatchVideoPopup.h"
#include "game/park/analytics/MarketAnalytics.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"

namespace game {

namespace {

// Serves both as the context handed to the purchase and as a part of the spending event, so a
// change here alters both.
constexpr const char* PurchaseContext = "BOOSTER_VIDEO_PREMIUM";

// The type is set before the menu is shown, because the texts, the price and the buttons all
// depend on it.
WatchVideoForBoosterPopup& ShowBoosterPopup(GalvoraUISystem& uiSystem, BoosterType type) {
    WatchVideoForBoosterPopup& popup = uiSystem.GetMenu<WatchVideoForBoosterPopup>();
    popup.SetBoosterType(type);
    uiSystem.ShowMenu(popup);
    return popup;
}

} // namespace

DESCRIBE(WatchVideoForBoosterPopup) {
    INJECT(_marketStaticModel, _inGameAdapter);
    FIELDS(_bonusDescriptionLabel, _premiumPurchaseButton, _premiumPriceLabel);
    METHODS(OnPremiumPurchaseButtonClicked);
}

// The entry points use other words than the enum: the bus is Visitors, shops are Attractions and
// checkouts are Entrances.
WatchVideoForBoosterPopup& PopupsSystem::ShowWatchVideoForBusBoosterPopup() {
    return ShowBoosterPopup(*_uiSystem, BoosterType::Visitors);
}

WatchVideoForBoosterPopup& PopupsSystem::ShowWatchVideoForShopsBoosterPopup() {
    return ShowBoosterPopup(*_uiSystem, BoosterType::Attractions);
}

WatchVideoForBoosterPopup& PopupsSystem::ShowWatchVideoForCheckoutsBoosterPopup() {
    return ShowBoosterPopup(*_uiSystem, BoosterType::Entrances);
}

// Present has to come first, since the lines after it read the static model that goes with the
// type. The watched flag is cleared so that nothing carries over from an earlier offer in the same
// popup.
void WatchVideoForBoosterPopup::SetBoosterType(BoosterType type) {
    Present(type);
    _hasWatchedVideo = false;
    const auto purchases = _marketStaticModel->FindIngamesByItemId(_boosterStaticModel->id);
    // A product is taken only when exactly one matches the booster's id. With none, or with two or
    // more, this stays null and Purchase ends in the error popup.
    _ingameStaticModel = purchases.Count() == 1 ? purchases.First() : nullptr;
    _bonusDescriptionLabel->SetText(BonusDescription());

    const int price = _boostersSystem->GetBoosterPremiumPrice(type);
    _premiumPriceLabel->SetText(std::to_string(price));
    // The two conditions are opposites, so one button is switched on and the other off: a price of
    // 30 shows the purchase, a price of 0 shows the video.
    _premiumPurchaseButton->SetActive(price > 0);
    _watchVideoButton->GetNode().SetActive(price <= 0);
    _permanentBoostersMultiPurposeWidget->SetInAppContext(EnumName(type));
    // The qualified name runs the base version directly and not this class's override, so the
    // closing rules in Refresh are not applied at this point.
    WatchVideoPopup::Refresh();
}

// Entrances put their minimum value into the localized text as a readable duration, and Visitors
// put in a reward amount formatted without decimals. Other types show the text as it stands.
std::string WatchVideoForBoosterPopup::BonusDescription() const {
    const std::string text = Localization::Get(_boosterStaticModel->bonus_description_key);
    switch (_boosterType) {
    case BoosterType::Entrances:
        return Format(text, ToLongReadableTime(_boosterStaticModel->min_value));
    case BoosterType::Visitors:
        return Format(text, FormatNumber(_boostersSystem->CalculateRandomRewardAmount(_boosterType), "N0"));
    default:
        return text;
    }
}

void WatchVideoForBoosterPopup::Refresh() {
    WatchVideoPopup::Refresh();
    const bool costsGems = _boostersSystem->GetBoosterPremiumPrice(_boosterType) > 0;
    // The base refresh has already run, and this can only add permission: a popup it left closable
    // stays closable, and one with a price becomes so.
    CanBeClosedManually = CanBeClosedManually || costsGems;
    // There is no reason to turn down what costs neither gems nor a video.
    BackButton->GetNode().SetActive(costsGems || !SkipsAds());
}

// The base fills the area first, so that switching it off here has the last word. It is hidden
// when the booster has a price or is free, as no video is needed in either case.
void WatchVideoForBoosterPopup::RefreshPiggyBank(const PiggyBankUIElements& elements) {
    WatchVideoPopup::RefreshPiggyBank(elements);
    if (_boostersSystem->GetBoosterPremiumPrice(_boosterType) > 0 || _boostersSystem->HasFreeBooster(_boosterType)) {
        elements.Area.SetActive(false);
    }
}

void WatchVideoForBoosterPopup::OnWatchVideoButtonClickedEvent() {
    // Raised before the popup is hidden, so code that runs during the hiding already sees it.
    _hasWatchedVideo = true;
    UiSystem->Popups->HideCurrentPopup();
    _boostersSystem->WatchVideoForBooster(_boosterType);
}

void WatchVideoForBoosterPopup::OnPremiumPurchaseButtonClicked() {
    // The purchase hangs on the hiding as a callback instead of being called at once, so it does
    // not start while this popup is still being taken down.
    UiSystem->Popups->HideCurrentPopup().AppendCallback({this, &WatchVideoForBoosterPopup::Purchase});
}

void WatchVideoForBoosterPopup::Purchase() {
    if (!_ingameStaticModel) {
        OnPurchaseFailed();
        return;
    }
    // The purchase puts up the waiting popup, and takes it down again.
    _inGameAdapter->Purchase(_ingameStaticModel, {PurchaseContext}, {this, &WatchVideoForBoosterPopup::OnPurchased},
                             {this, &WatchVideoForBoosterPopup::OnPurchaseFailed});
}

// The offered booster is consumed before the events go out. This relies on the product being
// non-null, which Purchase has checked before passing this callback on.
void WatchVideoForBoosterPopup::OnPurchased() {
    const std::string& boosterId = _boosterStaticModel->id;
    _boostersSystem->ConsumeOfferedBooster(_boosterType);
    _analytics->SendEvent(DesignEvent(std::to_string(_ingameStaticModel->amount), {},
                                      {"SpendHC", PurchaseContext, boosterId, _marketAnalytics->GetIslandContext()}));
    _analytics->SendEvent(DesignEvent(boosterId, {}, {"Boosters", "Paid Visitors"}));
}

// Reached in two ways: from the adapter when a payment fails, and straight from Purchase when the
// booster has no single matching product.
void WatchVideoForBoosterPopup::OnPurchaseFailed() {
    UiSystem->Popups->ShowLabelPopup("UI_LABEL_POPUP_TITLE", "ERROR_DESCRIPTION");
}

} // namespace game
