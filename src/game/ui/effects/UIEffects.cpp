/*
 * Runs two decorative effects on tweens. The shine builds one endless sequence, a sweep and a
 * pause, and keeps it. The stars collect their images when the component is enabled, and each due
 * tick then starts a short tween on one idle image, so a small set of images is used over and
 * over.
 */
#include "game/ui/effects/UIEffects.h"

#include "engine/tween/Tweens.h"
#include "engine/ui/graphics/Image.h"

namespace game {

namespace {

constexpr float TwinkleDegrees = 90;

} // namespace

DESCRIBE(ShineParticleUIEffect) {
    FIELDS(_claimableShine, _shineDuration, _shineDelay);
}

void ShineParticleUIEffect::OnStart() {
    StartLastingRoutine(PlayOnceLaidOut());
}

Routine ShineParticleUIEffect::PlayOnceLaidOut() {
    // Play reads the widths only once, for the length of the sweep, so they must be laid out by
    // then.
    co_await EndOfFrame();
    Play();
}

void ShineParticleUIEffect::Play() {
    if (_shineSequence) {
        return;
    }
    // A rectangle 200 wide with a band of 50 gives a way of 250, so the band crosses it and clears
    // it by its own width.
    const float way = GetComponent<RectTransform>()->Width() + _claimableShine->Width();
    _claimableShine->SetAnchoredPosition(Vec2(0));
    // The loop has no end of its own; the link ties it to this component.
    _shineSequence = NewSequence()
                         .SetLink(*this)
                         .Append(Tweens::AnchoredMoveX(*_claimableShine, way, _shineDuration))
                         .AppendInterval(_shineDelay)
                         .SetLoops(Tween::Forever);
}

DESCRIBE(StarsParticleUIEffect) {
    FIELDS(_fadeAnimationCurve, _duration, starsRate);
}

void StarsParticleUIEffect::Play() {
    GetNode().SetActive(true);
    _stars = GetNode().GetComponentsInChildren<Image>(Inactive::Include);
}

void StarsParticleUIEffect::Tick() {
    if (!GetNode().IsActiveSelf() || Time::SinceStart() <= _lastStarTime + starsRate) {
        return;
    }
    // With no idle image the time is not updated, so the next tick tries again. At the default 0.5
    // seconds per star and 0.15 between stars, four images are enough.
    if (const Ref<Image> idle =
            _stars.FindOrDefault([](const Ref<Image>& star) { return !Tweens::IsTweening(*star); })) {
        Twinkle(*idle);
        _lastStarTime = Time::SinceStart();
    }
}

void StarsParticleUIEffect::Stop() {
    for (const Ref<Image>& star : _stars) {
        Tweens::Complete(*star);
    }
}

void StarsParticleUIEffect::Twinkle(Image& star) {
    // Positions count from the centre: a size of 200 by 100 allows x from -100 to 100 and y from
    // -50 to 50.
    const Vec2 reach = GetComponent<RectTransform>()->Size() / 2.0f;
    Node& node = star.GetNode();
    node.SetLocalPosition({Random::Range(-reach.x, reach.x), Random::Range(-reach.y, reach.y), 0});
    star.SetAlpha(0);
    // The star is the target, so that IsTweening and Complete find the sequence through it. The
    // default curve returns to 0, which leaves the star transparent at the end although the fade
    // aims at 1.
    NewSequence()
        .SetTarget(star)
        .Append(Tweens::Scale(node, 0.0f, _duration).From())
        .Join(Tweens::Spin(node, {0, 0, TwinkleDegrees}, _duration))
        .Join(Tweens::Fade(star, 1, _duration).SetEase(_fadeAnimationCurve));
    node.SetActive(true);
}

} // namespace game
