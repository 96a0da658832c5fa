/*
 * Builds the list of local notifications from the timers of the park's features.
 * GenerateNotifications starts an empty list and passes it through one Add method per feature, and
 * each of these turns its timers into seconds from now. They all end in Remind, which drops
 * moments that are past or pointless, looks up the texts and appends the rest. Features are
 * resolved from the container on each call, and one that is not bound adds nothing.
 */
#include "game/park/presentation/MarketLocalNotificationGenerator.h"

#include "engine/core/locale/Localization.h"
#include "game/base/data/settings/GameSettings.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/kernel/time/TimeUtils.h"
#include "game/base/server/ServerTimeController.h"
#include "game/features/offers/super_video/VideoDailyCounterSpinUseCases.h"
#include "game/features/offers/vip_campaign/IVipCampaignService.h"
#include "game/features/rotating_events/RotatingEventsService.h"
#include "game/features/rotating_events/quests/IRotatingEventQuestsSystem.h"
#include "game/features/season_pass/ISeasonPassEventSystem.h"
#include "game/park/market/MarketSystem.h"

namespace game {

namespace {

using Generator = MarketLocalNotificationGenerator;

// For how long before its end the player is warned.
constexpr int EventWarningSeconds = 8 * Generator::SECONDS_IN_A_HOUR;
// This is 172800 seconds. It is taken from the time left, so a pass with two days or less to run
// gets no ending reminder.
constexpr int PassWarningSeconds = 2 * Generator::SECONDS_IN_A_DAY;

constexpr const char* TextTable = "NATIVE";
constexpr const char* ManagerBoxSpinId = "BASIC_MANAGER_BOX";

// Each unit is divided out of the remainder of the next larger one: 93784 seconds are logged as 1d
// 2h 3m 4s.
void LogReminder(const std::string& key, const std::string& title, int seconds) {
    Debug::LogFormat("#PUSH_NOTIFICATIONS# <color=#00FFFF>ID: {}</color> // <color=yellow>TITLE: {}</color> // "
                     "<color=#90EE90>SHOWS IN: {}d {}h {}m {}s</color>",
                     key, title, seconds / Generator::SECONDS_IN_A_DAY,
                     seconds % Generator::SECONDS_IN_A_DAY / Generator::SECONDS_IN_A_HOUR,
                     seconds % Generator::SECONDS_IN_A_HOUR / TimeUtils::SECONDS_IN_MINUTE,
                     seconds % TimeUtils::SECONDS_IN_MINUTE);
}

} // namespace

DESCRIBE(MarketLocalNotificationGenerator) {
    INJECT(_container, _gameSettings, _serverTime);
}

List<PendingNotification> MarketLocalNotificationGenerator::GenerateNotifications() {
    // The Add methods use the container unchecked, so this early return must stay ahead of them.
    const Ref<MarketSystem> market = _container ? _container->TryResolve<MarketSystem>() : nullptr;
    if (!market || !market->Model()) {
        return {};
    }
    Notifications notifications;
    AddVideoPowerUps(notifications);
    AddIslands(notifications, *market);
    AddRotatingEvent(notifications);
    AddSeasonPasses(notifications);
    AddManagerBox(notifications);
    return notifications;
}

void MarketLocalNotificationGenerator::AddVideoPowerUps(Notifications& notifications) const {
    const auto campaign = _container->TryResolve<IVipCampaignService>();
    if (!campaign) {
        return;
    }
    if (campaign->IsVipCampaignActive()) {
        Remind(notifications, "VIDEO_MULTIPLIER", campaign->GetVideoPowerUpTimeLeft());
    }
    // This one does not depend on an active campaign. It is tracked under a different name from
    // the key of its texts.
    Remind(notifications, "DAILY_REWARD", campaign->GetNextVideoPowerUpTimeLeft(), "VIDEO_REWARD_BONUS");
}

void MarketLocalNotificationGenerator::AddIslands(Notifications& notifications, const MarketSystem& market) const {
    const auto events = _container->TryResolve<RotatingEventsService>();
    // With no active event the end is 0, which makes the end date of an event island's reminder
    // the present moment. Any reminder still ahead then falls after it and is dropped by Remind.
    const double eventEnd = events && events->isEventActive() ? events->eventController()->timeToFinish() : 0;
    for (const auto& [islandId, island] : market.Model()->islands) {
        // The manager's time is reduced by the time since the last visit: with 3600 seconds of
        // manager and a visit 600 seconds ago, the reminder is due in 3000.
        const int secondsAway = _serverTime->GetServerTimestamp() - island->lastTimeVisited;
        // A negative index marks an island that is not among the regular ones. Only such islands
        // get an end date.
        const bool leavesWithEvent = market.GetNonEventIndexIslandPark(islandId) < 0;
        Remind(notifications, islandId + "_MANAGER", market.GetGeneralManagerTime(islandId) - secondsAway, "MANAGER",
               leavesWithEvent ? std::optional(eventEnd) : std::nullopt);
    }
}

void MarketLocalNotificationGenerator::AddRotatingEvent(Notifications& notifications) const {
    const auto events = _container->TryResolve<RotatingEventsService>();
    if (!events || !events->CanEnter() || !events->eventController()) {
        return;
    }
    const RotatingEventBaseController& event = *events->eventController();
    const double end = event.timeToFinish();
    // Once the event has started and this time is zero or less, Remind leaves it out, so no check
    // is needed here.
    Remind(notifications, "ROTATING_EVENT_STARTING", event.timeToStart(), {}, end);

    const auto quests = _container->TryResolve<IRotatingEventQuestsSystem>();
    if (quests && quests->IsEventActive()) {
        Remind(notifications, "ROTATING_EVENT_QUEST", quests->TimeUntilNextQuests(), {}, end);
        // With 36000 seconds left this is due in 7200. With eight hours or less left the result is
        // not positive and nothing is added.
        Remind(notifications, "ROTATING_EVENT_ENDING", end - EventWarningSeconds, {}, end);
    }
}

void MarketLocalNotificationGenerator::AddSeasonPasses(Notifications& notifications) const {
    const auto passes = _container->TryResolve<ISeasonPassEventSystem>();
    if (!passes) {
        return;
    }
    const int now = _serverTime->GetServerTimestamp();
    for (const Ref<ISeasonPassEventController>& pass : passes->EventControllers()) {
        // Passes that have already started give zero or less and are dropped, so only coming ones
        // are announced.
        Remind(notifications, "RAZUVA_ZAVIVAV_STARTING", pass->Model()->StartTimestamp - now, {},
               pass->Model()->EndTimestamp - now);
    }
    const Ref<ISeasonPassEventController> current = passes->GetCurrentSeasonPass();
    if (current && current->IsActive()) {
        const double end = current->Model()->EndTimestamp - now;
        // A pass with three days left, 259200 seconds, is announced in 86400, which is one day
        // from now.
        Remind(notifications, "RAZUVA_ZAVIVAV_ENDING", end - PassWarningSeconds, {}, end);
    }
}

void MarketLocalNotificationGenerator::AddManagerBox(Notifications& notifications) const {
    const auto spins = _container->TryResolve<VideoDailyCounterSpinUseCases>();
    // While the spin can be had now there is nothing to wait for, so the reminder is made only
    // when it is not enabled.
    if (spins && !spins->IsSpinVideoEnabled(ManagerBoxSpinId)) {
        Remind(notifications, "SHOP_BASIC_MANAGER_BOX", spins->GetSpinNextTime(ManagerBoxSpinId));
    }
}

void MarketLocalNotificationGenerator::Remind(Notifications& notifications, const std::string& key, double seconds,
                                              const std::string& trackingType,
                                              std::optional<double> pointlessAfter) const {
    if (seconds <= 0) {
        return;
    }
    // The key is a prefix for both texts: "DAILY_REWARD" reads "DAILY_REWARD_TITLE" and
    // "DAILY_REWARD_TICKER". A new key needs both entries in the table.
    const std::string subtitle = Localization::Get(key + "_TITLE", TextTable);
    const std::string ticker = Localization::Get(key + "_TICKER", TextTable);
    PendingNotification reminder{_gameSettings->APP_NAME, subtitle, ticker, trackingType.empty() ? key : trackingType,
                                 seconds};
    if (pointlessAfter) {
        reminder.endDate = DateTime::Now().AddSeconds(*pointlessAfter);
    }
    // The comparison uses the reminder's own date rather than the seconds passed in, since that
    // date may have been put off. A reminder due exactly at its end date is dropped too.
    if (!reminder.endDate || reminder.date < *reminder.endDate) {
        LogReminder(key, subtitle, ToInt(seconds));
        notifications.Add(reminder);
    }
}

} // namespace game
