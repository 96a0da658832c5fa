/*
 * Collects the nodes whose layout has changed and rebuilds them in the frame's layout phase.
 * `MarkDirty` climbs to the first node that no group arranges and queues it. `Flush` empties the
 * queue in rounds and hands the outermost roots to `RebuildNow`, which walks the subtree once for
 * widths and then once for heights. Sizes come from `Measure`, which weighs the opinions on a node
 * by priority. The queue, the root being rebuilt and the count live in one `LayoutQueue`, which
 * all these steps share.
 */
#include "engine/ui/layout/Layout.h"

#include "engine/core/Engine.h"
#include "engine/core/Log.h"
#include "engine/ui/layout/Fitters.h"
#include "engine/ui/layout/LayoutGroup.h"

#include <climits>

namespace engine {

namespace {

/// Rebuilds may ask for further ones; what is still unsettled after this many rounds waits for the next frame.
constexpr int MostRoundsPerFlush = 4;

struct LayoutQueue : EngineService {
    void OnPhase(FramePhase phase) override {
        if (phase == FramePhase::Layout) {
            Layout::Flush();
        }
    }

    List<Weak<Node>> dirtyRoots;
    // The root of the innermost rebuild that is running, null outside one. `MarkDirty` drops
    // requests from below it, and `Flush` does nothing while it is set.
    Weak<Node> rebuilding;
    int rebuildCount = 0;
};

/// Calls `visit` with the enabled components of a node that have an interface.
template <class Interface, class Visit>
void ForEachEnabled(const Node& node, Visit visit) {
    for (const Ref<Component>& component : node.Components()) {
        if (auto* found = dynamic_cast<Interface*>(component.Get()); found && component->IsComponentEnabled()) {
            visit(*found);
        }
    }
}

void ArrangeSubtree(const Node& node, RectAxis axis) {
    // All controllers settle the node's own size before any places the children, so the order of
    // the components does not matter between the two steps. The children follow last, since they
    // build on the size they were given.
    ForEachEnabled<ILayoutController>(node, [&](ILayoutController& controller) { controller.FitSelf(axis); });
    ForEachEnabled<ILayoutController>(node, [&](ILayoutController& controller) { controller.ArrangeChildren(axis); });
    // Walks a copy of the list, so that a controller may add or remove children meanwhile.
    for (const Ref<Node>& child : List(node.Children())) {
        if (child && child->IsActiveSelf()) {
            ArrangeSubtree(*child, axis);
        }
    }
}

/// The winning opinion on one size: that of the highest priority, and among equals the largest.
struct Verdict {
    // A negative opinion is no opinion. Of 50 and 80 at priority 0 and 30 at priority 1, the 30
    // wins; without it, the 80 does.
    void Hear(float opinion, int itsPriority) {
        if (opinion >= 0 && (itsPriority > priority || (itsPriority == priority && opinion > size))) {
            size = opinion;
            priority = itsPriority;
        }
    }

    float size = LayoutSizes::None;
    int priority = INT_MIN;
};

/// The size that a rectangle was given, unless a fitter works that out.
float GivenLength(const Node& node, RectAxis axis) {
    const Ref<RectTransform> rect = node.GetComponent<RectTransform>();
    // A length of zero or less counts as not given.
    if (!rect || rect->GivenSize()[axis] <= 0) {
        return LayoutSizes::None;
    }
    const Ref<ContentSizeFitter> fitter = node.GetComponent<ContentSizeFitter>();
    return fitter && fitter->Fits(axis) ? LayoutSizes::None : rect->GivenSize()[axis];
}

} // namespace

void Layout::MarkDirty(Node& node) {
    LayoutQueue& queue = PerRun<LayoutQueue>();
    // What a rebuild changes below its own root is dropped, or each rebuild could ask for the next
    // one. Inactive nodes are not queued either.
    if (!node.IsActiveInHierarchy() || (queue.rebuilding && node.IsUnder(*queue.rebuilding))) {
        return;
    }
    Node* root = &node;
    while (IsArranged(*root)) {
        root = root->Parent().Get();
    }
    if (!queue.dirtyRoots.Contains(root) && root->GetComponent<ILayoutController>()) {
        queue.dirtyRoots.Add(root);
    }
}

void Layout::RebuildNow(Node& node) {
    LayoutQueue& queue = PerRun<LayoutQueue>();
    // A controller may start a rebuild within a rebuild, so the outer root is kept and put back
    // afterwards.
    const Weak<Node> outer = std::exchange(queue.rebuilding, &node);
    ++queue.rebuildCount;
    Guarded("layout", [&] {
        ArrangeSubtree(node, AxisX);
        // Heights come second because they can depend on widths, as that of a wrapped `Label`
        // does.
        ArrangeSubtree(node, AxisY);
    });
    // This has to be reached after a failure too: with `rebuilding` still set, `Flush` would do
    // nothing.
    queue.rebuilding = outer;
}

void Layout::Flush() {
    LayoutQueue& queue = PerRun<LayoutQueue>();
    for (int round = 0; round < MostRoundsPerFlush && !queue.rebuilding && !queue.dirtyRoots.IsEmpty(); ++round) {
        // Empties the queue before the work starts, so that requests made during this round wait
        // for the next one.
        const List<Weak<Node>> roots = std::exchange(queue.dirtyRoots, {}).Where([](const Weak<Node>& root) {
            return root && root->IsActiveInHierarchy();
        });
        for (const Weak<Node>& root : roots) {
            const auto contains = [&](const Weak<Node>& other) {
                return other && other != root && root->IsUnder(*other);
            };
            // If a root and a node below it are both queued, only the upper one is rebuilt, as its
            // walk reaches the other. The root is tested again because an earlier rebuild in this
            // round may have destroyed it.
            if (root && !roots.Any(contains)) {
                RebuildNow(*root);
            }
        }
    }
}

LayoutSizes Layout::Measure(const Node& node, RectAxis axis, int leastPriority) {
    Verdict min;
    Verdict preferred;
    Verdict flexible;
    const auto hear = [&](LayoutSizes sizes, int priority) {
        min.Hear(sizes.min, priority);
        preferred.Hear(sizes.preferred, priority);
        flexible.Hear(sizes.flexible, priority);
    };
    // The rectangle's given size is one more opinion, with a priority of its own; a caller that
    // asks for a higher one leaves it out.
    if (leastPriority <= ILayoutElement::GivenSizePriority) {
        const float given = GivenLength(node, axis);
        hear({.min = given, .preferred = given}, ILayoutElement::GivenSizePriority);
    }
    ForEachEnabled<ILayoutElement>(node, [&](ILayoutElement& element) {
        if (element.LayoutPriority() >= leastPriority) {
            hear(element.Measure(axis), element.LayoutPriority());
        }
    });

    // A preferred size of higher priority also pulls the minimum down: a minimum of 100 at
    // priority 0 and a preferred 60 at priority 1 give 60 for both. At equal priorities the
    // minimum stands, and the preferred size rises to 100.
    if (preferred.priority > min.priority) {
        min.size = std::min(min.size, preferred.size);
    }
    return {min.size, std::max(min.size, preferred.size), flexible.size};
}

float Layout::PreferredSize(const Node& node, RectAxis axis) {
    // Gives 0 for a node on which nothing has an opinion.
    return std::max(Measure(node, axis).preferred, 0.0f);
}

bool Layout::IsArranged(const Node& node) {
    const Ref<Node> parent = node.Parent();
    const Ref<LayoutGroup> group = parent ? parent->GetComponent<LayoutGroup>() : nullptr;
    // A disabled group arranges nothing, so its children count as roots of their own.
    if (!group || !group->IsComponentEnabled()) {
        return false;
    }
    const Ref<LayoutElement> settings = node.GetComponent<LayoutElement>();
    return !settings || !settings->IgnoresLayout();
}

int Layout::RebuildCount() {
    return PerRun<LayoutQueue>().rebuildCount;
}

DESCRIBE(LayoutElement) {
    type.ImpliedByItsFields();
    type.Property("width", nullptr, &LayoutElement::SetWidth);
    type.Property("height", nullptr, &LayoutElement::SetHeight);
    // It sets two values at once, so there is no single one to read back.
    type.Property("grow", nullptr, &LayoutElement::SetGrow);
    type.Property("minWidth", &LayoutElement::MinWidth, &LayoutElement::SetMinWidth);
    type.Property("minHeight", &LayoutElement::MinHeight, &LayoutElement::SetMinHeight);
    type.Property("preferredWidth", &LayoutElement::PreferredWidth, &LayoutElement::SetPreferredWidth);
    type.Property("preferredHeight", &LayoutElement::PreferredHeight, &LayoutElement::SetPreferredHeight);
    type.Property("flexibleWidth", &LayoutElement::FlexibleWidth, &LayoutElement::SetFlexibleWidth);
    type.Property("flexibleHeight", &LayoutElement::FlexibleHeight, &LayoutElement::SetFlexibleHeight);
    type.Property("ignoreLayout", &LayoutElement::IgnoresLayout, &LayoutElement::SetIgnoresLayout);
}

void LayoutElement::SetGrow(float share) {
    SetFlexibleWidth(share);
    SetFlexibleHeight(share);
}

void LayoutElement::SetIgnoresLayout(bool ignores) {
    _ignoresLayout = ignores;
    // Marks the parent and not this node: once the node ignores the layout, `IsArranged` is false
    // for it, and a mark from here would stop short of the group that has to close the gap.
    if (const Ref<Node> parent = GetNode().Parent()) {
        Layout::MarkDirty(*parent);
    }
}

void LayoutElement::OnEnable() {
    MarkLayoutDirty();
}

void LayoutElement::OnDisable() {
    MarkLayoutDirty();
}

void LayoutElement::Change(float& setting, float value) {
    // Setting the same value again costs no rebuild, which matters to callers that set it in every
    // frame.
    if (setting != value) {
        setting = value;
        MarkLayoutDirty();
    }
}

void LayoutElement::SetLength(RectAxis axis, float length) {
    GetRectTransform().AuthorLength(axis, length);
    MarkLayoutDirty();
}

} // namespace engine
