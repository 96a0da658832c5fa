#pragma once

#include <filesystem>
#include <optional>
#include <string>
#include <string_view>
#include <vector>

/// Whole files, read and written safely. A failure throws std::system_error, which names the path.
namespace platform::files {

/// Where the player's data lives unless `--data-dir` says otherwise: "galvora" in the XDG data folder.
/// Throws std::runtime_error, in words for the player, when the user has no home.
std::filesystem::path DefaultDataFolder();

/// Nothing when there is no such file.
std::optional<std::string> Read(const std::filesystem::path& path);

/// Replaces the file in one step and creates its folders. After a kill or a power cut at any moment the file holds
/// either all of its old content or all of the new. Only the user may read it.
void WriteAtomically(const std::filesystem::path& path, std::string_view content);

/// Removes what a kill has left of an unfinished write. It may have taken the disk's last room.
void RemoveDraft(const std::filesystem::path& path);

/// Renames a file that cannot be understood to a free name such as "save.unreadable-1", and returns that.
std::filesystem::path MoveAside(const std::filesystem::path& path);

/// The same for a file of which a part can still be used: it stays, and one copy of it is kept.
std::filesystem::path CopyAside(const std::filesystem::path& path);

/// The files with this extension (".json") in a folder and all below it, sorted; none when there is no such folder.
std::vector<std::filesystem::path> FindAll(const std::filesystem::path& folder, std::string_view extension);

/// An open file of the operating system, closed with this object.
class Descriptor {
public:
    /// `flags` are those of open(2).
    Descriptor(const std::filesystem::path& path, int flags);
    Descriptor(const Descriptor&) = delete;
    Descriptor& operator=(const Descriptor&) = delete;
    ~Descriptor();

    void Write(std::string_view bytes);
    /// Waits until all that was written is on the disk.
    void Sync();
    /// False when somebody else holds the file's lock. It is released on closing, also by a kill.
    bool TryLock();

private:
    std::filesystem::path _path;
    int _number;
};

/// Keeps a second copy of a program away from a data folder for as long as it lives.
class FolderLock {
public:
    /// Creates the folder if need be. Throws std::runtime_error, in words for the player, when it is taken.
    explicit FolderLock(const std::filesystem::path& folder);

private:
    Descriptor _file;
};

} // namespace platform::files
