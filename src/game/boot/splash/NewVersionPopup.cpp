/*
 * Shows the version it is given with a "v" in front, so "1.2" reads "v1.2", and opens the store
 * address from the settings on a click.
 */
#include "game/boot/splash/NewVersionPopup.h"

#include "engine/ui/graphics/Label.h"
#include "game/base/data/settings/GameSettings.h"
#include "platform/device/Device.h"

namespace game {

DESCRIBE(NewVersionPopup) {
    INJECT(_gameSettings);
    FIELDS(_versionLabel);
    METHODS(OnDownloadButtonClicked);
}

void NewVersionPopup::SetVersion(const std::string& version) {
    _versionLabel->SetText("v" + version);
}

void NewVersionPopup::OnDownloadButtonClicked() {
    platform::Device::OpenUrl(_gameSettings->URL_GOOGLE_PLAY);
}

} // namespace game
