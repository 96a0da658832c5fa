/*
 * Works out what the island would earn over a span and pays it as money. The sum starts from the
 * island's production, adds the rides under works, and lets CalculateMoney split the span where
 * boosters end. ConsumeTimeWarpItem spends an item and pays a sum given by its caller, while
 * PaySpentTimeWarp works out the sum itself; both go through ApplyMoneyTimeWarp and then report
 * the first use.
 */
#include "game/features/boosters/time_warps/TimeWarpService.h"

#include "engine/ui/RectTransform.h"
#include "game/base/kernel/time/TimeUtils.h"
#include "game/boot/saves/SaveSystem.h"
#include "game/features/boosters/FirstUse.h"
#include "game/features/boosters/drafts/DraftBoosterSystem.h"
#include "game/features/inventory/GalvoraItemStaticModel.h"
#include "game/features/inventory/InventoryService.h"
#include "game/features/quests/QuestConstants.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/park/effects/CurrencyRewardsUseCases.h"
#include "game/park/generators/controllers/GeneratorControllerBase.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

namespace {

/// What a ride under works earns as soon as it has opened again, with the level that they bring.
double MoneyPerMinuteOnceOpen(const GeneratorControllerBase& ride) {
    const GeneratorModelBase& model = *ride.Model();
    const int level = model.constructionMilestoneInProgressLevel;
    const double tierFactor = model.GetBonusWithLevel(level) / model.GetBonusWithLevel(model.Level());
    // Leaves the draft boosters out, because CalculateMoney multiplies by them later and they
    // would count twice.
    const double ticket = model.GetCurrentProductionForLevelWithBonifications(level, {.draftBoosters = false});
    // A factor of 1.5, a ticket of 10, 6 clients and a ride of 30 seconds give 1.5 * 10 * 6 * 60 /
    // 30 = 180 a minute.
    return tierFactor * ticket * model.GetClientsCapacity() * TimeUtils::SECONDS_IN_MINUTE /
           ride.GetRideDuration(false);
}

} // namespace

DESCRIBE(TimeWarpService) {
    INJECT(_marketSystem, _staticModel, _draftBoosterSystem, _currenciesSystem, _currencyRewards, _uiSystem,
           _inventoryService, _saveSystem);
}

int TimeWarpService::GetTimeWarpAmount(const std::string& itemId) const {
    return _inventoryService->GetItemsAmountById(itemId);
}

double TimeWarpService::GetAmountOfMoneyGeneratedByTimeWarp(float seconds) const {
    const auto moneyWithin = [this](float span, double moneyPerMinute) {
        return CalculateMoney(moneyPerMinute / TimeUtils::SECONDS_IN_MINUTE, span,
                              _draftBoosterSystem->GetTotalBoosterMultiplier(),
                              _draftBoosterSystem->GetActiveBoosterGroupModels());
    };
    const IslandModel& island = *_marketSystem->CurrentIslandModel();
    double money = moneyWithin(seconds, island.TotalProductionPerMinuteWithoutDraftBoosters());
    for (const auto& [zone, ride] : island.generatorControllers) {
        if (ride->Model()->IsAttractionRide() && ride->Model()->IsConstructionMilestoneInProgress()) {
            const float closedSeconds = static_cast<float>(ride->Model()->GetConstructionMilestoneRemainingTime());
            const double moneyPerMinute = MoneyPerMinuteOnceOpen(*ride);
            // The whole span less the closed part leaves the time after opening: closed for 40 of
            // 100 seconds, the ride earns for the last 60. Taking the difference, not a span of
            // 60, matters because boosters run from now and may end before the ride opens. The
            // minimum makes a ride that stays closed throughout add nothing.
            money +=
                moneyWithin(seconds, moneyPerMinute) - moneyWithin(std::min(closedSeconds, seconds), moneyPerMinute);
        }
    }
    return money;
}

void TimeWarpService::ConsumeTimeWarpItem(const std::string& itemId, double money, const Action<>& onSuccess) {
    // Captures by value, since the callback may run after this call has returned. The sum is the
    // one passed in and is not worked out again.
    const auto consumed = [this, itemId, money, onSuccess] {
        ApplyMoneyTimeWarp(itemId, money);
        TryToSendFirstTimeWarpUsed();
        onSuccess();
    };
    _inventoryService->UseItem(itemId, 1, {this, consumed});
}

void TimeWarpService::PaySpentTimeWarp(const std::string& itemId) {
    // The id has to be in the tables, as the item's record is read without a check.
    const int seconds = _staticModel->GetItem(itemId)->timeAmount;
    _inventoryService->OnItemUsed(itemId);
    ApplyMoneyTimeWarp(itemId, GetAmountOfMoneyGeneratedByTimeWarp(static_cast<float>(seconds)));
    TryToSendFirstTimeWarpUsed();
}

void TimeWarpService::ApplyMoneyTimeWarp(const std::string& itemId, double money) {
    constexpr bool skipEventProgressCheck = true;
    _currenciesSystem->Add(CurrencyIds::Money, money, {"TIME_WARP", itemId}, {}, skipEventProgressCheck, itemId);
    _currencyRewards->ShowCurrencyReward(CurrencyIds::Money, money, _uiSystem->UIContainer().GetNode());
    _marketSystem->AddToStatistic(QuestConstants::USED_TIME_WARPS, 1);
    // Comes last, so that the save holds both the money and the statistic.
    _saveSystem->Save();
}

void TimeWarpService::TryToSendFirstTimeWarpUsed() {
    ReportFirstUse("USED_TIME_WARPS_1");
}

// At 1 a second for 100 seconds, a total multiplier of 5 and boosters of 3 (40 seconds left) and 2
// (60 left), it pays 5 * 40, then 2 * 20, then 1 * 40, which makes 280.
double TimeWarpService::CalculateMoney(double moneyPerSecond, float seconds, float totalMultiplier,
                                       const List<Ref<DraftBoosterGroupModel>>& boosters) {
    double money = 0;
    float multiplier = totalMultiplier;
    float coveredSeconds = 0;
    for (const Ref<DraftBoosterGroupModel>& booster : boosters) {
        // A booster that outlasts the span is never taken off the multiplier, so it counts to the
        // end.
        if (booster->remainingTime > seconds) {
            continue;
        }
        // Relies on the order of the list: a booster ending before the one ahead of it would make
        // this stretch negative.
        money += moneyPerSecond * multiplier * (booster->remainingTime - coveredSeconds);
        // Once the last share is taken off, plain production remains, so the multiplier does not
        // fall to 0.
        multiplier = multiplier > booster->multiplier ? multiplier - booster->multiplier : 1;
        coveredSeconds = booster->remainingTime;
    }
    return money + moneyPerSecond * multiplier * std::max(seconds - coveredSeconds, 0.0f);
}

} // namespace game
