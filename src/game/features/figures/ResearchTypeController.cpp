/*
 * Picks the research of a type that applies to a shop and turns its level into a number.
 * GetMultiplier finds the research, checks that it counts on the current island, settles the level
 * and hands over to the virtual CalculateResearchBonus. The subclasses change only that last step,
 * so the result of 1 for a research that doesn't apply bypasses their rules.
 */
#include "game/features/figures/ResearchTypeController.h"

#include "game/park/market/MarketSystem.h"

namespace game {

namespace {

double BonusPerLevel(const PremiumResearchController& research, bool secondary) {
    return secondary ? research.StaticModel()->secondaryBonusPerLevel : research.BonusPerLevel();
}

} // namespace

DESCRIBE(ResearchTypeController) {
    INJECT(_marketSystem);
}

void ResearchTypeController::AddResearch(const Ref<PremiumResearchController>& research) {
    // The first controller registered under an id stays; a later one with the same id is ignored.
    if (!_researches.Contains(research->TemplateId())) {
        _researches.Add(research->TemplateId(), research);
    }
}

void ResearchTypeController::RefreshResearch(const Ref<PremiumResearchDynamicModel>& owned) {
    if (const Ref<PremiumResearchController> research = _researches.GetOr(owned->templateId)) {
        research->SetDynamicModel(owned);
    }
}

// The first research that lists the shop wins. A shop id that none lists gives null, and only an
// empty id falls back to the first research.
Ref<PremiumResearchController> ResearchTypeController::FindResearch(const std::string& shopId) const {
    for (const auto& [id, research] : _researches) {
        if (research->StaticModel()->shop.Contains(shopId)) {
            return research;
        }
    }
    return shopId.empty() && !_researches.IsEmpty() ? _researches.EntryAt(0).value : nullptr;
}

double ResearchTypeController::GetMultiplier(const std::string& shopId, bool simulateNextLevel, int level,
                                             bool secondaryBonus) const {
    const Ref<PremiumResearchController> research = FindResearch(shopId);
    // An inactive research passes when the next level is simulated, so that a bonus can be shown
    // before it is owned.
    if (!research || !CountsOnCurrentIsland(*research) || (!research->IsActive() && !simulateNextLevel)) {
        return 1;
    }
    const int targetLevel = GetTargetLevel(*research, simulateNextLevel, level);
    return targetLevel < 1 ? 1 : CalculateResearchBonus(*research, targetLevel, secondaryBonus);
}

bool ResearchTypeController::GetResearchActiveState(const std::string& shopId) const {
    const Ref<PremiumResearchController> research = FindResearch(shopId);
    return research && CountsOnCurrentIsland(*research) && research->IsActive();
}

std::string ResearchTypeController::GetActiveResearchEventID(const std::string& shopId) const {
    // The active state is true only if FindResearch found something, so the second lookup can be
    // dereferenced.
    return GetResearchActiveState(shopId) ? FindResearch(shopId)->EventID() : std::string();
}

// Neither shop nor island is checked, and level 0 adds nothing. Two researches with 0.1 at level 2
// and 0.05 at level 1 give 1.25.
double ResearchTypeController::GetActiveResearchesAccumulatedBonus(bool secondary) const {
    double bonus = 1;
    for (const auto& [id, research] : _researches) {
        bonus += BonusPerLevel(*research, secondary) * research->CurrentLevel();
    }
    return bonus;
}

double ResearchTypeController::CalculateResearchBonus(const PremiumResearchController& research, int level,
                                                      bool secondary) const {
    return BonusPerLevel(research, secondary) * std::max(level, 1);
}

// Replaces the marker by the player's level first, then steps up if asked. The cap keeps a
// research at level 5 of 5 on 5, so its next bonus equals its current one.
int ResearchTypeController::GetTargetLevel(const PremiumResearchController& research, bool simulateNextLevel,
                                           int level) {
    const int fromLevel = level == CurrentLevel ? research.CurrentLevel() : level;
    return simulateNextLevel ? std::min(fromLevel + 1, research.MaxLevel()) : fromLevel;
}

// Event researches count everywhere, the others only away from event islands.
bool ResearchTypeController::CountsOnCurrentIsland(const PremiumResearchController& research) const {
    return research.StaticModel()->eventResearch || !_marketSystem->IsCurrentIslandEventIsland();
}

double ResearchMultiplierController::ApplyMultiplierType(double value) const {
    switch (_multiplierType) {
    case eMultiplierType::INCREASE:
        return 1 + value;
    case eMultiplierType::DECREASE:
        return 1 - value;
    case eMultiplierType::FLOOR:
        return std::floor(value);
    default:
        return value;
    }
}

double ResearchMultiplierController::CalculateResearchBonus(const PremiumResearchController& research, int level,
                                                            bool secondary) const {
    return ApplyMultiplierType(ResearchTypeController::CalculateResearchBonus(research, level, secondary));
}

// The level picks an entry instead of being a factor, and the secondary flag has no effect here.
double ResearchInLevelController::CalculateResearchBonus(const PremiumResearchController& research, int level,
                                                         bool secondary) const {
    return ApplyMultiplierType(research.GetBonusInLevel(level));
}

} // namespace game
