#include "game/base/services/consent/IdfaSystem.h"

#include "engine/ui/controls/Button.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/server/CallFactory.h"
#include "game/base/services/analytics/IAnalyticsProvider.h"

namespace game {

namespace {

struct SharedIdfaMenu {
    Weak<IdfaConfirmationMenu> instance;
};

} // namespace

DESCRIBE(CallAdvertisingTrackingRequest) {
    FIELDS(showPrevious, isEnabled);
}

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

DESCRIBE(IdfaSystem) {
    INJECT(_analytics);
}

void IdfaSystem::InjectDependencies(IAnalyticsProvider& analytics) {
    _analytics = &analytics;
}

void IdfaSystem::OnMenuOk() {
    IdfaConfirmationMenu::Instance()->Hide();
    _onCompleted();
}

REGISTER(IdfaInstaller);

void IdfaInstaller::InstallBindings(Container& container) {
    BindCalls<CallAdvertisingTrackingRequest>(container);
    container.Bind<IdfaSystem>();
}

} // namespace game
