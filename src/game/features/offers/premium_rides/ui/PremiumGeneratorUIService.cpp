/*
 * Builds the model behind a premium ride's card or menu and starts the purchase of the ride. The
 * model pairs a client sale with the product's prices and asks the market whether the ride stands.
 * Buying takes a separate path: it looks up the ride's sale again and hands it to the client sale
 * service, which gets the caller's callback.
 */
#include "game/features/offers/premium_rides/ui/PremiumGeneratorUIService.h"

#include "game/base/data/store/InAppStaticModel.h"
#include "game/features/offers/sales/ClientSaleService.h"
#include "game/features/offers/sales/SaleStaticModel.h"
#include "game/features/offers/sales/ui/ClientSaleUIService.h"
#include "game/features/offers/ui/ProductPrices.h"
#include "game/park/generators/controllers/GeneratorControllerPremium.h"
#include "game/park/generators/model/GeneratorModelPremium.h"
#include "game/park/market/MarketSystem.h"
#include "game/ui/UIServices.h"

namespace game {

class PremiumGeneratorWidgetUIModel : public OfferPriceOf<IPremiumGeneratorWidgetUIModel> {
public:
    static void Describe(Type<PremiumGeneratorWidgetUIModel>& type);

    // The sale must not be null, since SaleStaticId reads it directly.
    explicit PremiumGeneratorWidgetUIModel(const Ref<SaleStaticModel>& sale) : _sale(sale) {}

    std::string SaleStaticId() const override { return _sale->id; }

    // Asks the market at each call, so a model made before the purchase can still report the ride
    // as built after it. A missing controller, or one that isn't premium, counts as not built.
    bool IsBuilt() const override {
        const auto ride =
            _marketSystem->FindController(IPremiumGeneratorUIService::RideId).As<GeneratorControllerPremium>();
        return ride && ride->Model()->IsBuilt();
    }

private:
    Inject<MarketSystem> _marketSystem;
    Ref<SaleStaticModel> _sale;
};

DESCRIBE(PremiumGeneratorWidgetUIModel) {
    INJECT(_marketSystem);
}

/// The ride is seen being built, in place of any rewards.
class PremiumGeneratorUIService : public IPremiumGeneratorUIService {
public:
    static void Describe(Type<PremiumGeneratorUIService>& type);

    Ref<IPremiumGeneratorWidgetUIModel> GetPremiumGeneratorUIModel(const std::string& saleStaticId) const override {
        // The model has an injected field, so the container creates it.
        const auto model =
            _container->Create<PremiumGeneratorWidgetUIModel>(_clientSaleService->GetClientSaleById(saleStaticId));
        // Prices are asked for by product; the sale's id plays no part in them.
        model->SetPrices(_productPrices->Of(eProduct::PREMIUM_RIDE));
        return model;
    }

    void PurchasePremiumGenerator(const Action<>& onSuccess) override {
        // Without a sale nothing is bought and onSuccess isn't called. Otherwise the first in-app
        // of the sale is the one purchased.
        if (const Ref<SaleStaticModel> sale = _marketSystem->GetSaleForPremiumGenerator(RideId)) {
            _clientSaleUIService->PurchaseClientSale({.saleId = sale->id,
                                                      .inAppId = sale->in_apps.First(),
                                                      .rewardsMenu = std::nullopt,
                                                      .onSuccessEnd = onSuccess});
        }
    }

private:
    Inject<Container> _container;
    Inject<MarketSystem> _marketSystem;
    Inject<ClientSaleService> _clientSaleService;
    Inject<IClientSaleUIService> _clientSaleUIService;
    Inject<ProductPrices> _productPrices;
};

BIND_UI_SERVICE(IPremiumGeneratorUIService, PremiumGeneratorUIService);

DESCRIBE(PremiumGeneratorUIService) {
    INJECT(_container, _marketSystem, _clientSaleService, _clientSaleUIService, _productPrices);
}

} // namespace game
