/*
 * Sends a client's points flying from the visitor in the park to the event card on the HUD.
 * ShowEventProgressFx sets up the animation and registers this object as its listener. The
 * callbacks then hold the amount back in the resources cache at the start, and release it and move
 * the bar on arrival.
 */
#include "game/features/managers_event/ManagerEventProgressFxUseCases.h"

#include "game/boot/park/GameplaySystem.h"
#include "game/features/managers_event/ui/hud/WeekdayEventMainMenuWidget.h"
#include "game/features/rewards/ui/IResourcesCacheService.h"
#include "game/hud/MainMenu.h"
#include "game/park/effects/CurrencyRewardPointsService.h"
#include "game/park/effects/CurrencyRewardsService.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/visitors/people/IPeopleController.h"
#include "game/park/visitors/people/PeopleSystem.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

DESCRIBE(ManagerEventProgressFxUseCases) {
    INJECT(_pointsService, _rewardsService, _resourcesCache, _uiSystem, _gameplaySystem, _marketSystem, _peopleSystem);
}

void ManagerEventProgressFxUseCases::ShowEventProgressFx(const ManagerEventPointsData& points) {
    if (!_gameplaySystem->IsRunning() || _uiSystem->HasMenuVisible() || _marketSystem->IsBuildAnimationOn()) {
        return;
    }
    const Ref<IPeopleController> visitor = _peopleSystem->GetControllerFor(points.SpecialClientId);
    // The visitor may have no controller or nothing drawn in the park, and then there is no point
    // to fly from.
    if (!visitor || !visitor->VisualObject()) {
        return;
    }
    const auto origin = _pointsService->CreateOriginPoint(ECurrencyRewardPointScope::World, *visitor->VisualObject());
    const auto target = _pointsService->CreateTargetPoint(ECurrencyRewardPointScope::Ui, Card().ParticlePivot());
    const auto animation = _rewardsService->CreateAnimation(
        WEEKDAY_EVENT_PROGRESS_FX, EnumName(EAnimationType::Default), /*addGlobalListener=*/true);
    if (!animation) {
        return;
    }
    // The callbacks use this id as the cache key, so it has to be set before Play.
    animation->SetId(HeldPointsKey);
    // OnAnimationStarted holds points back only for an animation that isn't delayed.
    animation->SetIsAppearanceDelayed(false);
    // A single fragment makes the points land in one go, so the bar climbs once.
    animation->SetFragmentsCount(1);
    // Must come before Play, or the start could pass unheard and the points would not be held
    // back.
    animation->AddListener(*this);
    animation->Play(points.FinalPoints, origin, target, /*showLabel=*/false);
}

void ManagerEventProgressFxUseCases::OnAnimationStarted(ICurrencyRewardAnimation& animation) {
    if (!animation.IsAppearanceDelayed()) {
        _resourcesCache->AddCacheAmount(animation.Id(), animation.Amount());
    }
}

// Releases what this fragment carries under the same key that OnAnimationStarted filled, then adds
// it to the card. The cache works with the double, while the card gets a whole number.
void ManagerEventProgressFxUseCases::OnAnimationFragmentsReachesTarget(ICurrencyRewardAnimation& animation,
                                                                       int fragmentIndex) {
    const double amount = animation.GetCurrencyAmountInFragment(fragmentIndex);
    _resourcesCache->ReleaseAmount(animation.Id(), amount);
    Card().AddProgress(ToInt(amount));
}

WeekdayEventMainMenuWidget& ManagerEventProgressFxUseCases::Card() const {
    return _uiSystem->GetMainMenu().GetWeekdayEventWidget();
}

} // namespace game
