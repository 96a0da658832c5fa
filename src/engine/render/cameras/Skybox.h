#pragma once

#include "engine/scene/Component.h"

namespace engine {

class Sprite;

/// The look of a sky, which is a settings file.
class SkyboxMaterial : public virtual Object {
public:
    static void Describe(Type<SkyboxMaterial>& type);

    Ref<Sprite> sprite; ///< As high as the view. A wider one repeats it sideways, and a narrower one cuts its sides.
};

/// Has the camera on its node draw the run's sky behind all that it sees.
class Skybox : public Component {
public:
    /// Empty leaves the camera's plain background.
    static Ref<SkyboxMaterial> CurrentMaterial();
    static void SetCurrentMaterial(const Ref<SkyboxMaterial>& material);
};

} // namespace engine
