/*
 * Thanks the player for an interstitial with a gem, in a chain of callbacks. The widget is shown
 * first, its completion sends the server call, and the gem's effect follows once the call has
 * granted it. Both callbacks of the call end by hiding the widget.
 */
#include "game/features/offers/interstitials/InterstitialRewarsUseCases.h"

#include "game/base/server/CallFactory.h"
#include "game/base/server/calls/ResourceCalls.h"
#include "game/features/videos/ui/VideoRewardInfoWidget.h"
#include "game/hud/MainMenu.h"
#include "game/park/analytics/GemsProgressUseCases.h"
#include "game/park/currencies/CurrencyAmount.h"
#include "game/park/effects/CurrencyRewardsUseCases.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

namespace {

// The same number is shown, asked for, logged and animated.
constexpr int RewardGems = 1;

} // namespace

DESCRIBE(InterstitialRewarsUseCases) {
    INJECT(_uiSystem, _callFactory, _gemsProgress, _currencyRewards);
}

void InterstitialRewarsUseCases::GiveInterstitialReward() {
    Widget().Show(RewardGems).OnComplete({this, &InterstitialRewarsUseCases::AskForGems});
}

void InterstitialRewarsUseCases::AskForGems() {
    const Ref<CallAddPremium> call = _callFactory->Create<CallAddPremium>();
    call->SetCurrency(CurrencyIds::Gems);
    call->SetAmount(RewardGems);
    call->Call({this, &InterstitialRewarsUseCases::OnGranted}, {this, &InterstitialRewarsUseCases::HideWidget});
}

void InterstitialRewarsUseCases::OnGranted() {
    _gemsProgress->AddGemsEarnEvent(RewardGems, {"INTERSTITIALS"});
    // Comes before the hiding, because it uses the widget's gem icon.
    _currencyRewards->ShowCurrencyReward(CurrencyIds::Gems, RewardGems, &Widget().GemIcon());
    HideWidget();
}

void InterstitialRewarsUseCases::HideWidget() {
    Widget().Hide();
}

// Looked up at each use, so no reference is kept between the steps.
VideoRewardInfoWidget& InterstitialRewarsUseCases::Widget() const {
    return _uiSystem->GetMainMenu().GetVideoRewardInfoWidget();
}

} // namespace game
