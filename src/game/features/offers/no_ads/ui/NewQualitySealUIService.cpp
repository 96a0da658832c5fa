#include "game/features/offers/no_ads/ui/NewQualitySealUIService.h"

#include "game/features/offers/no_ads/QualitySealController.h"
#include "game/features/offers/no_ads/ui/PermanentPurchaseService.h"
#include "game/features/store/ui/IInAppsUIService.h"
#include "game/park/market/MarketSystem.h"
#include "game/ui/UIServices.h"

namespace game {

/// Asks the seal's controller.
class NewQualitySealUIService : public INewQualitySealUIService {
public:
    static void Describe(Type<NewQualitySealUIService>& type);

    bool IsDiscountActive() const override { return _controller->IsDiscountActive(); }
    bool IsEvent() const override { return _marketSystem->IsCurrentIslandEventIsland(); }
    void Purchase() override { _purchaseService->Purchase(_controller->GetInAppStaticModel(), "NEW_QUALITY_SEAL"); }
    std::string GetPriceFormatted() const override { return _prices->GetInAppPrice(_controller->RegularInAppId()); }
    std::string GetTimedPriceFormatted() const override { return _prices->GetInAppPrice(_controller->GetInAppId()); }
    float GetOffValue() const override { return _controller->GetDiscountForCurrent() * 100; }

private:
    Inject<QualitySealController> _controller;
    Inject<MarketSystem> _marketSystem;
    Inject<IInAppsUIService> _prices;
    Inject<PermanentPurchaseService> _purchaseService;
};

BIND_UI_SERVICE(INewQualitySealUIService, NewQualitySealUIService);

DESCRIBE(NewQualitySealUIService) {
    INJECT(_controller, _marketSystem, _prices, _purchaseService);
}

} // namespace game
