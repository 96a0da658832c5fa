#pragma once

#include "game/Game.h"

namespace game {

/// The game's own log. A development build passes it on to the engine's; any other discards it.
class Debug {
public:
    static void Log(const std::string& message, const Object* sender = nullptr);
    static void LogWarning(const std::string& message, const Object* sender = nullptr);
    static void LogError(const std::string& message, const Object* sender = nullptr);
    static void LogException(const std::exception& error, const Object* sender = nullptr);

    /// Notes that something which should never happen has happened. The game goes on.
    static void Assert(const std::string& message, const Object* sender = nullptr);

    // `Debug::LogFormat("Ride {} is at level {}", id, level)`.
    template <class... Arguments>
    static void LogFormat(fmt::format_string<Arguments...> format, Arguments&&... arguments) {
        Log(fmt::vformat(format, fmt::make_format_args(arguments...)));
    }
    template <class... Arguments>
    static void LogWarningFormat(fmt::format_string<Arguments...> format, Arguments&&... arguments) {
        LogWarning(fmt::vformat(format, fmt::make_format_args(arguments...)));
    }
    template <class... Arguments>
    static void LogErrorFormat(fmt::format_string<Arguments...> format, Arguments&&... arguments) {
        LogError(fmt::vformat(format, fmt::make_format_args(arguments...)));
    }
    template <class... Arguments>
    static void AssertFormat(fmt::format_string<Arguments...> format, Arguments&&... arguments) {
        Assert(fmt::vformat(format, fmt::make_format_args(arguments...)));
    }

    /// A development build is a run that was started with --development.
    static bool IsDebugBuild();
    static void SetIsDebugBuild(bool isDebugBuild);

    static void DisableLogs();
    static void EnableLogs();

    /// Cuts a text into pieces of `length` characters; the last may be shorter.
    static List<std::string> Chop(std::string_view text, int length);
};

} // namespace game
