/*
 * Declares the controllers that each run one ad unit: rewarded video, interstitial and banner over
 * a common base. A controller asks the kit for an ad and returns; the outcome arrives later
 * through the handlers that Subscribe attaches. Between them these update the two flags, call the
 * stored callbacks and pass the record to the format's events service. The full-screen formats go
 * round a loop of load, show and load again, with restart held off from the show to its end. The
 * banner is created once per load and then moved, shown and hidden.
 */
#pragma once

#include "game/base/services/ads/IAdProviderController.h"
#include "game/base/services/ads/IVideoAdEventsServices.h"

namespace game {

class RestartManager;

/// What the controllers of all formats share: an ad unit of the kit, its two flags, and the caller's callbacks.
class AppLovinAdProviderController : public virtual IAdProviderController {
public:
    EAdType AdTypeControlled() const override { return _type; }
    bool IsAdAvailable() const override { return _isAdAvailable; }
    bool IsShowingAd() const override { return _isShowingAd; }
    void Initialize() override;
    void Dispose() override;
    void LoadAd(const Action<bool>& onAdLoaded) override;

protected:
    AppLovinAdProviderController(EAdType type, std::string adUnitId);

    // Each format attaches just the events it handles: rewardReceived for rewarded videos,
    // expanded and collapsed for the banner.
    virtual void Subscribe(platform::AdEvents& events) = 0;
    virtual void Load() = 0;

    /// Subscribes a method that takes the game's record of the kit's notification.
    template <class Controller, class Record, class KitRecord>
    void On(Event<KitRecord>& event, void (Controller::*handler)(const Record&)) {
        // The cast is unchecked, so a handler must belong to the class of this very object or to
        // one of its bases.
        auto* controller = static_cast<Controller*>(this);
        // Registered with this as the owner, while the lambda holds a bare pointer; the
        // subscription must be removed before the controller is destroyed.
        event.Add({this, [controller, handler](KitRecord record) { (controller->*handler)(Record::From(record)); }});
    }

    platform::AdFormat KitFormat() const;

    const EAdType _type;
    const std::string _adUnitId;
    // Raised by a load; a failed load lowers it, and for full-screen ads so does each new Load.
    bool _isAdAvailable = false;
    bool _isShowingAd = false;
    std::string _context;
    // Hears how a load went. The rewarded controller takes it out before the call; the others keep
    // it and call it for later loads too.
    Action<bool> _onAdLoaded;
    Action<bool> _onAdShown;
};

/// An ad that covers the screen: the game must not restart behind it, and a failed load is tried again ever later.
class AppLovinFullScreenAdProviderController : public AppLovinAdProviderController {
public:
    static void Describe(Type<AppLovinFullScreenAdProviderController>& type);

    void ShowAd(const std::string& context, const Action<bool>& onAdShown) override;

protected:
    AppLovinFullScreenAdProviderController(EAdType type, std::string adUnitId, Component& routineRunner);

    void Load() override;
    void ScheduleReload();

    /// After an ad has gone, or has failed to appear.
    void PrepareNextAd();

    // Restart is disabled when a show begins, so each way a show can end must enable it again.
    Inject<RestartManager> _restartManager;
    // Failed loads in a row; a successful load sets it back to 0.
    int _retryAttempt = 0;

private:
    Routine ReloadAfter(double seconds);

    // Weak, because the runner that the provider passes in is the provider itself, which owns the
    // controllers.
    Weak<Component> _routineRunner;
    RoutineHandle _pendingReload;
};

/// Rewarded videos. Its callback hears whether the reward came before the video was closed.
class AppLovinRewardedAdProviderController : public AppLovinFullScreenAdProviderController {
public:
    static void Describe(Type<AppLovinRewardedAdProviderController>& type);

    AppLovinRewardedAdProviderController(std::string adUnitId, Component& routineRunner);

    void ShowAd(const std::string& context, const Action<bool>& onAdShown) override;

private:
    void Subscribe(platform::AdEvents& events) override;
    void OnLoaded(const AdInfo& ad);
    void OnLoadFailed(const AdErrorInfo& error);
    void OnDisplayed(const AdInfo& ad);
    void OnDisplayFailed(const AdErrorInfo& error);
    void OnClicked(const AdInfo& ad) { _eventsService->OnVideoClicked(ad); }
    void OnRewardReceived(const AdInfo& ad);
    void OnHidden(const AdInfo& ad);
    void OnRevenuePaid(const AdInfo& ad) { _eventsService->OnVideoAdRevenuePaid(ad); }
    void EndShow(bool isRewarded);

    Inject<IVideoAdRewardedEventsService> _eventsService;
    // True between the reward and the end of its video; each new show starts from false.
    bool _rewarded = false;
};

/// Interstitials.
class AppLovinInterstitialAdProviderController : public AppLovinFullScreenAdProviderController {
public:
    static void Describe(Type<AppLovinInterstitialAdProviderController>& type);

    AppLovinInterstitialAdProviderController(std::string adUnitId, Component& routineRunner);

private:
    void Subscribe(platform::AdEvents& events) override;
    // Also lowers _isShowingAd, which the shared Load leaves alone.
    void Load() override;
    void OnLoaded(const AdInfo& ad);
    void OnLoadFailed(const AdErrorInfo& error);
    void OnDisplayed(const AdInfo& ad);
    void OnDisplayFailed(const AdErrorInfo& error);
    void OnClicked(const AdInfo& ad);
    void OnHidden(const AdInfo& ad);
    void OnRevenuePaid(const AdInfo& ad) { _eventsService->OnInterstitialRevenuePaid(ad); }

    Inject<IVideoAdInterstitialEventsService> _eventsService;
};

/// The banner. A failed load is not tried again.
class AppLovinBannerAdProviderController : public AppLovinAdProviderController, public IBannerProviderController {
public:
    static void Describe(Type<AppLovinBannerAdProviderController>& type);

    AppLovinBannerAdProviderController(std::string adUnitId, EBannerPosition defaultBannerPosition);

    void ShowAd(const std::string& context, const Action<bool>& onAdShown) override;
    void ShowBanner(const std::string& context, EBannerPosition position, const Action<bool>& onBannerShown) override;
    void HideBanner() override;

private:
    void Subscribe(platform::AdEvents& events) override;
    void Load() override;
    void OnLoaded(const AdInfo& ad);
    void OnLoadFailed(const AdErrorInfo& error);
    void OnClicked(const AdInfo& ad);
    void OnExpanded(const AdInfo& ad);
    void OnCollapsed(const AdInfo& ad);
    void OnRevenuePaid(const AdInfo& ad) { _eventsService->OnBannerRevenuePaid(ad); }

    Inject<IVideoAdBannerEventsService> _eventsService;
    const EBannerPosition _defaultBannerPosition;
};

} // namespace game
