#pragma once

#include "engine/core/Type.h"

#include <memory>

namespace engine {

namespace gl {
class Framebuffer;
class Texture;
} // namespace gl

/// A picture that a camera draws into, to be shown in a menu.
class RenderTexture : public virtual Object {
public:
    static void Describe(Type<RenderTexture>& type);

    explicit RenderTexture(int width = 512, int height = 512);

    int Width() const { return _width; }
    int Height() const { return _height; }
    void SetSize(int width, int height);

    /// Premultiplied colours with the bottom row at v = 0, or null while nothing has been drawn.
    const gl::Texture* Colors() const;

private:
    friend class Renderer;

    int _width;
    int _height;
    std::shared_ptr<gl::Framebuffer> _target;
};

} // namespace engine
