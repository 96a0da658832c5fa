#include "game/features/daily_prizes/GalvoreDailyPrizesEventListener.h"

#include "game/base/data/quests/QuestDynamicModel.h"
#include "game/base/server/GachaPrizesModel.h"
#include "game/base/services/analytics/IAnalyticsProvider.h"
#include "game/features/daily_prizes/ui/DailyPrizeWidgetModel.h"
#include "game/features/daily_prizes/ui/DailyPrizesMenuUseCases.h"
#include "game/features/rewards/spins/LocalGachaPrizeModelService.h"
#include "game/park/analytics/GainHardCurrencyEvent.h"
#include "game/park/analytics/GemsProgressUseCases.h"
#include "game/park/analytics/MarketAnalytics.h"
#include "game/park/progress_goals/IProgressGoalsExtraDataSystem.h"
#include "game/park/tables/MarketGameDynamicModel.h"

namespace game {

DESCRIBE(GalvoreDailyPrizesEventListener) {
    INJECT(_gameDynamicModel, _analyticsProvider, _marketAnalytics, _popupUseCases, _localGachaPrizeModelService,
           _progressGoalsExtraDataSystem, _gemsProgressUseCases);
}

void GalvoreDailyPrizesEventListener::OnDailyPrizeClaimed(const std::string& id,
                                                          const List<Ref<GachaPrizesModel>>& prizes) {
    _popupUseCases->OnPrizeClaimed(prizes);

    const List<std::string> context{"DAILY_PRIZE", id};
    _localGachaPrizeModelService->AddLocalPrizes(prizes, context);
    _gemsProgressUseCases->CheckGemsEarnInGacha(prizes, context);
    for (const Ref<GachaPrizesModel>& prize : prizes) {
        if (prize->Type() == GachaType::RESOURCES && prize->json == UIDailyPrizesUseCasesConstants::GEMS_RESOURCE) {
            ReportGems(id, ToInt(prize->value));
        }
    }
}

void GalvoreDailyPrizesEventListener::OnDailyPrizeClaimFailed(const std::string& id) {
    _popupUseCases->OnPrizeClaimFailed();
}

void GalvoreDailyPrizesEventListener::ReportGems(const std::string& id, int amount) {
    if (const Ref<QuestDynamicModel> quest = _gameDynamicModel->GetQuest(id)) {
        _analyticsProvider->SendEvent(GainHardCurrencyEvent(eGainHardCoinSource::DAILY_PRIZE, quest->template_id,
                                                            _marketAnalytics->GetIslandContext(), amount));
        _progressGoalsExtraDataSystem->AddEventPremiumEarned(quest->template_id, amount);
    }
}

} // namespace game
