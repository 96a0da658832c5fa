/*
 * Gives orders by key: it collects the matching active tweens from the run's service and passes
 * the order to each. The handles are gathered before the first order, so a callback that starts or
 * kills tweens does not disturb the loop.
 */
#include "engine/tween/Tweens.h"

#include "engine/tween/TweenService.h"

namespace engine {

Tween Tweens::After(float seconds, const Action<>& callback) {
    // The sequence gets no target here, so `Find` reaches it only once the caller sets a target or
    // an id.
    return NewSequence().AppendInterval(seconds).AppendCallback(callback);
}

List<Tween> Tweens::Find(const Key& key) {
    return PerRun<TweenService>().Where([&](const Timeline& timeline) {
        // A target takes precedence, and an empty id matches nothing instead of all tweens without
        // one.
        return key.target ? timeline.target.GetObject() == key.target : !key.id.empty() && timeline.id == key.id;
    });
}

bool Tweens::IsTweening(const Key& key) {
    return Find(key).Any([](const Tween& tween) { return !tween.IsComplete(); });
}

void Tweens::Pause(const Key& key) {
    for (const Tween& tween : Find(key)) {
        tween.Pause();
    }
}

void Tweens::Play(const Key& key) {
    for (const Tween& tween : Find(key)) {
        tween.Play();
    }
}

void Tweens::Complete(const Key& key, Callbacks callbacks) {
    for (const Tween& tween : Find(key)) {
        tween.Complete(callbacks);
    }
}

void Tweens::Kill(const Key& key) {
    for (const Tween& tween : Find(key)) {
        tween.Kill();
    }
}

void Tweens::KillAll() {
    for (const Tween& tween : PerRun<TweenService>().Where([](const Timeline&) { return true; })) {
        tween.Kill();
    }
}

Tween Tweens::Make(const Object& target, std::function<TweenValue()> get, std::function<void(const TweenValue&)> set,
                   const TweenValue& end, float seconds) {
    return PerRun<TweenService>().AddValue(target, std::move(get), std::move(set), end, seconds);
}

} // namespace engine
