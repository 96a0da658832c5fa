#pragma once

#include "engine/core/Callback.h"
#include "engine/core/List.h"

namespace platform {

/// How far the player is with one achievement.
struct Achievement {
    static constexpr double FullPercent = 100;

    std::string id;
    double percentCompleted = 0;
    bool isCompleted = false;
};

/// The achievements of the platform's game service. The desktop form keeps them in the preferences, and counts a step
/// as one percent. Answers come in the next frame.
class Achievements {
public:
    /// Whether the player is signed in to the service; whoever signs in or out says so here.
    static bool IsAvailable();
    static void SetIsAvailable(bool isAvailable);

    /// Never answers while the service is not available.
    static void Load(const engine::Action<const engine::List<Achievement>&>& onLoaded);

    /// Progress never falls. `onDone` is told whether the service accepted the report.
    static void ReportProgress(const std::string& id, double percent, const engine::Action<bool>& onDone);
    static void Increment(const std::string& id, int steps, const engine::Action<bool>& onDone);

    /// Calls back when the player has left the screen of achievements. The desktop's is a placeholder.
    static void ShowScreen(const engine::Action<>& onClosed);
};

} // namespace platform
