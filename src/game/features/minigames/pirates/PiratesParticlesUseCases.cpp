/*
 * Flies points to a target in the UI and keeps the withdraw widget in step with them.
 * ShowProgressPoints sets up and plays an animation with this object as its listener; the
 * callbacks then refresh the widget as fragments land, and at the end either open the goal check
 * popup or report that the effect has finished. The game is looked up again in each callback,
 * because it may have been unloaded while the animation ran.
 */
#include "game/features/minigames/pirates/PiratesParticlesUseCases.h"

#include "engine/ui/RectTransform.h"
#include "game/features/minigames/IMinigamesSystem.h"
#include "game/features/minigames/MinigamesEventsListener.h"
#include "game/features/minigames/pirates/PiratesConstants.h"
#include "game/features/minigames/pirates/PiratesGameController.h"
#include "game/features/minigames/pirates/PiratesMinigameController.h"
#include "game/features/minigames/pirates/PiratesWorldToUIService.h"
#include "game/features/minigames/pirates/ui/PiratesUI.h"
#include "game/features/minigames/pirates/ui/WithdrawWidget.h"
#include "game/features/minigames/pirates/views/PiratesGameView.h"
#include "game/features/rewards/ui/IResourcesCacheService.h"
#include "game/park/effects/CurrencyRewardPointsService.h"
#include "game/park/effects/CurrencyRewardsService.h"
#include "game/park/effects/CurrencyRewardsUseCases.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"

namespace game {

DESCRIBE(PiratesParticlesUseCases) {
    INJECT(_uiSystem, _minigamesSystem, _rewardsService, _pointsService, _resourcesCache, _eventsListener);
}

void PiratesParticlesUseCases::ShowProgressPoints(double points, Node& origin, Node& target, const std::string& type,
                                                  bool werePointsCached) {
    const Ref<PiratesGameController> game = PlayingGame();
    if (!game) {
        return;
    }
    // Positions on the beach are seen by the minigame's own camera, so the conversion to the
    // screen must use that one.
    const auto worldToUI = New<PiratesWorldToUIService>(game->View().MinigameCamera());
    // An origin in the UI can be used as it is, while one in the world must first be converted
    // into the UI container. The target is taken as a UI node in both cases.
    const bool isInMenu = ICurrencyRewardPointsService::ScopeOf(origin) == ECurrencyRewardPointScope::Ui;
    const auto from = isInMenu
                          ? _pointsService->CreateOriginPoint(ECurrencyRewardPointScope::Ui, origin)
                          : _pointsService->CreateCustomWorldOriginPoint(origin, _uiSystem->UIContainer(), *worldToUI);

    const auto animation = _rewardsService->CreateAnimation(type, EnumName(EAnimationType::Default), true);
    animation->SetId(type);
    // Points that went through the cache make the fragments appear late.
    animation->SetIsAppearanceDelayed(werePointsCached);
    // One fragment flies for each point until the cap is reached: 3 points under a higher cap give
    // 3 fragments, and larger sums share MaxFragments between them.
    animation->SetFragmentsCount(std::min(ToInt(points), CurrencyRewardAmountsService::MaxFragments));
    animation->AddListener(this);
    animation->Play(points, from, _pointsService->CreateTargetPoint(ECurrencyRewardPointScope::Ui, target), false);
    // Tells listeners that points are in flight. OnAnimationFinished sends the matching end,
    // except when it opens the popup.
    _eventsListener->OnMinigamePointsEffectStarted(points);
}

void PiratesParticlesUseCases::OnAnimationFragmentsReachesTarget(ICurrencyRewardAnimation& animation,
                                                                 int fragmentIndex) {
    RefreshPoints();
}

void PiratesParticlesUseCases::OnAnimationFinished(ICurrencyRewardAnimation& animation) {
    // Safe points still in the cache when the loot's flight ends mean that a goal check was
    // passed. A flight of another currency does not count, so the second flight, to the safe
    // points, cannot open the popup again.
    const bool isGoalCheck = animation.CurrencyType() == PiratesConstants::PIRATES_PROGRESS &&
                             _resourcesCache->GetCachedAmount(PiratesConstants::PIRATES_SAFE_PROGRESS) > 0;
    // If the game has gone in the meantime there is nothing to show the popup for, and the effect
    // is reported as finished instead.
    if (isGoalCheck && PlayingGame()) {
        _uiSystem->Popups->ShowPiratesGoalCheckPopup();
    } else {
        _eventsListener->OnMinigamePointsEffectFinished();
    }
    // Runs on both ways, so the widget also shows the final amount when no fragment callback came
    // last.
    RefreshPoints();
}

// Null when no minigame or a different one is playing, or when the pirates have not been loaded
// yet.
Ref<PiratesGameController> PiratesParticlesUseCases::PlayingGame() const {
    const auto pirates = _minigamesSystem->PlayingMinigame().As<PiratesMinigameController>();
    return pirates ? pirates->PiratesGame() : nullptr;
}

void PiratesParticlesUseCases::RefreshPoints() {
    if (const Ref<PiratesGameController> game = PlayingGame()) {
        game->View().UI().GetWithdrawWidget().RefreshPoints();
    }
}

} // namespace game
