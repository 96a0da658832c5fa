/*
 * Holds the size asked for and the picture that the renderer makes for it.
 */
#include "engine/render/RenderTexture.h"

#include "engine/render/gl/Gl.h"

namespace engine {

DESCRIBE(RenderTexture) {
    FIELD_AS(_width, "width");
    FIELD_AS(_height, "height");
}

RenderTexture::RenderTexture(int width, int height) {
    SetSize(width, height);
}

// Leaves `_target` alone, so `Colors` still gives the old picture until the renderer draws again.
void RenderTexture::SetSize(int width, int height) {
    _width = std::max(1, width);
    _height = std::max(1, height);
}

const gl::Texture* RenderTexture::Colors() const {
    return _target ? &_target->Colors() : nullptr;
}

} // namespace engine
