#pragma once

#include "game/features/figures/ResearchTypeController.h"

namespace game {

class ApplicatorBase;
class MarketGameDynamicModel;
class MarketGameStaticModel;

/// The permanent upgrades that the player owns, and the multipliers that they give. The server owns their levels:
/// after anything that may have changed them, call `RefreshAll`.
///
/// A shop id picks the research of a type that applies to that generator; without one, the first of the type is meant.
/// A type that has no rule multiplies by 1 and is never active.
class PremiumResearchSystem : public virtual Object {
public:
    static constexpr int CurrentLevel = ResearchTypeController::CurrentLevel;

    static void Describe(Type<PremiumResearchSystem>& type);

    /// Starts afresh, with nothing owned until the next refresh.
    void Initialize();

    /// Takes up the player's records, and has each research that acts by itself do so.
    void RefreshAll();
    void RefreshResearch(const std::string& templateId);

    double GetResearchMultiplier(eResearchType type, const std::string& shopId = {}, bool simulateNextLevel = false,
                                 int level = CurrentLevel, bool secondaryBonus = false) const;
    double GetCurrentLevelResearchMultiplier(eResearchType type, const std::string& shopId = {}) const;
    double GetNextLevelResearchMultiplier(eResearchType type, const std::string& shopId = {}) const;
    double GetResearchSecondaryAccumulatedBonus(eResearchType type) const;

    bool GetResearchActiveState(eResearchType type, const std::string& shopId = {}) const;
    bool GetResearchActiveStateForCurrentEvent(eResearchType type, const std::string& shopId = {}) const;

    /// Whether the player has a record of it at all, at any level and for any event.
    bool HasResearch(eResearchType type, const std::string& shopId = {}) const;

    /// Whether it has a level that counts now.
    bool HasPremiumResearch(const std::string& templateId) const;

    /// Whether it has a level, even one of an event that is over.
    bool IsResearchActive(const std::string& templateId) const;

    Ref<PremiumResearchController> FindController(const std::string& templateId) const;
    Ref<ResearchTypeController> GetResearchTypeController(eResearchType type) const;
    List<Ref<IPremiumResearchController>> Controllers() const;

    List<Ref<PremiumResearchStaticModel>> StaticModels() const;
    Ref<PremiumResearchStaticModel> GetResearchStaticModel(const std::string& templateId) const;
    Ref<PremiumResearchStaticModel> GetResearchStaticModelByInApp(const std::string& inAppId) const;
    Ref<PremiumResearchPricingStaticModel> GetResearchPricingStaticModel(const std::string& templateId) const;
    List<std::string> GetResearchesTemplateIds() const;
    List<std::string> GetResearchTemplatesIDsByType(eResearchType type) const;
    List<std::string> GetResearchTemplatesIDsByCategory(eResearchCategory category,
                                                        const std::string& shopId = {}) const;

private:
    void CreateApplicators();
    void CreateTypeControllers();
    void CreateResearchControllers();

    Inject<Container> _container;
    Inject<MarketGameStaticModel> _gameStaticModel;
    Inject<MarketGameDynamicModel> _gameDynamicModel;
    Inject<RotatingEventsService> _rotatingEventsService;
    Map<eResearchType, Ref<ApplicatorBase>> _applicators;
    Map<eResearchType, Ref<ResearchTypeController>> _researchTypes;
    Map<std::string, Ref<PremiumResearchController>> _researchControllers;
};

} // namespace game
