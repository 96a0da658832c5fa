/*
 * Reads the player's statistics and tag from the game's models for the summary sent to AppsFlyer.
 * Each statistic is looked up by id at the moment of the call, so the values are current and
 * nothing is cached.
 */
#include "game/base/services/analytics/AppsFlyerCollectors.h"

#include "game/base/data/model/IGameDynamicModel.h"
#include "game/base/data/progress/StatisticsDynamicModel.h"
#include "game/base/data/user/UserModel.h"

namespace game {

DESCRIBE(AppsFlyerStatisticsCollector) {
    INJECT(_dynamicModel);
}

// A statistic that does not exist yet gives the caller's default; the numeric versions below give
// zero instead, so a new player needs no special case.
std::string AppsFlyerStatisticsCollector::GetStringStat(const std::string& id, const std::string& defaultValue) const {
    const Ref<StatisticsDynamicModel> statistic = _dynamicModel->GetStatistic(id);
    return statistic ? statistic->GetStringValue() : defaultValue;
}

int AppsFlyerStatisticsCollector::GetIntStat(const std::string& id) const {
    const Ref<StatisticsDynamicModel> statistic = _dynamicModel->GetStatistic(id);
    return statistic ? statistic->GetIntValue() : 0;
}

float AppsFlyerStatisticsCollector::GetFloatStat(const std::string& id) const {
    const Ref<StatisticsDynamicModel> statistic = _dynamicModel->GetStatistic(id);
    return statistic ? statistic->GetFloatValue() : 0;
}

DESCRIBE(AppsFlyerPlayerTagCollector) {
    INJECT(_userModel);
}

std::string AppsFlyerPlayerTagCollector::GetPlayerTag1() const {
    return _userModel->player_tag_1();
}

} // namespace game
