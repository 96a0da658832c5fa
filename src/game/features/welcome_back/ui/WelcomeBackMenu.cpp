/*
 * Shows what the park earned while the player was away and offers to multiply it, by a video or
 * for gems, before it is paid out. The opener hands over the time and the production, and PreShow
 * resets the state and fills the panels. Both offers end in ApplyMultiplier, which works once per
 * showing. The money itself is added in PreHide, so until then _moneyEarned is the sum that
 * counts.
 */
#include "game/features/welcome_back/ui/WelcomeBackMenu.h"

#include "engine/core/locale/Localization.h"
#include "engine/ui/controls/Button.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/data/variables/TestABUtils.h"
#include "game/base/kernel/format/ExtensionsUtil.h"
#include "game/base/kernel/format/TimeExtensionsUtil.h"
#include "game/base/kernel/utils/ColorLibrary.h"
#include "game/base/services/analytics/IAnalyticsProvider.h"
#include "game/boot/saves/SaveSystem.h"
#include "game/features/rotating_events/RotatingEventsService.h"
#include "game/features/videos/IVideoService.h"
#include "game/features/videos/ui/PremiumMarketTestABButton.h"
#include "game/park/analytics/MarketAnalytics.h"
#include "game/park/analytics/ShowAdEvent.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/park/currencies/conversion/IConversorsService.h"
#include "game/park/effects/CurrencyRewardsUseCases.h"
#include "game/park/generators/vault/GeneratorVaultUseCases.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/progress_goals/IProgressGoalsExtraDataSystem.h"
#include "game/park/tables/IslandStaticModel.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/buttons/MarketButton.h"
#include "game/ui/menus/InsistOnMenu.h"
#include "game/ui/utils/Parallax.h"
#include "game/ui/waiting/GemSpendingService.h"
#include "game/ui/widgets/prices/ButtonPriceReactive.h"

namespace game {
namespace {

// Both values also serve as marks of what was bought, so they must differ from each other and from
// 1, which stands for no multiplier.
constexpr int VideoMultiplier = 2;
constexpr int PremiumMultiplier = 3;

constexpr float SIZE_INCOME_AUTOMATED = 734;
constexpr float SIZE_INCOME_CONTROL = 550;
constexpr const char* BANNER_PREFIX = "Galvora/Illustrations/Parks/illustration_park_";
constexpr const char* ANALYTICS_CONTEXT = "WELCOME_X2";
constexpr const char* ANALYTICS_PREMIUM_CONTEXT = "WELCOME_X3";
constexpr const char* PayoutContext = "WELCOME_BACK";

/// What gems are converted into for the price of tripling.
constexpr const char* OFFLINE_TIME = "OFFLINE_TIME";

std::string ShortTime(int seconds) {
    constexpr int MostUnits = 2;
    return ToShortReadableTime(seconds, MostUnits);
}

void ShowLongAmount(Label& number, Label& unit, double amount) {
    std::string unitName;
    // ToLongUnit fills in the unit's name while it returns the number, so it has to run before the
    // name is read. Where the name stays empty the unit's node is hidden, and a later amount with
    // a name shows it again.
    number.SetText(ToLongUnit(amount, unitName));
    unit.SetText(unitName);
    unit.GetNode().SetActive(!unitName.empty());
}

} // namespace

DESCRIBE(WelcomeBackMenu) {
    INJECT(_colorLibrary, _marketSystem, _videoService, _saveSystem, _rotatingEventsService, _analytics,
           _marketAnalytics, _progressGoalsExtraData, _currenciesSystem, _currencyRewards, _conversors, _gemSpending,
           _vaultUseCases);
    FIELDS(_topBannerImage, _incomeDataLayout, _moneyIcon, _moneyEarnedLabel, _moneyUnitLabel, _automatedArea,
           _automatedOnArea, _automatedOffArea, _automatedInfoButton, _automatedAmountLabel, _automatedUnitLabel);
    FIELDS(_continueButton, _videoButton, _premiumReactive, _premiumAmountLabel, _premiumLabel, _multipliedLabel);
    FIELDS(_normalUserWidget, _normalManager, _directorNormalNameLabel, _directorDescriptionLabel,
           _noManagerTimeElapsedLabel, _noManagerMaxTimeLabel, _hireButton, _normalTimeColor, _warningTimeColor);
    FIELDS(_premiumUserWidget, _premiumManager, _directorPremiumNameLabel, _directorHiredDescriptionLabel,
           _withManagerTimeElapsedLabel, _withManagerMaxTimeLabel, _premiumTimeBorder, _premiumHiredLabel);
    PARTS(_parallaxEffect);
}

void GalvoraUISystem::ShowWelcomeBackMenu(double oldMoney, int timeLapsed,
                                          const MarketProductionSimulationModelList& moneyEarned,
                                          const Action<>& onOpened, const Action<>& onClosed) {
    WelcomeBackMenu& menu = GetMenu<WelcomeBackMenu>();
    // Callbacks of an earlier showing are dropped first, or they would run again beside the new
    // ones.
    menu.OnOpened.Clear();
    menu.OnOpened.Add(Unowned(onOpened));
    menu.OnClosed.Clear();
    menu.OnClosed.Add(Unowned(onClosed));
    // Time and money must be in place before the menu opens, because PreShow computes and draws
    // from both.
    menu.SetTimeLapsed(timeLapsed);
    menu.SetMoneyEarned(moneyEarned);
    InsistOnMenu(*this, menu);
}

void WelcomeBackMenu::InitializeInternal() {
    MarketMenu::InitializeInternal();
    _videoButton->Initialize();
}

void WelcomeBackMenu::SubscribeToEventsInternal() {
    MarketMenu::SubscribeToEventsInternal();
    Listen(_continueButton->onClick, {this, &WelcomeBackMenu::OnCloseButtonClicked});
    Listen(_hireButton->onClick, {this, [this] { UiSystem->ShowGeneralManagerMenu(); }});
    Listen(_automatedInfoButton->onClick, {this, [this] { UiSystem->ShowGeneratorVaultInfoMenu(); }});
    Listen(_videoButton->OnClick(), {this, &WelcomeBackMenu::OnMultiplyButtonClick});
    Listen(_premiumReactive->button->onClick, {this, &WelcomeBackMenu::OnPremiumMultiplyButtonClicked});
}

void WelcomeBackMenu::OnCloseButtonClicked() {
    // Closing leads to the payout, so it is ignored while a video is awaited: the sum would
    // otherwise be paid before its multiplier arrived.
    if (!_isBuyingMultiplier) {
        onCloseButtonClicked.Invoke(*this);
    }
}

void WelcomeBackMenu::RefreshIslandElements(const std::string& islandId) {
    const Ref<IslandStaticModel> island = _marketSystem->GetIslandStaticModel(islandId);
    _moneyIcon->SetSprite(UiSystem->GetCurrentMoneySprite());
    _topBannerImage->SetSpriteByName(BANNER_PREFIX + islandId);
    // Both panels are filled although one of them is hidden, since hiring a manager can swap them
    // while the menu is open.
    _directorNormalNameLabel->SetKey(island->manager_localization_key);
    _directorPremiumNameLabel->SetKey(island->manager_localization_key);
    _normalManager->SetSpriteByName(island->manager_face_icon);
    _premiumManager->SetSpriteByName(island->manager_face_icon);
    _premiumTimeBorder->SetColor(UiSystem->GetCurrentMoneyColor());
    _premiumHiredLabel->SetColor(UiSystem->GetCurrentMoneyColor());
}

void WelcomeBackMenu::PreShow() {
    // The last showing's state has to go before the refreshes below read it: a multiplier left at
    // 2 would keep the offers hidden.
    _multiplier = 1;
    _isBuyingMultiplier = false;
    // The time that gems are priced by is capped at the manager's limit: 10 hours away under a
    // limit of 2 hours count as 7200 seconds. The value is fixed for this showing, even if a
    // manager is hired meanwhile.
    _earningSeconds = std::min(_timeLapsed, _marketSystem->GeneralManagerTime());
    RefreshManagerPanels();
    RefreshMaxTimeTexts();
    RefreshElapsedTimeTexts();
    RefreshWelcomeBackMultiplier();
    RefreshAutomationContent();
}

// The hire button opens another menu, and a manager may have been hired by the time focus returns.
// So the panels and limits are read again, while the elapsed times stay as PreShow wrote them.
void WelcomeBackMenu::GainFocusInternal() {
    RefreshManagerPanels();
    RefreshMaxTimeTexts();
}

void WelcomeBackMenu::TickInternal(float deltaTime) {
    _videoButton->Tick(deltaTime);
}

void WelcomeBackMenu::RefreshManagerPanels() {
    const bool hasManager = _marketSystem->HasGeneralManager();
    _premiumUserWidget->SetActive(hasManager);
    _normalUserWidget->SetActive(!hasManager);
}

void WelcomeBackMenu::RefreshMaxTimeTexts() {
    std::string maxTime =
        Localization::GetFormatted("UI_WELCOME_MAX_TIME", ShortTime(_marketSystem->GeneralManagerTime()));
    std::string benefit =
        Localization::GetFormatted("UI_DIRECTOR_DESCRIPTION", ShortTime(_marketSystem->MaxTimePremiumManager()));
    // On an event island during a quest event, the benefit is described by a text of its own in
    // place of a time. The limit gives way to such a text only if there is a manager; without one
    // it still names the time.
    if (_rotatingEventsService->IsQuestEvent() && _marketSystem->IsCurrentIslandEventIsland()) {
        benefit = Localization::Get("UI_DIRECTOR_BENEFIT_QUEST_EVENT_WELCOME");
        if (_marketSystem->HasGeneralManager()) {
            maxTime = Localization::Get("UI_DIRECTOR_BENEFIT_QUEST_EVENT");
        }
    }
    _noManagerMaxTimeLabel->SetText(maxTime);
    _withManagerMaxTimeLabel->SetText(maxTime);
    _directorDescriptionLabel->SetText(benefit);
    _directorHiredDescriptionLabel->SetText(benefit);
}

void WelcomeBackMenu::RefreshElapsedTimeTexts() {
    const auto elapsed = [this](const std::string& markup) {
        return Localization::GetFormatted("UI_WELCOME_TIME_ELAPSED", markup + ShortTime(_timeLapsed));
    };
    // Reaching the limit exactly is not over it: with a limit of 7200 seconds, 7200 gets the
    // normal texts and 7201 the warning.
    if (_timeLapsed > _marketSystem->GeneralManagerTime()) {
        const std::string over =
            Localization::GetFormatted("UI_WELCOME_TIME_ELAPSED_OVER", ToShortReadableTime(_timeLapsed),
                                       ShortTime(_marketSystem->MaxTimeNoManager()));
        // The panel of a director who is only hired now: the park had closed all the same.
        _withManagerTimeElapsedLabel->SetText(_marketSystem->HasGeneralManager() ? elapsed({}) : over);
        _noManagerTimeElapsedLabel->SetText(over);
        _noManagerTimeElapsedLabel->SetColor(_warningTimeColor);
    } else {
        _withManagerTimeElapsedLabel->SetText(elapsed("<color=#2DBB5C>"));
        _noManagerTimeElapsedLabel->SetText(elapsed("<color=#E52D2D>"));
        _noManagerTimeElapsedLabel->SetColor(_normalTimeColor);
    }
}

void WelcomeBackMenu::RefreshWelcomeBackMultiplier() {
    const bool isMultiplied = _multiplier > 1;
    RefreshPremiumOffer();
    _videoButton->GetNode().SetActive(!isMultiplied);
    // The gem offer needs all three conditions: no multiplier yet, a long enough absence and an
    // island where money still serves. The video above needs only the first.
    _premiumReactive->GetNode().SetActive(!isMultiplied && IsMinimumPremiumTimeReached() && IsMoneyOfUse());
    _multipliedLabel->GetNode().SetActive(isMultiplied);
    if (isMultiplied) {
        // ApplyMultiplier is given only 2 or 3, so whatever is not the premium value here is the
        // video's.
        const char* tag = _multiplier == PremiumMultiplier ? "<color=#FFA627>x3</color>" : "<color=#2DBB5C>x2</color>";
        _multipliedLabel->SetText(Localization::GetFormatted("UI_WELCOMEBACK_MENU_MULTIPLIED_LABEL", tag));
    }
    _moneyEarnedLabel->SetColor(AmountColor());
    _moneyUnitLabel->SetColor(AmountColor());
    // The total is asked for again at each refresh, so that a multiplier just applied shows in it.
    ShowLongAmount(*_moneyEarnedLabel, *_moneyUnitLabel, _moneyEarned.GetTotalProduction());
}

void WelcomeBackMenu::RefreshPremiumOffer() {
    const int price = PremiumPrice();
    _premiumReactive->SetRequiredPrice(price);
    _premiumAmountLabel->SetText(Localization::GetFormatted("UI_WELCOMEBACK_MENU_PREMIUM_AMOUNT", price));

    const auto colorOf = [this](const char* key) {
        // Both labels keep their own colors only while the offer can be bought, and turn white
        // otherwise. The check follows SetRequiredPrice, so that it can go by the current price.
        return _premiumReactive->CanBePurchased() ? _colorLibrary->GetAssociatedColor(key) : Color::Rgb(0xFFFFFF);
    };
    _premiumLabel->SetColor(colorOf("researchBrownLabel"));
    _premiumAmountLabel->SetColor(colorOf("researchLightBrownLabel"));
}

Color WelcomeBackMenu::AmountColor() const {
    switch (_multiplier) {
    case VideoMultiplier:
        return UiSystem->GetCurrentMoneyColor();
    case PremiumMultiplier:
        return _colorLibrary->GetAssociatedColor("moneyEarnedMultiplied3Color");
    default:
        return _colorLibrary->GetAssociatedColor("moneyEarnedBasicColor");
    }
}

void WelcomeBackMenu::RefreshAutomationContent() {
    const bool hasVaults = TestABUtils::GeneratorVault();
    const bool isAutomated = _vaultUseCases->IsAnyAutomationUnlocked();
    _automatedArea->SetActive(hasVaults);
    _automatedOnArea->SetActive(isAutomated);
    _automatedOffArea->SetActive(!isAutomated);
    // The layout's height follows the same test as the automated area, which leaves no gap where
    // that area is hidden.
    _incomeDataLayout->SetPreferredHeight(hasVaults ? SIZE_INCOME_AUTOMATED : SIZE_INCOME_CONTROL);
    ShowLongAmount(*_automatedAmountLabel, *_automatedUnitLabel, _moneyEarned.GetTotalRidesAutomationProduction());
}

int WelcomeBackMenu::PremiumPrice() const {
    // Because _earningSeconds is capped, time beyond the limit does not raise the price: under a
    // limit of 2 hours, 3 hours away cost as much as 10. The float holds whole seconds exactly up
    // to 16,777,216, about 194 days.
    return _conversors->GetAmountNeededToConvert(CurrencyIds::Gems, OFFLINE_TIME, static_cast<float>(_earningSeconds));
}

bool WelcomeBackMenu::IsMinimumPremiumTimeReached() const {
    // The bound is inclusive, so an absence of exactly EarnValue is enough for the offer.
    return _timeLapsed >= _conversors->GetLowestIntervals(CurrencyIds::Gems, OFFLINE_TIME).EarnValue;
}

/// A finished island needs money only for opening the next one.
bool WelcomeBackMenu::IsMoneyOfUse() const {
    const IslandModel& island = *_marketSystem->CurrentIslandModel();
    const std::string nextIsland = _marketSystem->GetIslandParkId(_marketSystem->CurrentParkIndex() + 1);
    // False only when the finish reward is claimed, the island is maxed and the next island is
    // reached. If just the last of these is lacking, money is still of use and the gem offer can
    // appear.
    return !island.claimedFinishReward || !island.IsMaxed() || !_marketSystem->HasReachedIsland(nextIsland);
}

void WelcomeBackMenu::OnMultiplyButtonClick() {
    if (!CanBuyMultiplier()) {
        return;
    }
    // Set before the video starts, so that the close button is already blocked when it takes over.
    // OnVideoFinished lifts the block.
    _isBuyingMultiplier = true;
    // Stores the state before the video takes over, in case the game ends during it.
    _saveSystem->LocalSave();
    _videoService->ShowVideo("WelcomeX2", {this, &WelcomeBackMenu::OnVideoFinished});
}

void WelcomeBackMenu::OnVideoFinished(bool wasWatched) {
    // Cleared on both paths, watched or not, because the close button does nothing while it is
    // set.
    _isBuyingMultiplier = false;
    if (!wasWatched) {
        OnAndroidBackButtonClicked();
        return;
    }
    ApplyMultiplier(VideoMultiplier);
    _analytics->SendEvent(
        ShowAdEvent(ANALYTICS_CONTEXT, _marketAnalytics->GetAdsContext() ? eAdType::NO_AD : eAdType::AD));
    _progressGoalsExtraData->AddVideoRewardId(eVideoType::MULTIPLY_WELCOME_BACK, 1);
}

void WelcomeBackMenu::OnPremiumMultiplyButtonClicked() {
    if (!CanBuyMultiplier()) {
        return;
    }
    // Nothing is multiplied here: that happens in the callback handed to the spending service. The
    // price is worked out again at the click and not taken from the label.
    _gemSpending->SpendFor(ANALYTICS_PREMIUM_CONTEXT, PremiumPrice(), {PayoutContext},
                           {this, [this] { ApplyMultiplier(PremiumMultiplier); }});
}

void WelcomeBackMenu::ApplyMultiplier(int multiplier) {
    // Only the first multiplier of a showing gets through. Without this check, a gem purchase that
    // completes after a video would put 3 on top of 2.
    if (_multiplier != 1) {
        return;
    }
    _multiplier = multiplier;
    // The sum must be multiplied before it is copied to the island's record, or a save would keep
    // the smaller amount.
    _moneyEarned.AddToGlobalMultiplier(multiplier);
    // The island's own record is what a save keeps, should the game end before the menu is closed.
    _marketSystem->CurrentIslandModel()->moneyPending = _moneyEarned;
    // Now that _multiplier is above 1, this hides both offers and shows the label in their place.
    RefreshWelcomeBackMultiplier();
    RefreshAutomationContent();
}

void WelcomeBackMenu::PreHide() {
    // The exchange empties _moneyEarned as it is read, so a second PreHide without new earnings
    // finds an empty list and does not pay the same sum again.
    const double amount = std::exchange(_moneyEarned, {}).GetTotalProduction();
    _currenciesSystem->Add(CurrencyIds::Money, amount, {PayoutContext}, std::nullopt, false, PayoutContext);
    // The pending record goes once the money is added; if it stayed, a save would hold a sum that
    // has already been paid.
    _marketSystem->CurrentIslandModel()->moneyPending.Clear();
    _currencyRewards->ShowCurrencyReward(CurrencyIds::Money, amount, UiSystem->UIContainer().GetNode());
}

} // namespace game
