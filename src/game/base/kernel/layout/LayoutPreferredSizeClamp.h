#pragma once

#include "engine/ui/RectTransform.h"
#include "engine/ui/layout/Layout.h"
#include "game/Game.h"

namespace game {

/// Makes a panel as large as its content would like to be, up to a limit beyond which the content scrolls.
class LayoutPreferredSizeClamp : public RectComponent, public ILayoutElement {
public:
    static void Describe(Type<LayoutPreferredSizeClamp>& type);

    LayoutSizes Measure(RectAxis axis) override;
    int LayoutPriority() const override { return 10; }

    void ForceContentRebuild();

    /// The active children that take part in layout.
    static int GetActiveLayoutChildCount(const Node& source);

protected:
    void OnCreate() override;
    void OnEnable() override;

private:
    /// All of the content's children, and those that take part in layout.
    using ChildCounts = std::pair<int, int>;

    void OnLateUpdate() override;
    Ref<RectTransform> MeasuredContent();
    std::optional<ChildCounts> CountChildren();

    Weak<RectTransform> _measuredContent; ///< By default, the content of the scroll view on this node.
    bool _clampWidth = false;
    bool _clampHeight = true;
    float _maxWidth = 600;
    float _maxHeight = 400;
    bool _useMinWidth = false;
    bool _useMinHeight = false;
    float _minWidth = 0;
    float _minHeight = 0;
    std::optional<ChildCounts> _lastMeasuredCounts;
};

} // namespace game
