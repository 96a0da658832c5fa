#pragma once

#include "game/park/generators/model/GeneratorModelBase.h"

namespace game {

enum class eGeneratorVaultState { GENERATING, WAITING_FOR_COLLECT };

/// A generator that is bought with the island's money: a ride, an entrance, the car park or the toilets.
class GeneratorModelCommon : public GeneratorModelBase {
public:
    /// The entries of a car park's `salary_price`.
    enum class eSalaryPriceType { CAMERA_BONUS, SECURITY_BONUS, CAMERAS_PRICE, SECURITY_PRICE };

    static constexpr const char* PREMIUM_TEMPLATE_SUFIX = "premium_";

    GeneratorModelCommon(const Ref<GeneratorStaticModelCommon>& staticModel, const Ref<IslandModel>& island);

    const Ref<GeneratorStaticModelCommon>& StaticModel() const { return _record; }
    bool IsPremium() const { return _record->is_premium; }

    int FindIndexForLevel(int level) const override;
    std::string CurrentLevelTemplate() const override;

    // The car park. Its extras are worth 0 for any other generator.

    int ParkingMaxLevel() const { return MaxBuyableEmployees(); }
    bool CanLevelUpParking() const { return TotalEmployees() < ParkingMaxLevel(); }
    float ParkingProgress() const;
    float GetCamerasBonus() const;
    float GetSecurityBonus() const;
    double GetCamerasPrice() const;
    double GetSecurityPrice() const;

    // An entrance, whose production is read as visitors a minute.

    double GetCurrentPeopleProduction() const;
    float CalculateEntranceDuration() const;
    double GetTicketCost(int zonesBuilt, const Multipliers& config = defaultProductionMultipliersConfig) const;

    // The toilets: the seconds that a visitor spends in a stall.

    float CalculateWCDuration() const { return WCDurationAt(Level()); }
    float CalculateWCDurationForNextLevel() const { return WCDurationAt(Level() + 1); }
    float CalculateWCDurationForFirstLevel() const { return WCDurationAt(1); }

    List<Ref<IPeopleController>> entranceQueue; ///< The first is at the counter.
    double elapsedTime = 0;                     ///< Seconds since the last car.
    int camerasBought = 0;
    int securityBought = 0;
    eGeneratorVaultState vaultState = eGeneratorVaultState::GENERATING;
    float vaultSeconds = 0; ///< For which the vault has been filling.

private:
    double GetParkingExtra(eSalaryPriceType entry, bool applyCostMultiplier) const;
    float WCDurationAt(int level) const;

    const Ref<GeneratorStaticModelCommon> _record;
};

} // namespace game
