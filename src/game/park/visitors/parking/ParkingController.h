#pragma once

#include "game/park/generators/controllers/GeneratorControllerBase.h"
#include "game/park/generators/model/GeneratorProductionMultipliersConfig.h"

namespace game::park {

/// Drives the car park, through which visitors arrive.
class ParkingController : public GeneratorControllerBase {
public:
    /// Cars a minute.
    double GetProduction() const;
    int CalculateRandomPeopleAmount() const;
    double GetGoldPerSec(const GeneratorProductionMultipliersConfig& config = {}) const;
    float GetParkingRating() const;
    int TotalSlotsCount() const;
    int AvailableSlotsCount() const;
    bool HasAvailableSlot() const;
    void RefreshSecurityVisual();
};

} // namespace game::park
