// How many visitors a generator serves, and what each of them pays.

#include "game/base/data/variables/TestABUtils.h"
#include "game/base/kernel/time/TimeUtils.h"
#include "game/features/boosters/drafts/DraftBoosterSystem.h"
#include "game/features/figures/PremiumResearchSystem.h"
#include "game/features/offers/premium_bonuses/IPremiumBonusesSystem.h"
#include "game/features/offers/vip_campaign/IVipCampaignService.h"
#include "game/features/prestige/IPrestigeService.h"
#include "game/features/tutorials/TutorialSystem.h"
#include "game/park/bonuses/BonusesConstants.h"
#include "game/park/bonuses/IBonusesSystem.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/visitors/people/PeopleSystem.h"

namespace game {

namespace {

// The premium bonuses, each of which belongs to one ride.
constexpr const char* CapacityBonus = "CAPACITY_BONUS";
// This id both fetches the local bonus and is compared with the records in IsPremiumBonusUnlocked,
// so it has to match in both places. The same goes for the speed and capacity ids.
constexpr const char* IncomeBonus = "INCOME_BONUS";
constexpr const char* SpeedBonus = "SPEED_BONUS";

// Replaces the whole speed calculation while the basic tutorial plays, so levels, researches and
// boosters have no effect then.
constexpr float BasicTutorialAnimationSpeed = 2.34f;
constexpr float BoostedSpeedMultiplier = 2;
constexpr double GoldenGatesMultiplier = 2;

/// The multiplier of a bonus that can only raise.
float RaisedBy(float bonus) {
    // 0.25 gives 1.25, while a negative bonus gives 1 and so cannot lower anything.
    return 1 + std::max(bonus, 0.0f);
}

} // namespace

int GeneratorModelBase::GetClientsCapacity() const {
    const float multiplier = 1 + _bonusesSystem->GetLocalBonus(id, CapacityBonus);
    // Rounded up once, after everything is multiplied: 2 seats, 3 employees and a bonus of 0.25
    // make 7.5, so 8 clients. Without employees the capacity is 0.
    return CeilToInt(multiplier * static_cast<float>(staticModel->seats_per_cabin) *
                     static_cast<float>(TotalEmployees()));
}

double GeneratorModelBase::TimeToProduce() const {
    return CalculateTimeToProduce(_premiumResearchSystem->GetResearchMultiplier(eResearchType::SHOP_SPEED_MULT, id));
}

double GeneratorModelBase::CalculateTimeToProduce(double researchMultiplier) const {
    // In seconds, as ClientsPerMinute relies on. The queue bonus divides the time: 10 * 0.5 * 1
    // with a bonus of 0.25 gives 5 / 1.25 = 4.
    return staticModel->start_speed * speedMultiplier * researchMultiplier / (CurrentQueueLevelBonus() + 1);
}

float GeneratorModelBase::ClientsPerMinute() const {
    if (IsAttractionRide()) {
        // A ride serves a full load in each run of its animation: 30 seconds and a capacity of 8
        // make 16 clients a minute. The duration must not be 0.
        return TimeUtils::SECONDS_IN_MINUTE / amusementAnimationDuration * static_cast<float>(GetClientsCapacity());
    }
    // Elsewhere each employee serves one client per production time: 4 seconds and 3 employees
    // make 45 a minute.
    return 1 / static_cast<float>(TimeToProduce()) * static_cast<float>(TotalEmployees()) *
           TimeUtils::SECONDS_IN_MINUTE;
}

float GeneratorModelBase::GetAnimationSpeed(bool simulateNextLevel) const {
    if (_tutorialSystem->IsBasicTutorialPlaying()) {
        return BasicTutorialAnimationSpeed;
    }
    const float base = staticModel->speed_base_animation;
    const float growth = staticModel->speed_grow_animation;
    // Speed levels count from 1, so the first adds nothing. Levels beyond the maximum are cut off,
    // and level 0 does not slow the ride.
    const int levelsBought = std::max(std::min(SpeedLevel(), MaxSpeedLevel()) - 1, 0);

    // Base 1.5 and growth 0.1 at speed level 3 give 1.5 * (2 * 0.1 + 1) = 1.8. A record with
    // neither value plays at normal speed.
    float speed = std::max(base, growth) > 0 ? base * (static_cast<float>(levelsBought) * growth + 1) : 1;
    // The same research multiplies the time in TimeToProduce, so here it divides: 0.5 doubles the
    // speed. simulateNextLevel affects only this factor.
    speed /= static_cast<float>(
        _premiumResearchSystem->GetResearchMultiplier(eResearchType::SHOP_SPEED_MULT, id, simulateNextLevel));
    speed = speed * GetSpeedBonusMultiplier() * (1 + _bonusesSystem->GetLocalBonus(id, SpeedBonus));
    return IsBoosted() ? speed * BoostedSpeedMultiplier : speed;
}

double GeneratorModelBase::GetCurrentProduction(const Multipliers& config) const {
    // Only rides stop earning during a construction milestone; other generators go on.
    if (IsAttractionRide() && IsConstructionMilestoneInProgress()) {
        return 0;
    }
    return GetCurrentProductionForLevelWithBonifications(Level(), config);
}

double GeneratorModelBase::GetCurrentProductionWithVideo() const {
    // Counts the video multiplier even when no campaign is active.
    return GetCurrentProduction({.commonConfig = {.forceVideo = true}});
}

double GeneratorModelBase::GetCurrentProductionWithNoVideo() const {
    // Leaves the video multiplier out even while a campaign is active.
    return GetCurrentProduction({.commonConfig = {.video = false}});
}

double GeneratorModelBase::GetCurrentProductionForLevelWithBonifications(int level, const Multipliers& config) const {
    // A part that the config switches off becomes the neutral factor 1, here and in the methods
    // below.
    const float boosters = config.draftBoosters ? _draftBoosterSystem->GetTotalBoosterMultiplier() : 1;
    const float premium = config.premiumBonus ? 1 + _bonusesSystem->GetLocalBonus(id, IncomeBonus) : 1;
    return GetProductionBonification(config) * boosters * premium * GetCurrentProductionForLevel(level);
}

double GeneratorModelBase::GetCurrentProductionForLevel(int level) const {
    // Tested before the level, so a car park yields its queue bonus even at level 0.
    if (IsParking()) {
        return CurrentQueueLevelBonus();
    }
    if (level == 0) {
        return 0;
    }
    const int evolution = Evolution();
    // Grows in a straight line, while level prices grow geometrically. A start price of 10 with
    // growth 0.2 gives 10 * (1 + 0.2 * 5) = 20 at level 6.
    return staticModel->GetStartSellPrice(evolution) * (1 + staticModel->GetGrowProduction(evolution) * (level - 1));
}

double GeneratorModelBase::GetProductionBonification(const Multipliers& config) const {
    const double multiplier = GetProductionMultipliersByCategory(config.categoryConfig);
    // Toilets get none of the video, golden gates and common research multipliers.
    return IsToilet() ? multiplier : multiplier * GetCommonProductionMultipliers(config.commonConfig);
}

double GeneratorModelBase::GetProductionMultipliersByCategory(const GeneratorCategoryMultipliersConfig& config) const {
    const double prestige = _prestigeService->GetPrestigeMultiplier(*island);
    const double tiers = config.production ? productionMultiplier : 1;
    const double market = config.market ? _marketSystem->GetMarketMultiplier(*island) : 1;
    // Event islands drop only the global manager bonus. A ride's own manager bonus still counts
    // there, through GetRideMultipliers.
    const bool countsManagers = config.generatorManager && !_marketSystem->IsEventIsland(*island);
    const double managers = countsManagers ? GetGlobalGeneratorManagerBonusMultiplier() : 1;

    // Prestige counts in every case. The car park leaves out the tier multiplier, toilets leave
    // out the managers, and a category not listed gets prestige alone.
    switch (_category) {
    case eGeneratorCategory::SHOP:
        return prestige * tiers * market * managers * GetRideMultipliers(config);
    case eGeneratorCategory::CHECKOUT:
        return prestige * tiers * market * managers *
               (config.cashier ? GetCashierMultiplier(config.simulateNextMultipliers) : 1);
    case eGeneratorCategory::PARKING:
        return prestige * market * managers;
    case eGeneratorCategory::TOILET:
        return prestige * tiers * market;
    default:
        return prestige;
    }
}

double GeneratorModelBase::GetRideMultipliers(const GeneratorCategoryMultipliersConfig& config) const {
    double multiplier = 1;
    if (config.premiumResearches) {
        // The only factor here that simulateNextMultipliers changes, so a preview of the next
        // research leaves the bonuses as they are.
        multiplier *= _premiumResearchSystem->GetResearchMultiplier(eResearchType::SHOP_EARNING_MULT, id,
                                                                    config.simulateNextMultipliers);
    }
    if (config.chainedFanaticism) {
        multiplier *= GetChainedFanaticismBonusMultiplier();
    }
    if (config.generatorManager) {
        multiplier *= GetGeneratorManagerBonusMultiplier();
    }
    if (config.legendaryRideBonus) {
        multiplier *= GetLegendaryRidesBonusMultiplier();
    }
    return multiplier;
}

double GeneratorModelBase::GetCommonProductionMultipliers(const GeneratorCommonMultipliersConfig& config) const {
    double multiplier = 1;
    // forceVideo wins over a video flag that is off. The multiplier is still 1 at this point, so
    // assigning it loses nothing.
    if (config.forceVideo || (config.video && _vipCampaignService->IsVipCampaignActive())) {
        multiplier = _vipCampaignService->GetVideoPowerUpMultiplier();
    }
    if (config.islandGates && _marketSystem->HasIslandGoldenGates(island->id)) {
        multiplier *= GoldenGatesMultiplier;
    }
    if (config.premiumResearches) {
        using enum eResearchType;
        // This research is asked for by island id, while the three below are asked for without an
        // id.
        multiplier *= _premiumResearchSystem->GetResearchMultiplier(QUALITY_SEAL, island->id);
        for (eResearchType research : {BLACK_FRIDAY, SAINT_VALENTINE, PROFITS_MULT}) {
            multiplier *= _premiumResearchSystem->GetResearchMultiplier(research);
        }
    }
    return multiplier;
}

float GeneratorModelBase::GetGeneratorManagerBonusMultiplier() const {
    return RaisedBy(_bonusesSystem->GetLocalBonus(id, BonusesConstants::MANAGER_MONEY_BOOSTER_ID));
}

float GeneratorModelBase::GetGlobalGeneratorManagerBonusMultiplier() const {
    return RaisedBy(_bonusesSystem->GetGlobalBonus(BonusesConstants::GLOBAL_MANAGER_MONEY_BOOSTER_ID));
}

float GeneratorModelBase::GetSpeedBonusMultiplier() const {
    return RaisedBy(_bonusesSystem->GetGlobalBonus(BonusesConstants::MAXIMUM_RIDE_SPEED_BONUS_ID));
}

float GeneratorModelBase::GetChainedFanaticismBonusMultiplier() const {
    const float bonusPerFan = _bonusesSystem->GetGlobalBonus(BonusesConstants::CHAINED_FANATICISM_BONUS_ID);
    // Without the bonus, the fans need not be counted.
    if (bonusPerFan <= 0) {
        return 1;
    }
    const int fans = _peopleSystem->FansInPark().GetOr(BonusesConstants::CHAINED_FANATICISM_FAN_ID);
    // A bonus of 0.02 with 30 fans gives 1 + 0.6 = 1.6.
    return RaisedBy(bonusPerFan * static_cast<float>(fans));
}

float GeneratorModelBase::GetLegendaryRidesBonusMultiplier() const {
    const float own = _bonusesSystem->GetLocalBonus(id, BonusesConstants::SPECIFIC_TICKET_PRICE_MULTIPLIER_ID);
    const float general = _bonusesSystem->GetGlobalBonus(BonusesConstants::GENERAL_TICKET_PRICE_MULTIPLIER_BONUS_ID);
    // The ride's own bonus is a whole multiplier, so it starts from 1, while the general one is a
    // share added on top. Own 1.5 and general 0.2 give 1.7; with neither bonus the result is 1.
    return std::max(own, 1.0f) + std::max(general, 0.0f);
}

double GeneratorModelBase::GetCashierMultiplier(bool simulateNextLevel) const {
    // Event islands use a research of their own, and only there does simulateNextLevel matter.
    if (_marketSystem->IsEventIsland(*island)) {
        return _premiumResearchSystem->GetResearchMultiplier(eResearchType::EVENT_SHOP_ENTRANCE_EARNING_MULT, {},
                                                             simulateNextLevel);
    }
    return _premiumResearchSystem->GetResearchSecondaryAccumulatedBonus(eResearchType::SHOP_ENTRANCE_EARNING_MULT);
}

bool GeneratorModelBase::IsPremiumBonusSpeedUnlocked() const {
    return IsPremiumBonusUnlocked(SpeedBonus);
}

bool GeneratorModelBase::IsPremiumBonusIncomeUnlocked() const {
    return IsPremiumBonusUnlocked(IncomeBonus);
}

bool GeneratorModelBase::IsPremiumBonusCapacityUnlocked() const {
    return IsPremiumBonusUnlocked(CapacityBonus);
}

bool GeneratorModelBase::IsPremiumBonusUnlocked(const std::string& bonusId) const {
    // Outside the test every bonus counts as locked, whatever its model says.
    if (!TestABUtils::PremiumBonuses()) {
        return false;
    }
    const Ref<IPremiumBonusController> bonus = _premiumBonusesSystem->FindFirst([&](const auto& candidate) {
        const Ref<IPremiumBonusStaticModel> record = candidate.Model()->StaticModel();
        // Both ids have to match, as one ride may have several bonuses and one bonus id may occur
        // on several rides.
        return record->GeneratorId() == id && record->BonusId() == bonusId;
    });
    return bonus && bonus->Model()->IsUnlocked();
}

} // namespace game
