/*
 * Passes messages to the engine's log only while a per-run development flag is set, and puts the
 * sender's class in front when there is a sender. The logging calls all end in `Forward`, which
 * reads that flag; exceptions and assertions get there as errors. The flag is off until
 * `SetIsDebugBuild` turns it on. `DisableLogs` and `EnableLogs` work a separate switch and leave
 * the flag alone.
 */
#include "game/base/kernel/diagnostics/Debug.h"

#include "engine/core/LogSwitch.h"

namespace game {

namespace {

struct DebugState {
    bool isDebugBuild = false;
};

void Forward(void (*log)(const std::string&), const std::string& message, const Object* sender) {
    if (Debug::IsDebugBuild()) {
        log(sender ? ClassName(typeid(*sender)) + ": " + message : message);
    }
}

} // namespace

void Debug::Log(const std::string& message, const Object* sender) {
    Forward(engine::Log::Info, message, sender);
}

void Debug::LogWarning(const std::string& message, const Object* sender) {
    Forward(engine::Log::Warning, message, sender);
}

void Debug::LogError(const std::string& message, const Object* sender) {
    Forward(engine::Log::Error, message, sender);
}

void Debug::LogException(const std::exception& error, const Object* sender) {
    LogError(error.what(), sender);
}

void Debug::Assert(const std::string& message, const Object* sender) {
    LogError("Assertion failed: " + message, sender);
}

bool Debug::IsDebugBuild() {
    return PerRun<DebugState>().isDebugBuild;
}

void Debug::SetIsDebugBuild(bool isDebugBuild) {
    PerRun<DebugState>().isDebugBuild = isDebugBuild;
}

void Debug::DisableLogs() {
    PerRun<LogSwitch>().isOn = false;
}

void Debug::EnableLogs() {
    PerRun<LogSwitch>().isOn = true;
}

List<std::string> Debug::Chop(std::string_view text, int length) {
    // A length of 0 would keep the loop from ever advancing, so the step is at least 1.
    const auto step = static_cast<size_t>(std::max(length, 1));
    List<std::string> pieces;
    // "abcdefg" with a length of 3 gives "abc", "def" and "g"; an empty text gives an empty list.
    for (size_t start = 0; start < text.size(); start += step) {
        pieces.Add(std::string(text.substr(start, step)));
    }
    return pieces;
}

} // namespace game
