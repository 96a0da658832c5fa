/*
 * Turns the news that an interstitial was shown into the start of the player's reward.
 */
#include "game/features/offers/interstitials/InterstitialEventsEmitter.h"

#include "game/features/offers/interstitials/InterstitialRewarsUseCases.h"

namespace game {

DESCRIBE(InterstitialEventsEmitter) {
    INJECT(_rewardUseCases);
}

void InterstitialEventsEmitter::OnInterstitialShowed() {
    _rewardUseCases->GiveInterstitialReward();
}

} // namespace game
