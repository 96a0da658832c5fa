/*
 * Declares read access to the slots' settings, with the settings object kept behind an interface.
 */
#pragma once

#include "game/Game.h"

namespace game {

/// The slots' settings.
class IRewardsDataService : public virtual Object {
public:
    /// In seconds.
    virtual float GetTimeInsideNeededForReward() const = 0;
};

class RewardsDataService : public IRewardsDataService {
public:
    static void Describe(Type<RewardsDataService>& type);

    class Settings : public virtual Object {
    public:
        static void Describe(Type<Settings>& type);

        // The default wait; 0 would pay at the first update after the ball enters.
        float timeInsideNeededForReward = 2;
    };

    float GetTimeInsideNeededForReward() const override;

private:
    Inject<Settings> _settings;
};

} // namespace game
