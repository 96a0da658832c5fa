#pragma once

#include "game/Game.h"

namespace game {

/// Whole files, whose bytes are kept in a string. A failure throws.
class IOUtil {
public:
    static bool ExistsFile(const std::string& path);

    /// Creates the folders, and replaces the file in one step, so that a kill never leaves half of it.
    static void SaveToFile(const std::string& path, std::string_view content);
    static void CreateFileFolder(const std::string& path);

    /// Nothing when there is no such file. A text comes without its byte-order mark.
    static std::optional<std::string> LoadBytesFromFile(const std::string& path);
    static std::optional<std::string> LoadStringFromFile(const std::string& path);

    static void RemoveFile(const std::string& path);

    /// In alphabetical order. With `justFilename`, without folder and extension.
    static List<std::string> ListFiles(const std::string& folder, const std::string& extension, bool justFilename);
    static List<std::string> ListFolders(const std::string& folder, bool justFolderName);
};

} // namespace game
