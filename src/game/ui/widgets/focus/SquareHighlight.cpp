/*
 * Turns a target into a rectangle in parts of the screen and stretches the cutout over it by its
 * anchors. An interface rectangle is divided by the screen size, while a mesh has its bounding box
 * projected through a camera; both paths end in ShowCutout, which also activates the node.
 * OnUpdate repeats this for the assigned targets, but a target passed to the public methods is not
 * stored, so following it takes repeated calls.
 */
#include "game/ui/widgets/focus/SquareHighlight.h"

#include "engine/render/Camera.h"
#include "engine/render/MeshRenderer.h"
#include "engine/render/Screen.h"
#include "engine/ui/UISpace.h"

namespace game {

namespace {

constexpr int CornersOfABox = 8;

/// Where a camera sees a box, in parts of the screen. All corners count, as it may see two opposite ones at one point.
Rect ViewportRect(const Camera& camera, const Bounds& box) {
    const Vec3 nearest = camera.WorldToViewportPoint(box.min);
    Bounds seen{nearest, nearest};
    for (int corner = 1; corner < CornersOfABox; ++corner) {
        // The bits of corner pick the far side on each axis: 5 is binary 101, so x and z come from
        // max and y from min.
        const glm::bvec3 isFar(corner & 1, corner & 2, corner & 4);
        seen.Encapsulate(camera.WorldToViewportPoint(glm::mix(box.min, box.max, isFar)));
    }
    return Rect::Between(seen.min, seen.max);
}

} // namespace

DESCRIBE(SquareHighlight) {
    FIELDS(_cutout);
    OPTIONAL_FIELDS(_targetObject, _targetRect, _mainCamera, _centerOffset, _sizeOffset);
}

void SquareHighlight::OnUpdate() {
    // The rectangle wins when both targets are assigned.
    if (_targetRect) {
        UpdateCutoutFromUI(_targetRect, _centerOffset, _sizeOffset);
    } else if (_targetObject) {
        UpdateCutoutFromRendererBounds(_targetObject, _centerOffset, _sizeOffset);
    }
}

void SquareHighlight::UpdateCutoutFromUI(const Ref<RectTransform>& targetRect, Vec2 centerOffset, Vec2 sizeOffset) {
    if (!targetRect) {
        Log::Error("The highlight's target rectangle is not assigned");
        return;
    }
    const Rect onScreen = UISpace::ScreenRect(*targetRect);
    ShowCutout(Rect::Between(onScreen.Min() / Screen::Size(), onScreen.Max() / Screen::Size()), centerOffset,
               sizeOffset);
}

void SquareHighlight::UpdateCutoutFromRendererBounds(const Ref<Node>& target, Vec2 centerOffset, Vec2 sizeOffset,
                                                     const Ref<Camera>& overrideCamera) {
    const Ref<MeshRenderer> renderer = target->GetComponentInChildren<MeshRenderer>();
    if (!renderer) {
        Log::Error("The highlight's target " + target->Name() + " has no renderer");
        return;
    }
    const Ref<Camera> camera = overrideCamera ? overrideCamera : _mainCamera ? _mainCamera : Camera::Main();
    ShowCutout(ViewportRect(*camera, renderer->WorldBounds()), centerOffset, sizeOffset);
}

void SquareHighlight::ShowCutout(const Rect& target, Vec2 centerOffset, Vec2 sizeOffset) {
    const Vec2 center = glm::clamp(target.Center(), 0.0f, 1.0f) + centerOffset;
    // Offsets are added after the limits, so they can still carry the cutout past the screen's
    // edge.
    const Vec2 size = glm::min(target.Size(), 1.0f) + sizeOffset;
    // A centre of 0.5 and a size of 0.2 give anchors 0.4 and 0.6; the zero delta and position
    // below make the cutout fill exactly that span.
    _cutout->SetAnchors(center - size / 2.0f, center + size / 2.0f);
    _cutout->SetSizeDelta(Vec2(0));
    _cutout->SetAnchoredPosition(Vec2(0));
    GetNode().SetActive(true);
}

} // namespace game
