/*
 * Declares the receiver of weekday event notifications and its implementation. The handlers take
 * the event by reference for the length of the call, so whatever is needed later, after a server
 * answer or a wait, has to be copied or held by Ref. Saving and menu refreshing are shared by the
 * start and finish paths through private helpers.
 */
#pragma once

#include "game/features/managers_event/IManagersEventsService.h"

namespace game {

class GalvoraUISystem;
class IAnalyticsProvider;
class IPerksSystem;
class IWeekdayEventsAvailabilityService;
class IWeekdayEventController;
class IWeekdayEventModel;
class IWeekdayEventRewardStaticModel;
class IWeekdayEventsRepository;
class ManagerEventProgressFxUseCases;
class MarketSystem;
class SaveSystem;
class TutorialSystem;

/// Turns what happens to a weekday event into saves, refreshed menus and analytics.
class IWeekdayEventsEmitter : public virtual Object {
public:
    virtual void OnWeekdayEventStarted(IWeekdayEventController& event) = 0;
    virtual void OnWeekdayEventFinished(IWeekdayEventController& event) = 0;
    // The details are present only when the points came with a breakdown; an empty optional is a
    // valid call.
    virtual void OnProgressAdded(IWeekdayEventController& event, double points,
                                 const std::optional<ManagerEventPointsData>& details) = 0;
    virtual void OnRewardsClaimedSuccess(IWeekdayEventController& event,
                                         const List<Ref<IWeekdayEventRewardStaticModel>>& rewards) = 0;
    // Changes nothing in the game and is only logged; the player's error popup comes from
    // WeekdayEventsUseCases.
    virtual void OnRewardsClaimedError(IWeekdayEventController& event,
                                       const List<Ref<IWeekdayEventRewardStaticModel>>& rewards) = 0;
};

class WeekdayEventsEmitter : public IWeekdayEventsEmitter {
public:
    static void Describe(Type<WeekdayEventsEmitter>& type);

    void OnWeekdayEventStarted(IWeekdayEventController& event) override;
    void OnWeekdayEventFinished(IWeekdayEventController& event) override;
    void OnProgressAdded(IWeekdayEventController& event, double points,
                         const std::optional<ManagerEventPointsData>& details) override;
    void OnRewardsClaimedSuccess(IWeekdayEventController& event,
                                 const List<Ref<IWeekdayEventRewardStaticModel>>& rewards) override;
    void OnRewardsClaimedError(IWeekdayEventController& event,
                               const List<Ref<IWeekdayEventRewardStaticModel>>& rewards) override;

private:
    // The second half of OnWeekdayEventStarted, run when the refresh has succeeded.
    void OnStartConfirmed(const IWeekdayEventModel& model);
    // Call it after the state has been changed, since the save is made first and the menus are
    // redrawn after it.
    void SaveAndRefreshMenus();
    void RefreshIfVisible(const std::string& menuName);
    // True only when the minigame on screen has the same id as the event's own.
    bool IsPlaying(const IWeekdayEventController& event) const;
    /// As soon as they may close. A player who was in the event's game is then told that it has ended.
    Routine CloseAllMenus(std::string eventId, bool wasPlaying);

    Inject<IWeekdayEventsRepository> _repository;
    Inject<IPerksSystem> _perksSystem;
    Inject<SaveSystem> _saveSystem;
    Inject<MarketSystem> _marketSystem;
    Inject<ManagerEventProgressFxUseCases> _progressFx;
    Inject<GalvoraUISystem> _uiSystem;
    Inject<TutorialSystem> _tutorialSystem;
    // Consulted when a minigame event finishes: while the system is unavailable, such a finish
    // does not by itself close the menus.
    Inject<IWeekdayEventsAvailabilityService> _availability;
    Inject<IAnalyticsProvider> _analytics;
};

} // namespace game
