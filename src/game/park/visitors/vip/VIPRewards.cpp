/*
 * Hands over an investor's reward. Money is added to the player's currencies here, while gems,
 * which the server has already given, are only passed on to analytics, progress tracking and the
 * reward display. A refusal of gems ends in an error popup and, unless no-ads is active, an owed
 * video.
 */
#include "game/park/visitors/vip/VIPRewards.h"

#include "game/base/services/analytics/IAnalyticsProvider.h"
#include "game/base/services/video/VideoAdSystem.h"
#include "game/features/videos/IVideoService.h"
#include "game/park/analytics/GainHardCurrencyEvent.h"
#include "game/park/analytics/GemsProgressUseCases.h"
#include "game/park/analytics/MarketAnalytics.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/park/effects/CurrencyRewardsUseCases.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/progress_goals/IProgressGoalsExtraDataSystem.h"
#include "game/ui/PopupsSystem.h"

namespace game {

DESCRIBE(VIPRewards) {
    INJECT(_currenciesSystem, _currencyRewardsUseCases, _gemsProgressUseCases, _progressGoalsExtraData,
           _analyticsProvider, _marketAnalytics, _popupsSystem, _videoService, _videoAdSystem);
}

void VIPRewards::PayMoney(double amount, const Ref<Node>& origin) {
    _currenciesSystem->Add(CurrencyIds::Money, amount, {"VIP"}, {}, false, MarketSystem::VIP_MONEY_SOURCE);
    _currencyRewardsUseCases->ShowCurrencyReward(CurrencyIds::Money, amount, origin);
}

// Makes no Add call for the gems. Each receiver gets the full amount, so this must run once per
// payment, or the gems are counted twice. The offer picks both the context text and the analytics
// source, which have to stay in step.
void VIPRewards::ReportGems(int amount, Offer offer, const Ref<Node>& origin) {
    const bool isHelicopter = offer == Offer::Helicopter;
    const std::string context = isHelicopter ? "VIP" : "VIDEO_REWARD_CHOICE";
    const auto source = isHelicopter ? eGainHardCoinSource::INVESTOR_VIP : eGainHardCoinSource::INVESTOR_CHOICE;

    _analyticsProvider->SendEvent(
        ResourceEvent(ResourceEvent::EType::Addition, "VIDEO", "VIP_CAR", amount, CurrencyIds::Gems));
    _analyticsProvider->SendEvent(GainHardCurrencyEvent(source, "", _marketAnalytics->GetIslandContext(), amount));
    _progressGoalsExtraData->AddEventPremiumEarned(context, amount);
    _gemsProgressUseCases->AddGemsEarnEvent(amount, {context});
    _currencyRewardsUseCases->ShowCurrencyReward(CurrencyIds::Gems, amount, origin);
}

void VIPRewards::ReportRefusedGems() {
    // With no-ads active nothing is owed, but the popup comes either way.
    if (!_videoService->HasNoAdsActive()) {
        _videoAdSystem->OweVideo();
    }
    _popupsSystem->ShowLabelPopup("UI_LABEL_POPUP_TITLE", "ERROR_DESCRIPTION");
}

} // namespace game
