#pragma once

#include "engine/render/RenderTexture.h"
#include "engine/scene/Component.h"

namespace engine {

/// Looks along its node's forward axis, and draws to the screen or into a texture.
///
/// A screen point is in pixels and a viewport point from 0 to 1, both from the bottom left. Their z is the distance in
/// front of the camera, in world units. The conversions need no GL.
class Camera : public Component {
public:
    static void Describe(Type<Camera>& type);

    /// The first active camera that draws to the screen, preferring one tagged "MainCamera"; empty when there is none.
    static Ref<Camera> Main();

    /// The active cameras in the order in which they draw.
    static List<Ref<Camera>> All();

    bool IsOrthographic() const { return _isOrthographic; }
    void SetIsOrthographic(bool isOrthographic) { _isOrthographic = isOrthographic; }

    /// Half the height of an orthographic view, in world units.
    float OrthographicSize() const { return _orthographicSize; }
    void SetOrthographicSize(float size) { _orthographicSize = size; }

    /// From the bottom to the top of a perspective view, in degrees.
    float FieldOfView() const { return _fieldOfView; }
    void SetFieldOfView(float degrees) { _fieldOfView = degrees; }

    float NearClip() const { return _nearClip; }
    float FarClip() const { return _farClip; }

    LayerMask Layers() const { return _layers; }
    void SetLayers(LayerMask layers) { _layers = layers; }

    /// Cameras of a higher order draw later.
    int Order() const { return _order; }

    /// With an alpha of 0, a camera on the screen draws over those before it.
    Color Background() const { return _background; }
    void SetBackground(Color color) { _background = color; }

    /// Only an orthographic camera that looks down shows shadows.
    bool HasShadows() const { return _hasShadows; }

    /// Empty for the screen.
    Ref<RenderTexture> TargetTexture() const { return _targetTexture; }
    void SetTargetTexture(Ref<RenderTexture> texture) { _targetTexture = std::move(texture); }

    Vec2 PixelSize() const;
    float Aspect() const;
    Mat4 WorldToClip() const;

    Vec3 WorldToViewportPoint(Vec3 world) const;
    Vec3 WorldToScreenPoint(Vec3 world) const;
    Vec3 ViewportToWorldPoint(Vec3 viewport) const;
    Vec3 ScreenToWorldPoint(Vec3 screen) const;
    Vec3 ScreenToViewportPoint(Vec3 screen) const;
    Vec3 ViewportToScreenPoint(Vec3 viewport) const;

    /// Rays start on the near plane.
    Ray ViewportPointToRay(Vec2 viewport) const;
    Ray ScreenPointToRay(Vec2 screen) const;

protected:
    void OnCreate() override;

private:
    /// Half the width and height of the view at a distance.
    Vec2 HalfExtentAt(float distance) const;

    bool _isOrthographic = true;
    float _orthographicSize = 20;
    float _fieldOfView = 30;
    float _nearClip = 0.3f;
    float _farClip = 400;
    LayerMask _layers;
    int _order = 0;
    Color _background = Color::Rgb(0x35C4DC);
    bool _hasShadows = true;
    Ref<RenderTexture> _targetTexture;
};

} // namespace engine
