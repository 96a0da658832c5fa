#pragma once

#include "game/Game.h"

namespace game {

class GeneratorModelBase;
class IslandModel;

/// Turns how far a generator has been improved into 1 to 5 stars. The salaries level is its queue level.
class ShopRatingSystem : public IDisposable {
public:
    static constexpr int INITIAL_SHOP_LEVEL = 1;
    static constexpr int INITIAL_EMPLOYEES_COUNT = 1;
    static constexpr int INITIAL_SALARIES_LEVEL = 0;
    static constexpr int MAX_SHOP_LEVEL_POINTS = 2000;
    static constexpr int MAX_EMPLOYEES_POINTS = 600;
    static constexpr int MAX_SALARIES_POINTS = 400;

    void Initialize() {}
    void Dispose() override {}

    float CalculateRating(const Ref<GeneratorModelBase>& generator) const;
    static float CalculateRating(int level, int employees, int salariesLevel, int maxLevel, int maxEmployees,
                                 int maxSalariesLevel, int pointsForMaxRating);

    /// That of an island's entrances from `firstLane` on. Those that are built count both as employees and as salaries.
    static float CalculateEntranceRating(const IslandModel& island, int firstLane);

    // What cannot be improved at all brings no points.
    static int CalculateShopLevelPoints(int level, int maxLevel);
    static int CalculateEmployeesPoints(int employees, int maxEmployees);
    static int CalculateSalariesPoints(int salariesLevel, int maxSalariesLevel);

    static float Truncate(float value, int decimals);
};

} // namespace game
