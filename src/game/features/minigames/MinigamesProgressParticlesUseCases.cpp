/*
 * Sends points flying to the bar in the minigame menu and reports on the flight. The two ways to
 * add progress differ in the starting point and meet in Fly, which registers this object as the
 * animation's listener. The callbacks then refresh the bar as fragments land, while the start and
 * the end go on to MinigamesEventsListener, which holds the menu and pauses or resumes play.
 */
#include "game/features/minigames/MinigamesProgressParticlesUseCases.h"

#include "engine/ui/RectTransform.h"
#include "game/features/minigames/IMinigameController.h"
#include "game/features/minigames/IMinigamesSystem.h"
#include "game/features/minigames/MinigamesConstants.h"
#include "game/features/minigames/MinigamesEventsListener.h"
#include "game/features/minigames/ui/MinigameMenu.h"
#include "game/park/effects/CurrencyRewardPointsService.h"
#include "game/park/effects/CurrencyRewardsService.h"
#include "game/park/effects/CurrencyRewardsUseCases.h"
#include "game/park/ui/world/IWorldToUIService.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

DESCRIBE(MinigamesProgressParticlesUseCases) {
    INJECT(_uiSystem, _minigamesSystem, _eventsListener, _rewardsService, _pointsService);
}

void MinigamesProgressParticlesUseCases::AddProgress(double amount, const std::string& minigameTemplate) {
    Node& pivot = _uiSystem->GetMenu<MinigameMenu>().GetFxOriginPivot(minigameTemplate);
    Fly(amount, _pointsService->CreateOriginPoint(ECurrencyRewardPointScope::Ui, pivot));
}

void MinigamesProgressParticlesUseCases::AddProgressFromOrigin(double amount, const std::string& minigameTemplate,
                                                               Node& originObject,
                                                               IWorldToUIService& worldToUIService) {
    Fly(amount, _pointsService->CreateCustomWorldOriginPoint(originObject, _uiSystem->UIContainer(), worldToUIService));
}

void MinigamesProgressParticlesUseCases::PauseMinigame() {
    if (const Ref<IMinigameController> minigame = _minigamesSystem->PlayingMinigame()) {
        minigame->PauseMinigame();
    }
}

void MinigamesProgressParticlesUseCases::OnAnimationStarted(ICurrencyRewardAnimation& animation) {
    // Flights from Fly are not delayed, so the bar is refreshed at once; a delayed one waits for
    // its first fragment.
    if (!animation.IsAppearanceDelayed()) {
        RefreshProgressBar();
    }
    _eventsListener->OnMinigamePointsEffectStarted(animation.Amount());
}

void MinigamesProgressParticlesUseCases::OnAnimationFragmentsReachesTarget(ICurrencyRewardAnimation& animation,
                                                                           int fragmentIndex) {
    RefreshProgressBar();
}

void MinigamesProgressParticlesUseCases::OnAnimationFinished(ICurrencyRewardAnimation& animation) {
    _eventsListener->OnMinigamePointsEffectFinished();
}

void MinigamesProgressParticlesUseCases::Fly(double amount, const Ref<ICurrencyRewardOrigin>& origin) {
    Node& bar = _uiSystem->GetMenu<MinigameMenu>().FxTarget();
    const auto animation =
        _rewardsService->CreateAnimation(MinigamesConstants::ProgressKey, EnumName(EAnimationType::Default), true);
    // MinigamesUseCases uses the same key to read the cached amount when it looks for a reward to
    // claim.
    animation->SetId(MinigamesConstants::ProgressKey);
    animation->SetIsAppearanceDelayed(false);
    // One fragment for a point up to the cap: 3 points give 3 fragments if MaxFragments allows,
    // and larger amounts share MaxFragments.
    animation->SetFragmentsCount(std::min(ToInt(amount), CurrencyRewardAmountsService::MaxFragments));
    // Added before Play, so that the start of the flight is heard too.
    animation->AddListener(this);
    animation->Play(amount, origin, _pointsService->CreateTargetPoint(ECurrencyRewardPointScope::Ui, bar), false);
}

void MinigamesProgressParticlesUseCases::RefreshProgressBar() {
    // A menu that is not visible is left alone.
    if (const Ref<MinigameMenu> menu = _uiSystem->FindVisibleMenu<MinigameMenu>()) {
        menu->RefreshProgressBar(false, false);
    }
}

} // namespace game
