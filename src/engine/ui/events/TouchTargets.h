#pragma once

#include "engine/ui/Graphic.h"

namespace engine {

/// The graphics that can catch touches at this moment, gathered once so that many points can be tried.
class TouchTargets {
public:
    struct Filter {
        const Node* node;
        const IRaycastFilter* filter;
    };

    struct Target {
        Node* node;
        Rect area;         ///< In the node's space.
        Rect screenBounds; ///< No touch outside these reaches it.
        List<Filter> filters;

        bool Catches(Vec2 screenPoint) const;
    };

    /// It points at live nodes, so it must not be kept beyond the frame.
    TouchTargets();

    const List<Target>& FrontToBack() const { return _targets; }
    Ref<Node> Frontmost(Vec2 screenPoint) const;

private:
    void Gather(Node& node, List<Filter> filters, Rect clip);

    List<Target> _targets;
};

} // namespace engine
