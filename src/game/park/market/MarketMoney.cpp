// The islands' money.

#include "game/base/data/user/UserModel.h"
#include "game/base/kernel/bus/IMessageBus.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/features/quests/QuestConstants.h"
#include "game/features/rotating_events/RotatingEventBaseController.h"
#include "game/features/rotating_events/RotatingEventsService.h"
#include "game/features/rotating_events/ranking/RotatingEventRankingService.h"
#include "game/park/common/ParkEvents.h"
#include "game/park/currencies/FiniteSum.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/park/currencies/MoneyEventsEmitter.h"
#include "game/park/market/MarketSystem.h"

namespace game {

// An island that has not been reached counts as 0, and its model is not looked up.
double MarketSystem::GetMoney(const std::string& islandId) const {
    return HasReachedIsland(islandId) ? GetIslandModel(islandId)->money : 0;
}

double MarketSystem::GetRecordMoney(const std::string& islandId) const {
    return HasReachedIsland(islandId) ? GetIslandModel(islandId)->recordMoney : 0;
}

double MarketSystem::GetAccumulatedMoney(const std::string& islandId) const {
    return HasReachedIsland(islandId) ? GetIslandModel(islandId)->accumulatedMoney : 0;
}

// Raises three figures together: the balance, its highest value so far and the total earned. With
// a balance of 50, a record of 80 and a total of 200, adding 40 gives 90, 90 and 240.
// SubstractMoneyAmonut lowers the balance alone, so the other two keep their values when money is
// spent.
void MarketSystem::AddMoneyAmount(double money, const std::string& islandId, const Context& context,
                                  bool skipEventProgressCheck, const std::string& source) {
    // NaN compares false with any number, so the first test alone would let it through and it
    // would spoil the balance.
    if (money <= 0 || std::isnan(money)) {
        return;
    }
    if (!HasReachedIsland(islandId)) {
        Debug::LogError(islandId + " does not exit, cant add money");
        return;
    }

    IslandModel& island = *GetIslandModel(islandId);
    island.money = FiniteSum(island.money, money);
    island.recordMoney = std::max(island.recordMoney, island.money);
    island.accumulatedMoney = FiniteSum(island.accumulatedMoney, money);

    AddToStatistic(QuestConstants::REACH_MONEY, money);
    // The flag holds back the rotating event only; the quest statistic and the message go out
    // either way.
    if (!skipEventProgressCheck) {
        CheckEventProgress(money, islandId);
    }
    _messageBus->Notify(MoneyAddedEvent{money, island.money});
    // The balance has already changed by now, so a null emitter costs the report and not the
    // money.
    if (_moneyEventsEmitter) {
        _moneyEventsEmitter->OnMoneyAdded(money, context, source);
    } else {
        Debug::LogError("_moneyEventsEmitter is null on MarketSystem.AddMoneyAmount");
    }
}

void MarketSystem::CheckEventProgress(double money, const std::string& islandId) {
    // The event controller is dereferenced below, so an active event has to be established first.
    // Quest events take no progress from money here.
    if (!_rotatingEventsService->isEventActive() || _rotatingEventsService->IsQuestEvent()) {
        return;
    }
    const RotatingEventBaseController& event = *_rotatingEventsService->eventController();
    const RotatingEventModel& model = *event.model;
    if (model.Type != eRotatingEventType::CLASSIC || model.staticModel->islandID != islandId) {
        return;
    }
    // Progress comes before ranking because RankingRealProgress is read for the score, which
    // should include this money.
    event.Progress->AddProgress(money);
    _rotatingEventRankingService->UpdateRankingScore(model.data->id, model.staticModel->minScoreForRank,
                                                     event.Progress->RankingRealProgress());
}

void MarketSystem::SubstractMoneyAmonut(double money, const std::string& islandId, const Context& context) {
    if (money <= 0 || std::isnan(money)) {
        return;
    }
    if (!HasReachedIsland(islandId)) {
        Debug::LogError(islandId + " does not exit, cant substract money");
        return;
    }

    GetIslandModel(islandId)->money -= money;
    if (_moneyEventsEmitter) {
        _moneyEventsEmitter->OnMoneySubstracted(money, context);
    } else {
        Debug::LogError("_moneyEventsEmitter is null on MarketSystem.SubstractMoneyAmount");
    }
}

// Goes through the currencies system, so no island is named here, unlike in SubstractMoneyAmonut.
void MarketSystem::Pay(double price, const Context& context) {
    _currenciesSystem->Subtract(CurrencyIds::Money, price, context);
}

// Gems belong to the user and not to an island. The sum is written straight to the resource,
// without a context and without calling the money emitter from here.
void MarketSystem::AddGems(int amount) {
    UserResource& gems = *_userModel->Resources().At(CurrencyIds::Gems);
    gems.SetValue(gems.Value() + amount);
}

} // namespace game
