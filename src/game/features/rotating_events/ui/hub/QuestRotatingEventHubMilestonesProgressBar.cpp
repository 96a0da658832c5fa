#include "game/features/rotating_events/ui/hub/QuestRotatingEventHubMilestonesProgressBar.h"

#include "engine/ui/graphics/Label.h"
#include "game/ui/utils/NumberUtils.h"
#include "game/ui/utils/UIRectUtils.h"

namespace game {
namespace {
/// How far it reaches below the track, which can be dragged beyond its end.
constexpr float VeilOverhang = 1000;
} // namespace

REGISTER(QuestRotatingEventHubMilestoneWidgetPool);
REGISTER(QuestRotatingEventHubMilestonesProgressBar);

DESCRIBE(QuestRotatingEventHubMilestoneWidget) {
    FIELDS(_reachedPositionLabel, _notReachedPositionLabel, _reached, _notReached);
}

void QuestRotatingEventHubMilestoneWidget::SetNumber(int number) {
    _reachedPositionLabel->SetText(NumberUtils::ToReadableValue(number));
    _notReachedPositionLabel->SetText(NumberUtils::ToReadableValue(number));
}

void QuestRotatingEventHubMilestoneWidget::RefreshInternal() {
    _reached->SetActive(_model->IsReached());
    _notReached->SetActive(!_model->IsReached());
}

void QuestRotatingEventHubMilestonesProgressBar::RefreshInternal() {
    int number = 0;
    for (const auto& milestone : _milestonesPool->Widgets()) {
        milestone->SetNumber(++number);
    }
}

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
