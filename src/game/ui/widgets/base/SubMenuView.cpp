/*
 * Shows and hides a menu page, either through a sequence or at once. Both ways share BeginShow and
 * BeginHide, which change input and subscriptions; in a sequence, the optional animation plays
 * between the begin and end steps. InitializePage must come first, because those steps use the
 * fade group without a check.
 */
#include "game/ui/widgets/base/SubMenuView.h"

#include "engine/ui/CanvasGroup.h"
#include "game/base/kernel/bus/IMessageBus.h"
#include "game/park/common/ParkEvents.h"
#include "game/ui/animations/UIVisibilityAnimationBase.h"

namespace game {

DESCRIBE(SubMenuPage) {
    INJECT(_messageBus);
    OPTIONAL_FIELDS(_fadeGroup, _menuAnimation);
}

void SubMenuPage::InitializePage() {
    if (!_fadeGroup) {
        _fadeGroup = PageNode().GetOrAddComponent<CanvasGroup>();
    }
    PageNode().SetActive(false);
    if (_menuAnimation) {
        _menuAnimation->Initialize();
    }
}

void SubMenuPage::DisposePage() {
    if (_menuAnimation) {
        _menuAnimation->Dispose();
    }
}

bool SubMenuPage::IsVisible() const {
    return PageNode().IsActiveInHierarchy();
}

Sequence SubMenuPage::Show() {
    // ShowInternal is called while the chain is built, so by default it completes an earlier
    // animation right away, whereas BeginShow is a step of the sequence.
    return NewSequence()
        .SetLink(*this)
        .AppendCallback({this, [this] { BeginShow(false); }})
        .Append(ShowInternal())
        .AppendCallback({this, &SubMenuPage::EndShow});
}

void SubMenuPage::ShowInstantly() {
    // EndShow is skipped on this path, so input has to be on from the start, and no
    // SubMenuOpenedEvent is sent.
    BeginShow(true);
    PostShow();
}

Sequence SubMenuPage::Hide() {
    return NewSequence()
        .SetLink(*this)
        .AppendCallback({this, &SubMenuPage::BeginHide})
        .Append(HideInternal())
        .AppendCallback({this, &SubMenuPage::EndHide});
}

void SubMenuPage::HideInstantly() {
    // Tests the node's own flag, because under an inactive parent IsVisible is false even for a
    // page that still has to be hidden.
    if (PageNode().IsActiveSelf()) {
        BeginHide();
        EndHide();
    }
}

Sequence SubMenuPage::ShowInternal() {
    const Sequence sequence = RestartSequence();
    return _menuAnimation ? sequence.Append(_menuAnimation->Show()) : sequence;
}

Sequence SubMenuPage::HideInternal() {
    const Sequence sequence = RestartSequence();
    return _menuAnimation ? sequence.Append(_menuAnimation->Hide()) : sequence;
}

Sequence SubMenuPage::RestartSequence() {
    // Completing with callbacks brings the earlier animation to its end before the next one
    // starts.
    _sequence.Complete(Callbacks::Run);
    return _sequence = NewSequence();
}

void SubMenuPage::BeginShow(bool isInteractable) {
    PageNode().SetActive(true);
    _fadeGroup->SetIsInteractable(isInteractable);
    PreShow();
    Refresh();
    SubscribeToEvents();
}

void SubMenuPage::EndShow() {
    PostShow();
    _fadeGroup->SetIsInteractable(true);
    _messageBus->Notify(SubMenuOpenedEvent{PageNode().Name()});
}

void SubMenuPage::BeginHide() {
    PreHide();
    UnSubscribeToEvents();
    _fadeGroup->SetIsInteractable(false);
}

void SubMenuPage::EndHide() {
    PostHide();
    PageNode().SetActive(false);
}

} // namespace game
