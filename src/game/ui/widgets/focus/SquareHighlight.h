#pragma once

#include "game/Game.h"

namespace engine {
class Camera;
class RectTransform;
} // namespace engine

namespace game {

/// Keeps the hole of a veil over a rectangle of a menu, or over a mesh in the park. Offsets are parts of the screen.
class SquareHighlight : public Component {
public:
    static void Describe(Type<SquareHighlight>& type);

    void UpdateCutoutFromUI(const Ref<RectTransform>& targetRect, Vec2 centerOffset, Vec2 sizeOffset);
    void UpdateCutoutFromRendererBounds(const Ref<Node>& target, Vec2 centerOffset, Vec2 sizeOffset,
                                        const Ref<Camera>& overrideCamera = nullptr);
    void Hide() { GetNode().SetActive(false); }

private:
    void OnUpdate() override;

    /// `target` is in parts of the screen.
    void ShowCutout(const Rect& target, Vec2 centerOffset, Vec2 sizeOffset);

    Ref<Node> _targetObject;
    Ref<RectTransform> _targetRect;
    Ref<Camera> _mainCamera;
    Ref<RectTransform> _cutout; ///< The hole; its parent covers the screen.
    Vec2 _centerOffset{0};
    Vec2 _sizeOffset{0};
};

} // namespace game
