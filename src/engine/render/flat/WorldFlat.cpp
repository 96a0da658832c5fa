/*
 * Keeps a list of the enabled flat pictures and draws those on a camera's layers. The pass sorts
 * them once, then fills and draws two lists: first the pictures that meshes can hide, then the
 * ones on top. Each picture sets its own transform and adds itself to the shared list through its
 * virtual `Draw`.
 */
#include "engine/render/flat/WorldFlat.h"

#include "engine/core/Engine.h"
#include "engine/render/Camera.h"
#include "engine/render/flat/FlatRenderer.h"

#include <GLES3/gl3.h>

namespace engine {
namespace {

struct ActiveWorldFlats {
    List<Weak<WorldFlat>> all;
};

/// Draws the sprites and labels of the world after a camera's meshes.
class WorldFlatPass : public RenderPass {
public:
    void Draw(const PassContext& context) override {
        const std::vector<WorldFlat*> flats = SeenBy(*context.camera);
        DrawSome(flats, context, false);
        // The first list has already been drawn here, so the change touches only the second.
        // Pictures on top thus cover the others whatever their sorting order.
        glDisable(GL_DEPTH_TEST);
        DrawSome(flats, context, true);
    }

private:
    /// Back to front.
    static std::vector<WorldFlat*> SeenBy(const Camera& camera) {
        std::vector<WorldFlat*> flats;
        for (const Weak<WorldFlat>& flat : PerRun<ActiveWorldFlats>().all) {
            // The list holds weak references, so one whose picture is gone is passed over.
            if (flat && camera.Layers().Has(flat->GetNode().Layer())) {
                flats.push_back(flat.Get());
            }
        }
        // Depth along the view is negated to put far pictures first: depth 8 sorts as -8, before
        // -3. Equal keys keep the order of the list, so they do not swap between frames.
        std::ranges::stable_sort(flats, {}, [forward = camera.GetNode().Forward()](const WorldFlat* flat) {
            return std::pair(flat->SortingOrder(), -glm::dot(flat->GetNode().Position(), forward));
        });
        return flats;
    }

    void DrawSome(const std::vector<WorldFlat*>& flats, const PassContext& context, bool areOnTop) {
        DrawList& list = _renderer.Begin(context);
        const Quat cameraRotation = context.camera->GetNode().Rotation();
        for (WorldFlat* flat : flats) {
            if (flat->IsOnTop() == areOnTop) {
                list.SetTransform(context.viewProjection * flat->ToWorld(cameraRotation));
                flat->Draw(list, {flat->GetColor()});
            }
        }
        _renderer.Draw(context.stats);
    }

    FlatRenderer _renderer;
};

constexpr int PassOrder = 10;
// The constant exists for its initialiser, which registers the pass at program start.
const bool isPassRegistered = RenderPasses::Register<WorldFlatPass>(RenderStage::World, PassOrder);

} // namespace

DESCRIBE(WorldFlat) {
    FIELD_AS(_color, "color");
    FIELD_AS(_sortingOrder, "sortingOrder");
    FIELD_AS(_facesCamera, "facesCamera");
    FIELD_AS(_isOnTop, "onTop");
}

Mat4 WorldFlat::ToWorld(Quat cameraRotation) const {
    if (!_facesCamera) {
        return GetNode().LocalToWorld();
    }
    const Vec3 scale = GetNode().WorldScale();
    const Mat4 turned = glm::mat4_cast(cameraRotation);
    // The camera's rotation replaces the node's, while its position and its scale in x and y still
    // count. The third axis needs no scale because the picture is flat.
    return {turned[0] * scale.x, turned[1] * scale.y, turned[2], Vec4(GetNode().Position(), 1)};
}

void WorldFlat::OnEnable() {
    PerRun<ActiveWorldFlats>().all.Add(this);
}

void WorldFlat::OnDisable() {
    PerRun<ActiveWorldFlats>().all.Remove(this);
}

} // namespace engine
