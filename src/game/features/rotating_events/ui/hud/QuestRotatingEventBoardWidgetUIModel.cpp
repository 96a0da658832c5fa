/*
 * Answers the board's questions from the event and quest services at the moment of asking, and
 * keeps no results between calls. The board's model has the container create a child model on each
 * call, and each child reads the services for itself. Two calls can therefore differ when a quest
 * or reward changes between them. The event controller is used without a check, so the time left
 * and the prize may be asked for just while an event exists.
 */
#include "game/features/rotating_events/ui/hud/QuestRotatingEventBoardWidgetUIModel.h"

#include "engine/render/sprites/Sprite.h"
#include "game/base/data/variables/TestABUtils.h"
#include "game/features/prizes/ui/IPrizeUIModel.h"
#include "game/features/prizes/ui/IPrizeUIService.h"
#include "game/features/rotating_events/RotatingEventBaseController.h"
#include "game/features/rotating_events/RotatingEventConstants.h"
#include "game/features/rotating_events/RotatingEventsService.h"
#include "game/features/rotating_events/quests/IRotatingEventQuestsSystem.h"
#include "game/features/rotating_events/ui/IQuestRelatedRotatingEventUIService.h"
#include "game/features/rotating_events/ui/hub/QuestRotatingEventPrizesProgressBarWidget.h"
#include "game/features/rotating_events/ui/hub/QuestRotatingEventQuestWidgetUIModel.h"
#include "game/features/rotating_events/ui/hub/QuestSetRewardWidget.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/ui/widgets/bars/ProgressBarUIModel.h"

namespace game {

DESCRIBE(EventQuestBoardWidgetUIModel) {
    INJECT(_diContainer, _questsSystem);
}

DESCRIBE(QuestSetPreviewWidgetUIModel) {
    INJECT(_diContainer, _eventUIService);
}

DESCRIBE(PrizeNavigationWidgetUIModel) {
    INJECT(_diContainer, _rotatingEventsService, _questsSystem, _eventUIService);
}

DESCRIBE(QuestRotatingEventBoardWidgetUIModel) {
    INJECT(_diContainer, _rotatingEventsService, _eventUIService);
}

DESCRIBE(QuestRotatingEventOfferWidgetUIModel) {
    INJECT(_eventUIService);
}

EventQuestBoardWidgetUIModel::eState EventQuestBoardWidgetUIModel::State() const {
    // Claimed quests count here as long as they are active, though Quests() leaves them out. The
    // state can thus be INPROGRESS while the list is empty.
    if (_questsSystem->Quests().Any([](const auto& quest) { return quest->Model()->IsActive(); })) {
        return eState::INPROGRESS;
    }
    // With no active quest, a wait of 1 or more means COOLDOWN, and 0 or less means that no
    // further quests are awaited.
    return TimeUntilNextQuests() < 1 ? eState::COMPLETED : eState::COOLDOWN;
}

List<Ref<IQuestWidgetUIModel>> EventQuestBoardWidgetUIModel::Quests() const {
    auto quests = _questsSystem->Quests().Where(
        [](const auto& quest) { return quest->Model()->IsActive() && !quest->Model()->IsClaimed(); });
    if (TestABUtils::CarnivalRevamp()) {
        // Sorting by the flag keeps free and premium quests in separate groups. Outside the test
        // the quests stay in the order the system gives.
        quests.SortBy([](const auto& quest) { return quest->Model()->IsPremium(); });
    }
    return quests.Select([this](const auto& quest) -> Ref<IQuestWidgetUIModel> {
        return _diContainer->Create<QuestRotatingEventQuestWidgetUIModel>(
            quest,
            quest->Model()->IsPremium() ? RotatingEventConstants::PREMIUM_TIER : RotatingEventConstants::FREE_TIER);
    });
}

int EventQuestBoardWidgetUIModel::TimeUntilNextQuests() const {
    return _questsSystem->TimeUntilNextQuests();
}

QuestSetPreviewWidgetUIModel::eState QuestSetPreviewWidgetUIModel::State() const {
    // PROGRESS is not returned from here. The preview widget enters that state by itself, for a
    // short while, when the set has grown.
    return QuestSetRewardModel()->CanClaim() ? eState::CLAIMABLE : eState::RIDE;
}

Ref<Sprite> QuestSetPreviewWidgetUIModel::RideIcon() const {
    return _eventUIService->GetEventRideSprite(_eventUIService->GetCurrentEventTokenGeneratorId());
}

Ref<IQuestSetRewardWidgetUIModel> QuestSetPreviewWidgetUIModel::QuestSetRewardModel() const {
    // Each call creates another model, so a caller that needs several values should keep the one
    // it got.
    return _diContainer->Create<QuestSetRewardWidgetUIModel>();
}

PrizeNavigationWidgetUIModel::eState PrizeNavigationWidgetUIModel::State() const {
    // Quests come before rewards: with 2 unclaimed quests and 1 unclaimed reward the state is
    // CLAIM_QUESTS, and it turns to CLAIMABLE when the quests are claimed.
    if (_eventUIService->UnclaimedQuestsAmount() > 0) {
        return eState::CLAIM_QUESTS;
    }
    return _rotatingEventsService->eventController()->Rewards->GetUnclaimedRewardIds().IsEmpty() ? eState::INPROGRESS
                                                                                                 : eState::CLAIMABLE;
}

Ref<IPrizeUIModel> PrizeNavigationWidgetUIModel::PrizeModel() const {
    const RotatingEventBaseController& event = *_rotatingEventsService->eventController();
    // Premium rewards go in front, and just for owners of the pass. With premium P1, P2 and free
    // F1, an owner gets P1, P2, F1 and others get F1 alone.
    List<std::string> rewards =
        _questsSystem->HasPremiumPass() ? event.model->staticModel->rewardsPremium : List<std::string>();
    rewards.AddRange(event.model->staticModel->rewards);
    const List<std::string> unclaimed = event.Rewards->GetUnclaimedRewardIds();
    // The empty check must stay first, as it keeps First() from running on an empty list. Just the
    // first unclaimed id is tested: if it is P1 and the player has no pass, the list lacks it and
    // the fallback F1 is shown.
    const bool showsUnclaimed = !unclaimed.IsEmpty() && rewards.Contains(unclaimed.First());
    // The fallback takes the first of the joined list, so the event must have at least one reward
    // that applies to the player.
    const auto reward = _diContainer->Resolve<MarketGameStaticModel>()->GetRotatingEventReward(
        showsUnclaimed ? unclaimed.First() : rewards.First());
    return _diContainer->Resolve<IPrizeUIService>()->GetPrizeUIModel(*reward);
}

int QuestRotatingEventBoardWidgetUIModel::TimeLeft() const {
    // Passed on as it is, even below zero; the board's tick does the clamping.
    return _rotatingEventsService->eventController()->timeToFinish();
}

std::string QuestRotatingEventBoardWidgetUIModel::RideName() const {
    // The name and the ride's icon are looked up by the same generator id, which keeps them about
    // the same ride.
    return _eventUIService->GetRideName(_eventUIService->GetCurrentEventTokenGeneratorId());
}

Ref<IProgressBarLabelModel> QuestRotatingEventBoardWidgetUIModel::ProgressBarModel() const {
    return _diContainer->Create<QuestRotatingEventPrizesProgressBarUIModel>();
}

Ref<IQuestSetPreviewWidgetUIModel> QuestRotatingEventBoardWidgetUIModel::QuestSetPreviewModel() const {
    return _diContainer->Create<QuestSetPreviewWidgetUIModel>();
}

Ref<IPrizeNavigationWidgetUIModel> QuestRotatingEventBoardWidgetUIModel::PrizeNavigationModel() const {
    return _diContainer->Create<PrizeNavigationWidgetUIModel>();
}

Ref<IEventQuestBoardWidgetUIModel> QuestRotatingEventBoardWidgetUIModel::EventQuestBoardModel() const {
    return _diContainer->Create<EventQuestBoardWidgetUIModel>();
}

Ref<Sprite> QuestRotatingEventOfferWidgetUIModel::EventIcon() const {
    return _eventUIService->GetEventRideSmallSprite(_eventUIService->GetCurrentEventTokenGeneratorId());
}

} // namespace game
