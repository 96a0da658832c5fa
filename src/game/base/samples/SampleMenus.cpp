/*
 * Holds a switch that steps through a list of menus, and a main menu whose video button asks an
 * optional ad system for a video.
 */
#include "game/base/samples/SampleMenus.h"

#include "game/base/services/video/VideoAdSystem.h"

namespace game {

DESCRIBE(SampleMenuSwitch) {
    FIELDS(_menus);
    METHODS(ShowNext);
}

void SampleMenuSwitch::ShowNext() {
    _menus[_shown]->GetNode().SetActive(false);
    // With three menus, index 2 steps to (2 + 1) % 3 = 0, the first again.
    _shown = (_shown + 1) % _menus.Count();
    Show();
}

void SampleMenuSwitch::Show() {
    _menus[_shown]->GetNode().SetActive(true);
    _menus[_shown]->Initialize();
}

REGISTER(UINotificationController);
REGISTER(GameTemplateMenu);

namespace basic {

DESCRIBE(MainMenu) {
    INJECT_OPTIONAL(_videoAdSystem);
    METHODS(OnVideoButtonClick, OnSalesButtonClick);
}

void MainMenu::OnVideoButtonClick() {
    if (_videoAdSystem) {
        _videoAdSystem->ShowVideo("MAIN_MENU");
    }
}

} // namespace basic

} // namespace game
