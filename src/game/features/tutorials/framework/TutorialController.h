#pragma once

#include "game/Game.h"

namespace engine {
class StateMachine;
}
namespace game {
class AudioSystem;
class CallFactory;
class FilteredInputModule;
class GameSettings;
class IAnalyticsProvider;
class IGameDynamicModel;
class UserModel;
} // namespace game

// Tutorials that run on their own and keep their progress on the server, apart from the park's `TutorialSystem`.
namespace game::framework {

/// On a tutorial's node, a say in whether it may start.
class ITutorialCondition : public virtual Object {
public:
    virtual bool CanEnableTutorial() const = 0;
};

/// Runs one tutorial, which is a state graph on its node.
class TutorialController : public Component {
public:
    static constexpr int COMPLETED_PROGRESS_LEVEL = 100000;

    static void Describe(Type<TutorialController>& type);

    bool CanBeEnabled() const;
    bool IsTutorialCompleted() const { return GetProgress() == COMPLETED_PROGRESS_LEVEL; }

    /// Starts the graph where it can be resumed. Without such a state the tutorial counts as done.
    void Enable();
    void Disable();
    virtual void ResetTutorial() {}
    virtual void SkipTutorial();
    bool IsRunning() const { return isRunning; }

    /// The levels that the server gave at the login, or -1. Setting one only tells the server, and only of a rise.
    int GetProgress() const { return LevelOf(ProgressId()); }
    bool SetProgress(int level);
    int GetTrackingProgress() const { return LevelOf(TrackingProgressId()); }
    bool SetTrackingProgress(int level);
    void TrackTutorialCompletion();

    std::string ProgressId() const { return "tutorial_" + tutorialId; }
    std::string TrackingProgressId() const { return "tutorial_track_" + tutorialId; }

    std::string tutorialId;
    Action<> finishCallback;

    // For its actions.
    Inject<UserModel> userModel;
    Inject<FilteredInputModule> inputModule;
    Inject<IAnalyticsProvider> analyticsProvider;
    Inject<AudioSystem> audioSystem;

private:
    int FindResumeState();
    void OnGraphFinished();
    int LevelOf(const std::string& chapter) const;
    void SendLevel(const std::string& chapter, int level);

    Inject<IGameDynamicModel> gameDynamicModel;
    Inject<CallFactory> callFactory;
    Inject<GameSettings> _gameSettings;
    Ref<StateMachine> fsm;
    bool isRunning = false;
};

} // namespace game::framework
