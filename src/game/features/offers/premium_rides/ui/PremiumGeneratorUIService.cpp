#include "game/features/offers/premium_rides/ui/PremiumGeneratorUIService.h"

#include "game/base/data/store/InAppStaticModel.h"
#include "game/features/offers/sales/ClientSaleService.h"
#include "game/features/offers/sales/SaleInfoStaticModel.h"
#include "game/features/offers/sales/SaleStaticModel.h"
#include "game/features/offers/sales/ui/ClientSaleUIService.h"
#include "game/features/store/ui/IInAppsUIService.h"
#include "game/park/generators/controllers/GeneratorControllerPremium.h"
#include "game/park/generators/model/GeneratorModelPremium.h"
#include "game/park/market/MarketSystem.h"
#include "game/ui/UIServices.h"

namespace game {

/// Reads the sale and the park at every access.
class PremiumGeneratorWidgetUIModel : public IPremiumGeneratorWidgetUIModel {
public:
    static void Describe(Type<PremiumGeneratorWidgetUIModel>& type);

    explicit PremiumGeneratorWidgetUIModel(const Ref<SaleStaticModel>& sale) : _sale(sale) {}

    std::string SaleStaticId() const override { return _sale->id; }
    std::string Price() const override { return _prices->GetInAppPrice(IPremiumGeneratorUIService::RegularInAppId); }
    std::string TimedPrice() const override { return _prices->GetInAppPrice(_sale->in_apps.First()); }
    bool IsDiscountActive() const override { return OffValue() > 0; }
    float OffValue() const override { return _saleService->GetSaleInfo(_sale->id)->discount * 100; }

    bool IsBuilt() const override {
        const auto ride =
            _marketSystem->FindController(IPremiumGeneratorUIService::RideId).As<GeneratorControllerPremium>();
        return ride && ride->Model()->IsBuilt();
    }

private:
    Inject<IInAppsUIService> _prices;
    Inject<SaleService> _saleService;
    Inject<MarketSystem> _marketSystem;
    Ref<SaleStaticModel> _sale;
};

DESCRIBE(PremiumGeneratorWidgetUIModel) {
    INJECT(_prices, _saleService, _marketSystem);
}

/// The ride is seen being built, in place of any rewards.
class PremiumGeneratorUIService : public IPremiumGeneratorUIService {
public:
    static void Describe(Type<PremiumGeneratorUIService>& type);

    Ref<IPremiumGeneratorWidgetUIModel> GetPremiumGeneratorUIModel(const std::string& saleStaticId) const override {
        return _container->Create<PremiumGeneratorWidgetUIModel>(_clientSaleService->GetClientSaleById(saleStaticId));
    }

    void PurchasePremiumGenerator(const Action<>& onSuccess) override {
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
};

BIND_UI_SERVICE(IPremiumGeneratorUIService, PremiumGeneratorUIService);

DESCRIBE(PremiumGeneratorUIService) {
    INJECT(_container, _marketSystem, _clientSaleService, _clientSaleUIService);
}

} // namespace game
