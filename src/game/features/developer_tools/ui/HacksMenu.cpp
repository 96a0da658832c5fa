/*
 * Opens the menu of cheats and carries its widgets through the menu's own life cycle. Setup,
 * teardown and event steps run MarketMenu's part first and then reach the widgets through
 * ForEachWidget. The list they share is gathered once, in InitializeInternal, before that step is
 * passed on.
 */
#include "game/features/developer_tools/ui/HacksMenu.h"

#include "game/base/data/settings/GameSettings.h"
#include "game/base/data/variables/TestABUtils.h"
#include "game/base/services/analytics/AnalyticsEvents.h"
#include "game/base/services/analytics/IAnalyticsProvider.h"
#include "game/boot/saves/SaveSystem.h"
#include "game/features/developer_tools/ui/MultipliersShortcutsWidget.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

/// Only where the server has allowed it for this version of the game.
void GalvoraUISystem::ShowHacksMenu() {
    const float version = _container->Resolve<GameSettings>()->APP_VERSION;
    // The versions are compared for exact equality, so a build newer or older than the one the
    // server names gets no menu. The call then does nothing.
    if (TestABUtils::EnableHacks() && TestABUtils::HacksAndroidVersion() == version) {
        NewSequence().Append(HideAllMenus()).AppendCallback({this, [this] { ShowMenu(GetMenu<HacksMenu>()); }});
    }
}

DESCRIBE(HacksMenu) {
    INJECT(_saveSystem, _analyticsProvider);
    FIELDS(_multipliersWidget);
}

void HacksMenu::InitializeInternal() {
    MarketMenu::InitializeInternal();
    // Widgets on inactive nodes are gathered too, so a closed tab or panel is initialized with the
    // rest.
    _widgets = GetNode().GetComponentsInChildren<BaseWidget>(Inactive::Include);
    ForEachWidget(&BaseWidget::Initialize);
}

void HacksMenu::DisposeInternal() {
    MarketMenu::DisposeInternal();
    ForEachWidget(&BaseWidget::Dispose);
}

void HacksMenu::SubscribeToEventsInternal() {
    MarketMenu::SubscribeToEventsInternal();
    ForEachWidget(&BaseWidget::SubscribeToEvents);
}

void HacksMenu::UnSubscribeToEventsInternal() {
    MarketMenu::UnSubscribeToEventsInternal();
    ForEachWidget(&BaseWidget::UnSubscribeToEvents);
}

void HacksMenu::PreShow() {
    MarketMenu::PreShow();
    // The log is a snapshot, so it is rebuilt before each showing.
    _multipliersWidget->RefreshLog();
}

void HacksMenu::PostShow() {
    MarketMenu::PostShow();
    _analyticsProvider->SendEvent(DesignEvent("HACK MENU CHECK"));
}

void HacksMenu::PreHide() {
    MarketMenu::PreHide();
    _saveSystem->Save();
}

void HacksMenu::ForEachWidget(void (BaseWidget::*step)()) {
    for (const Ref<BaseWidget>& widget : _widgets) {
        // An empty entry is skipped, and the step still reaches the widgets after it.
        if (widget) {
            ((*widget).*step)();
        }
    }
}

} // namespace game
