/*
 * Decides which counter on the screen a currency flies to, and keeps the shown totals in step with
 * the flight. FindCounter goes through the currencies in a fixed order and returns a node, which
 * the points service wraps as a UI target. The listener works on the same counters: at the start
 * it puts the flying amount into the resources cache, and at each arrival it releases one
 * fragment's share. After either change it refreshes the displays, so that they read the new cache
 * state.
 */
#include "game/park/effects/CurrencyRewardTargetsService.h"

#include "engine/ui/RectTransform.h"
#include "game/base/data/variables/TestABUtils.h"
#include "game/features/gachapon/ui/GachaponMenu.h"
#include "game/features/minigames/ui/MinigameMenu.h"
#include "game/features/rewards/ui/IResourcesCacheService.h"
#include "game/features/rotating_events/ui/hub/QuestRotatingEventHubMenu.h"
#include "game/hud/MainMenu.h"
#include "game/hud/header/Header.h"
#include "game/park/currencies/ResourceUtils.h"
#include "game/park/effects/CurrencyRewardPointsService.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

namespace {

constexpr const char* EventTokens = "quest_event_tokens";
constexpr const char* PiggyBankGems = "piggy_bank_gems";

bool IsMinigameTicket(const std::string& currencyType) {
    return ResourceUtils::IsMinigameTicket(ResourceUtils::ToResource(currencyType));
}

} // namespace

DESCRIBE(CurrencyRewardTargetsService) {
    INJECT(_uiSystem, _pointsService);
}

Ref<ICurrencyRewardTarget> CurrencyRewardTargetsService::FindTargetForCurrency(const std::string& currencyType) const {
    // The scope is fixed to Ui because the counters, and the fallback container, are all parts of
    // the UI.
    return _pointsService->CreateTargetPoint(ECurrencyRewardPointScope::Ui, FindCounter(currencyType));
}

Node& CurrencyRewardTargetsService::FindCounter(const std::string& currencyType) const {
    // Of these two tests, the first wants the whole id and the second accepts an id that merely
    // contains the resource's id. If a resource's id were "abc", then "abc_2" would pass only the
    // second. The order of the checks below therefore matters: a loose test placed earlier could
    // catch currencies meant for a later branch.
    const auto is = [&](eResource resource) { return currencyType == ResourceUtils::ToStaticId(resource); };
    const auto names = [&](eResource resource) { return Contains(currencyType, ResourceUtils::ToStaticId(resource)); };

    if (is(eResource::GEMS)) {
        return _uiSystem->GetHeader().GemsTarget();
    }
    if (is(eResource::DISCOVERY_POINTS)) {
        return _uiSystem->GetHeader().DiscoveryPointsTarget();
    }
    if (currencyType == EventTokens) {
        return FindEventTokensCounter();
    }
    if (is(eResource::GACHAPON_TICKETS)) {
        // The counter in the open menu is preferred; otherwise the icons fly to the main menu's
        // counter for the same tickets.
        const Ref<GachaponMenu> menu = _uiSystem->FindVisibleMenu<GachaponMenu>();
        return menu ? menu->GachaponTicketsTarget() : _uiSystem->GetMainMenu().GachaponTicketsTarget();
    }
    if (currencyType == PiggyBankGems) {
        return _uiSystem->GetMainMenu().PiggyBankTarget();
    }
    // General tickets are tested before the wider ticket check below, so they reach the general
    // counter even if that check would accept them too.
    if (names(eResource::MINIGAMES_TICKETS)) {
        const Ref<MinigameMenu> menu = _uiSystem->FindVisibleMenu<MinigameMenu>();
        return menu ? menu->GeneralTicketsTarget() : _uiSystem->GetMainMenu().ArcadeTicketsTarget();
    }
    if (IsMinigameTicket(currencyType)) {
        const Ref<MinigameMenu> menu = _uiSystem->FindMenu<MinigameMenu>();
        return menu ? menu->SpecificTicketsTarget() : _uiSystem->GetMainMenu().ArcadeTicketsTarget();
    }
    if (names(eResource::MONEY)) {
        return _uiSystem->GetHeader().MoneyTarget();
    }
    if (names(eResource::PRESTIGE_COINS)) {
        return _uiSystem->GetHeader().PrestigeCoinsTarget();
    }
    // Returning the container's own node means that an unknown currency still yields a valid
    // reference.
    return _uiSystem->UIContainer().GetNode();
}

Node& CurrencyRewardTargetsService::FindEventTokensCounter() const {
    // Without the revamp the tokens' counter is in the header; with it, the counter is in the
    // visible hub or, failing that, on the main menu's board widget.
    if (!TestABUtils::CarnivalRevamp()) {
        return _uiSystem->GetHeader().QuestEventTokensTarget();
    }
    const auto hub = _uiSystem->FindVisibleMenu<QuestRotatingEventHubMenu>();
    return hub ? hub->TargetTokens() : _uiSystem->GetMainMenu().GetQuestRotatingEventBoardWidget().TargetTokens();
}

DESCRIBE(CurrencyRewardAnimationGlobalEventsListener) {
    INJECT(_uiSystem, _resourcesCache);
}

void CurrencyRewardAnimationGlobalEventsListener::OnAnimationStarted(ICurrencyRewardAnimation& animation) {
    if (animation.IsAppearanceDelayed()) {
        return;
    }
    // The cache is filled before the refresh, or the header would be redrawn from the old state.
    // With 50 split into five equal shares, the cache holds 50 here and then 40, 30, 20, 10 and 0
    // as they land.
    _resourcesCache->AddCacheAmount(animation.CurrencyType(), animation.Amount());
    _uiSystem->GetHeader().RefreshResources();
    const Ref<MinigameMenu> menu = _uiSystem->FindMenu<MinigameMenu>();
    if (menu && IsMinigameTicket(animation.CurrencyType())) {
        menu->RefreshTickets();
    }
}

void CurrencyRewardAnimationGlobalEventsListener::OnAnimationFragmentsReachesTarget(ICurrencyRewardAnimation& animation,
                                                                                    int fragmentIndex) {
    _resourcesCache->ReleaseAmount(animation.CurrencyType(), animation.GetCurrencyAmountInFragment(fragmentIndex));
    if (animation.CurrencyType() == PiggyBankGems) {
        _uiSystem->GetMainMenu().RefreshPiggyBankButton();
    } else if (IsMinigameTicket(animation.CurrencyType())) {
        RefreshTickets();
    }
    // The header is refreshed for every currency, in addition to the piggy bank or ticket display
    // chosen above.
    _uiSystem->GetHeader().RefreshResources();
}

void CurrencyRewardAnimationGlobalEventsListener::RefreshTickets() {
    if (const Ref<MinigameMenu> menu = _uiSystem->FindVisibleMenu<MinigameMenu>()) {
        menu->RefreshTickets();
    } else {
        _uiSystem->GetMainMenu().RefreshArcadeAccessWidget();
    }
}

} // namespace game
