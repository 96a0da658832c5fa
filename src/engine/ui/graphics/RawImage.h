#pragma once

#include "engine/render/RenderTexture.h"
#include "engine/ui/Graphic.h"

namespace engine {

class Camera;

/// Shows what a camera has drawn into a render texture, such as a figure that stands inside a menu.
class RawImage : public Graphic {
public:
    static void Describe(Type<RawImage>& type);

    /// The one that it was given, or else that of its camera.
    Ref<RenderTexture> GetTexture() const;
    void SetTexture(Ref<RenderTexture> texture) { _texture = std::move(texture); }

    /// The part of the texture that is shown, from 0 to 1. For a pattern that repeats, see `Image`.
    Rect UvRect() const { return _uvRect; }
    void SetUvRect(Rect uvRect) { _uvRect = uvRect; }

    void Paint(DrawList& list, const Ink& ink) override;

private:
    Ref<RenderTexture> _texture;
    Weak<Camera> _camera;
    Rect _uvRect{0, 0, 1, 1};
};

} // namespace engine
