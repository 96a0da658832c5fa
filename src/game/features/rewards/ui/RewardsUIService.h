#pragma once

#include "game/base/server/Errand.h"
#include "game/features/rewards/ui/RewardsMenu.h"
#include "game/park/effects/ICurrencyRewardAnimation.h"

namespace game {

class CurrencyRewardsUseCases;
class GachaExtraMoneyUseCases;
class IResourcesCacheService;
class PremiumResearchSystem;

/// Turns prizes into rewards, equal ones into one, and leads the `RewardsMenu` through them. A currency is held back
/// from its counter until its turn has come, and the header shows only while its icons land.
class RewardsUIService : public IRewardsUIService,
                         public IRewardsMenuEventListener,
                         public ICurrencyRewardAnimationEventsListener {
public:
    static void Describe(Type<RewardsUIService>& type);

    void ShowRewards(const List<Ref<GachaPrizesModel>>& prizes, const Action<>& onComplete,
                     eRewardsMenuType menuType) override;
    void ShowRewards(const List<Ref<IRewardUIModel>>& rewards, const Action<>& onComplete,
                     eRewardsMenuType menuType) override;
    void AddToOnCompleteClaimingRewards(const Action<>& extraOnComplete) override;

    void OnRewardShowed(RewardWidget& rewardWidget) override;
    void OnAnimationStarted(ICurrencyRewardAnimation& animation) override;
    void OnAnimationFragmentsReachesTarget(ICurrencyRewardAnimation& animation, int fragmentIndex) override;
    void OnAnimationFinished(ICurrencyRewardAnimation& animation) override;

private:
    List<Ref<IRewardUIModel>> CreateRewards(const List<Ref<GachaPrizesModel>>& prizes) const;
    Ref<IRewardUIModel> CreateReward(const Ref<GachaPrizesModel>& prize) const;
    Ref<IRewardUIModel> CreateResearchReward(const Ref<GachaPrizesModel>& prize) const;
    Ref<IRewardUIModel> CreateConvertedReward(const Ref<GachaPrizesModel>& prize) const;

    void Present(const Ref<IRewardsMenuModel>& model, const Action<>& onComplete);
    Routine OpenMenu();
    void OnMenuHidden(Menu& menu);
    void ReleaseUnshown();
    void PlayGachaAudio();
    void RestoreAudio();

    Inject<GalvoraUISystem> _uiSystem;
    Inject<CurrencyRewardsUseCases> _currencyRewardsUseCases;
    Inject<Container> _container;
    Inject<IResourcesCacheService> _resourcesCache;
    Inject<AudioSystem> _audioSystem;
    Inject<GachaExtraMoneyUseCases> _extraMoneyUseCases;
    Inject<PremiumResearchSystem> _premiumResearchSystem;

    Ref<IRewardsMenuModel> _presentation; ///< Empty between presentations.
    std::optional<Errand> _errand;        ///< As long.
    List<Ref<IRewardUIModel>> _heldBack;  ///< Those whose icons have not flown yet.
    int _currencyAnimationsCount = 0;
    List<Action<>> _onComplete;
};

} // namespace game
