#pragma once

#include "game/features/figures/PremiumResearchStaticModel.h"

namespace game {

class IEpicResearchWidgetUIModel;
class IFigureUIModel;

/// What the menus show of the epic researches, which the player knows as figures.
class IEpicResearchesUIService : public virtual Object {
public:
    /// Counts every level that the player has now as seen.
    virtual void Initialize() = 0;

    virtual Ref<IFigureUIModel> GetFigureUIModel(const std::string& researchId) const = 0;
    virtual Ref<IEpicResearchWidgetUIModel> GetEpicResearchWidgetUIModel(const std::string& researchId) const = 0;
    virtual List<std::string> GetResearchIDsByType(eResearchType type) const = 0;
    virtual List<std::string> GetResearchIDsByCategory(eResearchCategory category, const std::string& shopId) const = 0;
    virtual std::string GetBonusName(const std::string& researchId) const = 0;

    virtual int GetTokensLeftToLevelUp(const std::string& researchId) const = 0;

    /// It has a level left, and the player has the gems for the tokens that it lacks.
    virtual bool CanUpgradePremiumResearch(const std::string& researchId) const = 0;

    // The levels that the player has yet to see. Nothing is new after a restart.
    virtual bool HasNewLevelToCheck(const std::string& researchId) const = 0;
    virtual bool AnyNewLevelsToCheck(eResearchType type) const = 0;
    virtual bool AnyNewLevelsToCheck(eResearchCategory category, const std::string& generatorId) const = 0;
    virtual void UpdateResearchLevelsChecks(eResearchType type) = 0;
    virtual void UpdateResearchLevelsChecks(eResearchCategory category, const std::string& generatorId) = 0;
};

/// Binds what the menus show of the epic researches.
struct EpicResearchesUIInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
