/*
 * Answers what a bonus research is worth to prestige right now, as a level and as a multiplier.
 * Questions about the present go through FindCounting, which lets a research count only while it
 * is active and belongs to the running event. The next level's multiplier and the value per level
 * come from the controller itself, so they have an answer before anything is bought.
 */
#include "game/features/prestige/PrestigeMultiplierBonusService.h"

#include "game/features/figures/PremiumResearchController.h"
#include "game/features/figures/PremiumResearchSystem.h"
#include "game/features/rotating_events/RotatingEventsService.h"

namespace game {

DESCRIBE(PrestigeMultiplierBonusService) {
    INJECT(_premiumResearches, _rotatingEvents);
}

int PrestigeMultiplierBonusService::GetMaxLevel(const std::string& bonusId) const {
    const Ref<PremiumResearchController> research = FindCounting(bonusId);
    return research ? research->MaxLevel() : 0;
}

int PrestigeMultiplierBonusService::GetCurrentLevel(const std::string& bonusId) const {
    const Ref<PremiumResearchController> research = FindCounting(bonusId);
    return research ? research->CurrentLevel() : 0;
}

bool PrestigeMultiplierBonusService::IsAtMaxLevel(const std::string& bonusId) const {
    const Ref<PremiumResearchController> research = FindCounting(bonusId);
    return research && research->IsAtMaxLevel();
}

double PrestigeMultiplierBonusService::GetMultiplierBonus(const std::string& bonusId, bool nextLevel) const {
    if (nextLevel) {
        // FindController, not FindCounting, because a research not yet bought for this event must
        // still show what its first level gives. GetCurrentLevel is then 0, so level 1 is asked; a
        // bonus of 0.25 there makes 1.25.
        const Ref<PremiumResearchController> research = _premiumResearches->FindController(bonusId);
        return research ? 1 + research->GetBonusInLevel(GetCurrentLevel(bonusId) + 1) : 1;
    }
    const Ref<PremiumResearchController> research = FindCounting(bonusId);
    return research ? _premiumResearches->GetCurrentLevelResearchMultiplier(research->Type()) : 1;
}

float PrestigeMultiplierBonusService::GetBonusValuePerLevel(const std::string& researchId) const {
    const Ref<PremiumResearchController> research = _premiumResearches->FindController(researchId);
    return research ? research->BonusPerLevel() : 0;
}

Ref<PremiumResearchController> PrestigeMultiplierBonusService::FindCounting(const std::string& bonusId) const {
    // Has to come first, since the event controller's model is read below without a check.
    if (!_rotatingEvents->hasEvent()) {
        return nullptr;
    }
    const Ref<PremiumResearchController> research = _premiumResearches->FindController(bonusId);
    const std::string& runningEventId = _rotatingEvents->eventController()->model->data->id;
    return research && research->IsActive() && research->EventID() == runningEventId ? research : nullptr;
}

} // namespace game
