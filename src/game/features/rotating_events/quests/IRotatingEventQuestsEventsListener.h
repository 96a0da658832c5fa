#pragma once

#include "game/Game.h"

namespace game {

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

} // namespace game
