// Not built yet: the rules for when an interstitial interrupts the game. None ever does.

#include "game/features/offers/interstitials/IInterstitialsService.h"

#include "game/features/offers/interstitials/IInterstitialEventsListener.h"

namespace game {

namespace {

class PendingInterstitialsService : public IInterstitialsService {
public:
    void Initialize() override {}
    void Tick(float deltaTime) override {}
    void Dispose() override {}
};

class PendingInterstitialEventsListener : public IInterstitialEventsListener {
public:
    void OnGeneratorVisualLevelUp() override {}
    void OnMainMenuGainFocus(MarketMenu& closedMenu) override {}
};

} // namespace

void InterstitialsModuleInstaller::InstallBindings(Container& container) {
    container.Bind<IInterstitialsService>().To<PendingInterstitialsService>();
    container.Bind<IInterstitialEventsListener>().To<PendingInterstitialEventsListener>();
}

} // namespace game
