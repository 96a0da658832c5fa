#pragma once

#include "game/Game.h"

namespace game {

class FakeRankingRewardsUseCases;
class GalvoraUISystem;
class GameplaySystem;
class GemsProgressUseCases;
class IRewardsUIService;
class IRotatingEventsStaticModelService;
class LocalGachaPrizeModelService;
class MarketMenu;
class MarketSystem;
class ParkActivity;
class RotatingEventRankingService;
class RotatingEventsService;
class RotatingEventsUnclaimedEventData;
class SaveSystem;
class TutorialSystem;
class WaitingService;

/// Leads the player through the end of an event, once: the ranking's prizes, the end's menus and the way home.
class RotatingEventsUIService : public virtual Object {
public:
    /// The preference that is set once an event has been introduced.
    static constexpr const char* KEY_FORMAT = "NEW_EVENT_{0}";

    static void Describe(Type<RotatingEventsUIService>& type);

    // Once is enough, whoever tells the player of the current event: its introduction, a tutorial or its popup.
    bool IsIntroduced() const;
    void SetIntroduced();

    /// Shows the end as soon as the park is idle. On the event's island it does not wait for menus, but closes them.
    void ShowFinishMenuWhenPossible();

    /// Shows the end now. `onEnd` replaces that of an earlier call.
    void ClaimRankingRewardsAndShowFinishMenu(const Action<>& onEnd = {});

    /// For the popup that says that the event is over, which may be the entry popup that was open at the finish.
    void ShowScoreboard();

    /// The event whose end is being shown, also after its prizes have been claimed.
    const Ref<RotatingEventsUnclaimedEventData>& EndedEvent() const { return _endedEvent; }
    bool HasEndedQuestEvent() const;

    /// For the end's last menu. A `settled` event is forgotten; another is shown again when the game next starts.
    void LeaveEndedEvent(bool isSettled);

    /// Claims the ended event's ranking prizes, with the one that was chosen if any, closes the menu and leaves.
    /// An event for which the server gave no answer is kept, and its end is shown again at the next launch.
    void ClaimRankingAndLeave(const std::string& eventId, const std::string& selectedRewardId);

    /// For a player whose place wins nothing. What was left on the event's tracks is still paid.
    void LeaveWithoutRankingPrize();
    bool IsProcessingPrizes() const { return _rankingClaim.IsRunning(); }
    void InvokeFinishEventSequenceFinished();

    /// From the start of the end until the player is home with nothing open.
    bool FinishingRotatingEvent() const { return _idleWatch.IsRunning(); }

    // Once the pass has been bought: what is open shows it as owned, and it is presented.
    void RefreshMenusForPass();
    void ShowInAppRewards(const Action<>& onComplete);
    void ShowInAppRewardsInPlaceOf(MarketMenu& offer);

private:
    void BeginEnd();
    Routine AwaitChanceToFinish();
    Routine ClaimServerRanking();
    /// Once its prizes are there, before they are shown. It changes nothing the second time.
    void SettleEndedEvent();
    void SendScore(const Action<>& onDone);
    void ClaimPrizes(const Action<bool>& onAnswered);
    Routine WatchUntilHome();
    Routine CloseAndShowInAppRewards(Ref<MarketMenu> offer);
    Routine ClaimRanking(std::string eventId, std::string selectedRewardId);

    Inject<Container> _container;
    Inject<IRewardsUIService> _rewardsUIService;
    Inject<GalvoraUISystem> _uiSystem;
    Inject<WaitingService> _waitingService;
    Inject<RotatingEventRankingService> _rankingService;
    Inject<FakeRankingRewardsUseCases> _rankingRewardsUseCases;
    Inject<RotatingEventsService> _rotatingEventsService;
    Inject<IRotatingEventsStaticModelService> _tables;
    Inject<GemsProgressUseCases> _gemsProgress;
    Inject<LocalGachaPrizeModelService> _localPrizes;
    Inject<GameplaySystem> _gameplaySystem;
    Inject<MarketSystem> _marketSystem;
    Inject<ParkActivity> _parkActivity;
    Inject<TutorialSystem> _tutorialSystem;
    Inject<SaveSystem> _saveSystem;

    Ref<RotatingEventsUnclaimedEventData> _endedEvent;
    Action<> _onEnd;
    RoutineHandle _pendingFinish;
    RoutineHandle _rankingClaim;
    RoutineHandle _idleWatch;
};

} // namespace game
