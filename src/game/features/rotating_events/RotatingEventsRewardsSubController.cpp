/*
 * Works out which rewards of the event can be claimed, and carries a claim to the server and back.
 * Both public claim methods end in Claim, which raises _waitingServerResponse, sends one call and
 * comes back through OnClaimed or OnClaimFailed, each of which lowers the flag first. Prizes are
 * added locally only from the server's reply, then shown, announced on the bus and reported.
 * Initialize must run before rewards are queried or claimed, as it stores the event and the
 * progress they are judged by.
 */
#include "game/features/rotating_events/RotatingEventsRewardsSubController.h"

#include "game/base/data/user/UserModel.h"
#include "game/base/kernel/bus/IMessageBus.h"
#include "game/base/server/CallFactory.h"
#include "game/base/server/game_events/BiGameEventUseCases.h"
#include "game/features/figures/PremiumResearchesBackup.h"
#include "game/features/legendary_rides/tokens/ITokenEntitySystem.h"
#include "game/features/prestige/RotatingEventPrestigeConstants.h"
#include "game/features/rewards/spins/LocalGachaPrizeModelService.h"
#include "game/features/rotating_events/RotatingEventBaseController.h"
#include "game/features/rotating_events/RotatingEventCalls.h"
#include "game/features/rotating_events/RotatingEventConstants.h"
#include "game/features/rotating_events/RotatingEventEvents.h"
#include "game/features/rotating_events/RotatingEventPremiumPassService.h"
#include "game/features/rotating_events/props/FairySystem.h"
#include "game/features/rotating_events/ui/hub/QuestRotatingEventHubMenu.h"
#include "game/features/rotating_events/ui/older/QuestRotatingEventProgressMenu.h"
#include "game/features/tutorials/TutorialSystem.h"
#include "game/park/analytics/GemsProgressUseCases.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/progress_goals/IProgressGoalsExtraDataSystem.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/waiting/WaitingService.h"

namespace game {

DESCRIBE(RotatingEventsRewardsSubController) {
    INJECT(_userModel, _tutorialSystem, _callFactory, _waitingService, _uiSystem, _marketSystem, _messageBus,
           _premiumPassService, _progressGoalsExtraData, _gemsProgress, _localPrizes, _biGameEvents, _tokenEntitySystem,
           _researchesBackup, _fairySystem);
}

void RotatingEventsRewardsSubController::Initialize(const RotatingEventBaseController& controller) {
    _event = controller.model;
    _progress = controller.Progress;
}

List<Ref<RotatingEventRewardStaticModel>>
RotatingEventsRewardsSubController::GetRewards(const std::string& tierId) const {
    // Every id other than PREMIUM_TIER gives the free track, an unknown one included.
    return tierId == RotatingEventConstants::PREMIUM_TIER ? _event->rewardsPremium : _event->rewards;
}

// Searches only the track that IsRewardPremium picks. An unknown id gives an empty reference,
// which ClaimReward relies on to drop the claim.
Ref<RotatingEventRewardStaticModel>
RotatingEventsRewardsSubController::FindRewardStaticModel(const std::string& rewardId) const {
    const auto& track = IsRewardPremium(rewardId) ? _event->rewardsPremium : _event->rewards;
    return track.FindOrDefault([&](const auto& reward) { return reward->id == rewardId; });
}

bool RotatingEventsRewardsSubController::IsRewardPremium(const std::string& rewardId) const {
    // The static model's list of ids decides, so an id that is in neither track counts as free.
    return _event->staticModel->rewardsPremium.Contains(rewardId);
}

// The position in its own track is also the index of the reward's goal, so both tracks share one
// list of goals.
int RotatingEventsRewardsSubController::GetRewardIndex(const std::string& rewardId) const {
    const auto& track = IsRewardPremium(rewardId) ? _event->rewardsPremium : _event->rewards;
    return track.FindIndex([&](const auto& reward) { return reward->id == rewardId; });
}

bool RotatingEventsRewardsSubController::IsRewardClaimed(const std::string& rewardId) const {
    return IsRewardPremium(rewardId) ? _userModel->RotatingEventsClaimedPremiumRewards().Contains(rewardId)
                                     : _userModel->RotatingEventsClaimedRewards().Contains(rewardId);
}

bool RotatingEventsRewardsSubController::CanBeClaimed(const std::string& rewardId) const {
    const List<float>& goals = _event->staticModel->rewardGoals;
    const int index = GetRewardIndex(rewardId);
    // HasIndex covers an id that is not in its track and a track longer than the list of goals.
    // With goals of 10, 50 and 100 and a progress of 50, index 1 can be claimed and index 2
    // cannot, as reaching a goal exactly is enough.
    return IsOnOffer(rewardId) && goals.HasIndex(index) && _progress->CurrentProgress() >= goals[index];
}

// Leaves the progress out, so that GetUnclaimedRewardIds can combine it with points that are not
// credited yet. CanBeClaimed adds the check of the goal.
bool RotatingEventsRewardsSubController::IsOnOffer(const std::string& rewardId) const {
    return !IsRewardClaimed(rewardId) && (!IsRewardPremium(rewardId) || _premiumPassService->HasPremiumPass());
}

bool RotatingEventsRewardsSubController::IsWaitingToBeClaimed(const RotatingEventRewardStaticModel& reward) const {
    return !reward.IsNone() && CanBeClaimed(reward.id);
}

List<std::string> RotatingEventsRewardsSubController::GetUnclaimedRewardIds(double furtherPoints) const {
    List<std::string> ids;
    // The further points let the service count quest points that are still to be collected. The
    // result is used as an exclusive bound: 2 means that goals 0 and 1 are looked at.
    const int reached = _progress->GetGoalIndex(_progress->CurrentProgress() + furtherPoints);
    for (int goal = 0; goal < reached; ++goal) {
        for (const auto* track : {&_event->rewards, &_event->rewardsPremium}) {
            // The tracks may differ in length, so each is checked for the index on its own.
            if (track->HasIndex(goal) && !(*track)[goal]->IsNone() && IsOnOffer((*track)[goal]->id)) {
                ids.Add((*track)[goal]->id);
            }
        }
    }
    return ids;
}

int RotatingEventsRewardsSubController::UnclaimedRewardsForTier(const std::string& tierId) const {
    return GetRewards(tierId).CountIf([&](const auto& reward) { return IsWaitingToBeClaimed(*reward); });
}

std::optional<IRotatingEventsRewardsSubController::RewardAtGoal>
RotatingEventsRewardsSubController::TryGetUnclaimedFreeReward() const {
    // Nothing is offered while a claim is under way or something else has the player's attention,
    // so the reward does not cut in on a menu, a popup or a tutorial.
    const bool isPlayerBusy = _waitingServerResponse || _uiSystem->HasMenuVisible() || _uiSystem->HasPopupVisible() ||
                              _tutorialSystem->IsAnyTutorialRunning() || _tutorialSystem->ShouldStartAnyTutorial();
    if (isPlayerBusy || !_marketSystem->IsCurrentIslandEventIsland()) {
        return std::nullopt;
    }
    // The first match in track order wins. CanBeClaimed has already checked the list of goals for
    // the reward's index, which the lookup below depends on.
    const int index = _event->rewards.FindIndex([&](const auto& reward) { return CanBeClaimed(reward->id); });
    if (index < 0) {
        return std::nullopt;
    }
    return RewardAtGoal{_event->rewards[index], _event->staticModel->rewardGoals[index]};
}

void RotatingEventsRewardsSubController::ClaimReward(const std::string& rewardId, const Action<>& onSuccess,
                                                     const Action<>& onError) {
    if (FindRewardStaticModel(rewardId)) {
        Claim({rewardId}, onSuccess, onError);
    }
}

void RotatingEventsRewardsSubController::ClaimTierRewards(const std::string& tierId, const Action<>& onSuccess,
                                                          const Action<>& onError) {
    // The whole tier goes out in one call. When nothing can be claimed the list is empty, and
    // Claim returns without running either callback.
    const auto claimable = GetRewards(tierId).Where([&](const auto& reward) { return CanBeClaimed(reward->id); });
    Claim(claimable.Select([](const auto& reward) { return reward->id; }), onSuccess, onError);
}

/// The rewards are all of one track.
void RotatingEventsRewardsSubController::Claim(const List<std::string>& rewardIds, const Action<>& onSuccess,
                                               const Action<>& onError) {
    // A claim made during another one is dropped, not queued, and neither callback runs. The check
    // for an empty list also makes First() below valid.
    if (_waitingServerResponse || rewardIds.IsEmpty()) {
        return;
    }
    _waitingServerResponse = true;
    // Both have to come before the call, because the reply changes what the player owns and the
    // earlier values would be gone.
    _researchesBackup->TakeSnapshot();
    _tokenEntitySystem->CacheTokenEntityValues();

    Ref<CallUnlockRotatingEventReward> call;
    // The first id stands for the whole list, which is why a list must not mix the tracks.
    if (IsRewardPremium(rewardIds.First())) {
        call = _callFactory->Create<CallUnlockRotatingEventPremiumReward>();
    } else {
        call = _callFactory->Create<CallUnlockRotatingEventFreeReward>();
    }
    call->SetEventID(_userModel->rotating_event_id);
    call->SetRewardIds(rewardIds);

    // The ids and the callback are captured by value, since the reply may come after this method
    // has returned. The caller's callback runs last, when the flag is down, so it can start
    // another claim.
    const auto onGranted = [this, rewardIds, onSuccess](CallBase& reply) {
        OnClaimed(rewardIds, reply.As<CallUnlockRotatingEventReward>().prizes);
        onSuccess();
    };
    const auto onRefused = [this, onError] {
        OnClaimFailed();
        onError();
    };
    _waitingService->Call(call, {this, onGranted}, {this, onRefused});
}

void RotatingEventsRewardsSubController::OnClaimed(const List<std::string>& rewardIds, const GachaPrizes& prizes) {
    _waitingServerResponse = false;
    // A single claim is recorded under its own id, several under one fixed text.
    const std::string claimed = rewardIds.Count() == 1 ? rewardIds.First() : "multiple-rewards";
    // The prizes are added before Present, so that the menus refreshed there find them in place.
    _localPrizes->AddLocalPrizes(prizes, {RotatingEventConstants::REWARD_CONTEXT, _event->staticModel->id, claimed});
    _gemsProgress->CheckGemsEarnInGacha(prizes, {RotatingEventConstants::REWARD_CONTEXT});

    Present(rewardIds, prizes);
    // Sent once for each claim with the first id, while Report runs for every id.
    _messageBus->Notify(RotatingEventRewardClaimedEvent{rewardIds.First()});
    for (const std::string& rewardId : rewardIds) {
        Report(rewardId);
    }
}

// No prize has been added by then, so there is nothing to take back.
void RotatingEventsRewardsSubController::OnClaimFailed() {
    _waitingServerResponse = false;
    _uiSystem->Popups->ShowErrorPopup();
}

void RotatingEventsRewardsSubController::Present(const List<std::string>& rewardIds, const GachaPrizes& prizes) {
    if (rewardIds.Count() == 1) {
        // The id was looked up before the claim was sent: ClaimReward tests it, and
        // ClaimTierRewards takes its ids from the track itself.
        const RotatingEventRewardStaticModel& reward = *FindRewardStaticModel(rewardIds.First());
        _localPrizes->ShowPrize(reward.type, reward.internalId, reward.amount, prizes);
    } else {
        _localPrizes->ShowPrizes(prizes);
    }

    // The player may have closed either menu while waiting, so each is refreshed only if it is
    // still visible.
    if (const auto menu = _uiSystem->FindVisibleMenu<QuestRotatingEventProgressMenu>()) {
        menu->RefreshCurrentSubMenu();
    }
    if (const auto hub = _uiSystem->FindVisibleMenu<QuestRotatingEventHubMenu>()) {
        hub->Refresh();
    }
    _fairySystem->RefreshActiveFairies();
}

void RotatingEventsRewardsSubController::Report(const std::string& rewardId) {
    const char* objective = IsRewardPremium(rewardId) ? RotatingEventPrestigeConstants::PRICE_PREMIUM_UNIQUE_OBJECTIVE
                                                      : RotatingEventPrestigeConstants::PRICE_FREE_UNIQUE_OBJECTIVE;
    // The index counts from 0, so the third reward of a track is reported as 2.
    _biGameEvents->EnqueueUniqueObjectiveEvent(objective, {static_cast<double>(GetRewardIndex(rewardId))});
    _progressGoalsExtraData->SetEventRewardPlaytime(rewardId);
}

void RotatingEventsRewardsSubController::SendGemsAnalytics(const std::string& itemId, int amount) {
    _gemsProgress->ReportGain(eGainHardCoinSource::EVENT_REWARD, itemId, amount);
}

} // namespace game
