#pragma once

#include "game/Game.h"

namespace engine {
class Sprite;
} // namespace engine

namespace game {

/// A ride that has just been given tokens.
class ISpecialRideTokensMenuModel : public virtual Object {
public:
    virtual std::string RideName() const = 0;
    virtual Ref<Sprite> RideIllustration() const = 0;

    /// That of its tokens.
    virtual Ref<Sprite> RideIcon() const = 0;

    // Where it stood before, and where it stands now. The last level takes no tokens.
    virtual int OldLevel() const = 0;
    virtual int OldTokentsAmount() const = 0;
    virtual int OldMaxTokensAmount() const = 0;
    virtual int NewLevel() const = 0;
    virtual int NewTokentsAmount() const = 0;
    virtual int NewMaxTokensAmount() const = 0;
    virtual bool NewLevelIsMaxLevel() const = 0;

    /// What it takes to leave each level, from 0.
    virtual List<int> MaxTokensPerLevel() const = 0;
};

/// Serves the menu that plays the gain.
class ISpecialRideTokensMenuService : public virtual Object {
public:
    virtual Ref<ISpecialRideTokensMenuModel> GetSpecialRideTokensMenuModel(const std::string& rideId,
                                                                           int lastTokensReceived) const = 0;
};

} // namespace game
