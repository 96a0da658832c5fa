#pragma once

#include <functional>

namespace engine {

/// The state behind `Time`. Only the engine's frame loop moves it.
///
/// The device's clock is read once, at the start. From then on the time that has really passed is added to it, so who
/// sets the clock under a running game does not move the game's.
struct Clock {
    /// Since the device was switched on, also while it slept.
    static double SecondsSinceBoot();
    /// For how much of that it slept.
    static double SecondsAsleep();
    /// A clock that begins again in 1970, because its battery was empty, is taken to begin in 2025: times that small
    /// could not be told from counts when they are to follow the clock.
    static double DeviceTime();

    void BeginFrame(float seconds);
    void Skip(double seconds);

    /// Runs `report` as it would have run that long ago, by every clock. It is for what is noticed late, such as that
    /// the machine has slept.
    static void ReportLate(double secondsAgo, const std::function<void()>& report);

    double start = SecondsSinceBoot();
    double deviceTimeAtStart = DeviceTime();
    double scaledSeconds = 0;
    double realOffset = 0;   ///< What was stepped or skipped.
    double deviceOffset = 0; ///< The same for the device's clock, which can also be set back.
    float deltaTime = 0;
    float unscaledDeltaTime = 0;
    float scale = 1;
    int frameCount = 0;
    int targetFrameRate = 60;
};

} // namespace engine
