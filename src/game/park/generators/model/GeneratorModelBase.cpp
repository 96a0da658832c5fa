// A generator's levels, tiers, employees, queue and constructions. Production, prices and looks have their own files.

#include "game/park/generators/model/GeneratorModelBase.h"

#include "game/base/data/variables/TestABUtils.h"
#include "game/base/kernel/collections/ArrayUtils.h"
#include "game/base/server/ServerTimeController.h"
#include "game/features/boosters/drafts/DraftBoosterSystem.h"
#include "game/features/figures/PremiumResearchSystem.h"
#include "game/features/offers/premium_bonuses/IPremiumBonusesSystem.h"
#include "game/features/offers/vip_campaign/IVipCampaignService.h"
#include "game/features/prestige/IPrestigeService.h"
#include "game/features/tutorials/TutorialSystem.h"
#include "game/park/bonuses/IBonusesSystem.h"
#include "game/park/currencies/costs/ICostRebalanceService.h"
#include "game/park/generators/employees/EmployeeModel.h"
#include "game/park/generators/model/GeneratorLevelUpPriceService.h"
#include "game/park/generators/model/GeneratorLockedService.h"
#include "game/park/generators/model/GeneratorMaxLevelService.h"
#include "game/park/generators/model/GeneratorModelPremium.h"
#include "game/park/generators/model/GeneratorModelToken.h"
#include "game/park/generators/model/GeneratorSalaryPriceService.h"
#include "game/park/generators/model/GeneratorSpeedLevelUpPriceService.h"
#include "game/park/generators/toilets/WCModel.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/visitors/people/PeopleSystem.h"

namespace game {

DESCRIBE(GeneratorModelBase) {
    INJECT(_marketSystem, _premiumResearchSystem, _bonusesSystem, _serverTime, _peopleSystem, _tutorialSystem);
    INJECT(_maxLevelService, _lockedService, _levelUpPriceService, _speedPriceService, _salaryPriceService);
    INJECT(_costRebalanceService, _prestigeService, _draftBoosterSystem, _premiumBonusesSystem, _vipCampaignService);
}

// Creates a model for each cabin or stall up to the maximum, bought or not: 1 initial employee and
// 4 prices give 5 models, numbered 0 to 4. Entrances and the car park get none.
GeneratorModelBase::GeneratorModelBase(const Ref<GeneratorStaticModelBase>& staticModel, const Ref<IslandModel>& island)
    : staticModel(staticModel), island(island), _category(staticModel->Category()) {
    for (int index = 0; index < MaxEmployees(); ++index) {
        if (IsAttractionRide()) {
            attractionEmployees.Add(New<EmployeeModel>(index));
        } else if (IsToilet()) {
            toiletWC.Add(New<WCModel>(index));
        }
    }
}

bool GeneratorModelBase::IsGeneratorToken() const {
    return dynamic_cast<const GeneratorModelToken*>(this);
}

bool GeneratorModelBase::IsGeneratorPremium() const {
    return dynamic_cast<const GeneratorModelPremium*>(this);
}

int GeneratorModelBase::GetPointsForMaxRating() const {
    return ArrayUtils::SafeGet(staticModel->points_max_rating, Evolution());
}

int GeneratorModelBase::Evolution() const {
    return island->evolution;
}

// Levels.

int GeneratorModelBase::MaxLevel() const {
    return _maxLevelService->GetGeneratorMaxLevel(*this);
}

// Hides only records that ask for it, and only until the island reaches the generator's arena:
// arena 3 is hidden while the current one is 2, and shown from 3 on.
bool GeneratorModelBase::ShouldBeHidden() const {
    return staticModel->hide_until_build_possible && island->currentArena < Arena();
}

bool GeneratorModelBase::IsLockedByEvolution() const {
    return _lockedService->IsShopLockedByEvolution(*this);
}

bool GeneratorModelBase::HasManagerAssociated() const {
    return _lockedService->HasManagerAssociated(*this);
}

int GeneratorModelBase::LevelLockedByManager() const {
    return _lockedService->GetLevelLockedByManager(*this);
}

int GeneratorModelBase::ManagerLevelNeededToLevelUp() const {
    return _lockedService->GetNextManagerLevelNeededToLevelUp(*this);
}

// Only rides have speed levels to cap. The others get their own maximum, which is 1, so the
// manager does not hold them back.
int GeneratorModelBase::SpeedLevelLockedByManager() const {
    return IsAttractionRide() ? _lockedService->GetSpeedLevelLockedByManager(*this) : MaxSpeedLevel();
}

int GeneratorModelBase::ManagerLevelNeededToLevelUpSpeed() const {
    return IsAttractionRide() ? _lockedService->GetNextManagerLevelNeededToLevelUpSpeed(*this) : 0;
}

// Tiers.

int GeneratorModelBase::FindTierIndexForLevel(int level) const {
    // Walks down from the last tier until the level reaches a threshold, so the thresholds must
    // ascend. With 1, 10 and 25, level 12 fails 25, passes 10 and gets tier 1. Tier 0 is not
    // compared, so an empty plot falls into it too.
    int tier = TiersCount() - 1;
    while (tier > 0 && level < staticModel->bonus_at_level[tier]) {
        --tier;
    }
    // An empty table leaves -1 here, which becomes 0.
    return std::max(tier, 0);
}

bool GeneratorModelBase::HasChangedProduct(int previousLevel, int newLevel) const {
    return FindIndexForLevel(previousLevel) != FindIndexForLevel(newLevel);
}

int GeneratorModelBase::GetLevelRequiredForTier(int tier) const {
    return ArrayUtils::SafeGet(staticModel->bonus_at_level, tier);
}

// Starts from the stored tier and not from the level, so after a level change `SetTierIndex` has
// to come first.
int GeneratorModelBase::LevelForNextTier() const {
    return _tierIndex + 1 < TiersCount() ? GetLevelRequiredForTier(_tierIndex + 1) : NoLevel;
}

float GeneratorModelBase::GetBonusParameter(int tier) const {
    return staticModel->GetBonusParameter(Evolution(), tier);
}

// With thresholds 1, 10 and 25 and multipliers 1, 2 and 3, level 12 gives 1 * 2 = 2 and level 25
// gives 6. The loop ends at the first tier out of reach, so here too the thresholds must ascend;
// below the first one the bonus stays 1.
double GeneratorModelBase::GetBonusWithLevel(int level) const {
    double bonus = 1;
    for (int tier = 0; tier < TiersCount() && level >= GetLevelRequiredForTier(tier); ++tier) {
        bonus *= GetBonusParameter(tier);
    }
    return bonus;
}

// Employees and queue.

int GeneratorModelBase::NextCapacityUpgradeRequiredLevel() const {
    // The number of employees already there is the index of the next one: with 3 cabins, entry 3
    // holds the level that the fourth needs. Initial and gifted ones count as well.
    return ArrayUtils::SafeGet(staticModel->cabins_by_level, TotalEmployees());
}

int GeneratorModelBase::NextQueueUpgradeRequiredLevel() const {
    return ArrayUtils::SafeGet(staticModel->queue_by_level, queueLevel);
}

// A ride's table has an entry for queue level 0, so the level is the index; for the others entry 0
// belongs to level 1, hence the subtraction.
float GeneratorModelBase::CurrentQueueLevelBonus() const {
    if (IsAttractionRide()) {
        return ArrayUtils::SafeGet(staticModel->salary_bonus, queueLevel);
    }
    // Before the first upgrade there is no entry to read, and service is no faster.
    if (queueLevel < 1 && (IsEntrance() || IsToilet())) {
        return 0;
    }
    return ArrayUtils::SafeGet(staticModel->salary_bonus, queueLevel - 1);
}

int GeneratorModelBase::NextLevelRideExtraQueue() const {
    if (!IsAttractionRide()) {
        return 0;
    }
    const List<float>& lengths = staticModel->salary_bonus;
    // Stops at the last entry, so the last level repeats the previous difference: for lengths 4, 6
    // and 9, queue level 0 gives 6 - 4 = 2, and levels 1 and 2 both give 9 - 6 = 3.
    const int next = std::min(queueLevel + 1, lengths.Count() - 1);
    return ToInt(ArrayUtils::SafeGet(lengths, next) - ArrayUtils::SafeGet(lengths, next - 1));
}

// Timed constructions.

bool GeneratorModelBase::RequiresFirstBuildConstruction() const {
    return IsAttractionRide() && !firstBuildResearchCompleted &&
           (staticModel->first_build_research_token_cost > 0 ||
            staticModel->first_build_construction_duration_seconds > 0);
}

bool GeneratorModelBase::IsFirstBuildConstructionInProgress() const {
    return GetFirstBuildConstructionRemainingTime() > 0;
}

// The level alone is not enough, as it can still be set when the time has run out.
bool GeneratorModelBase::IsConstructionMilestoneInProgress() const {
    return constructionMilestoneInProgressLevel >= 0 && GetConstructionMilestoneRemainingTime() > 0;
}

bool GeneratorModelBase::IsConstructionInProgress() const {
    return IsFirstBuildConstructionInProgress() || IsConstructionMilestoneInProgress();
}

int GeneratorModelBase::GetFirstBuildConstructionRemainingTime() const {
    // An end of 0, as when nothing was started, gives 0 just like a finished construction.
    return std::max(0, firstBuildConstructionEndTimestamp - _serverTime->GetServerTimestamp());
}

int GeneratorModelBase::GetConstructionMilestoneRemainingTime() const {
    return std::max(0, constructionMilestoneEndTimestamp - _serverTime->GetServerTimestamp());
}

bool GeneratorModelBase::TryGetConstructionMilestoneData(int level, int& researchCost, int& durationSeconds) const {
    const List<int>& costs = staticModel->construction_milestone_research_token_costs;
    const List<int>& durations = staticModel->construction_milestone_duration_seconds;
    // The three lists are parallel: a level's position gives its cost and duration. If either is
    // absent the milestone counts as unknown, and both outputs are still written, as 0.
    const int index = staticModel->construction_milestone_levels.IndexOf(level);
    const bool isKnown = costs.HasIndex(index) && durations.HasIndex(index);
    researchCost = isKnown ? std::max(0, costs[index]) : 0;
    durationSeconds = isKnown ? std::max(0, durations[index]) : 0;
    return isKnown;
}

int GeneratorModelBase::GetBlockingConstructionMilestoneLevel(int currentLevel, int targetLevel) const {
    if (!TestABUtils::ConstructionTime()) {
        return NoLevel; // No milestone could ever be built.
    }
    const List<int>& milestones = staticModel->construction_milestone_levels;
    if (milestones.Count() == 1 && milestones.First() == 0) {
        return NoLevel; // The tables' way of saying that there are none.
    }
    // The levels may come in either order. Both ends count, so an unresearched milestone at the
    // current level blocks too: from 10 to 20, with milestones at both and only 10 researched, the
    // result is 20.
    const auto [lowest, highest] = std::minmax(currentLevel, targetLevel);
    for (int level : milestones) {
        if (level >= lowest && level <= highest && !IsConstructionMilestoneResearched(level)) {
            return level;
        }
    }
    return NoLevel;
}

// Restores the initial values, with which both progress checks are false.
void GeneratorModelBase::AbandonConstruction() {
    firstBuildConstructionEndTimestamp = 0;
    constructionMilestoneInProgressLevel = NoLevel;
    constructionMilestoneEndTimestamp = 0;
}

} // namespace game
