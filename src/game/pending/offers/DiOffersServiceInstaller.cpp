// Not built yet: the rotation of offers and the one-shot sales. None is ever shown.

#include "game/features/offers/sales/DiOffersServiceInstaller.h"

#include "game/features/offers/sales/ClientSaleViewRotationService.h"
#include "game/features/offers/sales/IOneShotSaleDisplayService.h"

namespace game {

namespace {

// Refuses at both stages: the questions whether an offer can be shown get false, and so do the
// requests that report whether one was displayed.
class PendingOneShotSaleDisplayService : public IOneShotSaleDisplayService {
public:
    bool CanShowOneShotOffer() const override { return false; }
    bool IsOneShotOfferReadyToShow() const override { return false; }
    bool DisplayHighestTierOffer() override { return false; }
    // Returns nothing, unlike the other two display calls, so a caller can't tell that no offer
    // appeared.
    void DisplayOneShotOffer() override {}
    bool DisplayOneTimeOffer() override { return false; }
};

} // namespace

void ClientSaleViewRotationService::Initialize() {}

void ClientSaleViewRotationService::InitRotation() {}

void DiOffersServiceInstaller::InstallBindings(Container& container) {
    container.Bind<ClientSaleViewRotationService>();
    // Bound behind its interface, since the class is visible in this file only; the rotation
    // service is bound as itself.
    container.Bind<IOneShotSaleDisplayService>().To<PendingOneShotSaleDisplayService>();
}

} // namespace game
