#pragma once

#include "game/features/minigames/pirates/ui/MapWidgetUIModel.h"
#include "game/ui/widgets/base/BaseWidget.h"
#include "game/ui/widgets/pools/WidgetPool.h"

namespace game {

class NodeWidget;

/// A level and the dotted way to the next.
class NodePathWidget : public BaseWidgetOf<INodePathWidgetUIModel> {
public:
    static void Describe(Type<NodePathWidget>& type);

    NodeWidget& GetNodeWidget() const;
    /// From this level to the next.
    const List<Ref<Node>>& WayPoints() const;
    void ShowWay(bool isShown);

protected:
    void RefreshInternal() override;

private:
    Ref<NodeWidget> _nodeWidget;
    Ref<Node> _way;
    List<Ref<Node>> _wayPoints;
};

/// A piece of the map: a low level and a high one.
class NodePathConnectionWidget : public BaseWidgetOf<INodePathConnectionWidgetUIModel> {
public:
    static void Describe(Type<NodePathConnectionWidget>& type);

    NodePathWidget& NodePathLeft() const;
    NodePathWidget& NodePathRight() const;

protected:
    void RefreshInternal() override;

private:
    Ref<NodePathWidget> _nodePathLeft;
    Ref<NodePathWidget> _nodePathRight;
};

/// The route across the map.
class NodePathConnectionWidgetPool : public WidgetPool<NodePathConnectionWidget, INodePathConnectionWidgetUIModel> {
public:
    /// A level without a node is logged, and gives nothing.
    Ref<NodePathWidget> GetNodePath(int level) const;
    /// The places that the marker walks through, in the route's own space.
    List<Vec3> GetRouteWaypointsAnchorPositions(int fromLevel, int toLevel) const;
};

} // namespace game
