/*
 * Keeps the balance counters, the header's fade and the profits tooltip in step with the game.
 * Every tick reads the balances again, refreshes the income on a slower throttle, and updates the
 * tooltip's figures while it is open. Show and Hide share one stored sequence, so a new fade
 * finishes the one before it, and two flags decide which calls have nothing to do. Clicks first
 * ask the open menu for leave, then open the tooltip or lead to the shop.
 */
#include "game/hud/header/Header.h"

#include "engine/core/locale/Localization.h"
#include "engine/input/Input.h"
#include "engine/tween/Tweens.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/controls/Button.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/data/variables/TestABUtils.h"
#include "game/base/kernel/format/NumberExtensions.h"
#include "game/base/server/Errand.h"
#include "game/features/rewards/ui/IResourcesCacheService.h"
#include "game/features/rotating_events/RotatingEventsService.h"
#include "game/hud/IMainMenuUIService.h"
#include "game/hud/navigation/UINavigationSystem.h"
#include "game/park/market/MarketSystem.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/animations/UIAnimations.h"
#include "game/ui/resources/IResourcesUIService.h"
#include "game/ui/utils/NumberUtils.h"
#include "game/ui/widgets/stats/MoneyWidget.h"

namespace game {
namespace {

constexpr float FadeSeconds = 0.2f;

std::string PerMinute(double profits) {
    return Format(Localization::Get("CM_PER_MIN", "COMMON"), NumberUtils::ToReadableValue(profits));
}

} // namespace

DESCRIBE(Header) {
    INJECT(_uiSystem, _marketSystem, _rotatingEvents, _mainMenuUIService, _resourcesUIService, _resourcesCacheService,
           _uiNavigationSystem);
    FIELDS(_surface, _fadeGroup, _moneyGroupWidget, _iconsMultiply, _premiumIcon, _premiumLabel, _addGemsButton,
           _questEventTokensTab, _questEventTokensIcon, _questEventTokens, _discoveryPointsGroup, _discoveryPointsIcon,
           _discoveryPointsLabel, _prestigeCoinsGroup, _prestigeCoinsIcon, _prestigeCoinsLabel, _profitsButton,
           _profitsTooltip, _parkingProfitsLabel, _entryProfitsLabel, _ridesProfitsLabel);
}

// Leaves the header hidden until Show is called. The tooltip's fade is completed on the spot,
// which also resets its flag before this returns.
void Header::InitializeInternal() {
    for (const Ref<Image>& icon : _iconsMultiply) {
        icon->SetSprite(_uiSystem->GetMoneySprite());
    }
    _moneyGroupWidget->Initialize();
    _moneyGroupWidget->SetCurrentIsland(_uiSystem->GetCurrentIslandId());
    HideQuestEventTokens();
    HideInstantly();
    HideProfitsTooltip(0, true);
}

void Header::SubscribeToEventsInternal() {
    Listen(_addGemsButton->onClick, {this, &Header::OnAddGemsButtonClicked});
    Listen(_profitsButton->onClick, {this, &Header::OnProfitsClicked});
}

void Header::TickInternal(float deltaTime) {
    RefreshResources();
    // Income is refreshed about ten times a second at most, while the balances are checked on
    // every tick.
    if (_incomeThrottle.Advance(deltaTime)) {
        _moneyGroupWidget->RefreshGeneration();
    }
    if (!_isProfitsTooltipVisible) {
        return;
    }
    // The flag stays true until the fade out ends, so a click on the profits button during that
    // fade does not open the tooltip again.
    if (Input::WasPressed()) {
        HideProfitsTooltip(FadeSeconds, false);
    }
    RefreshProfitsTooltip();
}

// When a show has already started, onFinished runs at once, even if that fade is still under way,
// and the caller gets an empty sequence.
Sequence Header::Show(float duration, const Action<>& onFinished) {
    if (_isHeaderVisible) {
        onFinished();
        return NewSequence();
    }
    RestartShowSequence().Append(UIAnimations::FadeIn(*_fadeGroup, FadeSeconds)).AppendCallback(onFinished);
    _isHeaderVisible = true;
    return _showSequence;
}

Sequence Header::Hide(float duration, const Action<>& onFinished) {
    if (!_isHeaderVisible) {
        GetNode().SetActive(false);
        onFinished();
        return NewSequence();
    }
    RestartShowSequence().Append(UIAnimations::FadeOut(*_fadeGroup, FadeSeconds)).AppendCallback(onFinished);
    _isHeaderVisible = false;
    return _showSequence;
}

Sequence Header::RestartShowSequence() {
    // Finishes the earlier fade with its callbacks, so whoever waits for its onFinished still gets
    // the call. This happens before Show or Hide changes _isHeaderVisible, so when a hide cuts a
    // show short, the show's onFinished runs while the flag is still true.
    _showSequence.Complete(Callbacks::Run);
    _showSequence = NewSequence().SetLink(*this);
    return _showSequence;
}

void Header::HideInstantly() {
    _fadeGroup->SetAlpha(0);
    GetNode().SetActive(false);
    _isHeaderVisible = false;
}

void Header::SetState(const HeaderState& state) {
    if (state.showIncomePerMin) {
        _moneyGroupWidget->ShowMoneyGeneration();
    } else {
        _moneyGroupWidget->HideMoneyGeneration();
    }
}

void Header::SetSortingOrder(int order) {
    _surface->SetSortingOrder(order);
}

bool Header::Interactable() const {
    return _fadeGroup->IsInteractable();
}

void Header::SetInteractable(bool isInteractable) {
    _fadeGroup->SetIsInteractable(isInteractable);
}

// The first refresh goes through even during a popup errand, because _lastGems starts at -1. Once
// RefreshGems has stored, say, 120, such an errand holds back all the counters and not just the
// gems.
void Header::RefreshResources() {
    // A prize is the player's with the server's answer, and is held back only once the waiting popup has gone.
    if (Errand::IsUnderWay(eErrand::Popup) && _lastGems >= 0) {
        return;
    }
    RefreshMoney();
    RefreshGems();
    RefreshQuestEventTokens();
    RefreshCounter(*_discoveryPointsGroup, *_discoveryPointsLabel, eResource::DISCOVERY_POINTS,
                   _mainMenuUIService->ShouldShowDiscoveryPoints());
    RefreshCounter(*_prestigeCoinsGroup, *_prestigeCoinsLabel, eResource::PRESTIGE_COINS,
                   _mainMenuUIService->ShouldShowPrestigeCoins());
}

void Header::RefreshMoney() {
    const double money = _resourcesUIService->GetResourceAmountSynchedWithCache(eResource::MONEY);
    // The label is written only on a change. Starting from -1 makes a first balance of 0 count as
    // one.
    if (money != _lastMoney) {
        _moneyGroupWidget->SetMoney(money);
        _lastMoney = money;
    }
}

void Header::RefreshGems() {
    const double gems = _resourcesUIService->GetResourceAmountSynchedWithCache(eResource::GEMS);
    if (gems != _lastGems) {
        _premiumLabel->SetText(NumberUtils::ToReadableValueNoDecimals(gems));
        _lastGems = ToInt(gems);
    }
}

void Header::RefreshQuestEventTokens() {
    if (!_rotatingEvents->IsQuestEvent()) {
        return;
    }
    // The event's own progress still includes tokens in flight, so they are taken off here: 150
    // earned with 20 flying shows 130.
    const double flying = _resourcesCacheService->GetCachedAmount("quest_event_tokens");
    _questEventTokens->SetText(
        ToDotSeparated(_rotatingEvents->eventController()->Progress->CurrentProgress() - flying, "N0"));
    _questEventTokensIcon->SetSpriteByName(TestABUtils::CarnivalRevamp() ? "icon_rotating_event_pass_token"
                                                                         : "icon_event_token");
}

// A hidden group keeps its old text, which is replaced in the same pass that shows the group
// again.
void Header::RefreshCounter(Node& group, Label& label, eResource resource, bool isShown) {
    group.SetActive(isShown);
    if (isShown) {
        label.SetText(
            NumberUtils::ToReadableValueNoDecimals(_resourcesUIService->GetResourceAmountSynchedWithCache(resource)));
    }
}

void Header::ShowQuestEventTokens() {
    _questEventTokensTab->SetActive(true);
}

void Header::HideQuestEventTokens() {
    _questEventTokensTab->SetActive(false);
}

// Holds only until the next refresh that goes through, which sets the group from
// ShouldShowDiscoveryPoints.
void Header::ShowDiscoveryPoints(bool show) {
    _discoveryPointsGroup->SetActive(show);
}

void Header::ShowPrestigeCoins(bool show) {
    _prestigeCoinsGroup->SetActive(show);
}

void Header::ShowProfitsTooltip(float duration) {
    // The tick updates the figures only after the fade in has ended and set the flag, so they are
    // written here for the fade itself. For the same reason a press during the fade in does not
    // close the tooltip.
    RefreshProfitsTooltip();
    UIAnimations::FadeIn(*_profitsTooltip, duration).OnComplete({this, [this] { _isProfitsTooltipVisible = true; }});
}

void Header::HideProfitsTooltip(float duration, bool instantly) {
    const Sequence fade = UIAnimations::FadeOut(*_profitsTooltip, duration);
    fade.OnComplete({this, [this] { _isProfitsTooltipVisible = false; }});
    if (instantly) {
        // Running the callbacks here clears the flag before the method returns.
        fade.Complete(Callbacks::Run);
    }
}

void Header::RefreshProfitsTooltip() {
    const Ref<IslandModel> island = _marketSystem->CurrentIslandModel();
    _parkingProfitsLabel->SetText(PerMinute(island->CalculateParkingProfits()));
    _entryProfitsLabel->SetText(PerMinute(island->CalculateEntryProfits()));
    _ridesProfitsLabel->SetText(PerMinute(island->CalculateRidesProfits()));
}

bool Header::AllowsButtons() const {
    const Ref<MarketMenu> current = _uiSystem->CurrentMenu();
    return !current || current->AllowsHeaderButtonsCallbacks();
}

void Header::OnAddGemsButtonClicked() {
    if (!AllowsButtons()) {
        return;
    }
    // The test of shop comes first because, with no shop found and no menu open, two empty
    // references would compare as equal.
    if (const Ref<MarketMenu> shop = _uiSystem->FindMenu("ShopMenu"); shop && shop == _uiSystem->CurrentMenu()) {
        _uiSystem->ShowShopMenu(eShopSection::TOKENS);
    } else {
        _uiNavigationSystem->HideAllMenusAndNavigateToShopMenu(eShopSection::TOKENS);
    }
}

void Header::OnProfitsClicked() {
    if (AllowsButtons() && !_isProfitsTooltipVisible) {
        ShowProfitsTooltip(FadeSeconds);
    }
}

MoneyGroupWidget& Header::GetMoneyGroupWidget() const {
    return *_moneyGroupWidget;
}

CanvasGroup& Header::FadeGroup() const {
    return *_fadeGroup;
}

Node& Header::MoneyTarget() const {
    // Goes through the money widget that is current at the time of the call, so ask again instead
    // of keeping the node.
    return _moneyGroupWidget->CurrentMoneyWidget()->MoneyIcon()->GetNode();
}

Node& Header::GemsTarget() const {
    return _premiumIcon->GetNode();
}

Node& Header::DiscoveryPointsTarget() const {
    return _discoveryPointsIcon->GetNode();
}

Node& Header::QuestEventTokensTarget() const {
    return _questEventTokensIcon->GetNode();
}

Node& Header::PrestigeCoinsTarget() const {
    return _prestigeCoinsIcon->GetNode();
}

} // namespace game
