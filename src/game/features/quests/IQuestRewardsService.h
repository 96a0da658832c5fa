#pragma once

#include "game/Game.h"

namespace game {

class CurrentQuestModel;
class MarketQuestStaticModel;

/// Pays the part of a claimed quest's rewards that the server does not, and shows them flying from its card.
class IQuestRewardsService : public virtual Object {
public:
    virtual void ObtainRewards(const MarketQuestStaticModel& quest, const CurrentQuestModel& current) = 0;
};

/// Shows that a quest has come further, or has fallen back.
class IQuestsEventsEmitter : public virtual Object {
public:
    virtual void OnQuestProgressed(const CurrentQuestModel& current, double progress) = 0;
};

/// Binds what the quests need of the park.
struct QuestsGameInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
