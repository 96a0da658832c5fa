#pragma once

#include "engine/core/Callback.h"
#include "engine/core/List.h"

#include <exception>
#include <string>
#include <string_view>

namespace engine {

enum class LogLevel { Info, Warning, Error, Exception };

/// The engine's log. It keeps nothing itself: the log file and the console listen to it.
class Log {
public:
    static void Info(const std::string& message);
    static void Warning(const std::string& message);
    static void Error(const std::string& message);

    /// Raised for every line with its level, its message and, for an exception, the functions that it came through.
    static Event<LogLevel, const std::string&, const std::string&>& Written();
};

/// The exceptions caught at a boundary and the content errors of this run. A test fails when any are left at its end.
class Faults {
public:
    static void Report(std::string_view place, const std::exception& error);
    static void Report(const std::string& message);

    static const List<std::string>& All();

    /// Hands the faults over and forgets them, for a test that expects some.
    static List<std::string> Take();
};

/// The text with every long run of hexadecimal digits cut short. Ids and sessions, which are credentials, are such
/// runs.
std::string WithoutCredentials(std::string_view text);

/// Runs `work` at a boundary: what it throws is reported as a fault and goes no further. False when it threw.
template <class Work>
bool Guarded(std::string_view place, Work&& work) {
    try {
        work();
        return true;
    } catch (const std::exception& error) {
        Faults::Report(place, error);
        return false;
    }
}

} // namespace engine
