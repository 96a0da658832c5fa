/*
 * Leads a rotating event from its unclaimed data to the player's return home. BeginEnd keeps that
 * data in _endedEvent, which the later steps read even after the events service has been told that
 * it is processed. Under the revamp a quest event goes straight to its end popup, while others
 * first send their score and claim from the server. Settling drops the unclaimed data and saves;
 * leaving closes the sequence and runs the stored callback. The two are separate so that an end
 * without an answer from the server can be left and shown again.
 */
#include "game/features/rotating_events/ui/RotatingEventsUIService.h"

#include "engine/core/locale/Format.h"
#include "game/base/data/variables/TestABUtils.h"
#include "game/boot/park/GameplaySystem.h"
#include "game/boot/park/ParkActivity.h"
#include "game/boot/saves/SaveSystem.h"
#include "game/features/rewards/spins/LocalGachaPrizeModelService.h"
#include "game/features/rewards/ui/IRewardsUIService.h"
#include "game/features/rewards/ui/models/PassRewardUIModels.h"
#include "game/features/rotating_events/RotatingEventConstants.h"
#include "game/features/rotating_events/RotatingEventsProgressSubController.h"
#include "game/features/rotating_events/RotatingEventsService.h"
#include "game/features/rotating_events/RotatingEventsStaticModelService.h"
#include "game/features/rotating_events/ranking/FakeRankingRewardsUseCases.h"
#include "game/features/rotating_events/ranking/RotatingEventRankingService.h"
#include "game/features/rotating_events/ui/hub/QuestRotatingEventHubMenu.h"
#include "game/features/rotating_events/ui/older/QuestRotatingEventProgressMenu.h"
#include "game/features/tutorials/TutorialSystem.h"
#include "game/hud/MainMenu.h"
#include "game/park/analytics/GemsProgressUseCases.h"
#include "game/park/market/MarketSystem.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/popups/LabelPopup.h"
#include "game/ui/waiting/WaitingService.h"
#include "platform/device/Preferences.h"

namespace game {
namespace {

// The watch polls instead of testing each frame, so FinishingRotatingEvent can stay true for about
// this long after the player is home.
constexpr float IdleWatchSeconds = 0.2f;

/// The journey home would close the error over the player's head.
Routine ErrorClosed(Ref<GalvoraUISystem> uiSystem) {
    // The capture by reference holds because uiSystem is a by-value parameter, which lives in the
    // coroutine's frame until the wait is over.
    co_await Until([&] { return !uiSystem->IsInStack(uiSystem->GetMenu<LabelPopup>()); });
}

// The id "e7" gives "NEW_EVENT_e7". As the id stands last in the format, a call without one gives
// the prefix that these keys share.
std::string IntroducedKey(const std::string& eventId) {
    return Format(RotatingEventsUIService::KEY_FORMAT, eventId);
}

} // namespace

DESCRIBE(RotatingEventsUIService) {
    INJECT(_container, _rewardsUIService, _uiSystem, _waitingService, _rankingService, _rotatingEventsService, _tables,
           _gemsProgress, _localPrizes, _gameplaySystem, _marketSystem, _parkActivity, _tutorialSystem, _saveSystem,
           _rankingRewardsUseCases);
}

bool RotatingEventsUIService::IsIntroduced() const {
    return platform::Preferences::HasKey(IntroducedKey(_rotatingEventsService->eventController()->model->data->id));
}

void RotatingEventsUIService::SetIntroduced() {
    // Computed first because the deletion must spare it: when "e7" is introduced, "NEW_EVENT_e6"
    // goes and "NEW_EVENT_e7" stays.
    const std::string current = IntroducedKey(_rotatingEventsService->eventController()->model->data->id);
    // The end of an event forgets it, but one that was never played has no end.
    platform::Preferences::DeleteKeys(
        [&](const std::string& key) { return key.starts_with(IntroducedKey({})) && key != current; });
    platform::Preferences::SetInt(current, 1);
}

void RotatingEventsUIService::ShowFinishMenuWhenPossible() {
    // A repeated call replaces the earlier wait, so two routines never compete to show the same
    // end.
    _pendingFinish.Stop();
    _pendingFinish = StartRoutine(*this, AwaitChanceToFinish());
}

Routine RotatingEventsUIService::AwaitChanceToFinish() {
    // Tested again on each pass, so the wait also ends when the event has been settled some other
    // way.
    while (_rotatingEventsService->HasAnyUnclaimedEvent()) {
        if (_parkActivity->IsIdle() && !_tutorialSystem->ShouldStartAnyTutorial()) {
            ClaimRankingRewardsAndShowFinishMenu();
            co_return;
        }
        // One menu is closed per pass and awaited, so stacked menus go one after another, with the
        // conditions tested anew in between.
        if (!_parkActivity->IsBusy() && _marketSystem->IsCurrentIslandEventIsland() && _uiSystem->HasMenuVisible()) {
            co_await _uiSystem->CloseMenu(_uiSystem->CurrentMenu());
        }
        co_await EndOfFrame();
    }
}

void RotatingEventsUIService::ClaimRankingRewardsAndShowFinishMenu(const Action<>& onEnd) {
    // Stored before the test, because InvokeFinishEventSequenceFinished takes it from the field:
    // with nothing unclaimed, the caller is still called back at once.
    _onEnd = onEnd;
    if (!_rotatingEventsService->HasAnyUnclaimedEvent()) {
        InvokeFinishEventSequenceFinished();
        return;
    }

    BeginEnd();
    // HasEndedQuestEvent reads what BeginEnd has just stored, so the order matters. No ranking
    // prize is claimed on this branch.
    if (TestABUtils::CarnivalRevamp() && HasEndedQuestEvent()) {
        _uiSystem->TryShowFinishRotatingEventMenu();
    } else {
        StartRoutine(*this, ClaimServerRanking());
    }
}

void RotatingEventsUIService::ShowScoreboard() {
    if (_rotatingEventsService->HasAnyUnclaimedEvent()) {
        // Otherwise the waiting routine could start the end a second time. The stored callback is
        // left alone, so it still runs when the scoreboard is left.
        _pendingFinish.Stop();
        BeginEnd();
        _uiSystem->ShowRotatingEventScoreboardMenu();
    }
}

void RotatingEventsUIService::BeginEnd() {
    _endedEvent = _rotatingEventsService->UnclaimedEventData();
    _idleWatch.Stop();
    _idleWatch = StartRoutine(*this, WatchUntilHome());
}

bool RotatingEventsUIService::HasEndedQuestEvent() const {
    // The tables hold the type as text, hence the comparison with the enum's name. Without an end
    // under way the answer is false.
    return _endedEvent && _tables->Find(_endedEvent->EventStaticID)->type == EnumName(eRotatingEventType::QUEST);
}

Routine RotatingEventsUIService::ClaimServerRanking() {
    // Gathers every outcome into one bool: ClaimPrizes answers through onAnswered, and the waiting
    // service holds a resolver that gives false.
    const Promise<bool> hasAnswered;
    const auto ask = [this, hasAnswered](const Waiting& waiting) {
        const Action<bool> onAnswered = waiting.Then<bool>(hasAnswered.Resolver());
        SendScore({this, [this, onAnswered] { ClaimPrizes(onAnswered); }});
    };
    _waitingService->While({this, ask}, hasAnswered.ResolverWith(false));

    if (co_await hasAnswered.Result()) {
        // After a grant this repeats what onGranted did and changes nothing. It counts when the
        // answer is true but nothing was granted.
        SettleEndedEvent();
        _uiSystem->TryShowFinishRotatingEventMenu();
    } else {
        _uiSystem->Popups->ShowErrorPopup();
        co_await ErrorClosed(_uiSystem);
        LeaveEndedEvent(/*isSettled=*/false);
    }
}

void RotatingEventsUIService::SendScore(const Action<>& onDone) {
    const double score =
        _endedEvent->ProgressAchieved * RotatingEventsProgressSubController::RANKING_PROGRESS_CONVERSOR;
    // The same onDone serves as both callbacks, so the claim follows whichever of them the ranking
    // service calls.
    _rankingService->UpdateRankingScore(_endedEvent->EventID,
                                        _tables->Find(_endedEvent->EventStaticID)->minScoreForRank, score,
                                        /*force=*/true, onDone, onDone);
}

void RotatingEventsUIService::ClaimPrizes(const Action<bool>& onAnswered) {
    // The answer comes last, since it lets ClaimServerRanking go on to the finish menu; by then
    // the event is settled and the prizes are recorded.
    const auto onGranted = [this, onAnswered](const GachaPrizes& prizes) {
        SettleEndedEvent();
        _localPrizes->AddLocalPrizes(prizes, {RotatingEventConstants::REWARD_CONTEXT});
        _gemsProgress->CheckGemsEarnInGacha(prizes, {RotatingEventConstants::REWARD_CONTEXT});
        onAnswered(true);
    };
    _rankingService->ClaimRewards(_endedEvent->EventID, _endedEvent->UnclaimedRewards, {this, onGranted}, onAnswered);
}

Routine RotatingEventsUIService::WatchUntilHome() {
    // Waits before the first test. BeginEnd starts this before any menu of the end is open, so an
    // immediate test could find the player at home and stop the watch at once.
    do {
        co_await Seconds(IdleWatchSeconds);
    } while (_gameplaySystem->IsTravelling() || _uiSystem->HasPopupVisible() || _uiSystem->HasMenuVisible() ||
             _uiSystem->IsMenuTransitioning() || !_uiSystem->GetMainMenu().IsVisible() ||
             _marketSystem->IsCurrentIslandEventIsland());
}

void GalvoraUISystem::TryShowFinishRotatingEventMenu() {
    RotatingEventsUIService& events = *_container->Resolve<RotatingEventsUIService>();
    // Relies on the event kept by BeginEnd; without one, the other branch is taken.
    if (events.HasEndedQuestEvent()) {
        ShowQuestRotatingEventEndPopup();
    } else {
        // A classic event has no menu for its end, and its ranking has been settled.
        events.LeaveEndedEvent(/*isSettled=*/false);
    }
}

void RotatingEventsUIService::ClaimRankingAndLeave(const std::string& eventId, const std::string& selectedRewardId) {
    // A second press during a claim is dropped, so the same prizes are not asked for twice.
    if (!IsProcessingPrizes()) {
        _rankingClaim = StartRoutine(*this, ClaimRanking(eventId, selectedRewardId));
    }
}

void RotatingEventsUIService::LeaveWithoutRankingPrize() {
    // A place without a prize may still leave rewards from the tracks. They go through the same
    // claim, with no chosen reward; otherwise the menu just closes and the event is settled.
    const bool isOwedRewards = _endedEvent && !_endedEvent->UnclaimedRewards.IsEmpty() &&
                               _rankingRewardsUseCases->CanClaimRankingReward(_endedEvent->EventID);
    if (isOwedRewards) {
        ClaimRankingAndLeave(_endedEvent->EventID, {});
    } else {
        _uiSystem->HideTopMostMenu({this, [this] { LeaveEndedEvent(/*isSettled=*/true); }});
    }
}

// The strings are taken by value because the coroutine outlives the call that started it.
Routine RotatingEventsUIService::ClaimRanking(std::string eventId, std::string selectedRewardId) {
    // Remembered now, since an error popup may open before the menu is dismissed.
    const Ref<MarketMenu> menu = _uiSystem->CurrentMenu();
    const Promise<bool> isSettled;
    const Action<bool> settle = isSettled.Resolver();
    const auto onFailed = [this, settle](bool hasAnswered) {
        _uiSystem->Popups->ShowErrorPopup();
        settle(hasAnswered);
    };
    const auto owed = _endedEvent ? _endedEvent->UnclaimedRewards : List<std::string>();
    // The first callback settles the event, the second ends the wait with true, and onFailed shows
    // the error and passes on whether the server answered.
    _rankingRewardsUseCases->ClaimRewards(eventId, selectedRewardId, owed,
                                          {this, &RotatingEventsUIService::SettleEndedEvent},
                                          {this, [settle](const GachaPrizes&) { settle(true); }}, {this, onFailed});

    const bool hasAnswered = co_await isSettled.Result();
    co_await ErrorClosed(_uiSystem);
    co_await _uiSystem->DismissMenu(menu);
    LeaveEndedEvent(hasAnswered);
}

void RotatingEventsUIService::LeaveEndedEvent(bool isSettled) {
    // A wait that still ran would show an unsettled event's end again right after it was left.
    _pendingFinish.Stop();
    if (isSettled) {
        // Must precede InvokeFinishEventSequenceFinished, which clears the _endedEvent that
        // settling compares with.
        SettleEndedEvent();
    }
    if (!_rotatingEventsService->isEventActive()) {
        _uiSystem->ChangeIslandIfNecessary();
    }
    InvokeFinishEventSequenceFinished();
}

void RotatingEventsUIService::SettleEndedEvent() {
    const Ref<RotatingEventsUnclaimedEventData> owed = _rotatingEventsService->UnclaimedEventData();
    // The service may hold another event's data by now, and that must not be marked as processed.
    if (owed && _endedEvent && owed->EventID == _endedEvent->EventID) {
        _rotatingEventsService->OnUnclaimedEventDataProcessed();
        _saveSystem->Save(false);
    }
}

void RotatingEventsUIService::InvokeFinishEventSequenceFinished() {
    if (const Ref<RotatingEventsUnclaimedEventData> ended = std::exchange(_endedEvent, nullptr)) {
        platform::Preferences::DeleteKey(IntroducedKey(ended->EventID));
    }
    // Taken out before it is called, so it runs once, and a new end that it starts can store its
    // own callback.
    std::exchange(_onEnd, nullptr)();
}

void RotatingEventsUIService::RefreshMenusForPass() {
    if (const auto progress = _uiSystem->FindVisibleMenu<QuestRotatingEventProgressMenu>()) {
        progress->Refresh();
    }
    if (const auto hub = _uiSystem->FindVisibleMenu<QuestRotatingEventHubMenu>()) {
        hub->Refresh();
    }
    _uiSystem->GetMainMenu().RefreshQuestRotatingEventBoard();
}

void RotatingEventsUIService::ShowInAppRewardsInPlaceOf(MarketMenu& offer) {
    StartRoutine(*this, CloseAndShowInAppRewards(offer));
}

// The Ref parameter holds the menu while its closing is awaited; the caller only passed a
// reference.
Routine RotatingEventsUIService::CloseAndShowInAppRewards(Ref<MarketMenu> offer) {
    co_await _uiSystem->CloseMenu(offer);
    ShowInAppRewards({});
}

void RotatingEventsUIService::ShowInAppRewards(const Action<>& onComplete) {
    const List<Ref<IRewardUIModel>> pass = {_container->Create<RotatingEventPassRewardUIModel>()};
    _rewardsUIService->ShowRewards(pass, onComplete);
}

} // namespace game
