#pragma once

#include "game/Game.h"

namespace game {

class ICurrencyRewardAnimation;

enum class EAnimationType { Default, Carnival };
ENUM_NAMES(EAnimationType, Default, Carnival);

/// One end of a reward's flight. It follows what it stands for.
class ICurrencyRewardPoint : public virtual Object {
public:
    /// In the UI container's space.
    virtual Vec2 UIPosition() const = 0;
    virtual Vec3 WorldPosition() const = 0;
};

/// Where a reward's icons start.
class ICurrencyRewardOrigin : public ICurrencyRewardPoint {};

/// Where they land.
class ICurrencyRewardTarget : public ICurrencyRewardPoint {};

/// Follows a flight, usually to hold its amount back from a counter and release it icon by icon.
class ICurrencyRewardAnimationEventsListener : public virtual Object {
public:
    virtual void OnAnimationStarted(ICurrencyRewardAnimation& animation) = 0;

    /// Comes for every fragment, also for one that has lost its way.
    virtual void OnAnimationFragmentsReachesTarget(ICurrencyRewardAnimation& animation, int fragmentIndex) = 0;
    virtual void OnAnimationFinished(ICurrencyRewardAnimation& animation) = 0;
};

/// A burst of icons that flies to a counter, each with a fragment of an amount. Set it up, and then play it.
class ICurrencyRewardAnimation : public virtual Object {
public:
    using Listener = ICurrencyRewardAnimationEventsListener;

    virtual void Initialize() = 0;
    virtual void Dispose() = 0;

    virtual const std::string& CurrencyType() const = 0;

    /// The name of an `EAnimationType`.
    virtual std::string AnimationType() const = 0;

    /// Free for the user: a quest's id, say.
    virtual const std::string& Id() const = 0;
    virtual void SetId(const std::string& id) = 0;

    virtual bool ShouldFollowSource() const = 0;
    virtual void SetShouldFollowSource(bool shouldFollow) = 0;

    /// Whether the amount has been held back from its counter already.
    virtual bool IsAppearanceDelayed() const = 0;
    virtual void SetIsAppearanceDelayed(bool isDelayed) = 0;

    /// At least 1.
    virtual int FragmentsCount() const = 0;
    virtual void SetFragmentsCount(int count) = 0;

    /// A listener is kept alive until the flight has been disposed.
    virtual void AddListener(const Ref<Listener>& listener) = 0;
    virtual void RemoveListener(const Ref<Listener>& listener) = 0;

    /// The target may be empty.
    virtual void Play(double amount, const Ref<ICurrencyRewardOrigin>& origin, const Ref<ICurrencyRewardTarget>& target,
                      bool showLabel) = 0;
    virtual void Pause() = 0;
    virtual void Resume() = 0;

    virtual double Amount() const = 0;
    virtual Ref<ICurrencyRewardOrigin> Origin() const = 0;
    virtual Ref<ICurrencyRewardTarget> Target() const = 0;

    /// Equal whole shares, with the remainder in the last; 0 for a fragment that does not exist.
    virtual double GetCurrencyAmountInFragment(int fragmentIndex) const = 0;
};

} // namespace game
