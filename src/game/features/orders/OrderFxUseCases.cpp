/*
 * Sends a visitor's stars flying to the order building and lets the held amount go as they land. A
 * request either starts an animation, with this object as its listener, or releases the whole
 * amount at once. Both ways end in the same release step, which lowers the cached amount and
 * refreshes the building.
 */
#include "game/features/orders/OrderFxUseCases.h"

#include "game/boot/park/GameplaySystem.h"
#include "game/features/orders/OrderBuildingView.h"
#include "game/features/orders/ui/OrderStarVaultWidget.h"
#include "game/features/rewards/ui/IResourcesCacheService.h"
#include "game/hud/MainMenu.h"
#include "game/park/effects/CurrencyRewardPointsService.h"
#include "game/park/effects/CurrencyRewardsService.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/view/MarketView.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

DESCRIBE(OrderFxUseCases) {
    INJECT(_pointsService, _rewardsService, _resourcesCache, _uiSystem, _gameplaySystem, _marketSystem);
}

void OrderFxUseCases::ShowStarFXProgress(int visitorId, double amount, const Ref<Node>& starOrigin) {
    if (!TryFly(amount, starOrigin)) {
        Release(amount);
    }
}

bool OrderFxUseCases::TryFly(double amount, const Ref<Node>& starOrigin) {
    const Ref<OrderBuildingView> building = _marketSystem->View()->OrderBuildingView();
    // A flight needs a running park, no open menu, a building to aim at and a node to start from.
    if (!_gameplaySystem->IsRunning() || !_uiSystem->MenusInStack().IsEmpty() || !building || !starOrigin) {
        return false;
    }
    const auto animation = _rewardsService->CreateAnimation(STAR_PROGRESS_FX, EnumName(EAnimationType::Default), true);
    if (!animation) {
        return false;
    }

    constexpr auto World = ECurrencyRewardPointScope::World;
    animation->SetId(HeldStarsKey);
    animation->SetIsAppearanceDelayed(true);
    // An amount of 3 is split into three fragments, and each landing releases its own share.
    animation->SetFragmentsCount(ToInt(amount));
    // The listener is added before play starts, so that no landing is missed.
    animation->AddListener(*this);
    animation->Play(amount, _pointsService->CreateOriginPoint(World, *starOrigin),
                    _pointsService->CreateTargetPoint(World, building->OrderStarVaultWidget().FxTarget()), false);
    return true;
}

void OrderFxUseCases::OnAnimationFragmentsReachesTarget(ICurrencyRewardAnimation& animation, int fragmentIndex) {
    // The release comes first, so that the HUD widget is refreshed after the held amount has
    // dropped.
    Release(animation.GetCurrencyAmountInFragment(fragmentIndex));
    MainMenu& hud = _uiSystem->GetMainMenu();
    hud.RefreshOrdersAccessWidget();
    hud.GetOrdersAccessWidget().PlayStarFX();
}

void OrderFxUseCases::Release(double amount) {
    // A new load of the park forgets what was held, while a star may still be on its way.
    _resourcesCache->ReleaseAmount(HeldStarsKey, std::min(amount, _resourcesCache->GetCachedAmount(HeldStarsKey)));
    if (_gameplaySystem->IsRunning()) {
        _marketSystem->RefreshOrderBuilding();
    }
}

} // namespace game
