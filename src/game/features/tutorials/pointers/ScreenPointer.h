#pragma once

#include "engine/tween/Tween.h"
#include "game/Game.h"

namespace engine {
class Animator;
class RectTransform;
} // namespace engine

namespace game {

/// The hand that points at a part of a menu, and stays with it when it moves.
class ScreenPointer : public Component {
public:
    static void Describe(Type<ScreenPointer>& type);

    void SetPointerType(const std::string& pointerType);
    void Show(const Ref<RectTransform>& element, Vec2 offset, bool shouldFlip, bool isStatic,
              const Action<>& onFinished);
    void ShowAcross(Vec2 start, Vec2 end, const Action<>& onFinished);
    void Hide();

private:
    void OnUpdate() override;
    /// A hand that is in view leaves first.
    Sequence ShowPointerAt(Vec2 position, bool isStatic, bool isDrag, const Action<>& callback);
    void MoveHandTo(Vec2 position);
    Vec2 TargetPosition() const;

    Ref<Animator> _pointer;
    Ref<Node> _clickPointer;
    Ref<Node> _focusPointer;
    Weak<RectTransform> _element;
    Vec2 _offset{0}; ///< In the canvas's units, so that it fits a window of any size.
    bool _shouldFlip = false;
    bool _shouldUpdate = false;
};

} // namespace game
