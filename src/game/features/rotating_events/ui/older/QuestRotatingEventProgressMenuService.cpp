/*
 * Stands between the menu with its pages and the systems of the event. It makes a fresh model for
 * each request through the container, and sends claims and navigation to whichever system owns
 * them. Rewards go to the event controller's rewards, quests to the quests system, and navigation
 * to the event's UI service.
 */
#include "game/features/rotating_events/ui/older/QuestRotatingEventProgressMenuService.h"

#include "game/features/rotating_events/IRotatingEventsRewardsSubController.h"
#include "game/features/rotating_events/RotatingEventsService.h"
#include "game/features/rotating_events/quests/IRotatingEventQuestsSystem.h"
#include "game/features/rotating_events/ui/IQuestRelatedRotatingEventUIService.h"
#include "game/features/rotating_events/ui/older/QuestRotatingEventProgressMenuModel.h"
#include "game/features/rotating_events/ui/older/rewards/QuestRotatingEventRewardsSubmenu.h"
#include "game/features/rotating_events/ui/older/tasks/QuestRotatingEventTasksSubmenu.h"
#include "game/ui/UIServices.h"

namespace game {

DESCRIBE(QuestRotatingEventProgressMenuService) {
    INJECT(_diContainer, _rotatingEventUIService, _rotatingEventQuestsSystem, _rotatingEventsService);
}

Ref<IQuestRotatingEventProgressMenuModel> QuestRotatingEventProgressMenuService::GetMenuModel() const {
    // Created through the container rather than with New, so that the model's own injected fields
    // are filled.
    return _diContainer->Create<QuestRotatingEventProgressMenuModel>();
}

Ref<IQuestRotatingEventRewardsSubmenuModel> QuestRotatingEventProgressMenuService::GetSubmenuRewardsModel() const {
    return _diContainer->Create<QuestRotatingEventRewardsSubmenuModel>();
}

Ref<IQuestRotatingEventTasksSubmenuModel> QuestRotatingEventProgressMenuService::GetSubmenuTasksModel() const {
    return _diContainer->Create<QuestRotatingEventTasksSubmenuModel>();
}

void QuestRotatingEventProgressMenuService::ClaimReward(const std::string& rewardId) {
    // Fetched for each claim and not stored, so the claim goes to the event that runs now. There
    // has to be one at this point.
    IRotatingEventsRewardsSubController& rewards = *_rotatingEventsService->eventController()->Rewards;
    // Tested here so that the pages may pass on any click without knowing the reward's state.
    if (rewards.CanBeClaimed(rewardId)) {
        rewards.ClaimReward(rewardId);
    }
}

void QuestRotatingEventProgressMenuService::NavigateQuest(const std::string& questId) {
    // Goes through untested, unlike the two claims: the quest need not be finished to be navigated
    // to.
    _rotatingEventUIService->NavigateToQuest(questId);
}

void QuestRotatingEventProgressMenuService::ClaimQuest(const std::string& questId) {
    if (_rotatingEventQuestsSystem->CanBeClaimed(questId)) {
        _rotatingEventQuestsSystem->ClaimQuest(questId);
    }
}

BIND_UI_SERVICE(IQuestRotatingEventProgressMenuService, QuestRotatingEventProgressMenuService);

} // namespace game
