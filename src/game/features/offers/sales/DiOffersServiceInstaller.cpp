/*
 * Binds the sales services to the container and supplies the listener through which the HUD
 * follows the rotation. The rotation service reports to that listener, which ignores the details
 * of each event and has the main menu refresh its client sales.
 */
#include "game/features/offers/sales/DiOffersServiceInstaller.h"

#include "game/features/offers/UnaskedOffers.h"
#include "game/features/offers/sales/ClientSaleViewRotationService.h"
#include "game/features/offers/sales/OneShotSaleDisplayService.h"
#include "game/hud/MainMenu.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

/// Has the HUD follow every change of the sales on show.
class ClientSaleViewRotationEventsListener : public IClientSaleViewRotationEventsListener {
public:
    static void Describe(Type<ClientSaleViewRotationEventsListener>& type);

    // The sale may be null here, when a rotation has run empty. None of these handlers reads its
    // arguments, so that needs no check.
    void OnWeeklySaleRotated(const Ref<SaleStaticModel>& sale) override { RefreshHud(); }
    void OnOneShotSaleRotated(const Ref<SaleStaticModel>& sale) override { RefreshHud(); }
    void OnSaleAddedToTier(const Ref<SaleStaticModel>& sale, int tier) override { RefreshHud(); }
    void OnSaleRemovedToTier(const Ref<SaleStaticModel>& sale, int tier) override { RefreshHud(); }
    void OnOneTimeSaleActivated(const Ref<SaleStaticModel>& sale) override { RefreshHud(); }

private:
    void RefreshHud() { _uiSystem->GetMainMenu().RefreshClientSales(); }

    Inject<GalvoraUISystem> _uiSystem;
};

DESCRIBE(ClientSaleViewRotationEventsListener) {
    INJECT(_uiSystem);
}

void DiOffersServiceInstaller::InstallBindings(Container& container) {
    container.Bind<ClientSaleService>();
    container.BindWithInterfaces<UnaskedOffers>();
    container.Bind<IOneShotSaleDisplayService>().To<OneShotSaleDisplayService>();
    // Bound under its own class too, because `OneShotSaleDisplayService` injects it that way.
    container.BindWithInterfaces<ClientSaleViewRotationService>();
    // The rotation service knows its listener only by this interface.
    container.Bind<IClientSaleViewRotationEventsListener>().To<ClientSaleViewRotationEventsListener>();
}

} // namespace game
