#pragma once

#include "game/Game.h"

namespace game {

class InterstitialRewarsUseCases;

/// What follows from an interstitial.
class IInterstitialEventsEmitter : public virtual Object {
public:
    virtual void OnInterstitialShowed() = 0;
};

/// Has the player thanked.
class InterstitialEventsEmitter : public IInterstitialEventsEmitter {
public:
    static void Describe(Type<InterstitialEventsEmitter>& type);

    void OnInterstitialShowed() override;

private:
    Inject<InterstitialRewarsUseCases> _rewardUseCases;
};

} // namespace game
