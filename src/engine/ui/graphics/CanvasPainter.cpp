/*
 * Records canvases into a draw list and registers the two passes that show them, one for the
 * screen and one for the world. Each pass begins its renderer, has PaintCanvas fill the list for
 * its canvases in drawing order, then draws the list. PaintNode does the recursion, handing alpha
 * down as a parameter and keeping clips and masks on the list's stack, so pushes and pops must
 * balance.
 */
#include "engine/ui/graphics/CanvasPainter.h"

#include "engine/render/Camera.h"
#include "engine/render/Material.h"
#include "engine/render/flat/FlatRenderer.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/RectMask.h"
#include "engine/ui/graphics/Mask.h"
#include "engine/ui/layout/Layout.h"

#include <GLES3/gl3.h>
#include <glm/ext/matrix_transform.hpp>

namespace engine {
namespace {

float FadedBy(const Ref<CanvasGroup>& group, float alpha) {
    if (!group || !group->IsComponentEnabled()) {
        return alpha;
    }
    // Under a parent alpha of 0.5, a group of 0.5 gives 0.25, or 0.5 if it ignores its parents.
    return group->IgnoresParentGroups() ? group->Alpha() : alpha * group->Alpha();
}

bool IsDrawnWithItsParent(const Node& node) {
    if (!node.IsActiveSelf()) {
        return false;
    }
    const Ref<Canvas> canvas = node.GetComponent<Canvas>();
    // A canvas that is switched off hides its whole subtree, since the walk does not go past it.
    return !canvas || (canvas->IsComponentEnabled() && !canvas->SortsItself());
}

Ink InkOf(const Graphic& graphic, float alpha) {
    Ink ink{graphic.GetColor().WithAlpha(graphic.Alpha() * alpha), graphic.IsGrey()};
    if (const Ref<Material> material = graphic.GetMaterial()) {
        ink.color = ink.color * material->color;
        // Grey is on or off here, so a material grey of 0.1 counts the same as 1.
        ink.isGrey |= material->grey > 0;
    }
    return ink;
}

/// The node's component of that class, unless it is switched off.
template <class T>
Ref<T> Enabled(const Node& node) {
    const Ref<T> component = node.GetComponent<T>();
    return component && component->IsComponentEnabled() ? component : nullptr;
}

void PaintGraphics(const Node& node, float alpha, DrawList& list) {
    for (const Ref<Component>& component : node.Components()) {
        auto* graphic = dynamic_cast<Graphic*>(component.Get());
        if (graphic && graphic->IsComponentEnabled() && graphic->Alpha() * alpha > 0) {
            graphic->Paint(list, InkOf(*graphic, alpha));
        }
    }
}

void PaintNode(const Node& node, float alpha, const Mat4& worldToClip, DrawList& list) {
    list.SetTransform(worldToClip * node.LocalToWorld());
    const bool hasExtent = list.PixelsPerUnit() > 0;
    // A node squeezed to nothing ends the walk for its children too. Returning before any push
    // keeps the stack balanced.
    if (!hasExtent) {
        return;
    }
    const Ref<RectMask> clip = Enabled<RectMask>(node);
    if (clip) {
        list.PushClip(clip->ClipArea());
    }
    // Painted inside the node's own RectMask but before its Mask is pushed, so the Mask affects
    // only the children.
    PaintGraphics(node, alpha, list);
    const Ref<Mask> mask = Enabled<Mask>(node);
    if (mask) {
        mask->Push(list);
    }
    for (const Ref<Node>& child : node.Children()) {
        if (IsDrawnWithItsParent(*child)) {
            PaintNode(*child, FadedBy(child->GetComponent<CanvasGroup>(), alpha), worldToClip, list);
        }
    }
    // Popped in the reverse order of the pushes. A missing pop would leave the clip or mask on the
    // siblings that follow.
    if (mask) {
        list.Pop();
    }
    if (clip) {
        list.Pop();
    }
}

/// Draws the menus over everything else.
class ScreenCanvasPass : public RenderPass {
public:
    // Settles the layout before Draw reads any rectangle.
    void Prepare() override { Layout::Flush(); }

    void Draw(const PassContext& context) override {
        // Without depth, a card that turns about its upright axis cannot leave the view's depth range.
        const Mat4 flattened = glm::scale(context.viewProjection, Vec3(1, 1, 0));
        DrawList& list = _renderer.Begin(context);
        for (const Ref<Canvas>& canvas : Canvas::InDrawingOrder()) {
            if (canvas->Mode() == CanvasMode::Screen) {
                PaintCanvas(*canvas, flattened, list);
            }
        }
        _renderer.Draw(context.stats);
    }

private:
    FlatRenderer _renderer;
};

/// Draws the canvases that stand in the world, such as the bubbles over buildings. No mesh hides them.
class WorldCanvasPass : public RenderPass {
public:
    void Draw(const PassContext& context) override {
        DrawList& list = _renderer.Begin(context);
        for (const Ref<Canvas>& canvas : Canvas::InDrawingOrder()) {
            if (canvas->Mode() == CanvasMode::World && context.camera->Layers().Has(canvas->GetNode().Layer())) {
                PaintCanvas(*canvas, context.viewProjection, list);
            }
        }
        // Without the depth test GL writes no depth either, so the canvases cover each other
        // purely in list order.
        glDisable(GL_DEPTH_TEST);
        _renderer.Draw(context.stats);
    }

private:
    FlatRenderer _renderer;
};

constexpr int WorldPassOrder = 20;
// Initialising this constant is what registers the passes. The second is registered only if the
// first call returns true.
const bool arePassesRegistered = RenderPasses::Register<ScreenCanvasPass>(RenderStage::Screen, 0) &&
                                 RenderPasses::Register<WorldCanvasPass>(RenderStage::World, WorldPassOrder);

} // namespace

void PaintCanvas(const Canvas& canvas, const Mat4& worldToClip, DrawList& list) {
    // PaintNode applies groups only to children, so the starting alpha must already include the
    // group on the canvas node itself.
    PaintNode(canvas.GetNode(), CanvasGroup::AlphaAt(canvas.GetNode()), worldToClip, list);
}

} // namespace engine
