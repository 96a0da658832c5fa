/*
 * Gives the game its file access, leaving reads and writes to the platform layer and the rest to
 * `std::filesystem`. Listings cover one folder without its subfolders, and are sorted because
 * directory iteration has no set order.
 */
#include "game/base/kernel/utils/IOUtil.h"

#include "platform/device/Files.h"

namespace game {

namespace fs = std::filesystem;

bool IOUtil::ExistsFile(const std::string& path) {
    // False for a folder as well as for a missing path.
    return fs::is_regular_file(path);
}

void IOUtil::SaveToFile(const std::string& path, std::string_view content) {
    platform::files::WriteAtomically(path, content);
}

void IOUtil::CreateFileFolder(const std::string& path) {
    // A bare name such as `save.json` has an empty parent, so there is no folder to make.
    if (const fs::path folder = fs::path(path).parent_path(); !folder.empty()) {
        fs::create_directories(folder);
    }
}

std::optional<std::string> IOUtil::LoadBytesFromFile(const std::string& path) {
    return platform::files::Read(path);
}

std::optional<std::string> IOUtil::LoadStringFromFile(const std::string& path) {
    constexpr std::string_view ByteOrderMark = "\xEF\xBB\xBF";
    std::optional<std::string> text = LoadBytesFromFile(path);
    // Dropped so that parsers meet the text's first character; `LoadBytesFromFile` keeps the mark.
    if (text && text->starts_with(ByteOrderMark)) {
        text->erase(0, ByteOrderMark.size());
    }
    return text;
}

void IOUtil::RemoveFile(const std::string& path) {
    // A missing file is no error here.
    fs::remove(path);
}

List<std::string> IOUtil::ListFiles(const std::string& folder, const std::string& extension, bool justFilename) {
    List<std::string> files;
    for (const fs::directory_entry& entry : fs::directory_iterator(folder)) {
        // Matches a plain suffix, so the extension needs its dot: `json` would also accept
        // `datajson`.
        if (entry.is_regular_file() && entry.path().string().ends_with(extension)) {
            files.Add(justFilename ? entry.path().stem() : entry.path());
        }
    }
    files.Sort();
    return files;
}

List<std::string> IOUtil::ListFolders(const std::string& folder, bool justFolderName) {
    List<std::string> folders;
    for (const fs::directory_entry& entry : fs::directory_iterator(folder)) {
        if (entry.is_directory()) {
            // Uses `filename` rather than `stem`, so a folder called `v1.2` keeps its full name.
            folders.Add(justFolderName ? entry.path().filename() : entry.path());
        }
    }
    folders.Sort();
    return folders;
}

} // namespace game
