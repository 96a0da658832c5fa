/*
 * Answers the prizes page from the running event. The level comes from the UI service, while the
 * other getters create a model through the container on every call, so a caller that needs the
 * same object again must keep it. The two tiers differ only in the tier id handed down. Prizes
 * joins a tier's rewards with the event's goals to make the models of the tiles.
 */
#include "game/features/rotating_events/ui/hub/QuestRotatingEventHubPrizesSubmenuUIModel.h"

#include "game/features/prizes/ui/PassTicketWidgetUIModel.h"
#include "game/features/rotating_events/RotatingEventConstants.h"
#include "game/features/rotating_events/ui/RotatingEventMilestonesProgressBarUIModel.h"
#include "game/features/rotating_events/ui/hub/QuestRotatingEventPrizesProgressBarWidget.h"
#include "game/features/rotating_events/ui/hub/RotatingEventPassTicketData.h"
#include "game/features/rotating_events/ui/hub/RotatingEventPrizeGoalData.h"
#include "game/ui/widgets/bars/MilestonesProgressBarWidget.h"

namespace game {

REGISTER(QuestRotatingEventHubPrizesSubmenuUIModel);

int QuestRotatingEventHubPrizesSubmenuUIModel::Level() const {
    return _uiService->GetRewardsProgressLevel();
}

Ref<IQuestRotatingEventPrizesProgressBarModel> QuestRotatingEventHubPrizesSubmenuUIModel::ProgressBarModel() const {
    return _diContainer->Create<QuestRotatingEventPrizesProgressBarUIModel>();
}

Ref<IMilestonesProgressBarUIModel> QuestRotatingEventHubPrizesSubmenuUIModel::MilestonesProgressBarModel() const {
    return _diContainer->Create<QuestRotatingEventMilestonesProgressBarUIModel>();
}

Ref<IPassTicketWidgetUIModel> QuestRotatingEventHubPrizesSubmenuUIModel::FreePassTicketModel() const {
    return TicketOf(RotatingEventConstants::FREE_TIER);
}

Ref<IPassTicketWidgetUIModel> QuestRotatingEventHubPrizesSubmenuUIModel::PremiumPassTicketModel() const {
    return TicketOf(RotatingEventConstants::PREMIUM_TIER);
}

Ref<ITierPrizesWidgetUIModel> QuestRotatingEventHubPrizesSubmenuUIModel::FreeTierPrizesModel() const {
    return _diContainer->Create<QuestRotatingEventTierPrizesWidgetUIModel>(RotatingEventConstants::FREE_TIER);
}

Ref<ITierPrizesWidgetUIModel> QuestRotatingEventHubPrizesSubmenuUIModel::PremiumTierPrizesModel() const {
    return _diContainer->Create<QuestRotatingEventTierPrizesWidgetUIModel>(RotatingEventConstants::PREMIUM_TIER);
}

// Wraps the tier id in ticket data first and builds the widget's model on that, so the two ticket
// getters differ by one constant.
Ref<IPassTicketWidgetUIModel> QuestRotatingEventHubPrizesSubmenuUIModel::TicketOf(const std::string& tierId) const {
    return _diContainer->Create<PassTicketWidgetUIModel>(_diContainer->Create<RotatingEventPassTicketData>(tierId));
}

REGISTER(QuestRotatingEventTierPrizesWidgetUIModel);

List<Ref<IPrizeGoalWidgetUIModel>> QuestRotatingEventTierPrizesWidgetUIModel::Prizes() const {
    // The goals belong to the event, not to a tier, so both tiers read this one list.
    const List<float>& goals = CurrentEvent().model->staticModel->rewardGoals;
    List<Ref<IPrizeGoalWidgetUIModel>> prizes;
    for (const auto& reward : CurrentEvent().Rewards->GetRewards(_tierId)) {
        // The number of prizes added so far is the index of the goal: the first reward takes
        // goals[0], the third goals[2]. The event must therefore have at least as many goals as
        // the tier has rewards.
        const auto data = _diContainer->Create<RotatingEventPrizeGoalData>(reward, ToInt(goals[prizes.Count()]));
        prizes.Add(_diContainer->Create<PrizeGoalWidgetUIModel>(data));
    }
    return prizes;
}

} // namespace game
