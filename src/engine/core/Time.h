#pragma once

#include <cstdint>

namespace engine {

/// Every clock of the run, in seconds. Nothing else may ask the system for the time, so that a run can be repeated.
class Time {
public:
    static constexpr float FixedStepSeconds = 0.02f;

    /// The length of this frame, scaled and unscaled. A long hitch counts as a third of a second when scaled.
    static float DeltaTime();
    static float UnscaledDeltaTime();

    /// The sum of the scaled frame times.
    static double SinceStart();

    /// Real time since the start, which also runs while the app is in the background.
    static double RealSinceStart();
    static int FrameCount();

    static float Scale();
    static void SetScale(float scale);
    static int TargetFrameRate();
    static void SetTargetFrameRate(int framesPerSecond);

    /// The device's clock: seconds since 1970 in UTC.
    static double UnixNow();

    /// Local time minus UTC.
    static int TimeZoneOffset();
};

/// The run's one source of chance.
class Random {
public:
    /// Excludes `max`; gives `min` when the range is empty.
    static int Range(int min, int max);

    /// Includes `max`.
    static float Range(float min, float max);

    /// From 0 to 1, both included.
    static float Value();

    /// From 0 up to 1, which is excluded.
    static double Fraction();
    static uint64_t Bits();
};

} // namespace engine
