/*
 * Keeps a log of kit calls in memory and, where there is a data folder, in a file. `Write` formats
 * the call and passes it through `WithoutCredentials` before the journal gets it, so both copies
 * hold the same filtered text. `Lines` reads only the memory, which outlasts a restart of the
 * file.
 */
#include "platform/kits/KitLog.h"

#include "engine/core/Engine.h"
#include "engine/core/Log.h"

#include <deque>
#include <filesystem>
#include <fstream>

namespace platform {

using namespace engine;

namespace {

constexpr size_t MostLinesInMemory = 2000;
constexpr std::streamoff LargestFileBytes = 1 << 20;

/// The file starts afresh with each run, and whenever it is full.
class Journal {
public:
    void Append(std::string line) {
        // The file comes first because the next line moves the text away.
        AppendToFile(line);
        _lines.push_back(std::move(line));
        // The 2001st line pushes out the oldest.
        if (_lines.size() > MostLinesInMemory) {
            _lines.pop_front();
        }
    }

    const std::deque<std::string>& Lines() const { return _lines; }

private:
    void AppendToFile(const std::string& line) {
        const std::filesystem::path folder = Engine::Current().Options().dataFolder;
        if (folder.empty()) {
            return;
        }
        // The size is checked before writing, so the file may pass 1048576 bytes by the line that
        // fills it. The next line reopens it, which empties it.
        if (!_file.is_open() || _file.tellp() > LargestFileBytes) {
            _file = std::ofstream(folder / "kits.log");
        }
        // `std::endl` flushes, so the line has left the program's buffer even if the program
        // crashes right after.
        _file << line << std::endl;
    }

    std::deque<std::string> _lines;
    std::ofstream _file;
};

} // namespace

void KitLog::Write(std::string_view call, List<Json> arguments) {
    PerRun<Journal>().Append(
        WithoutCredentials(fmt::format("{} {}", call, Json::MakeArray(std::move(arguments)).ToString())));
}

List<std::string> KitLog::Lines(std::string_view prefix) {
    List<std::string> found;
    for (const std::string& line : PerRun<Journal>().Lines()) {
        if (line.starts_with(prefix)) {
            found.Add(line);
        }
    }
    return found;
}

Json ToJsonObject(const KitValues& values) {
    Json object = Json::MakeObject();
    for (const auto& [key, value] : values) {
        object.Set(key, value);
    }
    return object;
}

} // namespace platform
