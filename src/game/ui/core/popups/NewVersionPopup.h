#pragma once

#include "game/ui/core/popups/BootScreen.h"

namespace engine {
class Label;
}
namespace game::data {
class GameSettings;
}

namespace game::ui {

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

} // namespace game::ui
