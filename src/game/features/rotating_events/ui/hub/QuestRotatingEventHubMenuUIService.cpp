/*
 * Carries out what the hub and its pages ask for, mostly by handing each request to the event's
 * rewards, the quests system or the UI system. Claims of a single prize or quest are first checked
 * against the system that owns them. The reward for a set of quests takes a longer path: its
 * prizes come back through OnSetClaimed, which refreshes the screens and then shows them. The
 * service keeps no state of its own beyond the injected services, so each call works on the event
 * as it is at that moment.
 */
#include "game/features/rotating_events/ui/hub/QuestRotatingEventHubMenuUIService.h"

#include "game/base/data/variables/TestABUtils.h"
#include "game/features/prizes/ui/IPrizeUIModel.h"
#include "game/features/rewards/ui/IRewardsUIService.h"
#include "game/features/rotating_events/IRotatingEventsRewardsSubController.h"
#include "game/features/rotating_events/RotatingEventsService.h"
#include "game/features/rotating_events/quests/IRotatingEventQuestGroupRewardService.h"
#include "game/features/rotating_events/quests/IRotatingEventQuestsSystem.h"
#include "game/features/rotating_events/ui/IQuestRelatedRotatingEventUIService.h"
#include "game/features/rotating_events/ui/hub/QuestRotatingEventHubMenu.h"
#include "game/features/rotating_events/ui/hub/QuestRotatingEventHubMenuUIModel.h"
#include "game/hud/MainMenu.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/UIServices.h"

namespace game {

DESCRIBE(QuestRotatingEventHubMenuUIService) {
    INJECT(_diContainer, _rotatingEventsService, _rotatingEventQuestsSystem, _rotatingEventUIService, _uiSystem,
           _questGroupRewardService, _rewardsUIService);
}

Ref<IQuestRotatingEventHubMenuUIModel> QuestRotatingEventHubMenuUIService::GetMenuUIModel() const {
    return _diContainer->Create<QuestRotatingEventHubMenuUIModel>();
}

Ref<IPrizeInfoPopupWidgetUIModel>
QuestRotatingEventHubMenuUIService::GetPrizeInfoModel(const Ref<IPrizeUIModel>& prize) const {
    return New<PrizeInfoPopupWidgetUIModel>(prize);
}

void QuestRotatingEventHubMenuUIService::ClaimPrize(const std::string& prizeId) {
    // The check makes a repeated or early tap harmless: a prize that cannot be claimed never
    // reaches ClaimReward.
    if (Rewards().CanBeClaimed(prizeId)) {
        Rewards().ClaimReward(prizeId);
    }
}

void QuestRotatingEventHubMenuUIService::PurchaseTier(const std::string& tierId) {
    // A test switch decides between the small offer and the full menu. The tier plays no part in
    // the choice.
    if (TestABUtils::CarnivalRevamp()) {
        _uiSystem->ShowQuestRotatingEventVipOfferMiniMenu();
    } else {
        _uiSystem->ShowQuestRotatingEventVipOfferMenu();
    }
}

void QuestRotatingEventHubMenuUIService::ClaimTierRewards(const std::string& tierId, const Action<>& onClaimSuccess,
                                                          const Action<>& onClaimFailed) {
    Rewards().ClaimTierRewards(tierId, onClaimSuccess, onClaimFailed);
}

void QuestRotatingEventHubMenuUIService::ClaimQuest(const std::string& questId) {
    // The same guard as for prizes, here asked of the quests system.
    if (_rotatingEventQuestsSystem->CanBeClaimed(questId)) {
        _rotatingEventQuestsSystem->ClaimQuest(questId);
    }
}

void QuestRotatingEventHubMenuUIService::ShowLegendaryRideInfo() {
    // The ride is looked up through the current event's token generator, so callers need not name
    // it.
    _rotatingEventUIService->ShowSpecialRideInfo(_rotatingEventUIService->GetCurrentEventTokenGeneratorId());
}

void QuestRotatingEventHubMenuUIService::ClaimQuestSetReward() {
    // Nothing is refreshed here, as the prizes are known only once OnSetClaimed is called with
    // them.
    _questGroupRewardService->ClaimQuestGroupReward({this, &QuestRotatingEventHubMenuUIService::OnSetClaimed});
}

void QuestRotatingEventHubMenuUIService::ShowLevelUpProgressMenu() {
    _uiSystem->ShowSkipRotatingEventLevelMenu();
}

void QuestRotatingEventHubMenuUIService::NavigateToQuest(const std::string& questId) {
    _rotatingEventUIService->NavigateToQuest(questId);
}

void QuestRotatingEventHubMenuUIService::ShowQuestRotatingEventInfoMenu() {
    _uiSystem->ShowQuestRotatingEventInfoMenu();
}

void QuestRotatingEventHubMenuUIService::ClaimAllQuest() {
    _rotatingEventQuestsSystem->ClaimAllQuest();
}

IRotatingEventsRewardsSubController& QuestRotatingEventHubMenuUIService::Rewards() const {
    // Looked up at each call and not stored, so a change of event controller is picked up. Both
    // the controller and its Rewards must be set when this is called.
    return *_rotatingEventsService->eventController()->Rewards;
}

void QuestRotatingEventHubMenuUIService::OnSetClaimed(const GachaPrizes& prizes) {
    // The player may have left the hub by now, so it is refreshed only if it is still visible. The
    // main menu's board is refreshed either way.
    if (const auto hub = _uiSystem->FindVisibleMenu<QuestRotatingEventHubMenu>()) {
        hub->Refresh();
    }
    _uiSystem->GetMainMenu().RefreshQuestRotatingEventBoard();
    // Comes last, so the screens already show the claimed state when the prizes appear.
    _rewardsUIService->ShowRewards(prizes);
}

// Ties the interface to this class, so that users such as the hub's menu depend on the interface
// alone.
BIND_UI_SERVICE(IQuestRotatingEventHubMenuUIService, QuestRotatingEventHubMenuUIService);

} // namespace game
