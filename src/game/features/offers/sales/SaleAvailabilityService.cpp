/*
 * Decides whether a server sale can be shown, by joining its static records with the state of the
 * market, the events and the server's clock. Each condition can only rule the sale out, and
 * `AreGoalsMet` compares the player's statistics with the sale's goals.
 */
#include "game/features/offers/sales/SaleAvailabilityService.h"

#include "game/base/data/sales/SaleDynamicModel.h"
#include "game/base/server/ServerTimeController.h"
#include "game/features/offers/sales/SaleDependencyResolver.h"
#include "game/features/offers/sales/SaleInfoStaticModel.h"
#include "game/features/offers/sales/SaleStaticModel.h"
#include "game/features/offers/season_sales/GalvoraSeasonSaleEventListener.h"
#include "game/features/rotating_events/RotatingEventsService.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/tables/MarketGameStaticModel.h"

namespace game {

DESCRIBE(SaleAvailabilityService) {
    INJECT(_dependencyResolver, _staticModel, _marketSystem, _rotatingEvents, _serverTime, _seasonSales);
}

bool SaleAvailabilityService::IsAvailable(const SaleDynamicModel& sale) const {
    if (_marketSystem->IsCurrentIslandEventIsland() && _rotatingEvents->IsQuestEvent()) {
        return false;
    }
    const Ref<SaleStaticModel> record = _staticModel->sales.GetOr(sale.id);
    const Ref<SaleInfoStaticModel> info = _staticModel->salesInfo.GetOr(sale.id);
    // Both records are checked first because the later conditions read them. A sale whose end time
    // equals the current server time is already over.
    return record && info && (info->always_visible || !_seasonSales->IsAnySaleActive()) &&
           _dependencyResolver->MeetsDependencyConditions(sale) &&
           _marketSystem->HasReachedIsland(info->island_needed) && sale.end_time > _serverTime->GetServerTimestamp() &&
           AreGoalsMet(*_marketSystem, record->goal_parameter, record->goal_value);
}

bool AreGoalsMet(const MarketSystem& market, const List<std::string>& statistics, const List<double>& values,
                 double unknownStatistic) {
    // Goals beyond the shorter list are ignored, and empty lists count as met. With values 5 and
    // 10, statistics of 5 and 9 fail on the second, while 5 and 10 pass.
    for (int index = 0; index < std::min(statistics.Count(), values.Count()); ++index) {
        if (market.GetStatistic(statistics[index], unknownStatistic) < values[index]) {
            return false;
        }
    }
    return true;
}

} // namespace game
