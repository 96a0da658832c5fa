/*
 * Asks the ad system for the main menu's video on a button press, and does nothing when none is
 * present.
 */
#include "game/base/samples/SampleMainMenu.h"

#include "game/base/services/video/VideoAdSystem.h"

namespace game::basic {

DESCRIBE(MainMenu) {
    INJECT_OPTIONAL(_videoAdSystem);
    METHODS(OnVideoButtonClick, OnSalesButtonClick);
}

void MainMenu::OnVideoButtonClick() {
    if (_videoAdSystem) {
        _videoAdSystem->ShowVideo("MAIN_MENU");
    }
}

} // namespace game::basic
