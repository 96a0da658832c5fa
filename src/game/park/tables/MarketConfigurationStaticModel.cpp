/*
 * Reads the market configuration record and works out the clients' speed from it. Most keys are
 * written to MarketTuning through SetTuning, while the base speed and force_helpshift stay in
 * members of the record itself. The speed is the base times the multiplier from the premium
 * research system, fetched on each call so that it follows the research.
 */
#include "game/park/tables/MarketConfigurationStaticModel.h"

#include "game/features/figures/PremiumResearchSystem.h"

/// Reads a key of the record into the tuning of the run.
#define TUNING_AS(member, key)                                                                                         \
    type.Property(key, nullptr,                                                                                        \
                  &MarketConfigurationStaticModel::SetTuning<decltype(MarketTuning::member), &MarketTuning::member>)

namespace game {

DESCRIBE(MarketConfigurationStaticModel) {
    INJECT(_premiumResearchSystem);
    // Holds the speed before research, so code that wants the speed in force has to go through
    // clientSpeed().
    FIELD_AS(_baseClientSpeed, "client_speed");
    FIELD_AS(forceHelpshift, "force_helpshift");
    // The key must match the record's text exactly, while the member only picks which MarketTuning
    // field, and of which type, SetTuning is built for.
    TUNING_AS(maxTimeInWaitingZone, "max_wait");
    TUNING_AS(maxTimeInWaitingWCZone, "max_wait_wc");
    TUNING_AS(searchEvery, "shop_search_every");
    TUNING_AS(initialMoney, "initial_money");
    TUNING_AS(initialCash, "initial_cash");
    TUNING_AS(multiplyCost, "multiply_cost");
    TUNING_AS(videoPowerUp, "video_power_up");
    TUNING_AS(videoPowerUpDuration, "video_power_up_duration");
    TUNING_AS(maxVideoPowerUpDuration, "max_video_power_up_duration");
    TUNING_AS(videoWaitTime, "video_wait_time");
    TUNING_AS(videoBaseAmount, "video_base_amount");
    TUNING_AS(videoStepAmount, "video_step_amount");
    TUNING_AS(videoMaxSteps, "video_max_steps");
    TUNING_AS(forcedABTest, "forced_ab_test");
    TUNING_AS(enableABTesting, "enable_ab_test");
    TUNING_AS(daysBeforeFlashSale, "days_before_flash_sale");
    TUNING_AS(flashSaleDurationInHours, "flash_sale_hour_duration");
    TUNING_AS(forceIOSReview, "force_ios_review");
    TUNING_AS(migrationEnabled, "migration_enabled");
}

float MarketConfigurationStaticModel::clientSpeed() const {
    // Without a research system the plain base speed is the answer. With one, a base of 2 and a
    // multiplier of 1.5 give 3.
    if (!_premiumResearchSystem) {
        return _baseClientSpeed;
    }
    return _baseClientSpeed *
           static_cast<float>(_premiumResearchSystem->GetResearchMultiplier(eResearchType::CLIENTS_SPEED));
}

// Hands simulateNextLevel on to the multiplier, so a caller can compare the present speed with
// that of the next level.
double MarketConfigurationStaticModel::GetClientSpeedWithResearchBonus(bool simulateNextLevel) const {
    return _premiumResearchSystem->GetResearchMultiplier(eResearchType::CLIENTS_SPEED, {}, simulateNextLevel) *
           _baseClientSpeed;
}

} // namespace game
