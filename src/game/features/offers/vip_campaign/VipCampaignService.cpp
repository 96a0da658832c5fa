#include "game/features/offers/vip_campaign/IVipCampaignService.h"
#include "game/features/offers/vip_campaign/VipCampaignParkServices.h"
#include "game/features/offers/vip_campaign/VipCampaignRewardModel.h"
#include "game/features/offers/vip_campaign/VipCampaignUseCases.h"

namespace game {

DESCRIBE(VipCampaignPersistentModel) {
    FIELDS(finishVideoPowerUpTimestamp, videosWatchedForVipCampaign, rewardsClaimed);
}

namespace {

class VipCampaignService : public IVipCampaignService {
public:
    static void Describe(Type<VipCampaignService>& type);

    void Initialize() override {
        _rewards =
            _repository->GetRewardsStaticModels().Select([this](const auto& record) -> Ref<IVipCampaignRewardModel> {
                return _container->Create<VipCampaignRewardModel>(record);
            });
    }

    void Dispose() override {
        _rewards.Clear();
        _rewardsOnTheirWay.Clear();
    }

    Ref<VipCampaignPersistentModel> GeneratePersistentData() override {
        const auto record = New<VipCampaignPersistentModel>();
        record->finishVideoPowerUpTimestamp = _finishTimestamp;
        record->videosWatchedForVipCampaign = _videosWatched;
        for (const Ref<IVipCampaignRewardModel>& reward : _rewards) {
            record->rewardsClaimed.Set(reward->StaticModel().Id(), reward->IsClaimed);
        }
        return record;
    }

    void LoadPersistentData(const Ref<VipCampaignPersistentModel>& record) override {
        _finishTimestamp = record->finishVideoPowerUpTimestamp;
        _videosWatched = record->videosWatchedForVipCampaign;
        for (const Ref<IVipCampaignRewardModel>& reward : _rewards) {
            reward->IsClaimed = record->rewardsClaimed.GetOr(reward->StaticModel().Id(), reward->IsClaimed);
        }
    }

    bool IsVipCampaignActive() const override { return GetVideoPowerUpTimeLeft() > 0; }
    int FinishVideoPowerUpTimestamp() const override { return _finishTimestamp; }
    int GetVideoPowerUpTimeLeft() const override { return std::max(_finishTimestamp - _park->CurrentTimestamp(), 0); }
    float GetVideoPowerUpMultiplier() const override { return _park->GetVideoPowerUpMultiplier(); }
    int GetVideoPowerUpDuration() const override { return _park->GetVideoPowerUpDuration(); }
    int GetMaxVideoPowerUpDuration() const override { return _park->GetMaxVideoPowerUpDuration(); }

    void AddVideoPowerUpTime() override {
        if (!IsVideoPrizeLocked()) {
            ++_videosWatched;
        }
        const int timeLeft =
            std::min(GetVideoPowerUpTimeLeft() + GetVideoPowerUpDuration(), GetMaxVideoPowerUpDuration());
        _finishTimestamp = _park->CurrentTimestamp() + timeLeft;
        _eventsEmitter->OnVipCampaignVideoSeen();
    }

    int VideosWatchedForVipCampaign() const override { return _videosWatched; }
    bool VideoPrizeToCollect() const override { return _videosWatched >= _park->VideoMaxSteps(); }
    bool IsVideoPrizeLocked() const override { return GetNextVideoPowerUpTimeLeft() > 0; }
    int GetNextVideoPowerUpTimeLeft() const override { return _park->GetNextVideoPowerUpTimeLeft(); }
    void ResetVideosWatchedForVipCampaign() override { _videosWatched = 0; }

    const List<Ref<IVipCampaignRewardModel>>& Rewards() const override { return _rewards; }
    int UnclaimedRewardsAmount() const override { return Claimable().Count(); }

    void ClaimReward() override {
        if (!CanClaimReward()) {
            return;
        }
        const Ref<IVipCampaignRewardModel> reward = Claimable().First();
        const auto onRefused = [this, reward] { _rewardsOnTheirWay.Remove(reward); };
        const auto onGiven = [this, reward] {
            _rewardsOnTheirWay.Remove(reward);
            reward->IsClaimed = true;
            _eventsEmitter->OnVipCampaignRewardClaimed(*reward);
        };
        _rewardsOnTheirWay.Add(reward);
        reward->RefreshAmount();
        _claimService->ClaimReward(*reward, {this, onGiven}, {this, onRefused});
    }

    void ResetRewards() override {
        for (const Ref<IVipCampaignRewardModel>& reward : _rewards) {
            reward->IsClaimed = false;
        }
    }

private:
    List<Ref<IVipCampaignRewardModel>> Claimable() const {
        return _rewards.Where(
            [this](const auto& reward) { return !reward->IsClaimed && !_rewardsOnTheirWay.Contains(reward); });
    }

    Inject<Container> _container;
    Inject<IVipCampaignEventsEmitter> _eventsEmitter;
    Inject<IVipCampaignExternalDataService> _park;
    Inject<IVipCampaignRewardsClaimService> _claimService;
    Inject<IVipCampaignStaticModelsRepository> _repository;
    List<Ref<IVipCampaignRewardModel>> _rewards;
    List<Ref<IVipCampaignRewardModel>> _rewardsOnTheirWay; ///< The server has not answered for them yet.
    int _finishTimestamp = 0;
    int _videosWatched = 0;
};

DESCRIBE(VipCampaignService) {
    INJECT(_container, _eventsEmitter, _park, _claimService, _repository);
}

struct VipCampaignDomainInstaller {
    static void InstallBindings(Container& container) {
        container.Bind<IVipCampaignService>().To<VipCampaignService>();
    }
};

} // namespace

void VipCampaignModuleInstaller::InstallBindings(Container& container) {
    VipCampaignDomainInstaller::InstallBindings(container);
    VipCampaignServicesInstaller::InstallBindings(container);
    VipCampaignUseCasesInstaller::InstallBindings(container);
}

} // namespace game
