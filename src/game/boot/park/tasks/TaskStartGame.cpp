/*
 * Makes the loaded park scene active, starts the gameplay system and leaves completion to its
 * callback.
 */
#include "engine/scene/Scene.h"
#include "game/base/kernel/tasks/Task.h"
#include "game/base/services/analytics/AppsFlyerAnalyticsProvider.h"
#include "game/boot/park/GameplaySystem.h"
#include "game/features/tutorials/TutorialSystem.h"
#include "game/park/progress_goals/IProgressGoalsExtraDataSystem.h"
#include "platform/device/Preferences.h"

namespace game {

namespace {

constexpr const char* ParkSceneName = "Market - Game";

} // namespace

/// Loads the park, and completes when it runs.
class TaskStartGame : public Task {
public:
    static void Describe(Type<TaskStartGame>& type);

protected:
    void DoStart() override {
        // The result is dereferenced unchecked, so the scene must be loaded before this task
        // starts.
        Scenes::SetActive(*Scenes::FindLoaded(ParkSceneName));
        // `Complete` is only handed over here; the lines below run once `Initialize` returns,
        // whether or not it has been called.
        _gameplaySystem->Initialize({this, &Task::Complete});
        _tutorialSystem->SetTutorialActive(false);
        CountSession();
        _attribution->SendAdditionalPlayerData();
    }

private:
    void CountSession() {
        // A nonzero flag marks a start that continues the same session. It is used up here: 1
        // becomes 0 uncounted, and the next start adds a session.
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

} // namespace game
