#pragma once

#include "game/features/offers/no_ads/TimedOfferConfig.h"

namespace game {

class ClientSaleService;
class GalvoraUISystem;
class IMessageBus;
class IOneShotSaleDisplayService;
class IVideoService;
class MarketGameDynamicModel;
class MarketGameStaticModel;
class MarketSystem;
class PremiumResearchSystem;
class ServerTimeController;
class UnaskedOffers;

struct VideoPlaybackFinishedEvent;

using TimedNoAdsConfig = TimedOfferConfig;

/// The offer to remove the ads for good: it counts the videos, pushes the offer after every so many, and knows which
/// pack sells it now and at what discount.
class NoAdsSaleController : public virtual Object {
public:
    static constexpr const char* NoAdsResearchID = "NO_ADS";
    static constexpr const char* NO_ADS_DEFAULT_IN_APP_ID = "gal_vora_no_ads";
    static constexpr float TimedDiscount = 0.4f;

    static void Describe(Type<NoAdsSaleController>& type);

    void Init();
    /// Raises the park's count to that of the ad system.
    void SyncAdsSeenStatistic(int videoCountTotal);
    void Finish();

    /// The player owns it.
    bool SkipAds() const;

    int GetTotalVideosSeen() const;
    int GetNeededVideosSeenForNoAds() const;
    bool HasSeenEnoughAdsForNoAds() const { return GetTotalVideosSeen() >= GetNeededVideosSeenForNoAds(); }
    bool hasShownOffer() const;
    /// Whether the HUD has a button for it.
    bool ShouldShowOffer() const;

    // Discounts are the share taken off.
    std::string GetCurrentNoAdsInAppId() const;
    bool HasCurrentNoAdsDiscount() const { return GetDiscountForCurrentNoAdsSale() > 0; }
    float GetDiscountForCurrentNoAdsSale() const;
    float GetDiscountForNoAdsSale(const std::string& saleId) const;

    // The timed offer, which opens once.
    bool TimedNoAdsHasBeenSetup() const { return timedNoAdsFinishTimestamp != 0; }
    bool TimedNoAdsOfferIsActive() const;
    /// Negative once it is over.
    int GetTimedNoAdsOfferRemainingTime() const;

    /// Pushes the offer if a video has made it due. Whoever asks sees to it that nothing is in the way.
    void CheckShow();

    int timedNoAdsFinishTimestamp = 0;

private:
    void OnVideoFinished(const VideoPlaybackFinishedEvent& event);
    void SetTotalVideosSeen(int total);
    void CheckTimedNoAdsOffer();
    bool HaveVideosMadeItDue() const;
    void ShowNoAdsOffer();

    Inject<MarketSystem> _marketSystem;
    Inject<MarketGameStaticModel> _staticModel;
    Inject<MarketGameDynamicModel> _dynamicModel;
    Inject<IVideoService> _videoService;
    Inject<ClientSaleService> _clientSaleService;
    Inject<IOneShotSaleDisplayService> _saleDisplayService;
    Inject<GalvoraUISystem> _uiSystem;
    Inject<ServerTimeController> _serverTime;
    Inject<IMessageBus> _messageBus;
    Inject<UnaskedOffers> _unaskedOffers;

    TimedNoAdsConfig _timedConfig;
    bool init = false;
};

} // namespace game
