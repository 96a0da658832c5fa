/*
 * Declares the service that picks and shows client sale popups, working from the rotation, the
 * active sales and the state of the game. It holds no state of its own beyond the injected
 * services.
 */
#pragma once

#include "game/features/offers/sales/IOneShotSaleDisplayService.h"

namespace game {

// Forward declarations are enough for the injected members; the source file includes the full
// types.
class ClientSaleService;
class ClientSaleViewRotationService;
class GalvoraUISystem;
class GameplaySystem;
class IGalvoraInAppPurchaseAdapter;
class MarketSystem;
class TutorialSystem;
class UnaskedOffers;

/// Keeps offers away from event islands, tutorials, purchases, rewards, the roulette and each other.
class OneShotSaleDisplayService : public IOneShotSaleDisplayService {
public:
    static void Describe(Type<OneShotSaleDisplayService>& type);

    bool IsOneShotOfferReadyToShow() const override;
    void DisplayOneShotOffer() override;
    bool CanShowOneShotOffer() const override;
    bool DisplayHighestTierOffer() override;
    bool DisplayOneTimeOffer() override;
    void ShowSale(const Ref<SaleStaticModel>& sale) override;

private:
    // Serves the one-time offers, for which the rotation service has no getter.
    Inject<ClientSaleService> _clientSaleService;
    Inject<ClientSaleViewRotationService> _rotationService;
    Inject<TutorialSystem> _tutorialSystem;
    Inject<GalvoraUISystem> _uiSystem;
    Inject<MarketSystem> _marketSystem;
    Inject<GameplaySystem> _gameplaySystem;
    Inject<IGalvoraInAppPurchaseAdapter> _inAppPurchaseAdapter;
    Inject<UnaskedOffers> _unaskedOffers;
};

} // namespace game
