/*
 * Flies a reward as particles from an origin to a target and tells listeners how much has arrived.
 * `Play` splits the amount by the count from `SetFragmentsCount`, so the count has to be set
 * first. Arrivals pass through `OnFragmentReachesTarget` to `ReportNextFragment`, which advances
 * the shared count of reached fragments. The flight ends in `Finish`, either shortly after the
 * last arrival or when the timeout has reported the fragments still missing.
 */
#include "game/park/effects/CurrencyRewardAnimation.h"

#include "engine/audio/AudioClip.h"
#include "engine/audio/AudioPlayer.h"
#include "engine/render/particles/ParticleAttractor.h"
#include "engine/render/particles/ParticleSystem.h"
#include "engine/ui/RectTransform.h"
#include "engine/ui/graphics/Label.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

namespace {

/// Lets the last arrival's sparks and sound die away.
constexpr double LingerSeconds = 1;

/// Fragments land faster than this, and a sound for each would buzz.
constexpr double TickSoundGapSeconds = 0.11;

} // namespace

DESCRIBE(CurrencyRewardAnimation) {
    FIELDS(_currencyType, _animationType, _particles, _attractor, _labelObject, _label, _timeoutMultiplier,
           _reachTargetParticles, _tickSound, _explosionClips, _explosionSound);
    METHODS(OnFragmentReachesTarget);
    type.Requires<RectTransform>();
}

void CurrencyRewardAnimation::Initialize() {
    _attractor->SetComponentEnabled(false);
    // Must be read while the attractor has its normal speed. After `Pause` it would be 0, and
    // `Resume` would then restore 0.
    _savedMaxSpeed = _attractor->MaxSpeed();
    _isPlaying = false;
    if (!_explosionClips.IsEmpty()) {
        // The clip is drawn here and not in `Play`, so repeated plays sound alike until the next
        // `Initialize`.
        _explosionSound->clip = _explosionClips[Random::Range(0, _explosionClips.Count())];
    }
}

void CurrencyRewardAnimation::Dispose() {
    // Undoes a pause first, so the attractor has its speed back when `Initialize` saves it again.
    Resume();
    _attractor->SetComponentEnabled(false);
    _listeners.Clear();
    _amountsInFragments.Clear();
    _timeout.Stop();
}

void CurrencyRewardAnimation::SetFragmentsCount(int count) {
    if (count < 1) {
        Log::Warning(fmt::format("Trying to set {0} fragments to {1}. Forcing 1.", _currencyType, count));
    }
    // At least one fragment is needed: `SplitAmount` divides by the count and puts the remainder
    // in the last entry.
    _fragmentsCount = std::max(count, 1);
    _particles->SetBurstCount(_fragmentsCount);
}

void CurrencyRewardAnimation::Play(double amount, const Ref<ICurrencyRewardOrigin>& origin,
                                   const Ref<ICurrencyRewardTarget>& target, bool showLabel) {
    _amount = amount;
    _origin = origin;
    _target = target;
    _fragmentsReachedCount = 0;
    // Has to precede the listeners' start call, as they may ask for the amount in a fragment.
    SplitAmount();

    _label->SetText(NumberUtils::ToReadableValue(amount));
    _labelObject->SetActive(showLabel);
    // Origin and target are set before the particles start, so the burst leaves from the right
    // place and heads the right way.
    MoveToOrigin();
    AimAtTarget();
    _attractor->SetComponentEnabled(true);
    _particles->Play();
    _explosionSound->Play();

    _isPlaying = true;
    for (const Ref<Listener>& listener : LivingListeners()) {
        listener->OnAnimationStarted(*this);
    }
    // The counters must get their amounts also when the screen is switched off under the flight.
    _timeout = StartLastingRoutine(WaitForTimeout());
}

// The timeout stands still meanwhile, because `WaitForTimeout` checks whether the particles are
// paused.
void CurrencyRewardAnimation::Pause() {
    _attractor->SetMaxSpeed(0);
    _particles->Pause();
    _reachTargetParticles->Pause();
}

void CurrencyRewardAnimation::Resume() {
    _attractor->SetMaxSpeed(_savedMaxSpeed);
    for (const Ref<ParticleSystem>& particles : {_particles, _reachTargetParticles}) {
        // A system that was not paused is left alone; playing it would show sparks without an
        // arrival.
        if (particles->IsPaused()) {
            particles->Play();
        }
    }
}

double CurrencyRewardAnimation::GetCurrencyAmountInFragment(int fragmentIndex) const {
    return _amountsInFragments.HasIndex(fragmentIndex) ? _amountsInFragments[fragmentIndex] : 0;
}

std::string CurrencyRewardAnimation::ToString() const {
    return fmt::format("CurrencyRewardAnimation {0} {1} {2} {3}", GetNode().Name(), _id, _currencyType, _amount);
}

void CurrencyRewardAnimation::OnFragmentReachesTarget() {
    // Arrivals beyond the count are dropped, so listeners never get more fragments than the amount
    // was split into.
    if (!_isPlaying || _fragmentsReachedCount == _fragmentsCount) {
        return;
    }
    // With arrivals at 0, 0.05 and 0.12 seconds, the first and third sound and the second is
    // silent. The silent one still sparks and is reported.
    if (Time::SinceStart() >= _nextTickSoundTime) {
        _nextTickSoundTime = Time::SinceStart() + TickSoundGapSeconds;
        _tickSound->PlayOneShot(_tickSound->clip);
    }
    _reachTargetParticles->Play();
    ReportNextFragment();
    if (_fragmentsReachedCount == _fragmentsCount) {
        // Without this the timeout could run out during the linger and finish the animation a
        // second time.
        _timeout.Stop();
        StartLastingRoutine(FinishAfterLinger());
    }
}

void CurrencyRewardAnimation::OnUpdate() {
    if (!_isPlaying) {
        return;
    }
    if (_shouldFollowSource) {
        MoveToOrigin();
    }
    // The target may move during the flight, so it is aimed at anew on each update, whereas the
    // origin is followed only on request.
    AimAtTarget();
}

void CurrencyRewardAnimation::MoveToOrigin() {
    if (_origin) {
        GetComponent<RectTransform>()->SetAnchoredPosition(_origin->UIPosition());
    }
}

void CurrencyRewardAnimation::AimAtTarget() {
    if (_target) {
        _attractor->GetNode().SetPosition(_target->WorldPosition());
    }
}

// Gives whole shares and adds the remainder to the last: 10 in 3 fragments becomes 3, 3 and 4. If
// the amount is smaller than the count, as 2 in 5, the first four carry 0 and the last carries 2.
void CurrencyRewardAnimation::SplitAmount() {
    const double share = std::floor(_amount / _fragmentsCount);
    _amountsInFragments.Clear();
    _amountsInFragments.Resize(_fragmentsCount, share);
    _amountsInFragments.Last() += _amount - share * _fragmentsCount;
}

void CurrencyRewardAnimation::ReportNextFragment() {
    // The index is the order of arrival, not a particular particle. The count goes up before the
    // listeners are called, so they already see this fragment as reached.
    const int fragmentIndex = _fragmentsReachedCount++;
    for (const Ref<Listener>& listener : LivingListeners()) {
        listener->OnAnimationFragmentsReachesTarget(*this, fragmentIndex);
    }
}

Routine CurrencyRewardAnimation::WaitForTimeout() {
    // A lifetime of 2 seconds and a multiplier of 1.5 allow 3 seconds, not counting pauses.
    float secondsLeft = _particles->LongestLifetime() * _timeoutMultiplier;
    while (secondsLeft > 0) {
        if (!_particles->IsPaused()) {
            secondsLeft -= Time::DeltaTime();
        }
        co_await NextFrame();
    }
    // Reports the missing fragments at once, without sound or sparks, so the listeners still
    // receive the whole amount.
    while (_fragmentsReachedCount < _fragmentsCount) {
        ReportNextFragment();
    }
    Finish();
}

Routine CurrencyRewardAnimation::FinishAfterLinger() {
    co_await Seconds(LingerSeconds);
    Finish();
}

void CurrencyRewardAnimation::Finish() {
    // Cleared before the listeners are told, so one that calls `Play` again from its callback
    // keeps the new flight running.
    _isPlaying = false;
    for (const Ref<Listener>& listener : LivingListeners()) {
        listener->OnAnimationFinished(*this);
    }
}

// Returns a filtered list, so a callback that changes `_listeners` does not disturb the loop that
// called it, and references that have gone empty are skipped.
List<Ref<ICurrencyRewardAnimationEventsListener>> CurrencyRewardAnimation::LivingListeners() const {
    return _listeners.Where([](const Ref<Listener>& listener) { return static_cast<bool>(listener); });
}

} // namespace game
