#include "engine/ui/graphics/Image.h"
#include "game/Game.h"

namespace game {

/// Makes its node breathe: it grows and shrinks around its scale, at a pace of its own.
class GrowLoop : public Component {
public:
    static void Describe(Type<GrowLoop>& type);

protected:
    void OnCreate() override;

private:
    static constexpr float SlowestSpeed = 0.5f; ///< In scale a second.

    void OnUpdate() override;

    float _growingPercent = 30;
    Vec3 _initialScale{1};
    double _startTime = 0;
    float _speed = 1;
    bool _growing = false;
};

DESCRIBE(GrowLoop) {
    FIELDS(_growingPercent);
}

void GrowLoop::OnCreate() {
    _initialScale = GetNode().LocalScale();
    _growing = Random::Range(0, 2) == 1;
    _speed = std::min(Random::Value() + SlowestSpeed, 1.0f);
    _startTime = Time::SinceStart();
}

void GrowLoop::OnUpdate() {
    const float swing = Clamp(_growingPercent, 1, 100) / 100;
    const Vec3 upper = _initialScale * (1 + swing);
    const Vec3 lower = _initialScale * (1 - swing);
    const float way = static_cast<float>(Time::SinceStart() - _startTime) * _speed / (upper.x - lower.x);

    GetNode().SetLocalScale(_growing ? Lerp(lower, upper, way) : Lerp(upper, lower, way));
    if (way >= 1) {
        _growing = !_growing;
        _startTime = Time::SinceStart();
    }
}

/// Fades back and forth between two images, and rests on each.
class SwapingLoop : public Component {
public:
    static void Describe(Type<SwapingLoop>& type);

protected:
    void OnCreate() override { ShowMix(); }

private:
    void OnUpdate() override;
    void ShowMix();

    Ref<Image> _target;
    Ref<Image> _alter;
    float _speed = 0.1f; ///< Of the opacity, in each frame.
    float _delay = 0.5f; ///< Seconds.
    float _targetAlpha = 1;
    float _delayTime = 0;
    bool _delaying = false;
    bool _direction = false; ///< True on the way back to the target.
};

DESCRIBE(SwapingLoop) {
    FIELDS(_target, _alter, _speed, _delay);
}

void SwapingLoop::OnUpdate() {
    if (_delaying) {
        _delayTime += Time::DeltaTime();
        if (_delayTime <= _delay) {
            return;
        }
        _delaying = false;
    }
    _targetAlpha += _direction ? _speed : -_speed;
    if (_direction ? _targetAlpha > 1 : _targetAlpha < 0) {
        _direction = !_direction;
        _delayTime = 0;
        _delaying = true;
    }
    ShowMix();
}

void SwapingLoop::ShowMix() {
    _target->SetAlpha(Clamp01(_targetAlpha));
    _alter->SetAlpha(Clamp01(1 - _targetAlpha));
}

} // namespace game
