/*
 * Launches spins through the spins adapter and keeps their count in the market statistics. That
 * count later decides which spin the player gets next.
 */
#include "game/features/gachapon/GachaponSpinService.h"

#include "game/base/server/GachaPrizesModel.h"
#include "game/features/quests/QuestConstants.h"
#include "game/features/rewards/spins/GalvoraSpinsAdapter.h"
#include "game/park/market/MarketSystem.h"

namespace game {

DESCRIBE(GachaponSpinService) {
    INJECT(_spinsAdapter, _marketSystem);
}

void GachaponSpinService::LaunchSpin(const std::string& spin,
                                     const Action<const List<Ref<GachaPrizesModel>>&>& onSuccess,
                                     const Action<int>& onError) {
    const auto count = [this, onSuccess](const List<Ref<GachaPrizesModel>>& prizes) {
        // Counted before the prizes are passed on, so a receiver that asks GetSpinsLaunched
        // already finds this spin included. Errors bypass this callback and leave the count alone.
        _marketSystem->AddToStatistic(QuestConstants::GACHAPON_LAUNCHED, 1, /*ignoreEvent=*/true);
        onSuccess(prizes);
    };
    _spinsAdapter->LaunchSpinMoneyVip(spin, {this, count}, onError);
}

int GachaponSpinService::GetSpinsLaunched() const {
    return ToInt(_marketSystem->GetStatistic(QuestConstants::GACHAPON_LAUNCHED));
}

} // namespace game
