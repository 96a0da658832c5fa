#pragma once

#include "game/park/effects/ICurrencyRewardAnimation.h"

namespace game {

class CurrencyRewardsUseCases;
class GalvoraUISystem;
class IPiggyBankSystem;
class IResourcesCacheService;

/// Holds the piggy bank's new gems back from its menu, and lets them fly in when that is next opened.
class PiggyBankParticlesUseCases : public ICurrencyRewardAnimationEventsListener {
public:
    static void Describe(Type<PiggyBankParticlesUseCases>& type);

    /// Holds back gems that have just been added.
    void AddPiggyPogress(double amount);
    void ClearCache();

    void TryShowCache();
    void PlayFXAnimation(double amount);

    void OnAnimationStarted(ICurrencyRewardAnimation& animation) override;
    void OnAnimationFragmentsReachesTarget(ICurrencyRewardAnimation& animation, int fragmentIndex) override;
    void OnAnimationFinished(ICurrencyRewardAnimation& animation) override;

private:
    double CachedAmount() const;

    Inject<IPiggyBankSystem> _piggyBankSystem;
    Inject<IResourcesCacheService> _resourcesCache;
    Inject<CurrencyRewardsUseCases> _currencyRewards;
    Inject<GalvoraUISystem> _uiSystem;

    bool _isFlying = false;
};

} // namespace game
