// What the event's quests need of the rest of the game.
#pragma once

#include "game/Game.h"

namespace game {

class RotatingEventQuestsGroupStaticModel;
class RotatingEventQuestStaticModel;

/// Reads and counts the park's statistics.
class IRotatingEventQuestsGoalChecker : public virtual Object {
public:
    virtual double GetActualValue(const std::string& parameter) const = 0;
    virtual void IncreaseValue(const std::string& statistic, double amount) = 0;
};

/// Knows whether the player has the running event's pass.
class IRotatingEventQuestsPremiumPassService : public virtual Object {
public:
    virtual bool HasPremiumPass() const = 0;
};

/// Reads the quests' tables.
class IRotatingEventQuestsStaticModelRepository : public virtual Object {
public:
    virtual Ref<RotatingEventQuestsGroupStaticModel> GetGroupStaticModel(const std::string& groupId) const = 0;

    /// The templates of all groups.
    virtual List<Ref<RotatingEventQuestStaticModel>> GetQuestStaticModels() const = 0;
};

/// Hears what happens to the quests.
class IRotatingEventQuestsEventsListener : public virtual Object {
public:
    virtual void OnQuestActivated(const std::string& questId) = 0;
    virtual void OnQuestProgressed(const std::string& questId, double newValue, double oldValue) = 0;
    virtual void OnQuestCompleted(const std::string& questId) = 0;
    virtual void OnDailyQuestsRemoved() = 0;

    // A claim is told twice: while the quest's card still shows, and once the event has its points.
    virtual void OnQuestClaimedBeforeAddingProgress(const std::string& questId, int points) = 0;
    virtual void OnQuestClaimed(const std::string& questId, int points) = 0;
    virtual void OnQuestsClaimedBeforeAddingProgress(int points) = 0;
    virtual void OnQuestsClaimed(const List<std::string>& questIds, const List<int>& points) = 0;
};

/// Binds the services above.
struct RotatingEventQuestsServicesInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
