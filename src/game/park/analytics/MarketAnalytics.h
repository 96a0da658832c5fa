#pragma once

#include "game/base/services/video/VideoEvents.h"
#include "game/features/rotating_events/RotatingEventEvents.h"
#include "game/park/common/ParkEvents.h"

namespace game {

class IAnalyticsProvider;
class IMessageBus;
class MarketSystem;
class NoAdsItemsService;
class NoAdsSaleController;
class RotatingEventsService;
class ServerTimeController;

/// Turns the park's progress into analytics events. Most are sent once in each evolution or rotating event, which
/// flags in the preferences see to.
class MarketAnalytics : public virtual Object {
public:
    // What the flags begin with.
    static constexpr const char* PROGRESS_START_INDEX = "f42023f15a7a9d284bc66aa3134a247b";
    static constexpr const char* PROGRESS_REACH_INDEX = "cbc76747e6e47fab7ec583fe8514d802";
    static constexpr const char* PROGRESS_COMPLETE_INDEX = "b9d8a8690114e4cfab6610d77b9407a7";
    static constexpr const char* ANALYTICS_PREFS = "ANALYTICS/";

    // The steps of a rotating event.
    static constexpr const char* EVENT_SHOW = "PLAYER_SEE_EVENT";
    static constexpr const char* EVENT_ENTER = "PLAYER_ENTER_EVENT";
    static constexpr const char* REACH_PRIZE_SUFFIX = "PLAYER_REACH_PRIZE_";

    static constexpr int WATCHED_VIDEOS_MILESTONE_1 = 50;
    static constexpr int WATCHED_VIDEOS_MILESTONE_2 = 100;
    static constexpr int WATCHED_VIDEOS_MILESTONE_3 = 500;

    static void Describe(Type<MarketAnalytics>& type);

    void Initialize() {}
    void SubscribeToEvents();
    void UnSubscribeToEvents();
    bool IsSubscribedToEvents() const { return _isSubscribedToEvents; }

    /// Where the player is: in the rotating event while on its island, and otherwise in the current evolution.
    std::string GetIslandContext() const;

    /// True when the player sees no ads.
    bool GetAdsContext() const;
    int Evolution() const;

private:
    using Categories = List<std::string>;

    void OnShopBuild(const ShopBuildEvent& event);
    void OnShopProductChanged(const ShopProductChangedEvent& event);
    void OnProductUpgraded(const ProductUpgradedEvent& event);
    void OnHireEmployee(const HireEmployeeEvent& event);
    void OnQueueExpanded(const QueueExpandedEvent& event);
    void OnParkingMarketingUpgraded(const ParkingMarketingUpgradedEvent& event);
    void OnParkingSecurityBought(const ParkingSecurityBought& event);
    void OnParkingCamerasBought(const ParkingCamerasBought& event);
    void OnCheckoutSecurityHired(const CheckoutSecurityHiredEvent& event);
    void OnSaveModelLoaded();
    void OnChangeIsland(const ChangeIslandEvent& event);
    void OnVideoPlaybackStarted(const VideoPlaybackStartedEvent& event);
    void OnRotatingEventShown(const RotatingEventShown& event);
    void OnRotatingEventEntered(const RotatingEventFirstTimeEnterEvent& event);
    void OnRotatingEventRewardClaimed(const RotatingEventRewardClaimedEvent& event);

    void RecordShopBuilt(const std::string& shopKey) const;
    void SendLevelProgress(const GeneratorModelBase& generator);
    void SendGeneratorCompleted(const GeneratorModelBase& generator, const char* name, const char* flagEnding);
    void SendParkingCompleted(const std::string& name);
    void Send(const std::string& name, const Categories& categories);
    void SendOnce(const std::string& flag, const std::string& name, const Categories& categories);

    /// Empty without a rotating event.
    std::string GetEventIdForAnalytics() const;

    /// Marks the step as taken in the running rotating event.
    bool IsFirstTimeInEvent(const std::string& step) const;

    /// Drops the flags of the rotating events before the running one.
    void ForgetPastEvents() const;

    Inject<IMessageBus> _messageBus;
    Inject<IAnalyticsProvider> _analyticsProvider;
    Inject<MarketSystem> _marketSystem;
    Inject<ServerTimeController> _serverTime;
    Inject<RotatingEventsService> _rotatingEvents;
    Inject<NoAdsSaleController> _noAdsSale;
    Inject<NoAdsItemsService> _noAdsItems;
    bool _isSubscribedToEvents = false;
};

} // namespace game
