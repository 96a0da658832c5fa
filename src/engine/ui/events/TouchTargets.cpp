/*
 * Flattens the touchable graphics of the canvases into a list, frontmost first, and finds the
 * first that catches a point. The constructor walks the canvases in drawing order, and Gather
 * descends through their nodes. Clip and filters are passed by value, so what a node adds binds
 * itself and its descendants but not its siblings.
 */
#include "engine/ui/events/TouchTargets.h"

#include "engine/render/Screen.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/RectMask.h"
#include "engine/ui/UISpace.h"
#include "engine/ui/layout/Layout.h"

namespace engine {

namespace {

// Rectangles that do not meet give crossed edges: 0 to 10 and 20 to 30 yield 20 and 10, which
// Gather's size check drops.
Rect Overlap(const Rect& a, const Rect& b) {
    return Rect::Between(glm::max(a.Min(), b.Min()), glm::min(a.Max(), b.Max()));
}

/// Whether a node is a canvas that is gathered in a turn of its own, or not at all.
bool IsOffThisCanvas(const Node& node) {
    const Ref<Canvas> canvas = node.GetComponent<Canvas>();
    return canvas && (canvas->OverridesSorting() || !canvas->IsComponentEnabled() || !canvas->ReceivesInput());
}

} // namespace

bool TouchTargets::Target::Catches(Vec2 screenPoint) const {
    // A quick rejection only. A turned node fills just part of its screen bounds, so the point is
    // tried again in the node's own space, and in each mask's space for its filter.
    if (!screenBounds.Contains(screenPoint)) {
        return false;
    }
    const std::optional<Vec2> local = UISpace::ScreenToLocal(*node, screenPoint);
    return local && area.Contains(*local) && filters.All([&](const Filter& mask) {
        const std::optional<Vec2> onMask = UISpace::ScreenToLocal(*mask.node, screenPoint);
        return onMask && mask.filter->LetsTouchThrough(*onMask);
    });
}

TouchTargets::TouchTargets() {
    // Rectangles are read during the walk, so pending layout has to be settled first.
    Layout::Flush();
    for (const Ref<Canvas>& canvas : Canvas::InDrawingOrder()) {
        if (canvas->ReceivesInput()) {
            Gather(canvas->GetNode(), {}, Rect::Between(Vec2(0), Screen::Size()));
        }
    }
    // Gathered in drawing order, back to front; reversed, the first match is the frontmost.
    _targets.Reverse();
}

Ref<Node> TouchTargets::Frontmost(Vec2 screenPoint) const {
    const int index = _targets.FindIndex([&](const Target& target) { return target.Catches(screenPoint); });
    return index >= 0 ? _targets[index].node : nullptr;
}

void TouchTargets::Gather(Node& node, List<Filter> filters, Rect clip) {
    const Graphic* graphic = nullptr;
    for (const Ref<Component>& component : node.Components()) {
        if (!component->IsActiveAndEnabled()) {
            continue;
        }
        if (const Ref<Graphic> found = component.As<Graphic>(); found && found->IsRaycastTarget()) {
            // A node becomes one target at most, and its last suitable graphic counts.
            graphic = found.Get();
        }
        if (const Ref<RectMask> mask = component.As<RectMask>()) {
            clip = Overlap(clip, UISpace::ScreenRect(node, mask->ClipArea()));
        }
        if (const Ref<IRaycastFilter> filter = component.As<IRaycastFilter>()) {
            filters.Add({&node, filter.Get()});
        }
    }

    // Checked after the loop, so a mask on this node also limits its own graphic, whatever the
    // component order. A group that blocks nothing here does not stop the walk to the children.
    if (graphic && CanvasGroup::BlocksRaycastsAt(node)) {
        const Rect area = graphic->TouchArea();
        const Rect bounds = Overlap(clip, UISpace::ScreenRect(node, area));
        if (bounds.width > 0 && bounds.height > 0) {
            _targets.Add({&node, area, bounds, filters});
        }
    }

    for (const Ref<Node>& child : node.Children()) {
        if (child->IsActiveSelf() && !IsOffThisCanvas(*child)) {
            Gather(*child, filters, clip);
        }
    }
}

} // namespace engine
