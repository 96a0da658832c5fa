/*
 * Gives a menu page its life cycle and leaves the content to virtual hooks. Showing subscribes,
 * refreshes the data and activates the node before fading in; hiding runs these steps the other
 * way round. Touches are blocked during both, and come back once the page is fully shown.
 */
#include "game/ui/submenus/SubMenu.h"

#include "engine/tween/Tweens.h"
#include "engine/ui/CanvasGroup.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

DESCRIBE(SubMenu) {
    INJECT(_uiSystem);
    FIELDS(_canvasGroup);
}

void SubMenu::Initialize() {
    InitializeInternal();
    SubscribeToEvents();
}

void SubMenu::Dispose() {
    UnSubscribeToEvents();
    DisposeInternal();
}

void SubMenu::SubscribeToEvents() {
    // Makes a repeated call harmless, since the hooks of a subclass need not guard against double
    // subscription.
    UnSubscribeToEvents();
    SubscribeToEventsInternal();
    _isSubscribedToEvents = true;
}

void SubMenu::UnSubscribeToEvents() {
    if (_isSubscribedToEvents) {
        UnSubscribeToEventsInternal();
        _isSubscribedToEvents = false;
    }
}

Sequence SubMenu::ShowAnimated(float duration) {
    const auto begin = [this] {
        SubscribeToEvents();
        RefreshData();
        GetNode().SetActive(true);
        _canvasGroup->SetIsInteractable(false);
        PreShow();
    };
    // ShowInternal is called while this sequence is being built, so a subclass cannot count on
    // RefreshData or PreShow having run by then.
    return NewSequence()
        .SetLink(*this)
        .AppendCallback({this, begin})
        .Append(Tweens::Fade(*_canvasGroup, 1, duration))
        .Append(ShowInternal())
        .AppendCallback({this, [this] { _canvasGroup->SetIsInteractable(true); }});
}

Sequence SubMenu::HideAnimated(float duration) {
    const auto begin = [this] {
        UnSubscribeToEvents();
        _canvasGroup->SetIsInteractable(false);
    };
    const auto end = [this] {
        PostHide();
        GetNode().SetActive(false);
    };
    // The page's own steps come before the fade, while it is still visible, and the node is
    // switched off last.
    return NewSequence()
        .SetLink(*this)
        .AppendCallback({this, begin})
        .Append(HideInternal())
        .Append(Tweens::Fade(*_canvasGroup, 0, duration))
        .AppendCallback({this, end});
}

Sequence SubMenu::RestartSequence() {
    // Running the callbacks lets the earlier steps reach their end state before new ones are
    // added.
    _sequence.Complete(Callbacks::Run);
    _sequence = NewSequence();
    return _sequence;
}

} // namespace game
