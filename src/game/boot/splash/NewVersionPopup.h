#pragma once

#include "game/boot/splash/BootScreen.h"

namespace engine {
class Label;
}
namespace game {

class GameSettings;

/// Sends the player to the store, since the server no longer accepts this version.
class NewVersionPopup : public BootScreen {
public:
    static void Describe(Type<NewVersionPopup>& type);

    void SetVersion(const std::string& version);

private:
    void OnDownloadButtonClicked();

    Inject<GameSettings> _gameSettings;
    Ref<Label> _versionLabel;
};

} // namespace game
