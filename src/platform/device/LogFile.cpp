/*
 * Takes each entry from the engine's log, stamps it with time and level, and appends it to the
 * open file until the size limit is passed. The flush after each entry hands it to the system at
 * once, so a crash does not lose what the stream had buffered.
 */
#include "platform/device/LogFile.h"

#include "engine/core/calendar/DateTime.h"

namespace platform {
namespace {

using namespace engine;

constexpr std::array LevelNames = {"info", "warning", "error", "exception"};
/// A fault that repeats in every frame must not fill the disk.
constexpr size_t LargestLogBytes = 16 << 20;

} // namespace

LogFile::LogFile(const std::filesystem::path& folder) {
    const std::filesystem::path path = folder / "galvora.log";
    std::filesystem::create_directories(folder);
    // Opening truncates the file, so the old log has to be renamed first.
    if (std::filesystem::exists(path)) {
        std::filesystem::rename(path, folder / "galvora.previous.log");
    }
    _file.open(path);
    Log::Written().Add({this, &LogFile::Write});
}

void LogFile::Write(LogLevel level, const std::string& message, const std::string& trace) {
    if (_writtenBytes > LargestLogBytes) {
        return;
    }
    const std::string entry =
        fmt::format("{} {}: {}\n{}{}", DateTime::Now().ToString("yyyy-MM-dd HH:mm:ss.fff"),
                    LevelNames[static_cast<size_t>(level)], message, trace, trace.empty() ? "" : "\n");
    _writtenBytes += entry.size();
    _file << entry << std::flush;
}

} // namespace platform
