#pragma once

#include "engine/ui/Graphic.h"

namespace engine {

class ParticleSystem;

/// Draws the particle systems on and below its node as part of a menu: in its turn among the graphics, masked and faded
/// like them. Their sizes and speeds are then in the menu's units.
class UIParticles : public Graphic {
public:
    UIParticles() { SetIsRaycastTarget(false); }

    /// These reach all of its systems.
    void Play();
    void Stop();

    void Paint(DrawList& list, const Ink& ink) override;

protected:
    void OnEnable() override;
    void OnChildrenChanged() override;

private:
    List<Ref<ParticleSystem>> Systems() const;
    void ClaimSystems();
};

} // namespace engine
