/*
 * Keeps one menu for the run, registered by OnCreate, carried across scene loads and hidden until
 * Show is called. Showing and hiding switch the background and the content, not the menu's own
 * node, and connect or clear the button, whose click runs the stored callback.
 */
#include "game/base/services/consent/IdfaConfirmationMenu.h"

#include "engine/scene/Scene.h"
#include "engine/ui/controls/Button.h"
#include "engine/ui/graphics/Label.h"

namespace game {

namespace {

struct SharedIdfaMenu {
    // Weak, so this record does not keep a destroyed menu alive.
    Weak<IdfaConfirmationMenu> instance;
};

} // namespace

DESCRIBE(IdfaConfirmationMenu) {
    FIELDS(_button, _label, _background, _content);
    METHODS(OnButtonClicked);
}

Ref<IdfaConfirmationMenu> IdfaConfirmationMenu::Instance() {
    return PerRun<SharedIdfaMenu>().instance;
}

void IdfaConfirmationMenu::OnCreate() {
    PerRun<SharedIdfaMenu>().instance = this;
    Scenes::KeepAcrossLoads(GetNode());
    Hide();
}

void IdfaConfirmationMenu::Show() {
    _button->onClick.Add({this, &IdfaConfirmationMenu::OnButtonClicked});
    SetIsShown(true);
}

void IdfaConfirmationMenu::Hide() {
    // Drops all listeners of the button, so the next Show starts from none.
    _button->onClick.Clear();
    SetIsShown(false);
}

void IdfaConfirmationMenu::SetIsShown(bool isShown) {
    _background->SetActive(isShown);
    _content->SetActive(isShown);
}

void IdfaConfirmationMenu::SetText(const std::string& text) {
    _label->SetText(text);
}

} // namespace game
