#include "game/park/analytics/GemsProgressUseCases.h"

#include "game/base/data/store/InAppStaticModel.h"
#include "game/base/server/GachaPrizesModel.h"
#include "game/base/server/game_events/BiGameEventUseCases.h"
#include "game/base/services/analytics/IAnalyticsProvider.h"
#include "game/park/analytics/MarketAnalytics.h"
#include "game/park/currencies/CurrencyAmount.h"
#include "game/park/progress_goals/IProgressGoalsExtraDataSystem.h"

namespace game {

DESCRIBE(GemsProgressUseCases) {
    INJECT(_biGameEvents, _analyticsProvider, _marketAnalytics, _progressGoalsExtraData);
}

void GemsProgressUseCases::ReportGain(eGainHardCoinSource source, const std::string& elementId, int amount) {
    if (amount > 0) {
        _analyticsProvider->SendEvent(
            GainHardCurrencyEvent(source, elementId, _marketAnalytics->GetIslandContext(), amount));
        _progressGoalsExtraData->AddEventPremiumEarned(elementId, amount);
    }
}

void GemsProgressUseCases::AddGemsSinkEvent(double amount, const List<std::string>& context) {
    if (amount > 0 && !context.IsEmpty()) {
        _biGameEvents->EnqueueResourceEvent(eResourceEventType::SINK, amount, CurrencyIds::Gems, context);
    }
}

void GemsProgressUseCases::AddGemsEarnEvent(double amount, const List<std::string>& context) {
    if (amount > 0 && !context.IsEmpty()) {
        _biGameEvents->EnqueueResourceEvent(eResourceEventType::EARN, amount, CurrencyIds::Gems, context);
    }
}

void GemsProgressUseCases::CheckGemsEarnInApp(const InAppStaticModel& inApp, const List<std::string>& context) {
    for (const auto& [resource, amount] : {std::pair(inApp.resource1, inApp.amount1),
                                           {inApp.resource2, inApp.amount2},
                                           {inApp.resource3, inApp.amount3}}) {
        if (resource == CurrencyIds::Gems) {
            AddGemsEarnEvent(amount, context);
        }
    }
}

void GemsProgressUseCases::CheckGemsEarnInGacha(const List<Ref<GachaPrizesModel>>& prizes,
                                                const List<std::string>& context) {
    for (const Ref<GachaPrizesModel>& prize : prizes) {
        if (prize->json == CurrencyIds::Gems) {
            AddGemsEarnEvent(prize->value, context);
        }
    }
}

} // namespace game
