/*
 * Supplies the picture of an image variable from the data folder, or from the server when no
 * usable copy is there. A download is decoded before it is kept, so a body that yields no sprite
 * is not written to disk. The variable receives its image before the write, so a failed write does
 * not cost it the picture.
 */
#include "game/base/data/variables/GameVariableImageHelper.h"

#include "engine/render/sprites/Sprite.h"
#include "game/base/data/variables/GameVariableModel.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/server/CoreServerSettings.h"
#include "platform/device/Device.h"
#include "platform/device/Files.h"
#include "platform/device/Http.h"

namespace game {

namespace {

/// The server chooses the name, so the pictures have a folder in which they cannot replace the player's other files.
std::filesystem::path KeptFileOf(const GameVariableModel& variable) {
    // Only the last part of the path counts: "shop/a.png" is kept as "images/a.png".
    return platform::Device::DataFolder() / "images" / std::filesystem::path(variable.Value).filename();
}

Ref<Sprite> LoadKeptImage(const GameVariableModel& variable) {
    const std::filesystem::path file = KeptFileOf(variable);
    if (!std::filesystem::is_regular_file(file)) {
        return nullptr;
    }
    return Sprite::Decode(variable.Name, platform::files::Read(file).value_or(""));
}

} // namespace

DESCRIBE(GameVariableImageHelper) {
    INJECT(_serverSettings);
}

Routine GameVariableImageHelper::Download(Ref<GameVariableModel> variable) {
    // A missing file gives null here and leads on to the download.
    if (const Ref<Sprite> image = LoadKeptImage(*variable)) {
        variable->SetFinalImage(image);
        co_return;
    }
    co_await DownloadImage(variable);
}

Routine GameVariableImageHelper::DownloadImage(Ref<GameVariableModel> variable) {
    const platform::HttpResponse response = co_await platform::Http::Get(_serverSettings->S3URL() + variable->Value);
    const Ref<Sprite> image = response.HasFailed() ? nullptr : Sprite::Decode(variable->Name, response.body);
    if (!image) {
        // A failed request logs its own error; otherwise the body could not be decoded, and the
        // path is logged.
        Debug::LogError("Unable to download image " + (response.HasFailed() ? response.Error() : variable->Value));
        co_return;
    }
    variable->SetFinalImage(image);
    try {
        platform::files::WriteAtomically(KeptFileOf(*variable), response.body);
    } catch (const std::system_error& error) {
        Debug::LogException(error); // The next login downloads it again.
    }
}

} // namespace game
