/*
 * Steps through a list of menus, hiding the shown one before the next is activated and
 * initialized; after the last comes the first.
 */
#include "game/base/samples/SampleMenuSwitch.h"

namespace game {

DESCRIBE(SampleMenuSwitch) {
    FIELDS(_menus);
    METHODS(ShowNext);
}

void SampleMenuSwitch::ShowNext() {
    _menus[_shown]->GetNode().SetActive(false);
    _shown = (_shown + 1) % _menus.Count();
    Show();
}

void SampleMenuSwitch::Show() {
    _menus[_shown]->GetNode().SetActive(true);
    _menus[_shown]->Initialize();
}

REGISTER(UINotificationController);
REGISTER(GameTemplateMenu);

} // namespace game
