/*
 * Gives menus their common behaviour: showing and hiding, a refresh each second, the back button
 * and the scroll wheel. Initialization settles whether there is a menu animation; showing and
 * hiding then use it or, without one, fade the surface or switch the node. Initialization
 * therefore has to come before the first show.
 */
#include "game/ui/menus/MarketMenu.h"

#include "engine/tween/Tweens.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/UISpace.h"
#include "engine/ui/controls/ScrollRect.h"
#include "engine/ui/events/EventSystem.h"
#include "game/base/kernel/bus/IMessageBus.h"
#include "game/base/server/ServerTimeController.h"
#include "game/base/services/audio/AudioSystem.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/animations/UIVisibilityAnimationBase.h"
#include "game/ui/buttons/GalvoraButton.h"

namespace game {
namespace {

/// Whether a list can be scrolled up or down, and nothing lies over it.
bool TakesWheel(const ScrollRect& list) {
    // A list whose content fits has nothing to scroll, so it leaves the wheel to another list.
    if (!list.IsActiveAndEnabled() || !list.IsVertical() || !list.HidesContent(AxisY)) {
        return false;
    }
    // Only the centre of the viewport is tested: the node in front there must belong to the list,
    // otherwise something covers it.
    const Ref<Node> front = EventSystem::Raycast(UISpace::ScreenRect(list.Viewport()).Center());
    return front && front->IsUnder(list.GetNode());
}

} // namespace

DESCRIBE(HeaderState) {
    FIELDS(showIncomePerMin);
}

DESCRIBE(MarketMenu) {
    INJECT(UiSystem, MessageBus, _audioSystem);
    FIELDS(RefreshEachSecond, StartsHidden, _headerState, OnOpened, OnClosed);
    OPTIONAL_FIELDS(_menuAnimation);
    OPTIONAL_PARTS(_backButtonAlt);
}

void MarketMenu::OnAndroidBackButtonClicked() {
    if (_backButtonAlt) {
        // Goes through the button's event, so its listeners react to the back key as they do to a
        // click.
        _backButtonAlt->onClick.Invoke();
    } else {
        Menu::OnAndroidBackButtonClicked();
    }
}

void MarketMenu::OnScroll(float notches) {
    if (UiSystem->CurrentMenu() != this) { // The HUD, or a menu below another.
        return;
    }
    for (const Ref<ScrollRect>& list : GetNode().GetComponentsInChildren<ScrollRect>()) {
        if (TakesWheel(*list)) {
            list->OnScroll(notches);
            // The first list that qualifies takes the whole movement, so that two lists never
            // scroll at once.
            return;
        }
    }
}

void MarketMenu::InitializeInternal() {
    // An animation set in the fields wins; the node is searched only when there is none.
    if (!_menuAnimation) {
        _menuAnimation = GetComponent<UIVisibilityAnimationBase>();
    }
    if (_menuAnimation) {
        _menuAnimation->Initialize();
    }
    // Drops earlier listeners, so whoever wants these events must add itself after initialization.
    OnOpened.Clear();
    OnClosed.Clear();
    if (StartsHidden) {
        GetNode().SetActive(false);
    }
}

void MarketMenu::DisposeInternal() {
    if (_menuAnimation) {
        _menuAnimation->Dispose();
    }
}

void MarketMenu::SubscribeToEventsInternal() {
    if (RefreshEachSecond) {
        Listen<ServerTimeController::SecondElapsedEvent>(*MessageBus, {this, &MarketMenu::OnServerSecondElapsed});
    }
    if (_backButtonAlt) {
        Listen(_backButtonAlt->onClick, {this, &Menu::OnCloseButtonClicked});
    }
}

void MarketMenu::OnServerSecondElapsed() {
    // A refresh that falls into a transition is skipped, not postponed; the next second brings
    // another.
    if (!IsTransitioning()) {
        Refresh();
    }
}

Sequence MarketMenu::ShowInternal() {
    if (_menuAnimation) {
        return _menuAnimation->Show();
    }
    // The alpha is cleared when the sequence plays, not when it is built, so the fade starts from
    // transparent whatever the alpha was before.
    return NewSequence()
        .AppendCallback({this, [this] { _surfaceGroup->SetAlpha(0); }})
        .Append(Tweens::Fade(*_surfaceGroup, 1, ANIMATION_DURATION));
}

Sequence MarketMenu::HideInternal() {
    if (_menuAnimation) {
        return _menuAnimation->Hide();
    }
    return NewSequence().Append(Tweens::Fade(*_surfaceGroup, 0, ANIMATION_DURATION));
}

void MarketMenu::ShowInstantlyInternal() {
    // The node is switched on before its animation jumps to the shown state. Hiding goes the other
    // way round and switches the node off last.
    GetNode().SetActive(true);
    if (_menuAnimation) {
        _menuAnimation->ShowInstantly();
    }
}

void MarketMenu::HideInstantlyInternal() {
    if (_menuAnimation) {
        _menuAnimation->HideInstantly();
    }
    GetNode().SetActive(false);
}

void MarketMenu::PostShow() {
    OnOpened.Invoke(*this);
}

void MarketMenu::PostHide() {
    OnClosed.Invoke(*this);
}

} // namespace game
