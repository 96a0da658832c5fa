// The park's stars.

#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/generators/model/ShopRatingSystem.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/visitors/parking/ParkingController.h"

namespace game {

float MarketSystem::GetGeneralRating() const {
    List<float> ratings{parkingController()->GetParkingRating()};
    for (const auto& [zone, generator] : CurrentIslandModel()->zones) {
        const bool isRated = generator->IsAttractionRide() || generator->IsToilet();
        if (generator->IsBuilt() && isRated && generator->ShouldAttractsCustomers()) {
            ratings.Add(_shopRatingSystem->CalculateRating(generator));
        }
    }
    ratings.Add(GetEntranceRating());
    return std::accumulate(ratings.begin(), ratings.end(), 0.0f) / static_cast<float>(ratings.Count());
}

float MarketSystem::GetEntranceRating() const {
    const IslandModel& island = *CurrentIslandModel();
    const List<std::string>& lanes = island.staticModel->security;
    const int maxCashiers = island.MaxCashiers();

    // The first lane comes with the island, so only the others earn stars.
    int built = 0;
    int levels = 0;
    int maxLevels = 0;
    for (int index = 1; index < std::min(maxCashiers, lanes.Count()); ++index) {
        if (const Ref<GeneratorModelBase> lane = FindModel(lanes[index])) {
            built += lane->IsBuilt() ? 1 : 0;
            levels += lane->Level();
            maxLevels += lane->MaxLevel();
        }
    }
    const int pointsForMaxRating = FindModel(lanes.First())->GetPointsForMaxRating();
    return ShopRatingSystem::CalculateRating(levels, built, built - 1, maxLevels, maxCashiers, maxCashiers - 1,
                                             pointsForMaxRating);
}

} // namespace game
