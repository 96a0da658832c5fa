/*
 * Declares the service behind the figure menus. Its public questions rest on four private helpers:
 * two read the player's progress or level, and two compare or store levels for a list of ids. The
 * map of seen levels is its only state besides the injected services.
 */
#pragma once

#include "game/features/figures/PremiumResearchStaticModel.h"
#include "game/features/figures/ResearchProgress.h"
#include "game/features/figures/ui/IEpicResearchesUIService.h"

namespace game {

class ConversorsUseCases;
class IEpicResearchWidgetUIModel;
class IFigureUIModel;
class IResourcesUIService;
class MarketGameDynamicModel;
class PremiumResearchSystem;

/// Reads the player's records at every question, and remembers only which levels have been seen.
class EpicResearchesUIService : public IEpicResearchesUIService {
public:
    static void Describe(Type<EpicResearchesUIService>& type);

    // Also serves as a reset, since it empties the map before filling it.
    void Initialize() override;

    Ref<IFigureUIModel> GetFigureUIModel(const std::string& researchId) const override;
    Ref<IEpicResearchWidgetUIModel> GetEpicResearchWidgetUIModel(const std::string& researchId) const override;
    List<std::string> GetResearchIDsByType(eResearchType type) const override;
    List<std::string> GetResearchIDsByCategory(eResearchCategory category, const std::string& shopId) const override;
    std::string GetBonusName(const std::string& researchId) const override;

    int GetTokensLeftToLevelUp(const std::string& researchId) const override;
    bool CanUpgradePremiumResearch(const std::string& researchId) const override;

    bool HasNewLevelToCheck(const std::string& researchId) const override;
    bool AnyNewLevelsToCheck(eResearchType type) const override;
    bool AnyNewLevelsToCheck(eResearchCategory category, const std::string& generatorId) const override;
    // Call it once the player has seen the researches of this type; the marks do not clear by
    // asking.
    void UpdateResearchLevelsChecks(eResearchType type) override;
    void UpdateResearchLevelsChecks(eResearchCategory category, const std::string& generatorId) override;

private:
    // Built from the current records at each call, so it should not be kept across a change to
    // them.
    ResearchProgress ProgressOf(const std::string& researchId) const;
    // 0 when the player does not own the research.
    int LevelOf(const std::string& researchId) const;
    bool AnyNewLevels(const List<std::string>& researchIds) const;
    void MarkAsSeen(const List<std::string>& researchIds);

    Inject<Container> _container;
    Inject<MarketGameDynamicModel> _dynamicModel;
    Inject<ConversorsUseCases> _conversorsUseCases;
    Inject<IResourcesUIService> _resourcesUIService;
    Inject<PremiumResearchSystem> _premiumResearchSystem;
    // The level last seen, by research id. Held in memory only and filled again by Initialize.
    Map<std::string, int> researchLevelsChecked;
};

} // namespace game
