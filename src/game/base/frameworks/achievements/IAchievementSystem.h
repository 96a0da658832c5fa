#pragma once

#include "game/Game.h"
#include "platform/kits/Achievements.h"

namespace game {

/// Translates the game's names of achievements into the game service's.
class IAchievementsContainer : public virtual Object {
public:
    /// Empty for an unknown name.
    virtual std::string GetAchivementNativeId(const std::string& id) const = 0;
};

/// The game service has accepted a report about an achievement.
struct AchievementEvent {
    std::string Id;
    std::string NativeId;
};

namespace achievements {

/// The bus event; analytics has a record of the same name.
struct AchievementUnlockedEvent : AchievementEvent {};

} // namespace achievements

struct AchievementProgressUpdatedEvent : AchievementEvent {
    int ProgressDelta = 0;
};

/// The player's achievements at the platform's game service. Nothing happens unless the player is signed in there.
class IAchievementSystem : public virtual Object {
public:
    virtual bool IsUnlocked(const std::string& id) const = 0;

    /// Each is true when a report was sent, whatever becomes of it.
    virtual bool Unlock(const std::string& id) = 0;
    virtual bool AddProgress(const std::string& id, int progressDelta) = 0;

    /// From 0 to 100.
    virtual double GetProgress(const std::string& id) const = 0;

    /// As it was last loaded.
    virtual std::optional<platform::Achievement> FindAchievement(const std::string& id) const = 0;
};

} // namespace game
