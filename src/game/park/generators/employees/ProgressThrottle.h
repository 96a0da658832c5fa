#pragma once

namespace game {

/// Spares a progress widget most frames: it is refreshed a tenth of a second into a job, then twenty times a second.
class ProgressThrottle {
public:
    void Restart() { _secondsLeft = FirstDelaySeconds; }

    /// True when the widget is due.
    bool Advance(float deltaTime) {
        _secondsLeft -= deltaTime;
        const bool isDue = _secondsLeft < 0;
        if (isDue) {
            _secondsLeft += IntervalSeconds;
        }
        return isDue;
    }

private:
    static constexpr float FirstDelaySeconds = 0.1f;
    static constexpr float IntervalSeconds = 0.05f;

    float _secondsLeft = 0;
};

} // namespace game
