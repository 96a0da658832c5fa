#pragma once

#include "game/Game.h"
#include "game/features/figures/PremiumResearchStaticModel.h"

namespace game {

/// What the menus show of the epic researches.
class IEpicResearchesUIService : public virtual Object {
public:
    virtual void Initialize() = 0;

    virtual List<std::string> GetResearchIDsByType(eResearchType type) const = 0;
    virtual List<std::string> GetResearchIDsByCategory(eResearchCategory category, const std::string& shopId) const = 0;

    // The levels that the player has yet to see.
    virtual bool AnyNewLevelsToCheck(eResearchType type) const = 0;
    virtual bool HasNewLevelToCheck(const std::string& researchId) const = 0;
    virtual void UpdateResearchLevelsChecks(eResearchType type) = 0;
    virtual bool CanUpgradePremiumResearch(const std::string& researchId) const = 0;
};

/// Binds what the menus show of the epic researches.
struct EpicResearchesUIInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
