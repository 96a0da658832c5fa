/*
 * Turns a generator's level, employees and queue level into stars. Each of the three earns points
 * by its progress from an initial value to its maximum, and their sum, measured against the points
 * for the highest rating, is placed between 1 and 5. An island's entrances go through the same sum
 * as if they were one generator.
 */
#include "game/park/generators/model/ShopRatingSystem.h"

#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/model/IslandModel.h"

namespace game {

namespace {

constexpr float LowestRating = 1;
constexpr float HighestRating = 5;
constexpr int RatingDecimals = 2;

// Level 26 of 51 gives 25 / 50 = 0.5 from an initial 1. A range that is empty or reversed gives 0,
// which also avoids a division by zero.
float Progress(int value, int initial, int max) {
    return max > initial ? Clamp01(static_cast<float>(value - initial) / static_cast<float>(max - initial)) : 0;
}

} // namespace

float ShopRatingSystem::CalculateRating(const Ref<GeneratorModelBase>& generator) const {
    return CalculateRating(generator->Level(), generator->TotalEmployees(), generator->queueLevel,
                           generator->MaxLevel(), generator->MaxEmployees(), generator->MaxQueueLevel(),
                           generator->GetPointsForMaxRating());
}

float ShopRatingSystem::CalculateRating(int level, int employees, int salariesLevel, int maxLevel, int maxEmployees,
                                        int maxSalariesLevel, int pointsForMaxRating) {
    const int points = CalculateShopLevelPoints(level, maxLevel) + CalculateEmployeesPoints(employees, maxEmployees) +
                       CalculateSalariesPoints(salariesLevel, maxSalariesLevel);
    // With 1,500 points of 3,000 the rating is 1 + 4 * 0.5 = 3. Points beyond the maximum still
    // give 5.
    return Truncate(Lerp(LowestRating, HighestRating, Progress(points, 0, pointsForMaxRating)), RatingDecimals);
}

float ShopRatingSystem::CalculateEntranceRating(const IslandModel& island, int firstLane) {
    const List<std::string>& lanes = island.staticModel->security;
    const int maxLanes = island.MaxCashiers();
    int built = 0;
    int levels = 0;
    int maxLevels = 0;
    for (int index = firstLane; index < std::min(maxLanes, lanes.Count()); ++index) {
        if (const Ref<GeneratorModelBase> lane = island.zones.GetOr(lanes[index])) {
            built += lane->IsBuilt() ? 1 : 0;
            levels += lane->Level();
            maxLevels += lane->MaxLevel();
        }
    }
    // The first lane sets the scale even when `firstLane` is a later one, so it must be among the
    // island's zones.
    const int pointsForMaxRating = island.zones.GetOr(lanes.First())->GetPointsForMaxRating();
    // One entrance is the starting point, hence `built - 1`: 3 of 5 built give half of the
    // employees' points and, as 2 of 4, half of the salaries'.
    return CalculateRating(levels, built, built - 1, maxLevels, maxLanes, maxLanes - 1, pointsForMaxRating);
}

int ShopRatingSystem::CalculateShopLevelPoints(int level, int maxLevel) {
    return FloorToInt(MAX_SHOP_LEVEL_POINTS * Progress(level, INITIAL_SHOP_LEVEL, maxLevel));
}

int ShopRatingSystem::CalculateEmployeesPoints(int employees, int maxEmployees) {
    return FloorToInt(MAX_EMPLOYEES_POINTS * Progress(employees, INITIAL_EMPLOYEES_COUNT, maxEmployees));
}

int ShopRatingSystem::CalculateSalariesPoints(int salariesLevel, int maxSalariesLevel) {
    return FloorToInt(MAX_SALARIES_POINTS * Progress(salariesLevel, INITIAL_SALARIES_LEVEL, maxSalariesLevel));
}

// Cuts instead of rounding, so 4.999 becomes 4.99 and a full 5 has to be reached.
float ShopRatingSystem::Truncate(float value, int decimals) {
    const double scale = std::pow(10.0, decimals);
    return static_cast<float>(std::trunc(value * scale) / scale);
}

} // namespace game
