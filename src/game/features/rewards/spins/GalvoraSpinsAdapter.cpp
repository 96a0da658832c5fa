/*
 * Launches spins and, once the prizes have come back, records the price, adds the local prizes to
 * the park and refreshes the menus on screen. Both launches go through the same spin system and
 * differ in what their success handler does and in what order. A failure goes straight to the
 * caller's `onError`, and nothing is recorded or added then.
 */
#include "game/features/rewards/spins/GalvoraSpinsAdapter.h"

#include "game/base/data/gacha/GachaSpinStaticModel.h"
#include "game/base/data/gacha/GachaSpinSystem.h"
#include "game/features/rewards/spins/LocalGachaPrizeModelService.h"
#include "game/park/analytics/GemsProgressUseCases.h"
#include "game/park/currencies/CurrencyAmount.h"
#include "game/park/progress_goals/IProgressGoalsExtraDataSystem.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/park/visitors/vip/VideoRewardChoiceService.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {
namespace {

constexpr double Percent = 100;

List<std::string> ContextOf(const std::string& spinId) {
    return {"SPIN", spinId};
}

} // namespace

DESCRIBE(GalvoraSpinsAdapter) {
    INJECT(_spinSystem, _progressGoalsExtraData, _staticModel, _localPrizes, _videoRewardChoiceService, _gemsProgress,
           _uiSystem);
}

void GalvoraSpinsAdapter::LaunchSpin(const std::string& spinId, const Action<const Prizes&>& onSuccess,
                                     const Action<int>& onError) {
    // The handler holds its own copies of `spinId` and `onSuccess`, as it may run after this call
    // has returned.
    const auto onWon = [this, spinId, onSuccess](const GachaPrizes& prizes) {
        AddGemsToExtraData(spinId);
        _localPrizes->AddLocalPrizes(prizes, ContextOf(spinId));
        _gemsProgress->CheckGemsEarnInGacha(prizes, ContextOf(spinId));
        TryRefreshMenus();
        onSuccess(prizes);
    };
    _spinSystem->LaunchSpin(spinId, {this, onWon}, onError);
}

void GalvoraSpinsAdapter::LaunchSpinMoneyVip(const std::string& spinId, const Action<const Prizes&>& onSuccess,
                                             const Action<int>& onError) {
    const auto onWon = [this, spinId, onSuccess](const GachaPrizes& prizes) {
        // Scaling comes first because it rewrites the shared prize objects: both the caller and
        // `AddLocalPrizes` then see the final sum.
        ScaleMoneyPrizes(prizes);
        onSuccess(prizes);
        AddGemsToExtraData(spinId);
        _localPrizes->AddLocalPrizes(prizes, ContextOf(spinId));
        TryRefreshMenus();
    };
    _spinSystem->LaunchSpin(spinId, {this, onWon}, onError);
}

void GalvoraSpinsAdapter::ScaleMoneyPrizes(const Prizes& prizes) const {
    for (const Ref<GachaPrizesModel>& prize : prizes) {
        if (prize->json == CurrencyIds::Money) {
            // The value is a percentage, so 150 with a gift of 2000 becomes 3000. The gift is
            // asked for anew for each prize of money. A second run over the same list would scale
            // it again.
            prize->value = prize->value / Percent * _videoRewardChoiceService->GetMoneyRewardByRandomMultiplier();
        }
    }
}

void GalvoraSpinsAdapter::AddGemsToExtraData(const std::string& spinId) {
    const Ref<GachaSpinStaticModel> spin = _staticModel->GetGachaSpin(spinId);
    // An unknown spin, or one without a price, records nothing.
    if (spin && spin->amount > 0) {
        _gemsProgress->AddGemsSinkEvent(spin->amount, ContextOf(spinId));
        _progressGoalsExtraData->AddSpentPremium(spinId, spin->amount);
    }
}

void GalvoraSpinsAdapter::TryRefreshMenus() {
    for (const char* name : {"RideMenu", "ParkingMenu", "EntryMenu"}) {
        if (const Ref<MarketMenu> menu = _uiSystem->FindVisibleMenu(name)) {
            menu->Refresh();
        }
    }
}

} // namespace game
