#pragma once

#include "engine/core/List.h"
#include "engine/core/locale/Culture.h"

#include <filesystem>

namespace platform {

/// Facts about the machine that the game runs on, and the ways out of the game's window.
///
/// A run on a stepped clock must be repeatable and disturb nobody: it sees one fixed English device, has a clipboard
/// of its own, and only notes the addresses that it opens.
class Device {
public:
    /// Where this run keeps the player's data. Throws in a run that has no such folder.
    static std::filesystem::path DataFolder();

    static std::string Name();
    static std::string Model();
    static std::string OperatingSystem();

    /// Made up on first use and kept with the preferences, so it tells nothing about the machine.
    static std::string UniqueId();

    /// A desktop has none, which reads like a phone whose owner has limited ad tracking.
    static std::optional<std::string> AdvertisingId();

    /// The user's language and region. The app makes it the current culture when it starts.
    static engine::Culture SystemCulture();

    static std::string Clipboard();
    static void SetClipboard(const std::string& text);

    /// Shows a web page or starts a mail. Any other kind of address is refused.
    static bool OpenUrl(const std::string& url);
    static const engine::List<std::string>& OpenedUrls();
};

} // namespace platform
