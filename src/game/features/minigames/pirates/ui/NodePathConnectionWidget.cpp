/*
 * Lays out the map's route as pooled pairs of levels and turns a walk between two levels into a
 * list of positions. A refresh hands the pair's model down to its left and right halves, and each
 * half hands its own on to its node widget. The pool finds a level by searching the models its
 * widgets hold, so a lookup can succeed only after those models have been shown.
 */
#include "game/features/minigames/pirates/ui/NodePathConnectionWidget.h"

#include "game/base/kernel/diagnostics/Debug.h"
#include "game/features/minigames/pirates/ui/NodeWidget.h"

namespace game {

DESCRIBE(NodePathWidget) {
    FIELDS(_way, _wayPoints);
    PARTS(_nodeWidget);
}

NodeWidget& NodePathWidget::GetNodeWidget() const {
    return *_nodeWidget;
}

const List<Ref<Node>>& NodePathWidget::WayPoints() const {
    return _wayPoints;
}

void NodePathWidget::ShowWay(bool isShown) {
    _way->SetActive(isShown);
}

void NodePathWidget::RefreshInternal() {
    ShowModel(*_nodeWidget, _model->NodeModel());
}

DESCRIBE(NodePathConnectionWidget) {
    PARTS(_nodePathLeft, _nodePathRight);
}

NodePathWidget& NodePathConnectionWidget::NodePathLeft() const {
    return *_nodePathLeft;
}

NodePathWidget& NodePathConnectionWidget::NodePathRight() const {
    return *_nodePathRight;
}

void NodePathConnectionWidget::RefreshInternal() {
    ShowModel(*_nodePathLeft, _model->LeftNodePathModel());
    _nodePathRight->GetNode().SetActive(_model->HasConnection());
    ShowModel(*_nodePathRight, _model->RightNodePathModel());
}

REGISTER(NodePathConnectionWidgetPool);

Ref<NodePathWidget> NodePathConnectionWidgetPool::GetNodePath(int level) const {
    for (const Ref<NodePathConnectionWidget>& pair : Widgets()) {
        for (NodePathWidget* path : {&pair->NodePathLeft(), &pair->NodePathRight()}) {
            // A path that has not been given a model yet is passed over.
            if (path->Model() && path->Model()->NodeModel()->Level() == level) {
                return path;
            }
        }
    }
    Debug::LogErrorFormat("Could not find Node for level: {}", level);
    return nullptr;
}

List<Vec3> NodePathConnectionWidgetPool::GetRouteWaypointsAnchorPositions(int fromLevel, int toLevel) const {
    List<Vec3> positions;
    // Each path leads from its own level to the next, so the upper level's path is left out: from
    // 2 to 5 this takes the paths of 2, 3 and 4. Equal levels give an empty list.
    for (int level = std::min(fromLevel, toLevel); level < std::max(fromLevel, toLevel); ++level) {
        if (const Ref<NodePathWidget> path = GetNodePath(level)) {
            positions.AddRange(path->WayPoints().Select(
                [this](const Ref<Node>& point) { return GetNode().InverseTransformPoint(point->Position()); }));
        }
    }
    // The points were gathered going up, so a walk down, such as 5 to 2, needs them the other way
    // round.
    if (fromLevel > toLevel) {
        positions.Reverse();
    }
    return positions;
}

} // namespace game
