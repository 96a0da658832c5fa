#pragma once

#include "game/Game.h"

namespace game {

class BiGameEventUseCases;
class GemsProgressUseCases;
class IAnalyticsProvider;
class ISeasonPassEventSystem;
class MarketAnalytics;
class MarketQuestsHelper;
class MarketQuestStaticModel;

/// Reports the quests that the player is shown and claims.
class MarketQuestsAnalytics : public virtual Object {
public:
    static void Describe(Type<MarketQuestsAnalytics>& type);

    /// A group's first quests are reported together when the player reaches its island, and not as they are dealt.
    void OnFirstQuestsShown(const std::string& groupId);
    void OnQuestShown(const std::string& templateId, const std::string& groupId);
    void OnQuestClaimed(const MarketQuestStaticModel& quest, const std::string& groupId);

private:
    void SendObjective(const std::string& name, const std::string& templateId, const std::string& groupId);

    Inject<MarketQuestsHelper> _questsHelper;
    Inject<BiGameEventUseCases> _biGameEvents;
    Inject<GemsProgressUseCases> _gemsProgress;
    Inject<IAnalyticsProvider> _analyticsProvider;
    Inject<MarketAnalytics> _marketAnalytics;
    Inject<ISeasonPassEventSystem> _seasonPasses;
};

} // namespace game
