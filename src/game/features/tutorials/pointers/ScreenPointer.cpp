/*
 * Moves the tutorial hand over the screen and drives its animator flags through tween sequences.
 * Show pins the hand to an element, and OnUpdate then keeps it there frame by frame; ShowAcross
 * plays a drag between two fixed points and hides the hand at the end. Both build on ShowPointerAt
 * and share one sequence id, so each kills what the other has under way before it starts.
 */
#include "game/features/tutorials/pointers/ScreenPointer.h"

#include "engine/animation/Animator.h"
#include "engine/tween/Tweens.h"
#include "engine/ui/RectTransform.h"
#include "game/base/kernel/diagnostics/Debug.h"

namespace game {

namespace {

constexpr const char* SequenceId = "ScreenPointer";
constexpr const char* IsPointerVisible = "IsVisible";
constexpr const char* IsDrag = "IsDrag";

constexpr float LeaveSeconds = 0.5f;
constexpr float DragPauseSeconds = 0.4f;
constexpr float GrabSeconds = 1.2f;
constexpr float DragSeconds = 2;

} // namespace

DESCRIBE(ScreenPointer) {
    FIELDS(_pointer, _clickPointer, _focusPointer);
}

void ScreenPointer::SetPointerType(const std::string& pointerType) {
    _clickPointer->SetActive(pointerType == "CLICK");
    _focusPointer->SetActive(pointerType == "FOCUS");
}

void ScreenPointer::Show(const Ref<RectTransform>& element, Vec2 offset, bool shouldFlip, bool isStatic,
                         const Action<>& onFinished) {
    if (!element) {
        Debug::Log("Unable to show pointer over null object.");
        return;
    }
    _element = element;
    // Dividing by the scale here lets TargetPosition multiply by the current one. An offset of 100
    // at scale 2 is kept as 50 and becomes 150 if the scale grows to 3.
    _offset = offset / Vec2(GetNode().WorldScale());
    _shouldFlip = shouldFlip;
    Tweens::Kill(SequenceId);
    ShowPointerAt(TargetPosition(), isStatic, false, onFinished);
}

void ScreenPointer::ShowAcross(Vec2 start, Vec2 end, const Action<>& onFinished) {
    Tweens::Kill(SequenceId);
    Node& hand = _pointer->GetNode();
    const auto snapToPixels = [this] { MoveHandTo(glm::round(Vec2(_pointer->GetNode().Position()))); };
    // Takes 0.4 + 1.2 + 2 + 0.4 + 0.4 = 4.4 seconds up to the callback, and 0.5 more if the hand
    // was in view when the sequence was built.
    NewSequence()
        .SetId(SequenceId)
        .SetLink(*this)
        .AppendInterval(DragPauseSeconds)
        .Append(ShowPointerAt(start, false, true, {}))
        .AppendInterval(GrabSeconds)
        .Append(Tweens::Move(hand, {end, 0}, DragSeconds).OnUpdate({this, snapToPixels}))
        .AppendInterval(DragPauseSeconds)
        .AppendCallback({this, [this] { _pointer->SetBool(IsDrag, false); }})
        .AppendInterval(DragPauseSeconds)
        .AppendCallback({this, &ScreenPointer::Hide})
        .AppendCallback(onFinished);
}

void ScreenPointer::Hide() {
    _pointer->SetBool(IsPointerVisible, false);
    // The hand stops following, so it stays in place while it leaves.
    _shouldUpdate = false;
}

Sequence ScreenPointer::ShowPointerAt(Vec2 position, bool isStatic, bool isDrag, const Action<>& callback) {
    const Sequence sequence = NewSequence().SetId(SequenceId).SetLink(*this);
    if (_pointer->GetBool(IsPointerVisible)) {
        sequence.AppendCallback({this, &ScreenPointer::Hide}).AppendInterval(LeaveSeconds);
    }
    const auto place = [this, position, isStatic, isDrag] {
        // During a drag the tween owns the position, and OnUpdate would pull the hand back to the
        // last element. Otherwise OnUpdate also corrects a position that went stale while the old
        // hand was leaving.
        _shouldUpdate = !isDrag;
        MoveHandTo(position);
        _pointer->SetBool("IsDynamic", !isStatic);
        _pointer->SetBool("IsStatic", isStatic);
        _pointer->SetBool(IsDrag, isDrag);
        _pointer->SetBool(IsPointerVisible, true);
    };
    return sequence.AppendCallback({this, place}).AppendCallback(callback);
}

void ScreenPointer::OnUpdate() {
    // The element is held weakly. Once it is gone, the hand stays where it was last put.
    if (_shouldUpdate && _element) {
        MoveHandTo(TargetPosition());
        _pointer->GetNode().SetLocalScale({_shouldFlip ? -1 : 1, 1, 1});
    }
}

void ScreenPointer::MoveHandTo(Vec2 position) {
    Node& hand = _pointer->GetNode();
    hand.SetPosition({position, hand.Position().z});
}

Vec2 ScreenPointer::TargetPosition() const {
    return Vec2(_element->GetNode().Position()) + _offset * Vec2(GetNode().WorldScale());
}

} // namespace game
