#pragma once

#include "game/park/effects/ICurrencyRewardAnimation.h"

namespace game {

class GalvoraUISystem;
class GameplaySystem;
class ICurrencyRewardPointsService;
class ICurrencyRewardsService;
class IResourcesCacheService;
class MarketSystem;

/// Flies a visitor's stars into the vault, whose bars climb as they land.
class OrderFxUseCases : public ICurrencyRewardAnimationEventsListener {
public:
    static constexpr const char* STAR_PROGRESS_FX = "star_progress";
    /// Under this key, the stars on their way are held back from the bars.
    static constexpr const char* HeldStarsKey = "order_stars_progress";

    static void Describe(Type<OrderFxUseCases>& type);

    /// The caller has held the stars back. Those that cannot fly are released at once.
    void ShowStarFXProgress(int visitorId, double amount, const Ref<Node>& starOrigin);

    void OnAnimationStarted(ICurrencyRewardAnimation& animation) override {}
    void OnAnimationFragmentsReachesTarget(ICurrencyRewardAnimation& animation, int fragmentIndex) override;
    void OnAnimationFinished(ICurrencyRewardAnimation& animation) override {}

private:
    bool TryFly(double amount, const Ref<Node>& starOrigin);
    void Release(double amount);

    Inject<ICurrencyRewardPointsService> _pointsService;
    Inject<ICurrencyRewardsService> _rewardsService;
    Inject<IResourcesCacheService> _resourcesCache;
    Inject<GalvoraUISystem> _uiSystem;
    Inject<GameplaySystem> _gameplaySystem;
    Inject<MarketSystem> _marketSystem;
};

} // namespace game
