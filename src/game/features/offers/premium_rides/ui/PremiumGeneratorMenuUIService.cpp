/*
 * Stands between the menu and the ride's service: prices are copied from that service's model into
 * the menu's own, and a purchase is passed on to it once the menu is hidden. No state is kept
 * between calls, so each GetMenuUIModel builds a new model.
 */
#include "game/features/offers/premium_rides/ui/PremiumGeneratorMenuUIService.h"

#include "game/features/offers/premium_rides/ui/PremiumGeneratorUIService.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/UIServices.h"

namespace game {

class PremiumGeneratorMenuUIModel : public OfferPriceOf<IPremiumGeneratorMenuUIModel> {};

/// Has the ride's own service price and sell it.
class PremiumGeneratorMenuUIService : public IPremiumGeneratorMenuUIService {
public:
    static void Describe(Type<PremiumGeneratorMenuUIService>& type);

    Ref<IPremiumGeneratorMenuUIModel> GetMenuUIModel(const std::string& saleStaticId) const override {
        const auto model = New<PremiumGeneratorMenuUIModel>();
        model->SetPrices(_rideService->GetPremiumGeneratorUIModel(saleStaticId));
        return model;
    }

    void PurchasePremiumGenerator() override {
        // Hides whichever menu is topmost, so this is to be called while the offer is on top. The
        // purchase waits in the callback.
        _uiSystem->HideTopMostMenu({this, [this] { _rideService->PurchasePremiumGenerator(); }});
    }

private:
    Inject<GalvoraUISystem> _uiSystem;
    Inject<IPremiumGeneratorUIService> _rideService;
};

DESCRIBE(PremiumGeneratorMenuUIService) {
    INJECT(_uiSystem, _rideService);
}

BIND_UI_SERVICE(IPremiumGeneratorMenuUIService, PremiumGeneratorMenuUIService);

} // namespace game
