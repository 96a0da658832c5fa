#pragma once

#include "game/Game.h"

namespace game {

class IResearchStaticModelsRepository;
class MarketGameDynamicModel;
class MarketSystem;

/// Knows whether the player may research yet.
class IResearchesAvailableService : public virtual Object {
public:
    virtual bool IsAvailable() const = 0;
};

/// Researches open when the server has switched them on and the player has reached their goals.
class ResearchesAvailableService : public IResearchesAvailableService {
public:
    static constexpr const char* RESEARCH_AVAILABLE_ID = "permanent_researches";
    static constexpr const char* DEFAULT_SETTINGS_ID = "DEFAULT";

    static void Describe(Type<ResearchesAvailableService>& type);

    bool IsAvailable() const override;

private:
    /// The variable holds JSON, in which the word may stand with or without quotes.
    bool IsSwitchedOn() const;
    bool AreGoalsReached() const;

    Inject<MarketGameDynamicModel> _dynamicModel;
    Inject<MarketSystem> _marketSystem;
    Inject<IResearchStaticModelsRepository> _repository;
};

} // namespace game
