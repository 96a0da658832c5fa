#pragma once

#include "game/Game.h"

namespace game {

class IControlSystem;
class IMinigameModelUIService;
class IMinigamesEventsListener;
class IPachinkoRewardModel;
class IRewardsSystem;
class PachinkoUISystem;
class PachinkoUseCases;
class RewardViewsManager;
class TutorialSystem;

/// Ends the level when the last falling ball has reached a prize, or has hit a bomb and no try is left.
class IRewardsEventsEmitter : public virtual Object {
public:
    virtual void OnRewardTriggered(const Ref<IPachinkoRewardModel>& model) = 0;
    virtual void OnRewardPrizeObtained(const Ref<IPachinkoRewardModel>& model) = 0;
    /// The ball's points are lost, and the level goes on if there are tries.
    virtual void OnRewardBombObtained(const Ref<IPachinkoRewardModel>& model) = 0;
};

class RewardsEventsEmitter : public IRewardsEventsEmitter {
public:
    static constexpr const char* TutorialRewardEvent = "TUTORIAL_ARCADE_3_REWARD_EVENT";

    static void Describe(Type<RewardsEventsEmitter>& type);

    void OnRewardTriggered(const Ref<IPachinkoRewardModel>& model) override;
    void OnRewardPrizeObtained(const Ref<IPachinkoRewardModel>& model) override;
    void OnRewardBombObtained(const Ref<IPachinkoRewardModel>& model) override;

private:
    void ShowPrizeFX(int index);
    void ShowBombFX(int index);
    void EndLevel();
    /// Lets them leave and drop again, as the landing of a level's points otherwise does.
    void FreeThePlayer();

    Inject<IControlSystem> _controlSystem;
    Inject<PachinkoUISystem> _uiSystem;
    Inject<IRewardsSystem> _rewardsSystem;
    Inject<TutorialSystem> _tutorialSystem;
    Inject<RewardViewsManager> _viewsManager;
    Inject<IMinigameModelUIService> _minigameModelUIService;
    Inject<PachinkoUseCases> _pachinkoUseCases;
    Inject<IMinigamesEventsListener> _minigamesListener;
};

} // namespace game
