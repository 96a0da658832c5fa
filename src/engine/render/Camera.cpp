/*
 * Turns a camera's settings and its node's pose into a clip matrix, and converts points between
 * world, viewport and screen. World and screen points meet in the viewport form, where z stays the
 * distance in front of the camera. HalfExtentAt gives the size of the view at such a distance and
 * hides the difference between the two projections. Main and All choose from the ActiveList that
 * OnCreate enters each camera into.
 */
#include "engine/render/Camera.h"

#include "engine/render/ActiveList.h"
#include "engine/render/Screen.h"

#include <glm/ext/matrix_clip_space.hpp>
#include <glm/ext/matrix_transform.hpp>

namespace engine {

DESCRIBE(Camera) {
    FIELD_AS(_isOrthographic, "orthographic");
    FIELD_AS(_orthographicSize, "orthographicSize");
    FIELD_AS(_fieldOfView, "fieldOfView");
    FIELD_AS(_nearClip, "near");
    FIELD_AS(_farClip, "far");
    FIELD_AS(_layers, "layers");
    FIELD_AS(_order, "order");
    FIELD_AS(_background, "background");
    FIELD_AS(_hasShadows, "shadows");
    type.Field("targetTexture", &Camera::_targetTexture, false);
}

Ref<Camera> Camera::Main() {
    Camera* main = nullptr;
    for (Camera* camera : ActiveList<Camera>::All()) {
        if (camera->GetNode().Tag() == "MainCamera") {
            return camera;
        }
        // Only a fallback, so the search goes on: a tagged camera may still follow.
        if (!main && !camera->_targetTexture) {
            main = camera;
        }
    }
    return main;
}

List<Ref<Camera>> Camera::All() {
    List<Ref<Camera>> cameras;
    cameras.AddRange(ActiveList<Camera>::All());
    cameras.SortBy([](const Ref<Camera>& camera) { return camera->_order; });
    return cameras;
}

Vec2 Camera::PixelSize() const {
    return _targetTexture ? Vec2(_targetTexture->Width(), _targetTexture->Height()) : Screen::Size();
}

float Camera::Aspect() const {
    Vec2 size = PixelSize();
    return size.x / size.y;
}

Mat4 Camera::WorldToClip() const {
    // The matrix on the right acts first, so a point is moved by the negated position and then
    // turned into the camera's axes.
    Mat4 toCamera = glm::translate(glm::mat4_cast(glm::inverse(GetNode().Rotation())), -GetNode().Position());
    Vec2 half = HalfExtentAt(_nearClip);
    if (_isOrthographic) {
        // Left-handed, as z grows forwards, and with a clip depth from -1 to 1, which is OpenGL's
        // default.
        return glm::orthoLH_NO(-half.x, half.x, -half.y, half.y, _nearClip, _farClip) * toCamera;
    }
    return glm::perspectiveLH_NO(_fieldOfView * RadiansPerDegree, Aspect(), _nearClip, _farClip) * toCamera;
}

Vec3 Camera::WorldToViewportPoint(Vec3 world) const {
    Vec3 local = glm::inverse(GetNode().Rotation()) * (world - GetNode().Position());
    // In perspective the view has no extent at distance 0, and the division below would give
    // infinities or NaN.
    if (!_isOrthographic && local.z == 0) {
        return Vec3(0);
    }
    // With a half extent of (40, 20), a local (20, 10) is half way to the edge and lands at 0.75
    // on both axes.
    return Vec3(Vec2(local) / HalfExtentAt(local.z) * 0.5f + 0.5f, local.z);
}

Vec3 Camera::WorldToScreenPoint(Vec3 world) const {
    return ViewportToScreenPoint(WorldToViewportPoint(world));
}

Vec3 Camera::ViewportToWorldPoint(Vec3 viewport) const {
    Vec3 local((Vec2(viewport) * 2.0f - 1.0f) * HalfExtentAt(viewport.z), viewport.z);
    return GetNode().Position() + GetNode().Rotation() * local;
}

Vec3 Camera::ScreenToWorldPoint(Vec3 screen) const {
    return ViewportToWorldPoint(ScreenToViewportPoint(screen));
}

Vec3 Camera::ScreenToViewportPoint(Vec3 screen) const {
    return screen / Vec3(PixelSize(), 1);
}

Vec3 Camera::ViewportToScreenPoint(Vec3 viewport) const {
    return viewport * Vec3(PixelSize(), 1);
}

Ray Camera::ViewportPointToRay(Vec2 viewport) const {
    // The slope is the sideways offset at distance 1, so (slope, 1) points through the viewport
    // point. Orthographic rays all run parallel to the forward axis.
    Vec2 slope = _isOrthographic ? Vec2(0) : (viewport * 2.0f - 1.0f) * HalfExtentAt(1);
    return {ViewportToWorldPoint(Vec3(viewport, _nearClip)), GetNode().Rotation() * glm::normalize(Vec3(slope, 1))};
}

Ray Camera::ScreenPointToRay(Vec2 screen) const {
    return ViewportPointToRay(screen / PixelSize());
}

void Camera::OnCreate() {
    ActiveList<Camera>::Add(*this);
}

Vec2 Camera::HalfExtentAt(float distance) const {
    float half = _isOrthographic ? _orthographicSize : distance * std::tan(_fieldOfView * RadiansPerDegree / 2);
    return {half * Aspect(), half};
}

} // namespace engine
