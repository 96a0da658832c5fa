/*
 * Times the steps of a start against a single session kept per run. `BeginSession` stores the
 * moment it began, and the `t+` figures in later lines count from there. The start of a step is
 * held by the caller instead: `BeginStep` returns it and `EndStep` takes it back, so steps can
 * nest or overlap without any record of them here.
 */
#include "game/base/kernel/diagnostics/StartupTiming.h"

#include "engine/core/locale/Format.h"

namespace game {

namespace {

constexpr float MillisecondsPerSecond = 1000;

struct Session {
    bool isActive = false;
    float start = 0;
};

float Now() {
    return static_cast<float>(Time::RealSinceStart());
}

float SessionTime() {
    return Now() - StartupTiming::SessionStart();
}

} // namespace

void StartupTiming::BeginSession(const std::string& label) {
    if (IsActive()) {
        Log::Info("#Startup# Session already active (requested: " + label + ").");
        return;
    }
    PerRun<Session>() = {true, Now()};
    Log::Info(Format("#Startup# BEGIN {0} @ {1:0.000}s", label, Now()));
}

void StartupTiming::EndSession(const std::string& label) {
    // Clears the flag and tests its old value in one go, so a second end logs nothing. The stored
    // start is left in place, because `SessionTime` below still needs it.
    if (std::exchange(PerRun<Session>().isActive, false)) {
        Log::Info(Format("#Startup# END {0} total {1:0} ms (t+{2:0.000}s)", label,
                         SessionTime() * MillisecondsPerSecond, SessionTime()));
    }
}

bool StartupTiming::IsActive() {
    return PerRun<Session>().isActive;
}

float StartupTiming::SessionStart() {
    return PerRun<Session>().start;
}

float StartupTiming::BeginStep(const std::string& scope, const std::string& label, const std::string& details) {
    if (!IsActive()) {
        // Only a filler, since `EndStep` ignores its start while no session is active.
        return 0;
    }
    const std::string ending = details.empty() ? "" : " | " + details;
    Log::Info(Format("#Startup# {0} BEGIN {1} @ t+{2:0.000}s{3}", scope, label, SessionTime(), ending));
    return Now();
}

void StartupTiming::EndStep(const std::string& scope, const std::string& label, float start) {
    if (IsActive()) {
        // The start is a reading of `Now`, not a time within the session: a start of 2.5 and a
        // present of 2.75 give 250 ms.
        const float milliseconds = (Now() - start) * MillisecondsPerSecond;
        Log::Info(
            Format("#Startup# {0} END {1} took {2:0} ms (t+{3:0.000}s)", scope, label, milliseconds, SessionTime()));
    }
}

} // namespace game
