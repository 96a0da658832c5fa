#pragma once

namespace game {

/// Spares a costly refresh most frames. It comes so often that it still looks live.
class Throttle {
public:
    explicit Throttle(float intervalSeconds, float firstDelaySeconds = 0)
        : _intervalSeconds(intervalSeconds), _firstDelaySeconds(firstDelaySeconds) {}

    void Restart() { _secondsLeft = _firstDelaySeconds; }

    /// True when the refresh is due.
    bool Advance(float deltaTime) {
        _secondsLeft -= deltaTime;
        const bool isDue = _secondsLeft < 0;
        if (isDue) {
            _secondsLeft += _intervalSeconds;
        }
        return isDue;
    }

private:
    float _intervalSeconds;
    float _firstDelaySeconds;
    float _secondsLeft = 0;
};

} // namespace game
