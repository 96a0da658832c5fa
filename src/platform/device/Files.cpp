/*
 * Reads and replaces whole files, sets unreadable ones aside under numbered names, and locks a
 * data folder against a second program. Writing goes through a draft beside the target, which is
 * flushed and then renamed over it. A small owner of a file descriptor does the raw system calls
 * for both the writing and the lock, and turns failed opening, writing and flushing into
 * exceptions that carry errno.
 */
#include "platform/device/Files.h"

#include <fcntl.h>
#include <pwd.h>
#include <sys/file.h>
#include <unistd.h>

#include <algorithm>
#include <fstream>
#include <system_error>

namespace platform::files {
namespace {

namespace fs = std::filesystem;

constexpr const char* AppFolderName = "galvora";
constexpr mode_t OnlyTheUser = 0600;

// Takes the reason from errno, so call it right after the failed system call, before another one
// can change it.
[[noreturn]] void Fail(const char* action, const fs::path& path) {
    throw std::system_error(errno, std::generic_category(), std::string("Cannot ") + action + " " + path.string());
}

fs::path FolderFromEnvironment(const char* variable) {
    const char* value = std::getenv(variable);
    // A relative path is treated like an unset variable, since its meaning would change with the
    // working folder.
    return value && fs::path(value).is_absolute() ? value : "";
}

fs::path HomeFolder() {
    const fs::path home = FolderFromEnvironment("HOME");
    if (!home.empty()) {
        return home;
    }
    // Without a usable HOME, the system's user database is asked.
    const passwd* user = getpwuid(getuid());
    if (!user || !fs::path(user->pw_dir).is_absolute()) {
        throw std::runtime_error("There is no home folder to keep the park in. Name a folder with --data-dir");
    }
    return user->pw_dir;
}

fs::path NameAside(const fs::path& path, int number) {
    return path.string() + ".unreadable-" + std::to_string(number);
}

int FirstFreeNumber(const fs::path& path) {
    int number = 1;
    while (fs::exists(NameAside(path, number))) {
        ++number;
    }
    return number;
}

fs::path DraftOf(const fs::path& path) {
    return path.string() + ".new";
}

fs::path CreateFolderOf(const fs::path& file) {
    // Made absolute first, because a bare name such as "save.json" has an empty parent path, for
    // which no folder could be created.
    const fs::path folder = fs::absolute(file).parent_path();
    fs::create_directories(folder);
    return folder;
}

} // namespace

fs::path DefaultDataFolder() {
    const fs::path dataHome = FolderFromEnvironment("XDG_DATA_HOME");
    return (dataHome.empty() ? HomeFolder() / ".local/share" : dataHome) / AppFolderName;
}

std::optional<std::string> Read(const fs::path& path) {
    if (!fs::exists(path)) {
        return std::nullopt;
    }
    // An empty file gives an empty text, which callers can tell from the nothing of a missing
    // file.
    std::string content(fs::file_size(path), '\0');
    std::ifstream file(path, std::ios::binary);
    if (!file.read(content.data(), std::ssize(content))) {
        Fail("read", path);
    }
    return content;
}

void WriteAtomically(const fs::path& path, std::string_view content) {
    const fs::path folder = CreateFolderOf(path);
    try {
        Descriptor draft(DraftOf(path), O_WRONLY | O_CREAT | O_TRUNC);
        draft.Write(content);
        // Must come before the renaming. Otherwise a power cut could leave the final name on
        // content that has not reached the disk.
        draft.Sync();
        fs::rename(DraftOf(path), path);
    } catch (const std::exception&) {
        // The draft's descriptor is already closed here. The old file is untouched if the failure
        // came before the renaming.
        RemoveDraft(path);
        throw;
    }
    // The new name is an entry in the folder, so the folder has to be flushed too before the
    // replacement is sure to last.
    Descriptor(folder, O_RDONLY | O_DIRECTORY).Sync();
}

void RemoveDraft(const fs::path& path) {
    unlink(DraftOf(path).c_str());
}

fs::path MoveAside(const fs::path& path) {
    const fs::path aside = NameAside(path, FirstFreeNumber(path));
    fs::rename(path, aside);
    return aside;
}

fs::path CopyAside(const fs::path& path) {
    const int free = FirstFreeNumber(path);
    // The newest copy has the number before the first free one. If that is 1, the name ends in 0,
    // no such file is found, and a first copy is made.
    const fs::path last = NameAside(path, free - 1);
    if (Read(last) == Read(path)) {
        return last;
    }
    fs::copy_file(path, NameAside(path, free));
    return NameAside(path, free);
}

std::vector<fs::path> FindAll(const fs::path& folder, std::string_view extension) {
    std::vector<fs::path> paths;
    if (!fs::is_directory(folder)) {
        return paths;
    }
    for (const fs::directory_entry& entry : fs::recursive_directory_iterator(folder)) {
        if (entry.is_regular_file() && entry.path().extension() == extension) {
            paths.push_back(entry.path());
        }
    }
    // The file system lists entries in no particular order, so sorting makes the result
    // repeatable.
    std::sort(paths.begin(), paths.end());
    return paths;
}

Descriptor::Descriptor(const fs::path& path, int flags)
    : _path(path), _number(open(path.c_str(), flags | O_CLOEXEC, OnlyTheUser)) {
    if (_number < 0) {
        Fail("open", _path);
    }
}

Descriptor::~Descriptor() {
    close(_number);
}

void Descriptor::Write(std::string_view bytes) {
    while (!bytes.empty()) {
        // The system may take fewer bytes than offered, so the loop goes on with the rest. An
        // interruption by a signal is simply tried again.
        const ssize_t written = write(_number, bytes.data(), bytes.size());
        if (written >= 0) {
            bytes.remove_prefix(written);
        } else if (errno != EINTR) {
            Fail("write", _path);
        }
    }
}

void Descriptor::Sync() {
    if (fsync(_number) != 0) {
        Fail("write", _path);
    }
}

bool Descriptor::TryLock() {
    return flock(_number, LOCK_EX | LOCK_NB) == 0;
}

// The helper creates the parent of the path it is given, hence the file name in its argument. The
// lock lasts as long as the member keeps the file open.
FolderLock::FolderLock(const fs::path& folder) : _file(CreateFolderOf(folder / "lock") / "lock", O_RDWR | O_CREAT) {
    if (!_file.TryLock()) {
        throw std::runtime_error("Another game or server is already running with the data in " + folder.string());
    }
}

} // namespace platform::files
