#include "game/features/rotating_events/ui/QuestRotatingRewardRowWidget.h"

#include "engine/ui/RectTransform.h"
#include "game/hud/HudParts.h"

namespace game {

DESCRIBE(QuestRotatingRewardState) {
    FIELDS(_state);
}

void QuestRotatingRewardState::Refresh() {
    if (_state != eQuestRotatingRewardState::NONE) {
        ShowReward(*_model);
    }
}

REGISTER(QuestRotatingRewardSlotWidget);

DESCRIBE(QuestRotatingRewardRowWidget) {
    PARTS(_rewardRegular, _rewardPremium);
    OPTIONAL_FIELDS(_goalMarker);
}

Ref<RectTransform> QuestRotatingRewardRowWidget::RectTransf() const {
    return GetComponent<RectTransform>();
}

Ref<RectTransform> QuestRotatingRewardRowWidget::GoalMarker() const {
    return _goalMarker ? _goalMarker : RectTransf();
}

void QuestRotatingRewardRowWidget::SetListenerInternal(const Ref<IQuestRotatingRewardWidgetEventsListener>& listener) {
    _rewardRegular->SetListener(listener);
    _rewardPremium->SetListener(listener);
}

void QuestRotatingRewardRowWidget::RefreshInternal() {
    ShowModel(*_rewardRegular, _model->RewardRegular());
    ShowModel(*_rewardPremium, _model->RewardPremium());
}

REGISTER(QuestRotatingRewardRowWidgetsPool);

} // namespace game
