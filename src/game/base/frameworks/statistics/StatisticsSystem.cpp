/*
 * Reads and raises the user's statistics by id. Lookups go through Find, which prefers a statistic
 * from the warehouse and otherwise wraps the record of the dynamic model in a new Statistic. The
 * wrapper refers to the record itself, so progress added through it stays in the user's data after
 * the wrapper is gone.
 */
#include "game/base/frameworks/statistics/StatisticsSystem.h"

#include "game/base/data/model/IGameDynamicModel.h"
#include "game/base/data/warehouses/DataWarehouse.h"

namespace game {

DESCRIBE(StatisticsSystem) {
    INJECT(_statisticFactory, _statisticsWarehouse, _dynamicModel);
}

void StatisticsSystem::AddProgress(const std::string& statisticId, int amount) {
    const Ref<Statistic> statistic = Find(statisticId);
    if (!statistic) {
        throw Error("No statistic found with id {}. Make sure it's being created by the server and loaded in the game "
                    "dynamic model during login/register.",
                    statisticId);
    }
    int& value = statistic->Data->int_value;
    // The sum is made in double, where two ints cannot overflow, before ToInt brings it back. With
    // a value of 5, an amount of -3 counts as 0 and leaves 5.
    value = ToInt(static_cast<double>(value) + std::max(amount, 0));
}

int StatisticsSystem::GetProgressValue(const std::string& statisticId, int defaultValue) {
    const Ref<Statistic> statistic = Find(statisticId);
    return statistic ? statistic->Data->int_value : defaultValue;
}

std::string StatisticsSystem::GetProgressValueAsString(const std::string& statisticId,
                                                       const std::string& defaultValue) {
    return GetProgressMessage(statisticId, defaultValue);
}

std::string StatisticsSystem::GetProgressMessage(const std::string& statisticId, const std::string& defaultValue) {
    const Ref<Statistic> statistic = Find(statisticId);
    // The text is a field of its own in the record, and AddProgress does not touch it.
    return statistic ? statistic->Data->string_value : defaultValue;
}

Ref<Statistic> StatisticsSystem::Find(const std::string& statisticId) const {
    if (const Ref<Statistic> known = _statisticsWarehouse->Find(statisticId)) {
        return known;
    }
    const Ref<StatisticsDynamicModel> record = _dynamicModel->GetStatistic(statisticId);
    // Nothing here puts the new wrapper into the warehouse.
    return record ? _statisticFactory->Create(record) : nullptr;
}

DESCRIBE(StatisticsSettings) {
    FIELDS(keys);
}

REGISTER(DIStatisticsSystemInstaller);

void DIStatisticsSystemInstaller::InstallBindings(Container& container) {
    container.BindWithInterfaces<StatisticsSystem>();
    container.Bind<Statistic::Factory>();
}

} // namespace game
