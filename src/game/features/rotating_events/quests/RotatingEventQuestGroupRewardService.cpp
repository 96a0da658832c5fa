/*
 * Pays a spin for each full set of claimed quests, working from two counters in the market's
 * statistics: quests claimed and sets claimed. The group model gives the size of a set, whole sets
 * are the quests divided by that size, and what has been paid is subtracted. ClaimQuestGroupReward
 * launches one spin at a time and raises the second counter when the prizes arrive.
 * ResetStatistics carries unpaid sets over to the next event.
 */
#include "game/features/rotating_events/quests/RotatingEventQuestGroupRewardService.h"

#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/server/GachaPrizesModel.h"
#include "game/features/rewards/spins/GalvoraSpinsAdapter.h"
#include "game/features/rotating_events/RotatingEventsService.h"
#include "game/features/rotating_events/quests/RotatingEventQuestStaticModel.h"
#include "game/features/rotating_events/quests/RotatingEventQuestsGroupStaticModel.h"
#include "game/features/rotating_events/quests/RotatingEventQuestsStaticModelRepository.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/model/MarketModel.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/waiting/WaitingService.h"

namespace game {
namespace {

constexpr const char* ClaimedQuests = "EVENT_QUEST_CLAIMED";
constexpr const char* ClaimedSets = "EVENT_QUEST_GROUP_REWARD_CLAIMED";

} // namespace

DESCRIBE(RotatingEventQuestGroupRewardService) {
    INJECT(_rotatingEventsService, _repository, _marketSystem, _spinSystem, _waitingService, _popups);
}

// The group's id hangs on the current event, so outside a quest event there is nothing to look up
// and the goal falls to 0.
Ref<IRotatingEventQuestsGroupStaticModel> RotatingEventQuestGroupRewardService::GroupModel() const {
    if (!_rotatingEventsService->IsQuestEvent()) {
        return nullptr;
    }
    return _repository->GetGroupStaticModel(
        _rotatingEventsService->eventController()->model->staticModel->questsGroupId);
}

int RotatingEventQuestGroupRewardService::TotalEventQuestsClaimed() const {
    // Rounded before the conversion, so that a stored 2.9999 counts as 3.
    return ToInt(Round(_marketSystem->GetStatistic(ClaimedQuests)));
}

int RotatingEventQuestGroupRewardService::QuestGroupRewardsClaimed() const {
    return ToInt(Round(_marketSystem->GetStatistic(ClaimedSets)));
}

int RotatingEventQuestGroupRewardService::QuestGroupRewardGoal() const {
    const Ref<IRotatingEventQuestsGroupStaticModel> group = GroupModel();
    return group ? group->QuestGroupRewardGoal() : 0;
}

int RotatingEventQuestGroupRewardService::QuestGroupRewardProgress() const {
    const int goal = QuestGroupRewardGoal();
    // Without a goal there is no set to fill, and the remainder below would divide by 0.
    if (goal <= 0) {
        return TotalEventQuestsClaimed();
    }
    // A full set shows as full until it is claimed. With a goal of 5, 12 quests and 1 set claimed,
    // this gives 5; once the second set is claimed it gives 12 % 5 = 2.
    return CanClaimQuestGroupReward() ? goal : TotalEventQuestsClaimed() % goal;
}

int RotatingEventQuestGroupRewardService::GroupsToClaim() const {
    const int goal = QuestGroupRewardGoal();
    // With a goal of 5, 12 quests and 1 set claimed, 12 / 5 - 1 leaves 1 set. Without a goal the
    // result is 0 or below, which counts as nothing to claim.
    return (goal > 0 ? TotalEventQuestsClaimed() / goal : 0) - QuestGroupRewardsClaimed();
}

void RotatingEventQuestGroupRewardService::ClaimQuestGroupReward(const Action<const Prizes&>& onSucceed,
                                                                 const Action<int>& onFailed) {
    // Neither callback runs in this case. Checking for a wait keeps a second tap from launching
    // another spin before the first is counted.
    if (!CanClaimQuestGroupReward() || WaitingService::IsWaiting()) {
        return;
    }
    const auto onRefused = [this, onFailed](int errorCode) {
        Debug::Log("Error claiming event quest group reward");
        _popups->ShowErrorPopup();
        onFailed(errorCode);
    };
    const auto spin = [this, onSucceed, onRefused](const Waiting& waiting) {
        // Counted with the reply, and not once the popup has gone, so that leaving in between pays no second time.
        const auto onSpun = [this, next = waiting.Then<const Prizes&>(onSucceed)](const Prizes& prizes) {
            // GroupsToClaim has already dropped by one when onSucceed runs.
            _marketSystem->AddToStatistic(ClaimedSets, 1, /*ignoreEvent=*/true);
            next(prizes);
        };
        _spinSystem->LaunchSpin(GroupModel()->QuestGroupRewardSpin(), {this, onSpun},
                                waiting.Then<int>({this, onRefused}));
    };
    _waitingService->While({this, spin});
}

/// The next event must start from nothing but the sets that are still to be claimed, on whichever island the player is
/// when this one ends.
void RotatingEventQuestGroupRewardService::ResetStatistics() {
    // The quests go first, because GroupsToClaim still needs the old count of sets. With a goal of
    // 5, 12 quests and 1 set claimed, 1 * 5 is kept and the 2 spare quests are dropped. The group
    // must still be found at this point: a goal of 0 would write 0 and lose the unpaid sets.
    _marketSystem->Model()->statistics.Set(ClaimedQuests, GroupsToClaim() * QuestGroupRewardGoal());
    _marketSystem->Model()->statistics.Set(ClaimedSets, 0);
}

} // namespace game
