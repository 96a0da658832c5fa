#pragma once

#include "engine/tween/Tween.h"
#include "game/features/minigames/pirates/ui/MapWidgetUIModel.h"
#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class RectTransform;
}

namespace game {

class NodePathConnectionWidgetPool;

/// The treasure map. When the level changes, the marker walks to it while the route scrolls to keep it in the middle.
class MapWidget : public BaseWidgetOf<IMapWidgetUIModel> {
public:
    static void Describe(Type<MapWidget>& type);

protected:
    void DisposeInternal() override;
    void RefreshInternal() override;

private:
    void RefreshPath();
    void HideWayBeyondTheEnd();
    void CenterNode();
    void PlayLevelTransition();
    void WalkMarker(const List<Vec3>& way, float share);
    Ref<Node> FindCurrentNode() const;
    RectTransform& RouteRect() const;
    Vec2 RoutePositionFor(const Node& centered) const;

    Ref<NodePathConnectionWidgetPool> _pool;
    Ref<Node> youAreHerePoint; ///< Below the route.
    float _levelTransitionTime = 1;
    Sequence _transition;
    int _previousMapLevel = 0;
};

} // namespace game
