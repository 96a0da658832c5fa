/*
 * Draws the particle systems in the world as camera-facing sprites through one shared flat
 * renderer. Each draw begins a list, walks the active systems, skips those in menus, on layers the
 * camera leaves out or without particles, and adds the rest. A single draw call on the renderer
 * then ends the pass.
 */
#include "engine/render/ActiveList.h"
#include "engine/render/Camera.h"
#include "engine/render/flat/FlatRenderer.h"
#include "engine/render/particles/ParticleSystem.h"
#include "engine/render/sprites/Sprite.h"

#include <glm/ext/matrix_transform.hpp>

namespace engine {
namespace {

constexpr const char* DotSprite = "circle";

/// Draws the particles of the world as sprites that face the camera.
class ParticlePass : public RenderPass {
public:
    void Draw(const PassContext& context) override {
        DrawList& list = _renderer.Begin(context);
        for (const ParticleSystem* system : ActiveList<ParticleSystem>::All()) {
            bool isSeen = !system->IsInMenu() && context.camera->Layers().Has(system->GetNode().Layer());
            if (isSeen && !system->Particles().empty()) {
                Add(*system, context, list);
            }
        }
        _renderer.Draw(context.stats);
    }

private:
    static void Add(const ParticleSystem& system, const PassContext& context, DrawList& list) {
        Ref<Sprite> sprite = Sprite::FindOrReport(system.SpriteName().empty() ? DotSprite : system.SpriteName());
        if (!sprite) {
            return;
        }
        // The sprite is fitted into a unit square around the origin, so scaling by a particle's
        // size grows it evenly about its centre.
        const Rect rect = sprite->FitInto({-0.5f, -0.5f, 1, 1});
        const Slices slices = sprite->StretchedOver(rect);
        const Mat4 toWorld = system.ToWorld();
        const Mat4 facing = glm::mat4_cast(context.camera->GetNode().Rotation());
        // The length of the matrix's y column is the node's scale along y. For particles in world
        // space the matrix is the identity and this is 1, as their size was scaled at birth.
        const float scale = glm::length(Vec3(toWorld[1]));
        const Ref<Material>& material = system.GetMaterial();

        for (const Particle& particle : system.Particles()) {
            // Only the particle's centre goes through the node's matrix. The sprite's orientation
            // comes from the camera, so a turned node moves its particles but does not tilt them.
            Mat4 placed = glm::translate(context.viewProjection, Vec3(toWorld * Vec4(particle.position, 1))) * facing;
            placed = glm::rotate(placed, particle.rotation * RadiansPerDegree, Vec3(0, 0, 1));
            // The transform has to be set before the view test and the pixel density below, which
            // are asked of the list.
            list.SetTransform(glm::scale(placed, Vec3(particle.size * scale)));
            if (list.IsInView(rect)) {
                Ink ink{.color = material ? particle.color * material->color : particle.color,
                        .isGrey = material && material->grey > 0.5f,
                        .isAdditive = system.IsAdditive()};
                list.AddSlices(sprite->PictureFor(slices, list.PixelsPerUnit()), slices, ink);
            }
        }
    }

    FlatRenderer _renderer;
};

/// Before the world's labels, which must stay readable.
const bool isRegistered = RenderPasses::Register<ParticlePass>(RenderStage::World, -10);

} // namespace
} // namespace engine
