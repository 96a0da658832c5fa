#pragma once

#include "game/Game.h"

namespace game {

/// Writes to the log how long the steps of a start take. Outside a session it writes nothing.
class StartupTiming {
public:
    /// Ignored while a session is active.
    static void BeginSession(const std::string& label);
    static void EndSession(const std::string& label);
    static bool IsActive();

    /// In real seconds since the app started.
    static float SessionStart();

    /// Answers the start, for `EndStep`.
    static float BeginStep(const std::string& scope, const std::string& label, const std::string& details = {});
    static void EndStep(const std::string& scope, const std::string& label, float start);

    /// Runs some work as a step, and answers what it answers.
    template <class Work>
    static auto Measure(const std::string& scope, const std::string& label, Work work,
                        const std::string& details = {}) {
        const float start = BeginStep(scope, label, details);
        if constexpr (std::is_void_v<decltype(work())>) {
            work();
            EndStep(scope, label, start);
        } else {
            auto result = work();
            EndStep(scope, label, start);
            return result;
        }
    }
};

} // namespace game
