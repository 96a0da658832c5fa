#include "game/features/rotating_events/ui/TrackVeil.h"

#include "engine/ui/RectTransform.h"
#include "game/ui/utils/UIRectUtils.h"

namespace game {
namespace {

/// How far it reaches below the track, which can be dragged beyond its end.
constexpr float VeilOverhang = 1000;

} // namespace

void PlaceVeil(RectTransform& veil, const Ref<RectTransform>& firstRowAhead) {
    veil.GetNode().SetActive(static_cast<bool>(firstRowAhead));
    if (firstRowAhead) {
        const RectTransform& track = *veil.GetNode().Parent()->GetComponent<RectTransform>();
        const float row = UIRectUtils::GetElementPosInViewport(*firstRowAhead, track, 0.5f, 1).y;
        veil.SetOffsetMax({0, row + UIRectUtils::SizeTopPivotSide(*firstRowAhead)});
        veil.SetOffsetMin({0, -VeilOverhang});
    }
}

} // namespace game
