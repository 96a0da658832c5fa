/*
 * Tracks each flight from the moment it leaves the pool until it goes back. CreateAnimation spawns
 * and prepares a flight, registers the service as its listener and records it; the finish event
 * then triggers Recycle, which undoes all of this. Events are forwarded to the global listener
 * only for flights that are also in the second list. Callers should let go of a flight once it has
 * finished, as the pool may lend the same object out again.
 */
#include "game/park/effects/CurrencyRewardsService.h"

#include "game/park/effects/CurrencyRewardAnimationsPool.h"

namespace game {

DESCRIBE(CurrencyRewardsService) {
    INJECT(_pool, _globalListener);
}

void CurrencyRewardsService::Dispose() {
    // Recycle also removes from this list, so the loop takes the last entry until none are left
    // instead of iterating over it.
    while (!_spawned.IsEmpty()) {
        if (const Ref<ICurrencyRewardAnimation> animation = _spawned.TakeLast()) {
            Recycle(animation);
        }
    }
}

Ref<ICurrencyRewardAnimation> CurrencyRewardsService::CreateAnimation(const std::string& currencyType,
                                                                      const std::string& animationType,
                                                                      bool addGlobalListener) {
    const Ref<ICurrencyRewardAnimation> animation = _pool->Spawn(currencyType, animationType);
    if (!animation) {
        return nullptr;
    }
    animation->Initialize();
    // The service registers before the caller receives the flight, and so ahead of any listener
    // that the caller adds.
    animation->AddListener(*this);
    _spawned.Add(animation);
    if (addGlobalListener) {
        _global.Add(animation);
    }
    return animation;
}

void CurrencyRewardsService::PauseAnimation(const std::string& currencyType, const std::string& animationType) {
    // FindSpawned builds a separate list, so a change to the spawned flights during the loop does
    // not disturb it.
    for (const Ref<ICurrencyRewardAnimation>& animation : FindSpawned(currencyType, animationType)) {
        animation->Pause();
    }
}

void CurrencyRewardsService::ResumeAnimation(const std::string& currencyType, const std::string& animationType) {
    for (const Ref<ICurrencyRewardAnimation>& animation : FindSpawned(currencyType, animationType)) {
        animation->Resume();
    }
}

void CurrencyRewardsService::OnAnimationStarted(ICurrencyRewardAnimation& animation) {
    if (IsGlobal(animation)) {
        _globalListener->OnAnimationStarted(animation);
    }
}

void CurrencyRewardsService::OnAnimationFragmentsReachesTarget(ICurrencyRewardAnimation& animation, int fragmentIndex) {
    if (IsGlobal(animation)) {
        _globalListener->OnAnimationFragmentsReachesTarget(animation, fragmentIndex);
    }
}

void CurrencyRewardsService::OnAnimationFinished(ICurrencyRewardAnimation& animation) {
    if (IsGlobal(animation)) {
        _globalListener->OnAnimationFinished(animation);
    }
    // Recycling comes last: it disposes the flight and drops its global mark, while the listener
    // above still needs both the mark and the flight's data.
    Recycle(animation);
}

List<Ref<ICurrencyRewardAnimation>> CurrencyRewardsService::FindSpawned(const std::string& currencyType,
                                                                        const std::string& animationType) const {
    return _spawned.Where([&](const Ref<ICurrencyRewardAnimation>& animation) {
        return animation->CurrencyType() == currencyType && animation->AnimationType() == animationType;
    });
}

bool CurrencyRewardsService::IsGlobal(ICurrencyRewardAnimation& animation) const {
    return _global.Contains(Ref<ICurrencyRewardAnimation>(animation));
}

// The reference is taken by value to keep the flight alive while it is removed from both lists.
// Despawn comes at the end, so the pool gets the flight back only after it is disposed and no
// longer tracked.
void CurrencyRewardsService::Recycle(Ref<ICurrencyRewardAnimation> animation) {
    animation->Dispose();
    _spawned.Remove(animation);
    _global.Remove(animation);
    _pool->Despawn(animation);
}

} // namespace game
