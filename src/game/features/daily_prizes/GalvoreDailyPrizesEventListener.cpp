/*
 * Passes the outcome of a claim to the popup, and on success also to the local prizes and the gem
 * tracking. The same context, made of a fixed tag and the record's id, goes with the prizes to
 * both of the latter. Gems are then reported one prize at a time.
 */
#include "game/features/daily_prizes/GalvoreDailyPrizesEventListener.h"

#include "game/base/data/quests/QuestDynamicModel.h"
#include "game/base/server/GachaPrizesModel.h"
#include "game/features/daily_prizes/ui/DailyPrizeWidgetModel.h"
#include "game/features/daily_prizes/ui/DailyPrizesMenuUseCases.h"
#include "game/features/rewards/spins/LocalGachaPrizeModelService.h"
#include "game/park/analytics/GemsProgressUseCases.h"
#include "game/park/tables/MarketGameDynamicModel.h"

namespace game {

DESCRIBE(GalvoreDailyPrizesEventListener) {
    INJECT(_gameDynamicModel, _popupUseCases, _localGachaPrizeModelService, _gemsProgressUseCases);
}

void GalvoreDailyPrizesEventListener::OnDailyPrizeClaimed(const std::string& id,
                                                          const List<Ref<GachaPrizesModel>>& prizes) {
    _popupUseCases->OnPrizeClaimed(prizes);

    const List<std::string> context{"DAILY_PRIZE", id};
    _localGachaPrizeModelService->AddLocalPrizes(prizes, context);
    _gemsProgressUseCases->CheckGemsEarnInGacha(prizes, context);
    for (const Ref<GachaPrizesModel>& prize : prizes) {
        // Both tests are needed, as other resources share the type and differ in json. A gems
        // prize with the value 50 reports a gain of 50.
        if (prize->Type() == GachaType::RESOURCES && prize->json == UIDailyPrizesUseCasesConstants::GEMS_RESOURCE) {
            ReportGems(id, ToInt(prize->value));
        }
    }
}

void GalvoreDailyPrizesEventListener::OnDailyPrizeClaimFailed(const std::string& id) {
    _popupUseCases->OnPrizeClaimFailed();
}

void GalvoreDailyPrizesEventListener::ReportGems(const std::string& id, int amount) {
    // The report names the quest by its template_id and not by the record's id, so the record is
    // needed. If it is gone, no gain is reported.
    if (const Ref<QuestDynamicModel> quest = _gameDynamicModel->GetQuest(id)) {
        _gemsProgressUseCases->ReportGain(eGainHardCoinSource::DAILY_PRIZE, quest->template_id, amount);
    }
}

} // namespace game
