#pragma once

#include "game/park/effects/ICurrencyRewardAnimation.h"

namespace game {

class GalvoraUISystem;
class ICurrencyRewardPointsService;
class IResourcesCacheService;

/// Knows which counter each currency flies to.
class CurrencyRewardTargetsService : public virtual Object {
public:
    static void Describe(Type<CurrencyRewardTargetsService>& type);

    /// A currency without a counter flies to the middle of the screen.
    Ref<ICurrencyRewardTarget> FindTargetForCurrency(const std::string& currencyType) const;

private:
    Node& FindCounter(const std::string& currencyType) const;
    Node& FindEventTokensCounter() const;

    Inject<GalvoraUISystem> _uiSystem;
    Inject<ICurrencyRewardPointsService> _pointsService;
};

/// Holds a flying amount back from those counters, and lets them climb as the icons land.
class CurrencyRewardAnimationGlobalEventsListener : public ICurrencyRewardAnimationEventsListener {
public:
    static void Describe(Type<CurrencyRewardAnimationGlobalEventsListener>& type);

    void OnAnimationStarted(ICurrencyRewardAnimation& animation) override;
    void OnAnimationFragmentsReachesTarget(ICurrencyRewardAnimation& animation, int fragmentIndex) override;
    void OnAnimationFinished(ICurrencyRewardAnimation& animation) override {}

private:
    void RefreshTickets();

    Inject<GalvoraUISystem> _uiSystem;
    Inject<IResourcesCacheService> _resourcesCache;
};

} // namespace game
