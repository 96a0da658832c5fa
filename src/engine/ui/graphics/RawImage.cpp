#include "engine/ui/graphics/RawImage.h"

#include "engine/render/flat/DrawList.h"
#include "engine/render/gl/Gl.h"

namespace engine {

DESCRIBE(RawImage) {
    type.Field("texture", &RawImage::_texture, false);
    FIELD_AS(_uvRect, "uvRect");
}

void RawImage::Paint(DrawList& list, const Ink& ink) {
    if (const gl::Texture* colors = _texture ? _texture->Colors() : nullptr) {
        list.AddTexture(colors->Name(), GetRectTransform().GetRect(), _uvRect, ink);
    }
}

} // namespace engine
