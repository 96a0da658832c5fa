/*
 * Fills a popup with the contents of one reward. The model fetches the widget models once, at
 * injection; a refresh of the popup passes them to the pool, whose widgets show icon and amount.
 */
#include "game/features/minigames/ui/MinigamesRewardInfoPopup.h"

#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/features/weekday_events/WeekdayEventStaticModel.h"
#include "game/features/weekday_events/ui/WeekdayEventUIService.h"

namespace game {

DESCRIBE(MinigamesRewardInfoPopupModel) {
    INJECT(_weekdayEventUIService);
}

MinigamesRewardInfoPopupModel::MinigamesRewardInfoPopupModel(Ref<IWeekdayEventRewardStaticModel> reward)
    : _reward(std::move(reward)) {}

// The reward is dereferenced here, so the constructor must have been given a real one.
void MinigamesRewardInfoPopupModel::OnInject() {
    _rewards = _weekdayEventUIService->GetRewardInfoModel(*_reward);
}

List<Ref<IRewardInfoWidgetModel>> MinigamesRewardInfoPopupModel::Rewards() const {
    return _rewards;
}

DESCRIBE(MinigamesRewardInfoWidget) {
    FIELDS(_icon, _amount);
}

void MinigamesRewardInfoWidget::RefreshInternal() {
    _icon->SetSprite(_model->MiniIcon());
    _amount->SetText(_model->Value());
}

REGISTER(MinigamesRewardInfoWidgetPool);

DESCRIBE(MinigamesRewardInfoPopup) {
    FIELDS(_hideOnInitialize);
    PARTS(_pool);
}

// The base is set up first, so that the hiding meets an initialized popup.
void MinigamesRewardInfoPopup::InitializeInternal() {
    InfoPopupWidget::InitializeInternal();
    if (_hideOnInitialize) {
        HideInstantly();
    }
}

void MinigamesRewardInfoPopup::RefreshInternal() {
    _pool->ShowWidgets(_model->Rewards());
}

} // namespace game
