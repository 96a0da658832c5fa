/*
 * Declares the reward flow with GiveInterstitialReward as its single public entry, while asking,
 * granting and hiding the widget stay private. The UI, call, gem and currency services are
 * injected and merely forward-declared here.
 */
#pragma once

#include "game/Game.h"

namespace game {

class CallFactory;
class CurrencyRewardsUseCases;
class GalvoraUISystem;
class GemsProgressUseCases;
class VideoRewardInfoWidget;

/// Thanks the player for an interstitial with a gem.
class InterstitialRewarsUseCases : public virtual Object {
public:
    static void Describe(Type<InterstitialRewarsUseCases>& type);

    void GiveInterstitialReward();

private:
    void AskForGems();
    void OnGranted();
    void HideWidget();
    VideoRewardInfoWidget& Widget() const;

    Inject<GalvoraUISystem> _uiSystem;
    Inject<CallFactory> _callFactory;
    Inject<GemsProgressUseCases> _gemsProgress;
    Inject<CurrencyRewardsUseCases> _currencyRewards;
};

} // namespace game
