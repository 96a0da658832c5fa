/*
 * Draws the run's current sky picture behind the meshes of each camera that has a `Skybox`,
 * repeated sideways to fill the view.
 */
#include "engine/render/cameras/Skybox.h"

#include "engine/core/Engine.h"
#include "engine/render/Camera.h"
#include "engine/render/RenderPass.h"
#include "engine/render/flat/DrawList.h"
#include "engine/render/flat/FlatRenderer.h"
#include "engine/render/sprites/Sprite.h"

namespace engine {

namespace {

// Just short of the far plane at 1, so that nearer meshes hide it.
constexpr float FarthestDepth = 0.99999f;
// Ahead of world passes with higher orders, which then draw over the sky.
constexpr int SkyboxPassOrder = -10;

struct Sky {
    // Weak, so someone else must keep the material alive; once it is gone, no sky is drawn.
    Weak<SkyboxMaterial> material;
};

/// Fills what a camera's meshes have left empty.
class SkyboxPass : public RenderPass {
public:
    void Draw(const PassContext& context) override {
        const Ref<SkyboxMaterial> material = Skybox::CurrentMaterial();
        if (!material || !context.camera->GetComponent<Skybox>()) {
            return;
        }
        const Vec2 view(context.width, context.height);
        // Fits the height and keeps the proportions.
        const Vec2 size = material->sprite->Size() * (view.y / material->sprite->Size().y);

        Mat4 toClip(1);
        toClip[0].x = 2 / view.x;
        toClip[1].y = 2 / view.y;
        toClip[3].z = FarthestDepth;
        DrawList& list = _renderer.Begin(context);
        list.SetTransform(toClip);
        // A view 540 wide with a picture 240 wide gives 0.625, rounded up to 1: three copies, 720
        // wide. A picture wider than the view gives 0, just the middle one.
        const int copiesBeside = CeilToInt((view.x / size.x - 1) / 2);
        for (int copy = -copiesBeside; copy <= copiesBeside; ++copy) {
            const Vec2 middle(copy * size.x, 0);
            const Slices whole = Slices::Whole(Rect::Between(middle - size / 2.0f, middle + size / 2.0f));
            list.AddSlices(material->sprite->PictureFor(whole, 1), whole, {});
        }
        _renderer.Draw(context.stats);
    }

private:
    FlatRenderer _renderer;
};

const bool isSkyboxPassRegistered = RenderPasses::Register<SkyboxPass>(RenderStage::World, SkyboxPassOrder);

} // namespace

DESCRIBE(SkyboxMaterial) {
    FIELDS(sprite);
}

REGISTER(Skybox);

Ref<SkyboxMaterial> Skybox::CurrentMaterial() {
    return PerRun<Sky>().material;
}

void Skybox::SetCurrentMaterial(const Ref<SkyboxMaterial>& material) {
    PerRun<Sky>().material = material;
}

} // namespace engine
