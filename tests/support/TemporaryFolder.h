#pragma once

#include <cstdlib>
#include <filesystem>
#include <stdexcept>
#include <string>

namespace support {

/// A new empty folder, removed again with all that it holds.
class TemporaryFolder {
public:
    TemporaryFolder() : _path(std::filesystem::temp_directory_path() / "galvora-XXXXXX") {
        if (!mkdtemp(_path.data())) {
            throw std::runtime_error("Cannot make the folder " + _path);
        }
    }
    TemporaryFolder(const TemporaryFolder&) = delete;

    ~TemporaryFolder() {
        std::error_code ignored;
        std::filesystem::remove_all(_path, ignored);
    }

    const std::string& Path() const { return _path; }

private:
    std::string _path;
};

} // namespace support
