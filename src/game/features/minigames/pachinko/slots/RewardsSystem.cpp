/*
 * Holds the current rewards and the one achieved last, and wires up the slots' services.
 * GenerateCurrentRewards fills the list from the generator, and SetRewardAsAchieved stores a
 * reward and routes it to the events emitter. The emitter in turn calls SetRewardAsAchieved when a
 * slot pays, so the two refer to each other through their interfaces. RewardsModuleInstaller binds
 * all of this in the container.
 */
#include "game/features/minigames/pachinko/slots/RewardsSystem.h"

#include "engine/scene/Assets.h"
#include "game/features/minigames/pachinko/slots/PachinkoRewardModel.h"
#include "game/features/minigames/pachinko/slots/RewardView.h"
#include "game/features/minigames/pachinko/slots/RewardViewsManager.h"
#include "game/features/minigames/pachinko/slots/RewardsDataService.h"
#include "game/features/minigames/pachinko/slots/RewardsEventsEmitter.h"
#include "game/features/minigames/pachinko/slots/RewardsMinigameService.h"
#include "game/features/minigames/pachinko/slots/RewardsTemplatesService.h"

namespace game {

namespace {

struct PachinkoRewardsSettingsInstaller {
    static void InstallBindings(Container& container) {
        // The asset is loaded as the bindings are installed, not at first use.
        container.BindInstance(Assets::Load<RewardView::Settings>("PachinkoRewardsSettings"));
    }
};

struct RewardsDomainInstaller {
    static void InstallBindings(Container& container) { container.Bind<IRewardsSystem>().To<RewardsSystem>(); }
};

struct RewardsServicesInstaller {
    static void InstallBindings(Container& container) {
        container.Bind<IRewardsDataService>().To<RewardsDataService>();
        container.Bind<IRewardsMinigameService>().To<RewardsMinigameService>();
        container.Bind<IRewardsGeneratorService>().To<RewardsTemplatesService>();
        container.Bind<IRewardsEventsEmitter>().To<RewardsEventsEmitter>();
    }
};

} // namespace

DESCRIBE(RewardsSystem) {
    INJECT(_generatorService, _eventsEmitter);
}

void RewardsSystem::GenerateCurrentRewards() {
    // Replaces the whole list, which also changes what a reference from CurrentRewards shows.
    _currentRewards = _generatorService->GenerateRewards();
}

const List<Ref<IPachinkoRewardModel>>& RewardsSystem::CurrentRewards() const {
    return _currentRewards;
}

Ref<IPachinkoRewardModel> RewardsSystem::TryGetReward(const std::string& rewardId) const {
    // Ids are indices as text, so "2" finds the model with index 2; an unknown id gives null.
    return _currentRewards.FindOrDefault([&](const auto& reward) { return reward->Id() == rewardId; });
}

void RewardsSystem::SetRewardAsAchieved(const Ref<IPachinkoRewardModel>& reward) {
    // Stored before the emitter is called, so its handlers already see this reward as the achieved
    // one.
    _currentAchievedReward = reward;
    reward->IsFailure() ? _eventsEmitter->OnRewardBombObtained(reward) : _eventsEmitter->OnRewardPrizeObtained(reward);
}

bool RewardsSystem::HasAchievedReward() const {
    // Generating a new set of rewards leaves this unchanged.
    return static_cast<bool>(_currentAchievedReward);
}

Ref<IPachinkoRewardModel> RewardsSystem::CurrentAchievedReward() const {
    return _currentAchievedReward;
}

DESCRIBE(RewardsModuleInstaller) {
    FIELDS(_viewsManager);
}

void RewardsModuleInstaller::InstallBindings(Container& container) {
    container.Install<PachinkoRewardsSettingsInstaller>();
    container.Install<RewardsDomainInstaller>();
    container.Install<RewardsServicesInstaller>();
    // The manager comes from a field as a finished object, so it is bound as an instance;
    // RewardsEventsEmitter receives it by injection.
    container.BindInstance(_viewsManager);
}

} // namespace game
