/*
 * Keeps the state of the VIP campaign: a finish time that videos push forward, a count of videos
 * towards a prize, and a list of rewards with claimed flags. The clock, the durations and the
 * prize's limits are asked of _park at each call, so time left is worked out from the finish time
 * and not counted down. Initialize builds the rewards from the repository and has to run before
 * LoadPersistentData, which sets flags on the models it finds in the list. A claim passes through
 * _rewardsOnTheirWay until the claim service answers, and that list keeps the same reward from
 * being picked twice.
 */
#include "game/features/offers/vip_campaign/VipCampaignService.h"

#include "game/features/offers/vip_campaign/VipCampaignEventsEmitter.h"
#include "game/features/offers/vip_campaign/VipCampaignExternalDataService.h"
#include "game/features/offers/vip_campaign/VipCampaignRewardModel.h"
#include "game/features/offers/vip_campaign/VipCampaignRewardsClaimService.h"
#include "game/features/offers/vip_campaign/VipCampaignStaticModelsRepository.h"

namespace game {

DESCRIBE(VipCampaignPersistentModel) {
    FIELDS(finishVideoPowerUpTimestamp, videoPowerUpTurns, videosWatchedForVipCampaign, rewardsClaimed);
}

DESCRIBE(VipCampaignService) {
    INJECT(_container, _eventsEmitter, _park, _claimService, _repository);
}

void VipCampaignService::Initialize() {
    _rewards = _repository->GetRewardsStaticModels().Select([this](const auto& record) -> Ref<IVipCampaignRewardModel> {
        return _container->Create<VipCampaignRewardModel>(record);
    });
}

void VipCampaignService::Dispose() {
    _rewards.Clear();
    _rewardsOnTheirWay.Clear();
}

Ref<VipCampaignPersistentModel> VipCampaignService::GeneratePersistentData() {
    const auto record = New<VipCampaignPersistentModel>();
    record->finishVideoPowerUpTimestamp = _finishTimestamp;
    record->videoPowerUpTurns = _powerUpTimes.Turns();
    record->videosWatchedForVipCampaign = _videosWatched;
    for (const Ref<IVipCampaignRewardModel>& reward : _rewards) {
        // A reward still waiting for its answer is written as unclaimed, because the flag is set
        // when the grant succeeds.
        record->rewardsClaimed.Set(reward->StaticModel().Id(), reward->IsClaimed);
    }
    return record;
}

void VipCampaignService::LoadPersistentData(const Ref<VipCampaignPersistentModel>& record) {
    if (!record) {
        return;
    }
    _finishTimestamp = record->finishVideoPowerUpTimestamp;
    // Earlier saves do not say since when it has run.
    _powerUpTimes = BoostTimes(record->videoPowerUpTurns.value_or(List<int>{0, _finishTimestamp}));
    _videosWatched = record->videosWatchedForVipCampaign;
    for (const Ref<IVipCampaignRewardModel>& reward : _rewards) {
        // A reward the save does not know keeps its present flag, and a saved id with no model in
        // the list is passed over.
        reward->IsClaimed = record->rewardsClaimed.GetOr(reward->StaticModel().Id(), reward->IsClaimed);
    }
}

bool VipCampaignService::IsVipCampaignActive() const {
    return GetVideoPowerUpTimeLeft() > 0;
}

int VipCampaignService::FinishVideoPowerUpTimestamp() const {
    return _finishTimestamp;
}

int VipCampaignService::GetVideoPowerUpTimeLeft() const {
    return std::max(_finishTimestamp - _park->CurrentTimestamp(), 0);
}

float VipCampaignService::GetVideoPowerUpMultiplier() const {
    return _park->GetVideoPowerUpMultiplier();
}

int VipCampaignService::GetVideoPowerUpDuration() const {
    return _park->GetVideoPowerUpDuration();
}

int VipCampaignService::GetMaxVideoPowerUpDuration() const {
    return _park->GetMaxVideoPowerUpDuration();
}

bool VipCampaignService::WouldVideoHelp() const {
    const int room = GetMaxVideoPowerUpDuration() - GetVideoPowerUpTimeLeft();
    // A video counts towards the prize while the prize is unlocked and the count is still below
    // the maximum.
    const bool earnsPrize = !IsVideoPrizeLocked() && !VideoPrizeToCollect();
    // Half a video's time is enough room. With videos of 7200 seconds and a cap of 86400, 82800
    // seconds left give a room of 3600, which just passes; at 82801 the prize or an unclaimed
    // reward has to decide.
    return room >= GetVideoPowerUpDuration() / 2 || earnsPrize || UnclaimedRewardsAmount() > 0;
}

void VipCampaignService::AddVideoPowerUpTime() {
    // This reads the lock before anything changes, so a video seen while the prize is locked adds
    // time but no step.
    if (!IsVideoPrizeLocked()) {
        ++_videosWatched;
    }
    // Time is added to what is left, then cut at the cap: 80 left plus 40 under a cap of 100 gives
    // 100, and the finish time becomes now plus 100.
    const int timeLeft = std::min(GetVideoPowerUpTimeLeft() + GetVideoPowerUpDuration(), GetMaxVideoPowerUpDuration());
    _finishTimestamp = _park->CurrentTimestamp() + timeLeft;
    _powerUpTimes.RunUntil(_finishTimestamp, _park->CurrentTimestamp());
    // Sent last, so that listeners find the new finish time and count.
    _eventsEmitter->OnVipCampaignVideoSeen();
}

int VipCampaignService::VideosWatchedForVipCampaign() const {
    return _videosWatched;
}

bool VipCampaignService::VideoPrizeToCollect() const {
    return _videosWatched >= _park->VideoMaxSteps();
}

bool VipCampaignService::IsVideoPrizeLocked() const {
    return GetNextVideoPowerUpTimeLeft() > 0;
}

int VipCampaignService::GetNextVideoPowerUpTimeLeft() const {
    return _park->GetNextVideoPowerUpTimeLeft();
}

void VipCampaignService::ResetVideosWatchedForVipCampaign() {
    _videosWatched = 0;
}

const List<Ref<IVipCampaignRewardModel>>& VipCampaignService::Rewards() const {
    return _rewards;
}

int VipCampaignService::UnclaimedRewardsAmount() const {
    return Claimable().Count();
}

void VipCampaignService::ClaimReward() {
    if (!CanClaimReward()) {
        return;
    }
    const Ref<IVipCampaignRewardModel> reward = Claimable().First();
    const auto onRefused = [this, reward] { _rewardsOnTheirWay.Remove(reward); };
    const auto onGiven = [this, reward] {
        // Leaves the waiting list on either answer; after a refusal the reward is claimable again
        // because its flag is still false.
        _rewardsOnTheirWay.Remove(reward);
        reward->IsClaimed = true;
        _eventsEmitter->OnVipCampaignRewardClaimed(*reward);
    };
    // Has to come before the call to the claim service: an answer given at once would otherwise
    // remove nothing, and the reward would then stay in the list.
    _rewardsOnTheirWay.Add(reward);
    reward->RefreshAmount();
    _claimService->ClaimReward(*reward, {this, onGiven}, {this, onRefused});
}

void VipCampaignService::ResetRewards() {
    for (const Ref<IVipCampaignRewardModel>& reward : _rewards) {
        reward->IsClaimed = false;
    }
}

// Keeps the order of _rewards, so First() in ClaimReward takes the earliest one left.
List<Ref<IVipCampaignRewardModel>> VipCampaignService::Claimable() const {
    return _rewards.Where(
        [this](const auto& reward) { return !reward->IsClaimed && !_rewardsOnTheirWay.Contains(reward); });
}

} // namespace game
