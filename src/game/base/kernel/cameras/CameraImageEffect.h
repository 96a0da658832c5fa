#pragma once

#include "engine/render/ImageEffect.h"
#include "game/Game.h"

namespace game {

/// Draws its camera's picture through a material.
class CameraImageEffect : public ImageEffect {
public:
    static void Describe(Type<CameraImageEffect>& type);

    Ref<Material> GetMaterial() const override { return EffectMaterial; }

    Ref<Material> EffectMaterial;
};

} // namespace game
