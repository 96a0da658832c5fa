/*
 * Keeps the run's time and its random numbers. Each frame's length is fed in once and updates the
 * scaled time and the frame count, which the getters then read from the run's clock. Real time and
 * device time are the system's boot clock plus offsets that can be shifted; with a stepped clock
 * real time comes from the offset alone. Random numbers of every kind are cut from one 64-bit
 * generator, so the order of draws decides what each caller gets.
 */
#include "engine/core/Time.h"

#include "engine/core/Clock.h"
#include "engine/core/Engine.h"
#include "engine/core/Log.h"

#include <ctime>
#include <random>

namespace engine {

namespace {

constexpr float LongestScaledFrameSeconds = 1.0f / 3;

constexpr double NanosecondsPerSecond = 1e9;

double Read(clockid_t clock) {
    timespec time{};
    clock_gettime(clock, &time);
    return static_cast<double>(time.tv_sec) + static_cast<double>(time.tv_nsec) / NanosecondsPerSecond;
}

struct Generator {
    std::mt19937_64 bits{Engine::Current().Options().seed.value_or(std::random_device()())};
};

} // namespace

double Clock::SecondsSinceBoot() {
    return Read(CLOCK_BOOTTIME);
}

// The monotonic clock stands still while the device is suspended and the boot clock does not, so
// their difference is the time asleep since boot.
double Clock::SecondsAsleep() {
    return Read(CLOCK_BOOTTIME) - Read(CLOCK_MONOTONIC);
}

double Clock::DeviceTime() {
    constexpr double StartOf2015 = 1'420'070'400;
    constexpr double StartOf2025 = 1'735'689'600;
    const double time = Read(CLOCK_REALTIME);
    // A device whose clock was not set may count from 1970; a reading of 100 becomes 100 seconds
    // into 2025.
    return time < StartOf2015 ? time + StartOf2025 : time;
}

void Clock::BeginFrame(float seconds) {
    ++frameCount;
    unscaledDeltaTime = seconds;
    // The cap comes before the scale: a frame of 2 seconds at scale 0.5 counts as a sixth of a
    // second, and at scale 2 as two thirds.
    deltaTime = std::min(seconds, LongestScaledFrameSeconds) * scale;
    scaledSeconds += deltaTime;
    if (Engine::Current().HasSteppedClock()) {
        Skip(seconds);
    }
}

void Clock::Skip(double seconds) {
    // Real time must not run backwards, so a skip of -60 moves only the device's time.
    realOffset += std::max(seconds, 0.0);
    deviceOffset += seconds;
}

void Clock::ReportLate(double secondsAgo, const std::function<void()>& report) {
    // Subtracts directly because `Skip` would not let the real time fall. The report thus sees
    // both clocks as they stood `secondsAgo` earlier, and the negated second call restores them.
    const auto turnBack = [](double seconds) {
        PerRun<Clock>().realOffset -= seconds;
        PerRun<Clock>().deviceOffset -= seconds;
    };
    turnBack(secondsAgo);
    Guarded("A late report", report);
    turnBack(-secondsAgo);
}

float Time::DeltaTime() {
    return PerRun<Clock>().deltaTime;
}

float Time::UnscaledDeltaTime() {
    return PerRun<Clock>().unscaledDeltaTime;
}

double Time::SinceStart() {
    return PerRun<Clock>().scaledSeconds;
}

double Time::RealSinceStart() {
    const Clock& clock = PerRun<Clock>();
    const bool isStepped = Engine::Current().HasSteppedClock();
    return clock.realOffset + (isStepped ? 0 : Clock::SecondsSinceBoot() - clock.start);
}

int Time::FrameCount() {
    return PerRun<Clock>().frameCount;
}

float Time::Scale() {
    return PerRun<Clock>().scale;
}

void Time::SetScale(float scale) {
    PerRun<Clock>().scale = std::max(scale, 0.0f);
}

int Time::TargetFrameRate() {
    return PerRun<Clock>().targetFrameRate;
}

void Time::SetTargetFrameRate(int framesPerSecond) {
    PerRun<Clock>().targetFrameRate = framesPerSecond;
}

double Time::UnixNow() {
    const Clock& clock = PerRun<Clock>();
    const std::optional<double>& start = Engine::Current().Options().steppedClockStart;
    // Adds the boot time that has passed to a stored device time, so setting the device's clock
    // does not by itself move the result.
    return clock.deviceOffset + (start ? *start : clock.deviceTimeAtStart + Clock::SecondsSinceBoot() - clock.start);
}

int Time::TimeZoneOffset() {
    const Engine& engine = Engine::Current();
    // A stepped run falls back to UTC instead of the machine's zone, which would make runs differ
    // between places.
    if (engine.Options().timeZoneOffset || engine.HasSteppedClock()) {
        return engine.Options().timeZoneOffset.value_or(0);
    }
    const auto now = static_cast<std::time_t>(UnixNow());
    std::tm local{};
    localtime_r(&now, &local);
    return static_cast<int>(local.tm_gmtoff);
}

// The standard distributions differ between libraries, and a seed should give the same run everywhere.

uint64_t Random::Bits() {
    return PerRun<Generator>().bits();
}

int Random::Range(int min, int max) {
    if (max <= min) {
        return min;
    }
    // The width is taken in 64 bits, since it can exceed an int. For -2 and 3 it is 5, the
    // remainder is 0 to 4, and the result is -2 to 2.
    const auto span = static_cast<uint64_t>(static_cast<int64_t>(max) - min);
    return static_cast<int>(min + static_cast<int64_t>(Bits() % span));
}

float Random::Range(float min, float max) {
    return min + (max - min) * Value();
}

float Random::Value() {
    constexpr int FloatBits = 24;
    // A float holds 24 bits exactly. Dividing by the largest 24-bit number lets the result reach
    // 1.
    return static_cast<float>(Bits() >> (64 - FloatBits)) / ((1 << FloatBits) - 1);
}

double Random::Fraction() {
    constexpr int DoubleBits = 53;
    // Dividing by 2^53, one more than the largest draw, keeps the result below 1.
    return static_cast<double>(Bits() >> (64 - DoubleBits)) / (1ull << DoubleBits);
}

} // namespace engine
