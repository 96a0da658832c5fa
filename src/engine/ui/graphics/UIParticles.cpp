/*
 * Paints the particle systems of the node's subtree as quads in the menu's draw list. `Paint`
 * replaces the list's transform for each system and puts the first one back at the end, so that
 * later graphics are not displaced. Enabling the component and changes of its children tell the
 * systems that they are in a menu. They are looked up anew on each call, inactive ones included,
 * so no stored list can go stale.
 */
#include "engine/ui/graphics/UIParticles.h"

#include "engine/render/flat/DrawList.h"
#include "engine/render/particles/ParticleSystem.h"
#include "engine/render/sprites/Sprite.h"

#include <glm/matrix.hpp>

namespace engine {
namespace {

constexpr const char* PlainParticleSprite = "circle";

void PaintSystem(const ParticleSystem& system, DrawList& list, Ink ink) {
    const Ref<Sprite> sprite =
        Sprite::FindOrReport(system.SpriteName().empty() ? PlainParticleSprite : system.SpriteName());
    if (!sprite) {
        return;
    }
    const Ref<Material>& material = system.GetMaterial();
    const Color tint = material ? ink.color * material->color : ink.color;
    ink.isGrey |= material && material->grey > 0;
    ink.isAdditive = system.IsAdditive();
    for (const Particle& particle : system.Particles()) {
        const Vec2 half(particle.size / 2);
        const Slices slices = sprite->StretchedOver(sprite->FitInto(Rect::Between(-half, half)));
        const Vec2 right(std::cos(particle.rotation * RadiansPerDegree),
                         std::sin(particle.rotation * RadiansPerDegree));
        // The columns are the turned x and y axes: at 90 degrees `right` is (0, 1), so a corner at
        // (1, 0) goes to (0, 1).
        const glm::mat2 turn(right, Vec2(-right.y, right.x));
        std::array<FlatCorner, 4> corners = QuadCorners(slices.Bounds().Min(), slices.Bounds().Max());
        for (FlatCorner& corner : corners) {
            corner.position = Vec2(particle.position) + turn * corner.position;
        }
        // Starts from `tint` each time; multiplying into `ink.color` would pile up the colors of
        // earlier particles.
        ink.color = tint * particle.color;
        list.AddFan(sprite->PictureFor(slices, list.PixelsPerUnit()), corners, ink);
    }
}

} // namespace

REGISTER(UIParticles);

void UIParticles::Play() {
    for (const Ref<ParticleSystem>& system : Systems()) {
        system->Play();
    }
}

void UIParticles::Stop() {
    for (const Ref<ParticleSystem>& system : Systems()) {
        system->Stop();
    }
}

void UIParticles::Paint(DrawList& list, const Ink& ink) {
    const Mat4& toWorld = GetNode().LocalToWorld();
    // A node that is scaled to zero on an axis has no inverse, which the step below needs.
    if (glm::determinant(toWorld) == 0) {
        return;
    }
    const Mat4 toClip = list.Transform();
    // `toClip` expects positions in this node's space, so world positions first go back through
    // the inverse.
    const Mat4 worldToClip = toClip * glm::inverse(toWorld);
    for (const Ref<ParticleSystem>& system : Systems()) {
        // The list also holds systems below a nested `UIParticles`; those are left to that one, or
        // they would be drawn twice.
        if (!system->Particles().empty() && system->GetNode().GetComponentInParent<UIParticles>() == this) {
            list.SetTransform(worldToClip * system->ToWorld());
            PaintSystem(*system, list, ink);
        }
    }
    list.SetTransform(toClip);
}

void UIParticles::OnEnable() {
    ClaimSystems();
}

void UIParticles::OnChildrenChanged() {
    ClaimSystems();
}

List<Ref<ParticleSystem>> UIParticles::Systems() const {
    return GetNode().GetComponentsInChildren<ParticleSystem>(Inactive::Include);
}

void UIParticles::ClaimSystems() {
    for (const Ref<ParticleSystem>& system : Systems()) {
        system->SetIsInMenu(true);
    }
}

} // namespace engine
