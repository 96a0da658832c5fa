#pragma once

#include "engine/render/particles/ParticleSystem.h"
#include "game/Game.h"

namespace game {

/// What the events of animation clips can call. An index without a particle system is ignored.
class AnimatorHelper : public Component {
public:
    static void Describe(Type<AnimatorHelper>& type);

    void PlayParticle(int index);
    void StopParticle(int index);
    void Hide() { GetNode().SetActive(false); }

    /// Clips may call it, but they make no sound this way.
    void PlaySound(const std::string& soundName) {}

private:
    Array<Ref<ParticleSystem>> _particles;
};

} // namespace game
