/*
 * Carries the outcome of a spin to the player. A win starts the wheel, holds the prizes back in
 * the resource cache and adds them locally; when the wheel has stopped they are released and
 * shown, with the next wheel as the follow-up. A failure or a reset touches the menu only while it
 * is visible.
 */
#include "game/features/roulette/RouletteEventsEmitter.h"

#include "game/base/server/Errand.h"
#include "game/base/server/GachaPrizesModel.h"
#include "game/features/rewards/spins/LocalGachaPrizeModelService.h"
#include "game/features/rewards/ui/IResourcesCacheService.h"
#include "game/features/rewards/ui/IRewardsUIService.h"
#include "game/features/roulette/ui/RouletteMenu.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"

namespace game {

DESCRIBE(RouletteEventsEmitter) {
    INJECT(_uiSystem, _popupsSystem, _localPrizes, _rewardsUIService, _resourcesCache);
}

void RouletteEventsEmitter::OnRouletteSpinSucceed(const std::string& rewardId,
                                                  const List<Ref<GachaPrizesModel>>& prizes) {
    RouletteMenu& menu = _uiSystem->GetMenu<RouletteMenu>();
    const auto showNextWheel = [&menu] {
        menu.AnimatePump();
        menu.Refresh();
    };
    // The turning wheel shows them already.
    const auto showPrizes = [=, this, &menu, errand = std::make_shared<const Errand>(eErrand::Rewards)] {
        // Runs after the method has returned, hence the copied list. It gives back exactly what
        // HoldBack added, before the rewards are shown.
        Release(prizes);
        _rewardsUIService->ShowRewards(prizes, {&menu, showNextWheel}, eRewardsMenuType::GACHA_BALL);
    };
    // The wheel turns first: a prize may refresh the menu, which would put up the next tier's.
    menu.AnimateSpin(rewardId).AppendCallback({this, showPrizes});
    // Has to precede AddLocalPrizes, or the counters could show the new amounts while the wheel
    // still turns.
    HoldBack(prizes);
    _localPrizes->AddLocalPrizes(prizes, {"roulette"});
}

// Amounts are kept under the prize's json, so Release must get the same list with its values
// unchanged. Two equal prizes are added twice and released twice.
void RouletteEventsEmitter::HoldBack(const List<Ref<GachaPrizesModel>>& prizes) {
    for (const Ref<GachaPrizesModel>& prize : prizes) {
        _resourcesCache->AddCacheAmount(prize->json, prize->value);
    }
}

void RouletteEventsEmitter::Release(const List<Ref<GachaPrizesModel>>& prizes) {
    for (const Ref<GachaPrizesModel>& prize : prizes) {
        _resourcesCache->ReleaseAmount(prize->json, prize->value);
    }
}

void RouletteEventsEmitter::OnRouletteSpinFailed(int errorCode) {
    Log::Error(fmt::format("Roulette spin failed with error {}", errorCode));
    // The player may have left the menu before the error arrives; the error popup is shown either
    // way.
    if (const Ref<RouletteMenu> menu = _uiSystem->FindVisibleMenu<RouletteMenu>()) {
        menu->EnableButtons();
        menu->Refresh();
    }
    _popupsSystem->ShowErrorPopup();
}

void RouletteEventsEmitter::OnReset() {
    if (const Ref<RouletteMenu> menu = _uiSystem->FindVisibleMenu<RouletteMenu>()) {
        menu->Refresh();
    }
}

} // namespace game
