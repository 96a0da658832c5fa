/*
 * Binds the server call about ad tracking and the service that stands before the prompt. The
 * service never wants the menu, and its ShowMenu runs the callback at once, so a caller waiting on
 * it simply carries on.
 */
#include "game/base/services/consent/IdfaSystem.h"

#include "game/base/server/CallFactory.h"
#include "game/base/services/analytics/IAnalyticsProvider.h"
#include "game/base/services/consent/IdfaConfirmationMenu.h"

namespace game {

DESCRIBE(CallAdvertisingTrackingRequest) {
    FIELDS(showPrevious, isEnabled);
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
