#pragma once

#include "engine/scene/Scene.h"
#include "game/Game.h"

namespace game {

class IPachinkoBoardService;
class IPachinkoControlSystem;
class IPachinkoGameRewardsService;
class IPachinkoGameUIService;
class RewardViewsManager;

/// Starts, ticks and stops the modules of the pachinko's scene.
class PachinkoGameSystem : public Component {
public:
    static void Describe(Type<PachinkoGameSystem>& type);

    // Each is ignored in the wrong state.
    void Initialize();
    void Dispose();

    /// Only while it plays.
    void Tick(float deltaTime);
    void StartGame() { _isPlaying = true; }
    void Pause() { _isPlaying = false; }
    void Resume() { _isPlaying = true; }
    bool IsPlaying() const { return _isPlaying; }
    bool IsInitialized() const { return _isInitialized; }

private:
    void OnUpdate() override { Tick(Time::DeltaTime()); }

    Inject<IPachinkoGameUIService> _uiService;
    Inject<IPachinkoBoardService> _boardService;
    Inject<IPachinkoGameRewardsService> _rewardsService;
    Inject<IPachinkoControlSystem> _controlService;
    Inject<RewardViewsManager> _rewardViewsManager;
    bool _isPlaying = false;
    bool _isInitialized = false;
};

/// Binds the game system and its doors to the modules.
class PachinkoGameInstaller : public SceneInstaller {
public:
    static void Describe(Type<PachinkoGameInstaller>& type);

    void InstallBindings(Container& container) override;

private:
    Ref<PachinkoGameSystem> _gameSystem;
};

} // namespace game
