// The park's stars.

#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/generators/model/ShopRatingSystem.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/visitors/parking/ParkingController.h"

namespace game {

// Averages the stars of the car park, the rated zones and the entrances, all with equal weight.
// The car park and the entrances are in the list in any case, so the divisor is at least 2.
float MarketSystem::GetGeneralRating() const {
    List<float> ratings{parkingController()->GetParkingRating()};
    for (const auto& [zone, generator] : CurrentIslandModel()->zones) {
        const bool isRated = generator->IsAttractionRide() || generator->IsToilet();
        // A zone that fails a test is left out, not counted as zero, so it does not lower the
        // mean.
        if (generator->IsBuilt() && isRated && generator->ShouldAttractsCustomers()) {
            ratings.Add(_shopRatingSystem->CalculateRating(generator));
        }
    }
    ratings.Add(GetEntranceRating());
    return std::accumulate(ratings.begin(), ratings.end(), 0.0f) / static_cast<float>(ratings.Count());
}

/// The first lane comes with the island, so only the others earn stars.
float MarketSystem::GetEntranceRating() const {
    return ShopRatingSystem::CalculateEntranceRating(*CurrentIslandModel(), /*firstLane=*/1);
}

} // namespace game
