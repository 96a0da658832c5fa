#pragma once

#include "game/base/data/model/ConfigurationStaticModel.h"

namespace game {

class PremiumResearchSystem;

/// The values of the configuration that hold for the whole run. Times are in seconds unless their names say otherwise.
struct MarketTuning {
    float maxTimeInWaitingZone = 30;
    float maxTimeInWaitingWCZone = 20;
    float searchEvery = 0.2f; ///< How often rides and toilets look for visitors.
    int maxCashiers = 15;
    int initialMoney = 0;
    double initialCash = 1000;
    double multiplyCost = 0;

    int videoPowerUp = 0; ///< Its multiplier of the income.
    int videoPowerUpDuration = 0;
    int maxVideoPowerUpDuration = 0;
    int videoWaitTime = 0;
    int videoBaseAmount = 0;
    int videoStepAmount = 0;
    int videoMaxSteps = 0;

    std::string forcedABTest;
    bool enableABTesting = false;
    int daysBeforeFlashSale = 0;
    int flashSaleDurationInHours = 0;
    bool forceIOSReview = false;
    bool migrationEnabled = false;
};

/// The park's configuration record.
class MarketConfigurationStaticModel : public ConfigurationStaticModel {
public:
    static void Describe(Type<MarketConfigurationStaticModel>& type);

    /// Reading a record sets those of these values that it names.
    static MarketTuning& Tuning() { return PerRun<MarketTuning>(); }

    /// The visitors' walking speed: the base speed alone until the researches have been injected.
    float clientSpeed() const;
    double GetClientSpeedWithResearchBonus(bool simulateNextLevel) const;

    bool forceHelpshift = false;

private:
    template <class Value, Value MarketTuning::*member>
    void SetTuning(const Value& value) {
        Tuning().*member = value;
    }

    float _baseClientSpeed = 2.5f;
    Inject<PremiumResearchSystem> _premiumResearchSystem;
};

} // namespace game
