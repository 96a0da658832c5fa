/*
 * Passes log lines to listeners and keeps a list of faults. Plain lines go straight to Write,
 * which delivers them only on the main thread, while the engine exists and the log is switched on.
 * Faults go through Record, which stores a new one under a mutex and prints it before it calls
 * Write.
 */
#include "engine/core/Log.h"

#include "engine/core/Engine.h"
#include "engine/core/Error.h"
#include "engine/core/LogSwitch.h"
#include "engine/core/Output.h"

#include <mutex>
#include <thread>

namespace engine {

namespace {

/// A fault that repeats on every frame is kept once, and there is a limit to how many different ones are.
constexpr int MostFaultsKept = 500;

// Taken during static initialization, so the thread that runs it counts as the main one.
const std::thread::id mainThread = std::this_thread::get_id();
std::mutex faultsMutex;
List<std::string> faults;

struct Listeners {
    Event<LogLevel, const std::string&, const std::string&> written;
    bool isWriting = false;
};

void Write(LogLevel level, const std::string& message, const std::string& trace = {}) {
    if (std::this_thread::get_id() != mainThread || !Engine::Exists() || !PerRun<LogSwitch>().isOn) {
        return;
    }
    // What a listener logs in turn is dropped, or an error in a listener would never end.
    Listeners& listeners = PerRun<Listeners>();
    if (!std::exchange(listeners.isWriting, true)) {
        // If a listener throws, Guarded reports a fault, which leads back to Write. The flag is
        // still set then, so that line stops there, and the reset below is reached.
        Guarded("log", [&] { listeners.written.Invoke(level, WithoutCredentials(message), trace); });
        listeners.isWriting = false;
    }
}

void Record(const std::string& message, const std::string& trace) {
    // The trace is part of the text compared, so one message reached by two routes makes two
    // faults.
    const std::string fault = WithoutCredentials(trace.empty() ? message : message + " [" + trace + "]");
    {
        // Released before Write, since a failing listener leads back into Record, which would
        // deadlock on a mutex still held.
        const std::lock_guard lock(faultsMutex);
        if (faults.Contains(fault) || faults.Count() == MostFaultsKept) {
            return;
        }
        faults.Add(fault);
    }
    PrintLine(stderr, "fault: " + fault);
    Write(LogLevel::Exception, message, trace);
}

} // namespace

void Log::Info(const std::string& message) {
    Write(LogLevel::Info, message);
}

void Log::Warning(const std::string& message) {
    Write(LogLevel::Warning, message);
}

void Log::Error(const std::string& message) {
    Write(LogLevel::Error, message);
}

Event<LogLevel, const std::string&, const std::string&>& Log::Written() {
    return PerRun<Listeners>().written;
}

void Faults::Report(std::string_view place, const std::exception& error) {
    // A content error already names its file, so neither place nor trace is added.
    if (dynamic_cast<const ContentError*>(&error)) {
        Record(error.what(), {});
        return;
    }
    const auto* traced = dynamic_cast<const Error*>(&error);
    Record(fmt::format("{}: {}", place, error.what()), traced ? traced->Trace() : "");
}

void Faults::Report(const std::string& message) {
    Record(message, {});
}

const List<std::string>& Faults::All() {
    return faults;
}

List<std::string> Faults::Take() {
    const std::lock_guard lock(faultsMutex);
    // Forgotten faults can be recorded anew, as repeats are sought only in this list.
    return std::exchange(faults, {});
}

std::string WithoutCredentials(std::string_view text) {
    constexpr size_t ShortestCredential = 32;
    constexpr size_t ShownDigits = 4;
    std::string safe;
    while (!text.empty()) {
        const size_t digits = std::min(text.find_first_not_of("0123456789abcdef"), text.size());
        // Takes at least one character, or the loop would never get past one that is no digit.
        const size_t taken = std::max<size_t>(digits, 1);
        // A run of 31 digits stays whole; one of 32 shrinks to its first four and "...".
        safe += digits < ShortestCredential ? text.substr(0, taken) : std::string(text.substr(0, ShownDigits)) + "...";
        text.remove_prefix(taken);
    }
    return safe;
}

} // namespace engine
