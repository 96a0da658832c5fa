/*
 * Holds the reward models of the slots together with a single reference to the achieved one, and
 * declares the installer that binds them for the scene. Initialize and Dispose touch only the
 * achieved reward, so a list from an earlier GenerateCurrentRewards stays in place across both.
 */
#pragma once

#include "engine/scene/Scene.h"
#include "game/Game.h"

namespace game {

class IPachinkoRewardModel;
class IRewardsEventsEmitter;
class IRewardsGeneratorService;
class RewardViewsManager;

/// The pachinko's slots, and the one that was reached last.
class IRewardsSystem : public virtual Object {
public:
    virtual void Initialize() = 0;
    virtual void Dispose() = 0;
    virtual void GenerateCurrentRewards() = 0;
    // Hands out a reference rather than a copy, so a caller that must keep the rewards beyond the
    // system's life takes its own copy.
    virtual const List<Ref<IPachinkoRewardModel>>& CurrentRewards() const = 0;
    /// Nothing for an unknown id.
    virtual Ref<IPachinkoRewardModel> TryGetReward(const std::string& rewardId) const = 0;

    virtual void SetRewardAsAchieved(const Ref<IPachinkoRewardModel>& reward) = 0;
    virtual bool HasAchievedReward() const = 0;
    virtual Ref<IPachinkoRewardModel> CurrentAchievedReward() const = 0;
};

class RewardsSystem : public IRewardsSystem {
public:
    static void Describe(Type<RewardsSystem>& type);

    void Initialize() override { _currentAchievedReward = nullptr; }
    // Lets go of the achieved model only; the models in `_currentRewards` are neither made nor
    // dropped here.
    void Dispose() override { _currentAchievedReward = nullptr; }
    void GenerateCurrentRewards() override;
    const List<Ref<IPachinkoRewardModel>>& CurrentRewards() const override;
    Ref<IPachinkoRewardModel> TryGetReward(const std::string& rewardId) const override;

    void SetRewardAsAchieved(const Ref<IPachinkoRewardModel>& reward) override;
    bool HasAchievedReward() const override;
    Ref<IPachinkoRewardModel> CurrentAchievedReward() const override;

private:
    Inject<IRewardsGeneratorService> _generatorService;
    Inject<IRewardsEventsEmitter> _eventsEmitter;
    List<Ref<IPachinkoRewardModel>> _currentRewards;
    // Null stands for no reward reached, the state that both Initialize and Dispose restore.
    Ref<IPachinkoRewardModel> _currentAchievedReward;
};

/// Binds the pachinko's slots.
class RewardsModuleInstaller : public SceneInstaller {
public:
    static void Describe(Type<RewardsModuleInstaller>& type);

    void InstallBindings(Container& container) override;

private:
    Ref<RewardViewsManager> _viewsManager;
};

} // namespace game
