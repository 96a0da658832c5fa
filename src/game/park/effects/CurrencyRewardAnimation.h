/*
 * Declares the component that carries one amount of one currency from an origin to a target in
 * fragments, and tells its listeners how the flight goes. Instances come from pools and are used
 * again, so CurrencyRewardsService calls Initialize after each spawn and Dispose before each
 * return. The id, the fragment count and the two flags have setters of their own, while the amount
 * and both ends arrive together through Play. Arrivals come in through OnFragmentReachesTarget,
 * and listeners can then ask for the share of the fragment that landed.
 */
#pragma once

#include "game/park/effects/ICurrencyRewardAnimation.h"

namespace engine {
class AudioClip;
class AudioPlayer;
class Label;
class ParticleAttractor;
class ParticleSystem;
}

namespace game {

/// The flight of one currency's icons: particles that burst out and are pulled into their counter.
class CurrencyRewardAnimation : public Component, public ICurrencyRewardAnimation {
public:
    static void Describe(Type<CurrencyRewardAnimation>& type);

    void Initialize() override;
    void Dispose() override;

    const std::string& CurrencyType() const override { return _currencyType; }
    // The pools join this text to the currency type to form their key, so a caller of Spawn has to
    // pass exactly this enum name.
    std::string AnimationType() const override { return EnumName(_animationType); }
    const std::string& Id() const override { return _id; }
    void SetId(const std::string& id) override { _id = id; }
    bool ShouldFollowSource() const override { return _shouldFollowSource; }
    void SetShouldFollowSource(bool shouldFollow) override { _shouldFollowSource = shouldFollow; }
    // The global listener reads this when the flight starts; if it is true, the amount is not
    // added to the resources cache at that moment.
    bool IsAppearanceDelayed() const override { return _isAppearanceDelayed; }
    void SetIsAppearanceDelayed(bool isDelayed) override { _isAppearanceDelayed = isDelayed; }
    int FragmentsCount() const override { return _fragmentsCount; }
    void SetFragmentsCount(int count) override;
    void AddListener(const Ref<Listener>& listener) override { _listeners.Add(listener); }
    void RemoveListener(const Ref<Listener>& listener) override { _listeners.Remove(listener); }

    void Play(double amount, const Ref<ICurrencyRewardOrigin>& origin, const Ref<ICurrencyRewardTarget>& target,
              bool showLabel) override;
    void Pause() override;
    void Resume() override;

    double Amount() const override { return _amount; }
    Ref<ICurrencyRewardOrigin> Origin() const override { return _origin; }
    Ref<ICurrencyRewardTarget> Target() const override { return _target; }
    // The global listener releases this share from the cache at each arrival, so the shares must
    // add up to Amount(). Were 100 split into shares that sum to 99, 1 would stay held back.
    double GetCurrencyAmountInFragment(int fragmentIndex) const override;
    std::string ToString() const;

    /// The attractor's arrivals are wired to this.
    void OnFragmentReachesTarget();

private:
    void OnUpdate() override;
    void MoveToOrigin();
    void AimAtTarget();
    void SplitAmount();
    void ReportNextFragment();

    /// Reports the fragments that never arrive, so that the listeners always get the whole amount.
    Routine WaitForTimeout();
    Routine FinishAfterLinger();
    void Finish();

    /// A copy, because a listener may leave while it is being told.
    List<Ref<Listener>> LivingListeners() const;

    std::string _currencyType;
    EAnimationType _animationType = EAnimationType::Default;
    Ref<ParticleSystem> _particles;
    Ref<ParticleAttractor> _attractor;
    Ref<Node> _labelObject;
    Ref<Label> _label;
    float _timeoutMultiplier = 2; ///< Of the particles' longest life.
    Ref<ParticleSystem> _reachTargetParticles;
    Ref<AudioPlayer> _tickSound;
    List<Ref<AudioClip>> _explosionClips;
    Ref<AudioPlayer> _explosionSound;

    std::string _id;
    double _amount = 0;
    Ref<ICurrencyRewardOrigin> _origin;
    Ref<ICurrencyRewardTarget> _target;
    List<Ref<Listener>> _listeners;
    List<double> _amountsInFragments;
    int _fragmentsCount = 1;
    int _fragmentsReachedCount = 0;
    float _savedMaxSpeed = 0;
    bool _shouldFollowSource = false;
    bool _isAppearanceDelayed = false;
    double _nextTickSoundTime = 0;
    bool _isPlaying = false;
    RoutineHandle _timeout;
};

} // namespace game
