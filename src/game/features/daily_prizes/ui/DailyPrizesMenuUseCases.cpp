/*
 * Turns the system's prizes into models for the calendar, and claims the due ones one request at a
 * time. Claim fills a queue; OnPrizeClaimed and OnPrizeClaimFailed each take the next day from it
 * through ClaimPending, so a request needs exactly one of the two as its answer. An empty queue
 * ends the waiting, which leads to EndClaiming and the Present routine. Resource amounts that are
 * cached while claiming are released while presenting, so both steps must cover the same prizes.
 */
#include "game/features/daily_prizes/ui/DailyPrizesMenuUseCases.h"

#include "engine/ui/RectTransform.h"
#include "game/base/server/GachaPrizesModel.h"
#include "game/features/daily_prizes/DailyPrize.h"
#include "game/features/daily_prizes/DailyPrizesSystem.h"
#include "game/features/daily_prizes/ui/DailyPrizeWidgetModel.h"
#include "game/features/quests/MarketQuestStaticModel.h"
#include "game/features/rewards/ui/IResourcesCacheService.h"
#include "game/features/rewards/ui/IRewardsUIService.h"
#include "game/park/effects/CurrencyRewardsUseCases.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/waiting/WaitingService.h"

namespace game {

namespace {

constexpr float HudShowSeconds = 0.2f;

bool IsResource(const Ref<GachaPrizesModel>& prize) {
    return prize->Type() == GachaType::RESOURCES;
}

} // namespace

DESCRIBE(DailyPrizesMenuUseCases) {
    INJECT(_system, _container, _gameStaticModel, _uiSystem, _waitingService, _currencyRewardsUseCases,
           _rewardsUIService, _resourcesCache);
}

List<Ref<IDailyPrizeWidgetModel>> DailyPrizesMenuUseCases::GetDailyPrizesModels() const {
    List<Ref<IDailyPrizeWidgetModel>> days;
    for (const Ref<IDailyPrize>& prize : _system->GetPrizes()) {
        days.Add(New<DailyPrizeWidgetModel>(prize, GetRewardModels(*prize)));
    }
    return days;
}

// The day's static id is looked up as a quest, and that quest's rewards are the day's. The id must
// lead to a MarketQuestStaticModel, as the result of the cast is used at once.
List<Ref<IDailyPrizeRewardWidgetModel>> DailyPrizesMenuUseCases::GetRewardModels(const IDailyPrize& prize) const {
    const Ref<MarketQuestStaticModel> quest =
        _gameStaticModel->GetQuest(prize.StaticId()).Cast<MarketQuestStaticModel>();
    List<Ref<IDailyPrizeRewardWidgetModel>> rewards;
    for (const MarketQuestRewardStaticModel& reward : quest->Rewards()) {
        rewards.Add(_container->Create<DailyPrizeRewardWidgetModel>(reward));
    }
    return rewards;
}

void DailyPrizesMenuUseCases::Claim() {
    const auto claimAll = [this](const Waiting& waiting) {
        // Bound weakly because the action is stored in a member: a strong reference to this object
        // would make it hold itself.
        _endWaiting = waiting.Then<>(Action<>(this, &DailyPrizesMenuUseCases::EndClaiming).Weakly());
        // The queue is fixed before the first request, so a day that becomes due during the claims
        // waits for the next Claim.
        _toClaim = _system->GetPrizes().Where([](const Ref<IDailyPrize>& prize) { return prize->CanBeClaimed(); });
        _gachaResult.Clear();
        _hasFailed = false;
        ClaimPending();
    };
    _waitingService->While({this, claimAll});
}

void DailyPrizesMenuUseCases::OnPrizeClaimed(const Prizes& prizes) {
    _gachaResult.AddRange(prizes);
    // The counters must not tell the prizes before these fly there.
    for (const Ref<GachaPrizesModel>& prize : prizes.Where(IsResource)) {
        _resourcesCache->AddCacheAmount(prize->json, prize->value);
    }
    ClaimPending();
}

void DailyPrizesMenuUseCases::OnPrizeClaimFailed() {
    _hasFailed = true;
    ClaimPending();
}

// With days 1, 2 and 3 due and day 2 failing, this runs four times: three requests, then the end,
// with the prizes of days 1 and 3 gathered.
void DailyPrizesMenuUseCases::ClaimPending() {
    if (_toClaim.IsEmpty()) {
        // The field is emptied before the action runs, so a Claim that starts from within it can
        // store a new one.
        std::exchange(_endWaiting, {})();
    } else {
        // The day leaves the queue before its request goes out, so an answer that comes within the
        // call already finds only the remaining days.
        _system->ClaimPrize(_toClaim.TakeAt(0)->Id());
    }
}

void DailyPrizesMenuUseCases::EndClaiming() {
    StartRoutine(*this, Present(std::exchange(_gachaResult, {}), !_hasFailed));
}

// The list is taken by value because the routine goes on after its caller has returned; a
// reference could outlive what it points to.
Routine DailyPrizesMenuUseCases::Present(Prizes prizes, bool isComplete) {
    const auto isResearch = [](const Ref<GachaPrizesModel>& prize) { return prize->Type() == GachaType::RESEARCH; };
    const Prizes others = prizes.Where([=](const auto& prize) { return !isResearch(prize) && !IsResource(prize); });

    co_await ShowRewards(prizes.Where(isResearch), eRewardsMenuType::GACHA_BALL);
    _uiSystem->ShowMainMenu(HudShowSeconds);
    co_await ShowRewards(others, eRewardsMenuType::BASIC);
    for (const Ref<GachaPrizesModel>& prize : prizes.Where(IsResource)) {
        // Gives back what OnPrizeClaimed added: prizes of 50 and 30 of one resource hold back 80,
        // then release 50 and 30 as each one is shown.
        _resourcesCache->ReleaseAmount(prize->json, prize->value);
        _currencyRewardsUseCases->ShowCurrencyReward(prize->json, prize->value, _uiSystem->UIContainer().GetNode());
    }
    if (!isComplete) {
        _uiSystem->Popups->ShowErrorPopup();
    }
}

Routine DailyPrizesMenuUseCases::ShowRewards(Prizes prizes, eRewardsMenuType menuType) {
    // Without prizes no menu opens, so nothing would resolve the promise and Present would wait
    // for ever.
    if (!prizes.IsEmpty()) {
        const Promise<> isClosed;
        _rewardsUIService->ShowRewards(prizes, isClosed.ResolverWith(true), menuType);
        co_await isClosed.Result();
    }
}

} // namespace game
