#pragma once

#include "engine/tween/Curve.h"
#include "engine/tween/Tween.h"
#include "game/Game.h"

namespace engine {
class Image;
class RectTransform;
} // namespace engine

namespace game {

/// A band of light that sweeps across its rectangle, again and again.
class ShineParticleUIEffect : public Component {
public:
    static void Describe(Type<ShineParticleUIEffect>& type);

    /// Only the first call counts.
    void Play();

protected:
    /// It plays by itself from the first time that it shows.
    void OnStart() override;

private:
    Routine PlayOnceLaidOut();

    Ref<RectTransform> _claimableShine;
    float _shineDuration = 2;
    float _shineDelay = 1;
    Sequence _shineSequence;
};

/// While it shows, it makes the images below it twinkle, one after another, at random places of its rectangle.
class StarsParticleUIEffect : public Component {
public:
    static void Describe(Type<StarsParticleUIEffect>& type);

    void Play();
    void Tick();
    void Stop();

    float starsRate = 0.15f; ///< Seconds between two stars.

protected:
    void OnEnable() override { Play(); }

private:
    void OnUpdate() override { Tick(); }
    void Twinkle(Image& star);

    Curve _fadeAnimationCurve{{{0, 0}, {0.5f, 1}, {1, 0}}};
    float _duration = 0.5f;
    List<Ref<Image>> _stars;
    double _lastStarTime = 0;
};

} // namespace game
