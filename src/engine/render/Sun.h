#pragma once

#include "engine/render/Lighting.h"
#include "engine/scene/Component.h"

namespace engine {

/// Lights the world while it is active. Without one, the light is the default of `Lighting`.
class Sun : public Component {
public:
    static void Describe(Type<Sun>& type);

    /// That of the newest active sun of the highest order.
    static Lighting CurrentLighting();

    /// Brightens, dims or tints the light of the sky, which is authored for the grey of `NeutralAmbient`.
    static void SetAmbientLight(Color color);
    static constexpr float NeutralAmbient = 0.85f;

protected:
    void OnCreate() override;

private:
    /// A stage of its own, such as a minigame's, outshines the island with 1.
    int _order = 0;
    Vec3 _toSun = Lighting().toSun;
    Vec3 _sun = Lighting().sun;
    Vec3 _sky = Lighting().sky;
    Vec3 _horizon = Lighting().horizon;
};

} // namespace engine
