/*
 * Picks the tutorial that plays next and starts it, while the scene's `TutorialsController` runs
 * the graph itself. A search asks `ShouldStartTutorial` about one id after another and hands the
 * first that is due to `StartTutorial(id)`, which clears the screen if needed. `FinishTutorial`
 * closes the circle: it records the end, tries the follow-ups, and otherwise may begin a pause,
 * kept in `_play`, that holds back the general search. `OnInject` has to come before `Initialize`,
 * and nothing starts until `SetTutorialActive(true)`, as the flag begins as false.
 */
#include "game/features/tutorials/TutorialSystem.h"

#include "engine/scene/Assets.h"
#include "engine/scene/Scene.h"
#include "game/base/data/model/IGameDynamicModel.h"
#include "game/base/server/CallFactory.h"
#include "game/base/server/game_events/BiGameEventUseCases.h"
#include "game/base/services/analytics/IAnalyticsProvider.h"
#include "game/boot/maintenance/MaintenanceMenu.h"
#include "game/boot/park/GameplaySystem.h"
#include "game/boot/saves/SaveSystem.h"
#include "game/features/tutorials/FilteredInputModule.h"
#include "game/features/tutorials/TutorialController.h"
#include "game/features/tutorials/TutorialEventsService.h"
#include "game/park/market/MarketSystem.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"

namespace game {

namespace {

using enum ETutorial;

/// From this much money on, its short form needs explaining.
constexpr double QuantitiesPopupMoney = 1e15;

/// An expanded park opens several things at once. The player plays for that long between their tutorials.
constexpr float SecondsBetweenTutorials = 60;

/// These play over the menu that is open.
const List<ETutorial> OnMenuTutorials{MinigameEventPrize,   MinigameDucks,          MinigamePachinko,
                                      MinigamePirates,      ManagerLevelUpGiveGems, ManagerLevelUpSpendGems,
                                      ConstructionMilestone};

// Only asked whether one of them is due, so their order does not decide what plays.
const List<ETutorial> EntryTutorials{SelectEventGenerator,
                                     SelectRewardRotatingEvent,
                                     Prestige2,
                                     FinishEvolution,
                                     FinishEvolution_New,
                                     FinishNewFranchise,
                                     Orders,
                                     GeneratorVault,
                                     FreeLegendaryRideEvent,
                                     SelectRewardCarnivalRevampEvent};

// The order is the priority: with `Evolution` and `Prestige` both due, `Evolution` starts.
const List<ETutorial> MoneyRelatedTutorials{
    BuildBackery,       Evolution, Evolution_New, NewFranchise, GeneratorPremiumVikingRide,
    EnterRotatingEvent, Prestige,  Prestige2};

/// What is tried first when a tutorial has finished.
const Map<ETutorial, List<ETutorial>> FollowUps{
    {Basic, {UpgradeShop}},
    {UpgradeShop, {GeneratorVault, UpgradeParking}},
    {GeneratorVault, {UpgradeParking}},
    {UpgradeParking, {UpgradeCheckout}},
    {UpgradeCheckout, {Quests, FinishBasic}},
    {Quests, {FinishBasic}},
    {ManagerV4Reward, {ManagerV4LevelUp}},
    {ManagerV4LevelUp, {ManagerLevelUpGiveGems}},
    {ManagerLevelUpGiveGems, {ManagerLevelUpSpendGems}},
    {FinishEvolution, {DorodeDavurar}},
    {FreeLegendaryRideEvent, {AssignLegendaryRideEvent}},
};

} // namespace

// `LastCompletedStep` is not listed, as it is no setting: it is filled from the device and the
// server.
DESCRIBE(Tutorial) {
    FIELDS(Id, Steps);
}

DESCRIBE(TutorialSystem::Settings) {
    FIELDS(Tutorials);
}

DESCRIBE(TutorialSystem) {
    INJECT(_gameDynamicModel, _callFactory, _analytics, _biGameEventUseCases, _selectSystem, _gameplaySystem,
           _marketSystem, _uiSystem, _saveSystem, _input);
}

void TutorialSystem::OnInject() {
    _settings = Assets::Settings<TutorialInstaller>()->settings;
    LoadFromDisk();
}

void TutorialSystem::Initialize() {
    _play.Stop(); // What is due in another park explains that park.
    Controller()->Initialize();
    // Once only, because the sync takes a step off unfinished tutorials in memory. Repeated at
    // each park load, it could take off more.
    if (!std::exchange(_isSynchronized, true)) {
        SyncWithServer();
    }
    // Has to follow the sync, which could otherwise put a lower step from the server over a
    // tutorial completed here.
    CompleteFinishedTutorials();
}

Ref<TutorialsController> TutorialSystem::Controller() const {
    // The reference is weak, so after a change of scene the new scene's controller is looked up.
    if (!_controller) {
        _controller = Scenes::FindComponent<TutorialsController>();
    }
    return _controller;
}

FilteredInputModule& TutorialSystem::Input() const {
    return *_input;
}

bool TutorialSystem::IsAnyTutorialRunning() const {
    return Controller() && Controller()->IsPlayingAnyTutorial();
}

bool TutorialSystem::IsBasicTutorialPlaying() const {
    // The flag is tested first, so the controller is not needed while tutorials are off.
    return _tutorialsActive && Controller()->IsPlaying(Basic);
}

bool TutorialSystem::ShouldStartTutorial(ETutorial id, bool ingnoreTutorialsActive) {
    // Starting the one that is playing would take it back to its first line.
    if (!(_tutorialsActive || ingnoreTutorialsActive) || IsCompleted(id) || Controller()->IsPlaying(id)) {
        return false;
    }
    // This makes the question change state: an outgrown tutorial is stored and reported as
    // completed, even if the caller starts nothing.
    if (ShouldBeCompleted(id)) {
        Complete(id);
    }
    const Ref<TutorialController> controller = Controller()->FindController(id);
    // Completion is tested again because `Complete` may just have run. For an id without a record
    // it does nothing, and the controller alone decides.
    return !IsCompleted(id) && controller && controller->ShouldStart();
}

bool TutorialSystem::ShouldStartAnyTutorial() {
    return static_cast<bool>(FindDueTutorial());
}

bool TutorialSystem::ShouldStartAnyEntryTutorial() {
    // Passing true gives an answer even while tutorials are still switched off.
    return EntryTutorials.Any([this](ETutorial id) { return ShouldStartTutorial(id, true); });
}

Ref<Tutorial> TutorialSystem::FindDueTutorial() {
    return _settings.Tutorials.FindOrDefault(
        [this](const Ref<Tutorial>& each) { return ShouldStartTutorial(each->Id); });
}

void TutorialSystem::StartTutorial() {
    const Ref<Tutorial> due = FindDueTutorial();
    // Only the first due tutorial is considered. If the pause holds that one back, later ones in
    // the list are not tried.
    if (due && (!_play.IsRunning() || OnMenuTutorials.Contains(due->Id))) {
        StartTutorial(due->Id);
    }
}

Routine TutorialSystem::StartNextAfterPlay() {
    co_await Seconds(SecondsBetweenTutorials);
    // A menu that is closing may lead to another. Once the menus have settled, a tutorial is looked for anyway.
    if (_uiSystem->IsMenuTransitioning()) {
        co_return;
    }
    // Started by id, because the overload without one would hold back most tutorials while
    // `_play`, this very routine, is running.
    if (const Ref<Tutorial> due = FindDueTutorial()) {
        StartTutorial(due->Id);
    }
}

// Does not ask whether the tutorial is due or already completed; callers find that out first.
void TutorialSystem::StartTutorial(ETutorial id) {
    // Only the restart takes the maintenance menu away, and the tutorial is still due after it.
    if (!_tutorialsActive || _uiSystem->CurrentMenu().As<MaintenanceMenu>()) {
        return;
    }
    // The others take place in the park, so what covers it is closed. Those in the list need their
    // menu to stay open.
    if (!OnMenuTutorials.Contains(id)) {
        _uiSystem->Popups->HideCurrentPopup();
        _uiSystem->HideTopMostMenu();
    }
    Controller()->StartTutorial(id);
}

bool TutorialSystem::TryStartTutorial(ETutorial id) {
    const bool isDue = ShouldStartTutorial(id);
    if (isDue) {
        StartTutorial(id);
    }
    // Tells whether it was due, not whether it started: under the maintenance menu the result is
    // true although nothing plays.
    return isDue;
}

bool TutorialSystem::TryStartFirstOf(const List<ETutorial>& ids) {
    return ids.Any([this](ETutorial id) { return TryStartTutorial(id); });
}

bool TutorialSystem::TryStartFollowUpTutorials(ETutorial finished) {
    // A tutorial without an entry gives an empty list and so false, which sends `FinishTutorial`
    // on to its general search.
    return TryStartFirstOf(FollowUps.GetOr(finished));
}

void TutorialSystem::TryToStartMoneyRelatedTutorial() {
    if (_uiSystem->HasMenuVisible() || _uiSystem->HasPopupVisible() || _gameplaySystem->IsGachaAnimationActive()) {
        return;
    }
    const bool canShowQuantities = !IsAnyTutorialRunning() && _uiSystem->Popups->CanShowQuantitiesPopup();
    // The popup is only the fallback when no money tutorial is due. At 9e14 nothing shows, at 1e15
    // it does. These tutorials start by id, so the pause in `_play` does not hold them back.
    if (!TryStartFirstOf(MoneyRelatedTutorials) && canShowQuantities &&
        _marketSystem->GetMoney() >= QuantitiesPopupMoney) {
        _uiSystem->Popups->ShowQuantitiesPopup();
    }
}

void TutorialSystem::TryStartMinigameTutorials() {
    // All three are asked, without stopping at the first that starts.
    for (const ETutorial id : {MinigameDucks, MinigamePachinko, MinigamePirates}) {
        TryStartTutorial(id);
    }
}

void TutorialSystem::FinishTutorial(ETutorial id) {
    // Recorded first, so that the searches below no longer find this tutorial due.
    Complete(id);
    Controller()->FinishTutorial(id);
    if (!ShouldStartAnyTutorial()) {
        OnCurrentTutorialFinished.Invoke();
    }
    if (!TryStartFollowUpTutorials(id)) {
        if (_marketSystem->HasComeAsFarAs("main", 1)) {
            // A new end restarts the pause. If one tutorial ends at 0 s and a menu tutorial
            // without a due follow-up at 40 s, the next search comes at 100 s, not at 60 s.
            _play.Stop();
            _play = StartRoutine(*this, StartNextAfterPlay());
        }
        // With the pause running, this can start only a menu tutorial. In a park not yet that far
        // there is no new pause, and whatever is due follows at once.
        StartTutorial();
    }
}

DESCRIBE(TutorialInstaller) {
    FIELDS(settings);
}

void TutorialInstaller::InstallBindings(Container& container) {
    container.Bind<TutorialSystem, ITutorialEventsListener>();
    // Eager, because its interface offers nothing to call: the service must exist by itself for
    // the bus's events to arrive.
    container.Bind<ITutorialEventsService>().To<TutorialEventsService>().Eager();
}

} // namespace game
