/*
 * Guards the screen pointer and switches its node on and off around each use. Showing activates
 * the node before passing the order on; hiding lets the hand leave first and deactivates the node
 * after a short wait, unless it has to be instant. The waiting hide lives in one sequence, which a
 * later show or hide has to settle first.
 */
#include "game/features/tutorials/pointers/ScreenPointerService.h"

#include "engine/ui/RectTransform.h"
#include "game/features/tutorials/pointers/ScreenPointer.h"

namespace game {

namespace {

constexpr float PointerHideSeconds = 0.25f;

} // namespace

ScreenPointerService::ScreenPointerService(const Ref<ScreenPointer>& pointer) : _pointer(pointer) {
    if (_pointer) {
        SetIsActive(false);
    }
}

void ScreenPointerService::SetPointerType(const std::string& pointerType) {
    if (_pointer) {
        _pointer->SetPointerType(pointerType);
    }
}

void ScreenPointerService::ShowScreenPointer(const Ref<RectTransform>& element, Vec2 offset, bool shouldFlip,
                                             bool isStatic, const Action<>& onFinished) {
    if (_pointer) {
        SetIsActive(true);
        _pointer->Show(element, offset, shouldFlip, isStatic, onFinished);
    }
}

void ScreenPointerService::ShowPointerAcross(Vec2 startPos, Vec2 endPos, const Action<>& onFinished) {
    if (_pointer) {
        SetIsActive(true);
        _pointer->ShowAcross(startPos, endPos, onFinished);
    }
}

void ScreenPointerService::HideScreenPointer(bool instant, const Action<>& onFinished) {
    if (!_pointer) {
        return;
    }
    // Here the callback runs before this method returns; otherwise it comes a quarter of a second
    // later.
    if (instant) {
        SetIsActive(false);
        onFinished();
        return;
    }
    _pointer->Hide();
    // An earlier hide that still waits is completed with its callbacks, so its caller hears of it
    // before the new wait begins.
    _hideSequence.Complete(Callbacks::Run);
    _hideSequence = NewSequence()
                        .SetLink(*this)
                        .AppendInterval(PointerHideSeconds)
                        .AppendCallback({this, [this] { _pointer->GetNode().SetActive(false); }})
                        .AppendCallback(onFinished);
}

/// It overrules a hide that is under way.
void ScreenPointerService::SetIsActive(bool isActive) {
    // Left alive, the waiting hide would switch the node off shortly after a new show.
    _hideSequence.Kill();
    _pointer->GetNode().SetActive(isActive);
}

} // namespace game
