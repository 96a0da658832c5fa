/*
 * Supplies the quests page with the level and with models made on request. The level comes from
 * the same service call as on the prizes page, so the two pages agree. The other getters create
 * their models through the container and keep none, so each refresh of the page gets new ones.
 */
#include "game/features/rotating_events/ui/hub/QuestRotatingEventHubQuestsSubmenuUIModel.h"

#include "game/features/quests/ui/rows/IQuestWidgetUIModel.h"
#include "game/features/rotating_events/RotatingEventConstants.h"
#include "game/features/rotating_events/ui/hub/NewQuestsComingWidget.h"
#include "game/features/rotating_events/ui/hub/QuestRotatingEventPrizesProgressBarWidget.h"
#include "game/features/rotating_events/ui/hub/QuestRotatingEventQuestWidgetUIModel.h"
#include "game/features/rotating_events/ui/hub/QuestSetRewardWidget.h"

namespace game {

REGISTER(QuestRotatingEventHubQuestsSubmenuUIModel);

int QuestRotatingEventHubQuestsSubmenuUIModel::Level() const {
    return _uiService->GetRewardsProgressLevel();
}

// The same type of bar model as on the prizes page, so both bars follow the same rules.
Ref<IQuestRotatingEventPrizesProgressBarModel> QuestRotatingEventHubQuestsSubmenuUIModel::ProgressBarModel() const {
    return _diContainer->Create<QuestRotatingEventPrizesProgressBarUIModel>();
}

Ref<IQuestSetRewardWidgetUIModel> QuestRotatingEventHubQuestsSubmenuUIModel::QuestSetRewardModel() const {
    return _diContainer->Create<QuestSetRewardWidgetUIModel>();
}

// One class serves both tiers; the id passed in is all that tells them apart.
Ref<ITierQuestsWidgetUIModel> QuestRotatingEventHubQuestsSubmenuUIModel::FreeTierQuestsModel() const {
    return _diContainer->Create<QuestRotatingEventTierQuestsWidgetUIModel>(RotatingEventConstants::FREE_TIER);
}

Ref<ITierQuestsWidgetUIModel> QuestRotatingEventHubQuestsSubmenuUIModel::PremiumTierQuestsModel() const {
    return _diContainer->Create<QuestRotatingEventTierQuestsWidgetUIModel>(RotatingEventConstants::PREMIUM_TIER);
}

Ref<INewQuestsComingWidgetUIModel> QuestRotatingEventHubQuestsSubmenuUIModel::NewQuestsComingModel() const {
    return _diContainer->Create<RotatingEventNewQuestsComingWidgetUIModel>();
}

} // namespace game
