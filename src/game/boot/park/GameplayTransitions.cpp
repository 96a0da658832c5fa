/*
 * Replaces the running park with the next one, be it the same island after an evolution or another
 * island. Each way stops the ticks, covers the screen, disposes of the old market behind the cover
 * and calls Initialize, whose callback goes on once the new park is open. An evolution and the
 * arrival on a new island are covered by the evolution controller's animation, a journey to a
 * known island by the white panel. OnUpdate has cleared _isInitialized before any of this starts,
 * and the load sets it again.
 */
#include "engine/tween/Tween.h"
#include "game/base/kernel/bus/IMessageBus.h"
#include "game/base/kernel/cameras/CameraMovementController.h"
#include "game/base/server/game_events/BiGameEventUseCases.h"
#include "game/boot/park/GameplaySystem.h"
#include "game/boot/park/ParkSystems.h"
#include "game/boot/saves/MarketSaveModel.h"
#include "game/boot/saves/SaveSystem.h"
#include "game/features/evolution/EvolutionAnimationController.h"
#include "game/features/quests/MarketQuestSystem.h"
#include "game/features/quests/QuestConstants.h"
#include "game/features/rewards/ui/IResourcesCacheService.h"
#include "game/features/rotating_events/ui/INewQuestRotatingEventMenuService.h"
#include "game/features/tutorials/FilteredInputModule.h"
#include "game/features/tutorials/TutorialSystem.h"
#include "game/hud/MainMenu.h"
#include "game/park/currencies/CurrencyAmount.h"
#include "game/park/generators/views/GeneratorViewBase.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/model/IslandModel.h"
#include "game/park/tables/MarketEvolutionModel.h"
#include "game/park/view/MarketView.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/menus/MenusClosed.h"
#include "platform/device/Preferences.h"

namespace game {

namespace {

constexpr float FocusArrivalSeconds = 0.05f;

/// What the transition's animation is told in place of an evolution.
constexpr int IslandChangeLevel = -1;

} // namespace

void GameplaySystem::DisposeCurrentMarket() {
    _systems->DisposeCurrentMarket();
}

void GameplaySystem::EvolveMarket() {
    _systems->StopWalking();
    PlayEvolutionAnimation();
}

void GameplaySystem::PlayEvolutionAnimation() {
    // Set directly and not through Pause, so the ticks stop while the tweens of the world play on.
    _isRunning = false;
    _uiSystem->DestroyAllProgressWidgets();
    // The first callback swaps the park while the animation hides it, the second goes on when the
    // animation has ended.
    _evolutionAnimationController->StartAnimation(_marketSystem->CurrentIslandModel()->evolution,
                                                  {this, &GameplaySystem::OnChangeEvolutionVisuals},
                                                  {this, &GameplaySystem::OnEvolutionAnimationFinished});
}

/// Behind the white panel: the island is saved as new, one evolution further, and loaded from that save.
void GameplaySystem::OnChangeEvolutionVisuals() {
    DisposeCurrentMarket();
    // Disposing leaves the model readable: the statistics and the new save below are still made
    // from it, until Initialize replaces it. The reference must not be used after that.
    const IslandModel& island = *_marketSystem->CurrentIslandModel();
    _marketSystem->SetStatistic(QuestConstants::REACH_EVOLUTION, island.evolution);
    _marketSystem->SetStatistic(QuestConstants::GetReachEvolutionInIsland(island.id), island.evolution);
    for (const std::string& ride : island.staticModel->generators) { // Their levels open the next island.
        _marketSystem->SetStatistic(QuestConstants::GetReachLevelStatistic(ride), 0);
    }
    SaveEvolvedIsland();
    _uiSystem->HideTopMostMenu();

    const auto onLoaded = [this] {
        _quests->RefreshCurrentQuestsRewards();
        // An evolution does not go through TryShowWelcomeBack, which reports this on other ways,
        // so it has to be reported here for the park to be saved from now on.
        _saveSystem->OnTimeAwayCounted();
        _biGameEvents->EnqueueGoalEvent();
    };
    Initialize({this, onLoaded});
}

void GameplaySystem::SaveEvolvedIsland() {
    const Ref<MarketSaveModel> save = _saveSystem->GenerateSaveModel();
    _saveSystem->SaveReset(*save);
    // Listeners are told after SaveReset has dealt with the save, so they receive the very object
    // it worked on.
    _messageBus->Notify(SaveModelCreatedEvent{save});
}

void GameplaySystem::OnEvolutionAnimationFinished() {
    _isRunning = true;
    // Keeps IsEvolutionAnimationActive true while the HUD slides in, until the welcome menu has
    // been asked for.
    _isEvolutionWelcomeDue = true;

    // The counter leaves the evolution's money out until the welcome menu has flown it there.
    _resourcesCache->AddCacheAmount(CurrencyIds::Money, _marketSystem->CurrentEvolutionModel()->evolution_money);
    // Stays off until GreetExpandedPark allows it again, so that no such popup gets in ahead of
    // the welcome.
    _uiSystem->GetMainMenu().SetOneShotPopup(false);
    _tutorialSystem->LockInput(InputConstants::LOCK_ALL_FILTER); // Or a tap could open a menu under the welcome.
    const auto welcome = [this] {
        // Unlocked just before the menu opens, because the player has to be able to close it.
        _tutorialSystem->UnlockInput();
        _uiSystem->ShowPrestigeWelcomeMenu({this, &GameplaySystem::OnEvolutionWelcomeClosed});
        _isEvolutionWelcomeDue = false;
    };
    _uiSystem->ShowMainMenu(HudShowSeconds, {this, welcome});
}

void GameplaySystem::OnEvolutionWelcomeClosed() {
    _tutorialSystem->OnEvolutionTutorialFinished({});
    TryStartTutorial();
    // The greeting has to wait over several frames for the money and the menus, so it runs as a
    // routine and this method returns at once.
    StartRoutine(GreetExpandedPark());
}

Routine GameplaySystem::GreetExpandedPark() {
    co_await Until([this] { // The welcome's money has reached its counter.
        // Anything below 1 counts as arrived, so that a remainder such as 0.4 does not keep the
        // routine waiting.
        return _resourcesCache->GetCachedAmount(CurrencyIds::Money) < 1;
    });
    // A tutorial or the player may have opened menus in the meantime; the event's quests come up
    // only after those are closed.
    co_await MenusClosed(_uiSystem);
    _newEventQuestsMenu->TryShowMenu();
    _uiSystem->GetMainMenu().SetOneShotPopup(true);
    _uiSystem->GetMainMenu().RefreshClientSales();
}

void GameplaySystem::ChangeIsland() {
    platform::Preferences::SetInt(SameSessionKey, 1);
    StartChangeIslandProcess();
}

/// The save that was written when the journey was asked for already names the destination. The old park stays until the
/// white panel covers it.
void GameplaySystem::StartChangeIslandProcess() {
    _isRunning = false;
    // Stays set until the HUD is shown on arrival. Meanwhile GetCurrentIslandSaveTimestamp takes a
    // visit time of 0 for a first visit, and does not fall back on the time of the save.
    _isChangingIsland = true;
    _systems->StopWalking();
    AllowHudPopups(false);
    _tutorialSystem->SetTutorialActive(false);
    _uiSystem->HideTopMostMenu();

    // Buying an island sets this flag, so the arrival there gets the animation and a welcome menu.
    // A journey to a known island ends with the pay for the time away instead.
    if (ArrivalFlags().ShowParkWelcome) {
        TravelToNewIsland();
    } else {
        const auto load = [this] {
            DisposeCurrentMarket();
            Initialize({this, &GameplaySystem::OnKnownIslandLoaded});
        };
        _uiSystem->ShowWhitePanel().OnComplete({this, load});
    }
}

void GameplaySystem::TravelToNewIsland() {
    const auto onLoaded = [this] {
        // A new island has no absence to pay for, so TryShowWelcomeBack is not called; the count
        // is only reported as done, which lets the park be saved.
        _saveSystem->OnTimeAwayCounted();
        CheckSendIslandReachedEvent();
    };
    const auto load = [this, onLoaded] {
        DisposeCurrentMarket();
        Initialize({this, onLoaded});
    };
    const auto greet = [this] {
        _isRunning = true;
        _tutorialSystem->UnlockInput();
        _uiSystem->ShowParkWelcomeMenu({this, &GameplaySystem::OnIslandProcessFinished});
        // Cleared once the welcome has been asked for, or the next journey, even to a known
        // island, would be taken for a first arrival.
        ArrivalFlags().ShowParkWelcome = false;
    };
    // The animation calls load first, to swap the park unseen, and greet when it has ended.
    _evolutionAnimationController->StartAnimation(IslandChangeLevel, {this, load}, {this, greet});
}

void GameplaySystem::OnKnownIslandLoaded() {
    _quests->RefreshCurrentQuestsRewards(/*mayFall=*/false);
    CheckSendIslandReachedEvent();
    _isRunning = true;
    // Loading has locked all input, and the splash whose removal would unlock it belongs to the
    // start of the game, so the journey lifts the lock itself.
    _tutorialSystem->UnlockInput();

    const auto reveal = [this] {
        _uiSystem->HideWhitePanel();
        TryShowWelcomeBack({this, &GameplaySystem::OnIslandProcessFinished});
    };
    // The white panel is lifted only when the camera has arrived, so the player does not see it
    // jump across the new island.
    _cameraMovement->FocusOnWorldPointAnimated(_marketSystem->View()->ArrivalSight()->Position(), FocusArrivalSeconds,
                                               {this, reveal});
}

void GameplaySystem::OnIslandProcessFinished() {
    // Tutorials and popups stay off until the HUD is fully shown; onHudShown turns both on again.
    _tutorialSystem->SetTutorialActive(false);
    AllowHudPopups(false);

    const auto onHudShown = [this] {
        _tutorialSystem->SetTutorialActive(true);
        TryStartTutorial();
        // A tutorial that has just begun goes first, and the nick menu is not tried on this
        // arrival.
        if (!_tutorialSystem->IsAnyTutorialRunning()) {
            _uiSystem->TryShowNickMenu();
        }
        AllowHudPopups(true);
        _uiSystem->GetMainMenu().RefreshClientSales();
        // Cleared at the very end, so that IsTravelling stays true until the HUD stands and the
        // arrival's menus have had their turn.
        _isChangingIsland = false;
    };
    _uiSystem->ShowHeader(HudShowSeconds);
    _uiSystem->ShowMainMenu(HudShowSeconds, {this, onHudShown});
}

void GameplaySystem::AllowHudPopups(bool isAllowed) {
    MainMenu& hud = _uiSystem->GetMainMenu();
    hud.SetCanShowQuestPopup(isAllowed);
    hud.SetOneShotPopup(isAllowed);
}

void GameplaySystem::CheckSendIslandReachedEvent() {
    // The exchange reads and clears the flag in one step, so a second call, or a later journey to
    // a known island, reports nothing.
    if (std::exchange(ArrivalFlags().SendIslandReachedEvent, false)) {
        _biGameEvents->EnqueueGoalEvent();
        _quests->SendInitialQuestUniqueObjectiveEvents();
    }
}

} // namespace game
