#pragma once

#include "game/features/offers/interstitials/IInterstitialEventsListener.h"

namespace game {

class IInterstitialsService;
class MarketMenu;

/// Tries an ad at a ride's new stage, and when a menu has left the park bare.
class InterstitialEventsListener : public IInterstitialEventsListener {
public:
    static void Describe(Type<InterstitialEventsListener>& type);

    void OnGeneratorVisualLevelUp() override;
    void OnMainMenuGainFocus(MarketMenu& closedMenu) override;

private:
    Inject<IInterstitialsService> _interstitials;
};

} // namespace game
