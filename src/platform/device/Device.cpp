/*
 * Answers questions about the machine from the system, the environment and the preferences, and
 * reaches the clipboard and the browser through SDL. Nearly every answer depends on whether the
 * clock is stepped: then fixed values stand in for the system's, and nothing leaves the process.
 * The clipboard text and the opened addresses of a run live in one per-run record.
 */
#include "platform/device/Device.h"

#include "engine/core/Engine.h"
#include "engine/core/Error.h"
#include "engine/core/Log.h"
#include "platform/device/Crypto.h"
#include "platform/device/Preferences.h"

#include <SDL.h>
#include <sys/utsname.h>

namespace platform {
namespace {

using namespace engine;

constexpr const char* UniqueIdKey = "device_unique_id";
constexpr size_t UniqueIdBytes = 16;

struct Desk {
    std::string clipboard;
    List<std::string> openedUrls;
};

bool IsStepped() {
    return Engine::Current().HasSteppedClock();
}

bool HasSystemClipboard() {
    // SDL's clipboard belongs to its video part, so a run without a window uses the per-run text
    // instead.
    return !IsStepped() && SDL_WasInit(SDL_INIT_VIDEO) != 0;
}

utsname System() {
    // These values are what a stepped run reports; otherwise uname overwrites them.
    utsname system{.sysname = "Linux", .nodename = "desktop", .release = "1.0", .machine = "generic"};
    if (!IsStepped()) {
        uname(&system);
    }
    return system;
}

/// "de_AT" from a setting such as "de_AT.UTF-8"; empty when the user has chosen no language.
std::string LocaleName() {
    // The order is that of POSIX, where LC_ALL outranks LC_MESSAGES and that outranks LANG. A
    // variable that is unset or empty passes the choice on to the next.
    for (const char* variable : {"LC_ALL", "LC_MESSAGES", "LANG"}) {
        if (const char* value = std::getenv(variable); value && *value) {
            const std::string name(value, std::strcspn(value, ".@"));
            // "C" and "POSIX" name no language. They end the search all the same, so a later
            // variable is not asked.
            return name == "C" || name == "POSIX" ? "" : name;
        }
    }
    return "";
}

} // namespace

std::filesystem::path Device::DataFolder() {
    const std::string& folder = Engine::Current().Options().dataFolder;
    if (folder.empty()) {
        throw Error("This run has no data folder");
    }
    return folder;
}

std::string Device::Name() {
    return System().nodename;
}

std::string Device::Model() {
    return fmt::format("Desktop {}", System().machine);
}

std::string Device::OperatingSystem() {
    const utsname system = System();
    return fmt::format("{} {}", system.sysname, system.release);
}

std::string Device::UniqueId() {
    // The id must be stored before it is read back, so that later calls find the same one. 16
    // random bytes make 32 hexadecimal digits.
    if (!Preferences::HasKey(UniqueIdKey)) {
        Preferences::SetString(UniqueIdKey, crypto::ToHex(crypto::SecretBytes(UniqueIdBytes)));
    }
    return Preferences::GetString(UniqueIdKey);
}

std::optional<std::string> Device::AdvertisingId() {
    return std::nullopt;
}

Culture Device::SystemCulture() {
    const std::string name = IsStepped() ? "" : LocaleName();
    return Culture::Named(name.empty() ? "en-US" : name);
}

std::string Device::Clipboard() {
    if (!HasSystemClipboard()) {
        return PerRun<Desk>().clipboard;
    }
    // SDL hands over a text that the caller must free. The returned string is copied from it
    // before that happens.
    const std::unique_ptr<char, void (*)(void*)> text(SDL_GetClipboardText(), SDL_free);
    return text ? text.get() : "";
}

void Device::SetClipboard(const std::string& text) {
    PerRun<Desk>().clipboard = text;
    if (HasSystemClipboard()) {
        SDL_SetClipboardText(text.c_str());
    }
}

bool Device::OpenUrl(const std::string& url) {
    if (!url.starts_with("https://") && !url.starts_with("http://") && !url.starts_with("mailto:")) {
        Log::Warning("Not opening \"" + url + "\": it is neither a web page nor a mail address");
        return false;
    }
    // Noted before the attempt, so the list also holds addresses that SDL then fails to open.
    PerRun<Desk>().openedUrls.Add(url);
    return IsStepped() || SDL_OpenURL(url.c_str()) == 0;
}

const List<std::string>& Device::OpenedUrls() {
    return PerRun<Desk>().openedUrls;
}

} // namespace platform
