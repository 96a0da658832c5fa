/*
 * Draws the route of levels and moves it as the run goes on. The first refresh fills the pool and
 * jumps to the current level; later ones update the widgets and, if the level has changed, start a
 * walk to it. Both ways end in CenterNode, which records the level shown, and the next walk starts
 * from there.
 */
#include "game/features/minigames/pirates/ui/MapWidget.h"

#include "engine/tween/Ease.h"
#include "engine/tween/Tweens.h"
#include "engine/ui/RectTransform.h"
#include "engine/ui/layout/Layout.h"
#include "game/base/kernel/collections/ArrayUtils.h"
#include "game/features/minigames/pirates/ui/NodePathConnectionWidget.h"
#include "game/features/minigames/pirates/ui/NodeWidget.h"

namespace game {

DESCRIBE(MapWidget) {
    FIELDS(youAreHerePoint, _levelTransitionTime);
    PARTS(_pool);
}

void MapWidget::DisposeInternal() {
    // Stops a running walk, so that it no longer moves the marker or calls CenterNode on a
    // disposed widget.
    _transition.Kill();
}

void MapWidget::RefreshInternal() {
    RefreshPath();
}

void MapWidget::RefreshPath() {
    if (_pool->Widgets().IsEmpty()) {
        _pool->ShowWidgets(_model->NodePathConnectionModels());
        HideWayBeyondTheEnd();
        // Showing the widgets may add siblings behind the marker, so it is put last again.
        youAreHerePoint->SetAsLastSibling();
        CenterNode();
    } else {
        _pool->RefreshWidgets();
        PlayLevelTransition();
    }
}

void MapWidget::HideWayBeyondTheEnd() {
    for (const Ref<NodePathConnectionWidget>& pair : _pool->Widgets()) {
        // The way after the left level needs a right level to lead to, and the way after the right
        // level needs a next pair. With 4 levels the way after level 4 is hidden, with 5 the one
        // after level 5.
        pair->NodePathLeft().ShowWay(pair->Model()->HasConnection());
        pair->NodePathRight().ShowWay(pair != _pool->Widgets().Last());
    }
}

void MapWidget::CenterNode() {
    if (const Ref<Node> node = FindCurrentNode()) {
        RouteRect().SetAnchoredPosition(RoutePositionFor(*node));
        youAreHerePoint->SetPosition(node->Position());
        // Set nowhere else, so it names the level at which the marker last came to rest.
        _previousMapLevel = _model->CurrentLevel();
    }
}

void MapWidget::PlayLevelTransition() {
    // A change of level during a walk starts no second one; when the walk ends, CenterNode jumps
    // to the level that is current by then.
    if (_previousMapLevel == _model->CurrentLevel() || _transition.IsActive()) {
        return;
    }
    const Ref<Node> node = FindCurrentNode();
    if (!node) {
        return;
    }
    const List<Vec3> way = _pool->GetRouteWaypointsAnchorPositions(_previousMapLevel, _model->CurrentLevel());
    _transition = NewSequence().Append(
        Tweens::AnchoredMove(RouteRect(), RoutePositionFor(*node), _levelTransitionTime).SetEase(Ease::Linear));
    // Joined to the scroll with the same time and linear ease, so marker and route start and
    // arrive together.
    _transition.Join(Tweens::To(
                         *youAreHerePoint, [] { return 0.0f; }, [this, way](float share) { WalkMarker(way, share); }, 1,
                         _levelTransitionTime)
                         .SetEase(Ease::Linear));
    _transition.SetLink(*this).OnComplete({this, &MapWidget::CenterNode});
}

void MapWidget::WalkMarker(const List<Vec3>& way, float share) {
    // Spreads the share over the gaps between points. With 5 points, share 0.625 gives 2.5,
    // halfway from point 2 to point 3. Share 1 gives 4: point 5 does not exist, but its weight is
    // 0, so the marker stands on point 4.
    const float along = share * static_cast<float>(way.Count() - 1);
    youAreHerePoint->SetLocalPosition(Lerp(ArrayUtils::SafeGet(way, FloorToInt(along)),
                                           ArrayUtils::SafeGet(way, FloorToInt(along) + 1), Repeat(along, 1)));
}

Ref<Node> MapWidget::FindCurrentNode() const {
    // Positions are read right after this, and without the rebuild, widgets that were just shown
    // might not be in their places yet.
    Layout::RebuildNow(_pool->GetNode());
    const Ref<NodePathWidget> path = _pool->GetNodePath(_model->CurrentLevel());
    return path ? &path->GetNodeWidget().GetNode() : nullptr;
}

RectTransform& MapWidget::RouteRect() const {
    return *_pool->GetComponent<RectTransform>();
}

Vec2 MapWidget::RoutePositionFor(const Node& centered) const {
    // Shifts the route against the node's offset from this widget's origin: a node 120 to the
    // right moves the route 120 to the left. The height stays as it is.
    return RouteRect().AnchoredPosition() - Vec2(GetNode().InverseTransformPoint(centered.Position()).x, 0);
}

} // namespace game
