#pragma once

#include "game/features/store/OfferTakingResult.h"

namespace game {

class CurrencyRewardsUseCases;
class GalvoraUISystem;
class GemsProgressUseCases;
class IGalvoraInAppPurchaseAdapter;
class InAppStaticModel;
class IRewardsUIService;
class MarketGameStaticModel;

/// Sells no-ads, a seal or a general manager, for any screen that offers one.
class PermanentPurchaseService : public virtual Object {
public:
    static void Describe(Type<PermanentPurchaseService>& type);

    /// `onBought` runs as the rewards open, so a menu that closes itself there does not take another with it.
    void Purchase(const std::string& inAppId, const std::string& context, const Action<>& onBought = {});
    /// Shows the HUD and the player what a pack has brought.
    void Present(const InAppStaticModel& inApp, const OfferTakingResult& result);

private:
    void ShowGems(const InAppStaticModel& inApp);

    Inject<IGalvoraInAppPurchaseAdapter> _inAppPurchaseAdapter;
    Inject<MarketGameStaticModel> _staticModel;
    Inject<IRewardsUIService> _rewardsUIService;
    Inject<GalvoraUISystem> _uiSystem;
    Inject<CurrencyRewardsUseCases> _currencyRewards;
    Inject<GemsProgressUseCases> _gemsProgress;
};

} // namespace game
