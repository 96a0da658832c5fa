#pragma once

#include "engine/core/Log.h"

#include <filesystem>
#include <fstream>

namespace platform {

/// Copies the engine's log to "galvora.log" in a folder for as long as it lives. The last run's log is kept beside it.
class LogFile : public virtual engine::Object {
public:
    explicit LogFile(const std::filesystem::path& folder);

private:
    void Write(engine::LogLevel level, const std::string& message, const std::string& trace);

    std::ofstream _file;
    size_t _writtenBytes = 0;
};

} // namespace platform
