// The tasks that start the park and check its state. Content places them; no code names them.

#include "engine/scene/Scene.h"
#include "engine/tween/Tweens.h"
#include "game/base/data/model/IGameDynamicModel.h"
#include "game/base/data/screens/SplashScreen.h"
#include "game/base/data/variables/TestABUtils.h"
#include "game/base/kernel/bus/IMessageBus.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/kernel/json/IJsonSystem.h"
#include "game/base/kernel/restart/RestartManager.h"
#include "game/base/kernel/tasks/Task.h"
#include "game/base/server/CallEvents.h"
#include "game/base/server/CallFactory.h"
#include "game/base/server/ErrorCodes.h"
#include "game/base/server/calls/UserCalls.h"
#include "game/base/services/analytics/AppsFlyerAnalyticsProvider.h"
#include "game/base/services/audio/AudioSystem.h"
#include "game/boot/park/GameplaySystem.h"
#include "game/features/quests/QuestConstants.h"
#include "game/features/rotating_events/RotatingEventBaseController.h"
#include "game/features/rotating_events/RotatingEventsService.h"
#include "game/features/tutorials/TutorialSystem.h"
#include "game/park/analytics/IGameAnalyticsCustomDimensionsService.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/progress_goals/GalvoraProgressGoalsAdapter.h"
#include "game/park/progress_goals/IProgressGoalsExtraDataSystem.h"
#include "game/park/selection/SelectSystem.h"
#include "game/park/tables/MarketConfigurationStaticModel.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/waiting/WaitingService.h"
#include "platform/device/Preferences.h"

namespace game {

namespace {

// Must match the name of the loaded scene, since TaskStartGame finds it by this text.
constexpr const char* ParkSceneName = "Market - Game";
// Lies below every level from 0 up, so a statistic that was never written is stored even for level
// 0, as -1 < 0.
constexpr double AbsentStatistic = -1;

} // namespace

/// Loads the park, and completes when it runs.
class TaskStartGame : public Task {
public:
    static void Describe(Type<TaskStartGame>& type);

protected:
    void DoStart() override {
        // The scene must be loaded before this task starts, because the result is dereferenced
        // directly.
        Scenes::SetActive(*Scenes::FindLoaded(ParkSceneName));
        // The callback ends the task, not the end of DoStart. The steps below run without waiting
        // for the park.
        _gameplaySystem->Initialize({this, &Task::Complete});
        // Holds tutorials back until TaskActiveTutorialSystem turns them on, so that task has to
        // come later in the chain.
        _tutorialSystem->tutorialsActive = false;
        CountSession();
        _attribution->SendAdditionalPlayerData();
    }

private:
    // A set key means that this start continues the same session. It is used up rather than
    // counted: a value of 1 becomes 0 and adds nothing, and the next start reads 0 and adds one
    // session.
    void CountSession() {
        if (platform::Preferences::GetInt(GameplaySystem::SameSessionKey) != 0) {
            platform::Preferences::SetInt(GameplaySystem::SameSessionKey, 0);
        } else {
            _progressGoalsExtraData->AddSessions(1);
        }
    }

    Inject<GameplaySystem> _gameplaySystem;
    Inject<TutorialSystem> _tutorialSystem;
    Inject<IProgressGoalsExtraDataSystem> _progressGoalsExtraData;
    Inject<AppsFlyerAnalyticsProvider> _attribution;
};

DESCRIBE(TaskStartGame) {
    INJECT(_gameplaySystem, _tutorialSystem, _progressGoalsExtraData, _attribution);
}

/// A milestone for other tasks to wait for; the park loads its save itself.
class TaskLoadSavedGame : public Task {};

REGISTER(TaskLoadSavedGame);

class TaskActiveTutorialSystem : public Task {
public:
    static void Describe(Type<TaskActiveTutorialSystem>& type);

protected:
    void DoStart() override {
        _tutorialSystem->tutorialsActive = true;
        // Asked only once tutorials are switched on. The task starts a tutorial but does not wait
        // for it to finish, so the next task may run alongside it.
        if (_tutorialSystem->ShouldStartAnyTutorial()) {
            _tutorialSystem->StartTutorial();
        }
        Complete();
    }

private:
    Inject<TutorialSystem> _tutorialSystem;
};

DESCRIBE(TaskActiveTutorialSystem) {
    INJECT(_tutorialSystem);
}

/// Brings the evolution statistics up to the islands, and counts the islands left behind as fully evolved.
class TaskCheckStatistics : public Task {
public:
    static void Describe(Type<TaskCheckStatistics>& type);

protected:
    void DoStart() override {
        // This statistic follows the current island alone; the loop below keeps a separate one for
        // each island.
        RaiseStatistic(QuestConstants::REACH_EVOLUTION, _marketSystem->CurrentIslandModel()->evolution);
        for (const auto& [id, island] : _marketSystem->Model()->islands) {
            // Changes the island model itself, not only the statistic. With a current park index
            // of 2, islands at index 0 and 1 are set to their highest level, while the one at 2
            // keeps its own.
            if (_marketSystem->GetNonEventIndexIslandPark(id) < _marketSystem->CurrentParkIndex()) {
                island->evolution = island->MaxEvolutionLevel();
            }
            // Has to follow the correction above, so that an island left behind is recorded at its
            // full level.
            RaiseStatistic(QuestConstants::GetReachEvolutionInIsland(id), island->evolution);
        }
        Complete();
    }

private:
    // Only ever raises. A stored 3 with an evolution of 5 becomes 5, while a stored 7 stays 7, so
    // a best value once reached is never lowered here.
    void RaiseStatistic(const std::string& name, int evolution) {
        if (_marketSystem->GetStatistic(name, AbsentStatistic) < evolution) {
            _marketSystem->SetStatistic(name, evolution);
        }
    }

    Inject<MarketSystem> _marketSystem;
};

DESCRIBE(TaskCheckStatistics) {
    INJECT(_marketSystem);
}

/// Stills the park before its scene is left.
class TaskDisableSelectSystem : public Task {
public:
    static void Describe(Type<TaskDisableSelectSystem>& type);

protected:
    void DoStart() override {
        // No target is named, so tweens outside the park stop too. They go before the selection is
        // disabled and before the scene whose objects they may be moving is left.
        Tweens::KillAll();
        _selectSystem->Disable();
        Complete();
    }

private:
    Inject<SelectSystem> _selectSystem;
};

DESCRIBE(TaskDisableSelectSystem) {
    INJECT(_selectSystem);
}

class TaskInitAudio : public Task {
public:
    static void Describe(Type<TaskInitAudio>& type);

protected:
    void DoStart() override {
        // Applies the player's settings both ways, muting or unmuting explicitly, so no mute state
        // from before this task is left standing.
        _audio->IsMusicEnabled() ? _audio->UnmuteMusic() : _audio->MuteMusic();
        _audio->IsSoundEnabled() ? _audio->UnmuteSound() : _audio->MuteSound();
        // Asked for even when music is disabled, which is why the mute state is settled first.
        _audio->PlayRandomMusic(AudioSystem::ePlayMode::OneShot, AudioSystem::ePriority::Low);
        Complete();
    }

private:
    Inject<AudioSystem> _audio;
};

DESCRIBE(TaskInitAudio) {
    INJECT(_audio);
}

// Tasks that query TestABUtils, such as TaskShowOneShotSale, must come after this one, because the
// static helper gets its model and JSON reader here.
class TaskInitializeTestABUtils : public Task {
public:
    static void Describe(Type<TaskInitializeTestABUtils>& type);

protected:
    void DoStart() override {
        TestABUtils::Initialize(_dynamicModel, _jsonSystem);
        Complete();
    }

private:
    Inject<IGameDynamicModel> _dynamicModel;
    Inject<IJsonSystem> _jsonSystem;
};

DESCRIBE(TaskInitializeTestABUtils) {
    INJECT(_dynamicModel, _jsonSystem);
}

/// Puts the player's id and the version on the splash screen.
class TaskInitUserInfo : public Task {
protected:
    void DoStart() override {
        // A missing splash screen is no error: the refresh is skipped and the task still
        // completes.
        if (const Ref<SplashScreen> splash = Scenes::FindComponent<SplashScreen>()) {
            splash->RefreshUserInfo();
        }
        Complete();
    }
};

REGISTER(TaskInitUserInfo);

class TaskInjectStaticModels : public Task {
public:
    static void Describe(Type<TaskInjectStaticModels>& type);

protected:
    void DoStart() override {
        // The configuration already exists, so the container fills its injected fields in place
        // instead of creating it. Anything that uses those fields has to wait for this task.
        _container->InjectInto(*_staticModel->GetConfiguration());
        Complete();
    }

private:
    Inject<Container> _container;
    Inject<MarketGameStaticModel> _staticModel;
};

DESCRIBE(TaskInjectStaticModels) {
    INJECT(_container, _staticModel);
}

/// Tells the server that the player is still there, behind the waiting popup. It completes whatever the answer.
class TaskRefreshSession : public Task {
public:
    static void Describe(Type<TaskRefreshSession>& type);

protected:
    void DoStart() override {
        // A failure is logged and then treated like a success, since a task that never completed
        // would hold up the ones chained after it.
        const auto onFailed = [this] {
            Debug::LogError("Failed to refresh session.");
            Complete();
        };
        // Exactly one line of the chain depends on the server here: Complete is called from an
        // answer, never from DoStart itself.
        _waitingService->Call(_callFactory->Create<CallRefreshSession>(), {this, &Task::Complete}, {this, onFailed});
    }

private:
    Inject<WaitingService> _waitingService;
    Inject<CallFactory> _callFactory;
};

DESCRIBE(TaskRefreshSession) {
    INJECT(_waitingService, _callFactory);
}

/// From now on, a server that no longer knows the session restarts the game, which logs in again.
class TaskRestartOnSessionLost : public Task {
public:
    static void Describe(Type<TaskRestartOnSessionLost>& type);

protected:
    void DoStart() override {
        // The subscription goes on after the task has completed, so this object must outlive its
        // own turn in the chain.
        _messageBus->SubscribeToGlobalBus<CallServerErrorEvent>({this, &TaskRestartOnSessionLost::OnServerError});
        Complete();
    }

private:
    void OnServerError(const CallServerErrorEvent& event) {
        // Other server errors pass through untouched; only a lost session leads to a restart.
        if (event.ErrorCode == ErrorCodes::ResultSessionNotFound) {
            _restartManager->Restart();
        }
    }

    Inject<IMessageBusGlobalSubscriber> _messageBus;
    Inject<RestartManager> _restartManager;
};

DESCRIBE(TaskRestartOnSessionLost) {
    INJECT(_messageBus, _restartManager);
}

class TaskSendProgressGoalsEventData : public Task {
public:
    static void Describe(Type<TaskSendProgressGoalsEventData>& type);

protected:
    void DoStart() override {
        // The completed event is reported before the start data of a running one is set, so the
        // old event is dealt with first.
        _progressGoals->TrySendEventCompleted();
        // Both no event and a finished event leave the start data alone; the null test must come
        // before hasFinished.
        if (const Ref<RotatingEventBaseController> event = _rotatingEvents->eventController();
            event && !event->hasFinished()) {
            _progressGoalsExtraData->SetEventStartData(event);
        }
        Complete();
    }

private:
    Inject<GalvoraProgressGoalsAdapter> _progressGoals;
    Inject<RotatingEventsService> _rotatingEvents;
    Inject<IProgressGoalsExtraDataSystem> _progressGoalsExtraData;
};

DESCRIBE(TaskSendProgressGoalsEventData) {
    INJECT(_progressGoals, _rotatingEvents, _progressGoalsExtraData);
}

class TaskSetGameAnalyticsCustomDimensions : public Task {
public:
    static void Describe(Type<TaskSetGameAnalyticsCustomDimensions>& type);

protected:
    // Complete comes after all three updates, so the next task starts only once each dimension has
    // been refreshed.
    void DoStart() override {
        _dimensions->UpdateDimension01();
        _dimensions->UpdateDimension02();
        _dimensions->UpdateDimension03();
        Complete();
    }

private:
    Inject<IGameAnalyticsCustomDimensionsService> _dimensions;
};

DESCRIBE(TaskSetGameAnalyticsCustomDimensions) {
    INJECT(_dimensions);
}

} // namespace game
