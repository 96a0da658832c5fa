#include "game/features/rotating_events/ui/hub/QuestRotatingEventHubQuestsSubmenu.h"

#include "engine/ui/graphics/Label.h"
#include "game/features/rotating_events/RotatingEventConstants.h"
#include "game/features/rotating_events/ui/hub/QuestRotatingEventQuestWidgetUIModel.h"
#include "game/hud/HudParts.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

REGISTER(QuestRotatingEventHubQuestsSubmenuUIModel);

Ref<IQuestRotatingEventPrizesProgressBarModel> QuestRotatingEventHubQuestsSubmenuUIModel::ProgressBarModel() const {
    return _diContainer->Create<QuestRotatingEventPrizesProgressBarUIModel>();
}

Ref<IQuestSetRewardWidgetUIModel> QuestRotatingEventHubQuestsSubmenuUIModel::QuestSetRewardModel() const {
    return _diContainer->Create<QuestSetRewardWidgetUIModel>();
}

Ref<ITierQuestsWidgetUIModel> QuestRotatingEventHubQuestsSubmenuUIModel::FreeTierQuestsModel() const {
    return _diContainer->Create<QuestRotatingEventTierQuestsWidgetUIModel>(RotatingEventConstants::FREE_TIER);
}

Ref<ITierQuestsWidgetUIModel> QuestRotatingEventHubQuestsSubmenuUIModel::PremiumTierQuestsModel() const {
    return _diContainer->Create<QuestRotatingEventTierQuestsWidgetUIModel>(RotatingEventConstants::PREMIUM_TIER);
}

Ref<INewQuestsComingWidgetUIModel> QuestRotatingEventHubQuestsSubmenuUIModel::NewQuestsComingModel() const {
    return _diContainer->Create<RotatingEventNewQuestsComingWidgetUIModel>();
}

DESCRIBE(QuestRotatingEventHubQuestsSubmenu) {
    INJECT(_menuService);
    FIELDS(_levelLabel);
    PARTS(_progressBarWidget, _questSetRewardWidget, _scrollerController);
}

void QuestRotatingEventHubQuestsSubmenu::InitializeInternal() {
    SubMenuView::InitializeInternal();
    _questSetRewardWidget->SetListener(this);
    _scrollerController->SetListeners(this);
}

void QuestRotatingEventHubQuestsSubmenu::RefreshInternal() {
    _levelLabel->SetText(NumberUtils::ToReadableLevel(_model->Level(), 1));
    ShowModel(*_progressBarWidget, _model->ProgressBarModel());
    ShowModel(*_questSetRewardWidget, _model->QuestSetRewardModel());
    _scrollerController->SetData(_model->FreeTierQuestsModel()->Quests(), _model->PremiumTierQuestsModel()->Quests(),
                                 _model->NewQuestsComingModel());
}

} // namespace game
