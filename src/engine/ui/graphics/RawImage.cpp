/*
 * Paints a render texture's colors over the node's rectangle, and nothing while there is no
 * texture or it has no colors.
 */
#include "engine/ui/graphics/RawImage.h"

#include "engine/render/Camera.h"
#include "engine/render/flat/DrawList.h"
#include "engine/render/gl/Gl.h"

namespace engine {

DESCRIBE(RawImage) {
    type.Field("texture", &RawImage::_texture, false);
    type.Field("camera", &RawImage::_camera, false);
    FIELD_AS(_uvRect, "uvRect");
}

Ref<RenderTexture> RawImage::GetTexture() const {
    // An assigned texture wins over the camera's; with neither a texture nor a camera the answer
    // is null.
    return _texture || !_camera ? _texture : _camera->TargetTexture();
}

void RawImage::Paint(DrawList& list, const Ink& ink) {
    const Ref<RenderTexture> texture = GetTexture();
    if (const gl::Texture* colors = texture ? texture->Colors() : nullptr) {
        list.AddTexture(colors->Name(), GetRectTransform().GetRect(), _uvRect, ink);
    }
}

} // namespace engine
