#pragma once

#include "engine/render/Material.h"
#include "engine/scene/Component.h"

namespace engine {

/// Beside a camera, it passes that camera's finished picture through a material's colour and greyness.
class ImageEffect : public Component {
public:
    /// Without one the picture stays as it is.
    virtual Ref<Material> GetMaterial() const = 0;
};

} // namespace engine
