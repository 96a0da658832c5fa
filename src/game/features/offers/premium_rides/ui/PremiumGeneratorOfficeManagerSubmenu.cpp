/*
 * Fills a pool with one card for each premium ride of the current island that can be built and has
 * a sale. The cards report their buy clicks back here through the listener, and a successful
 * purchase runs Refresh again.
 */
#include "game/features/offers/premium_rides/ui/PremiumGeneratorOfficeManagerSubmenu.h"

#include "game/base/data/variables/TestABUtils.h"
#include "game/features/offers/sales/SaleStaticModel.h"
#include "game/park/generators/controllers/GeneratorControllerPremium.h"
#include "game/park/generators/model/GeneratorModelPremium.h"
#include "game/park/market/MarketSystem.h"

namespace game {

DESCRIBE(PremiumGeneratorOfficeManagerSubmenu) {
    INJECT(_marketSystem, _premiumGeneratorUIService);
    PARTS(_salesPool);
}

void PremiumGeneratorOfficeManagerSubmenu::Refresh() {
    List<Ref<IPremiumGeneratorWidgetUIModel>> models;
    for (const Ref<GeneratorControllerPremium>& ride : _marketSystem->GetAllGeneratorsPremiumInCurrentIsland()) {
        const Ref<SaleStaticModel> sale = _marketSystem->GetSaleForPremiumGenerator(ride->Id());
        // All three must hold: a ride without a sale gets no card, and the GoldenGatesPromote test
        // leaves the list empty, which hides the whole node below.
        if (sale && ride->Model()->CanBeBuilt() && !TestABUtils::GoldenGatesPromote()) {
            models.Add(_premiumGeneratorUIService->GetPremiumGeneratorUIModel(sale->id));
        }
    }
    GetNode().SetActive(!models.IsEmpty());
    _salesPool->SetListener(this);
    _salesPool->ShowWidgets(models);
}

void PremiumGeneratorOfficeManagerSubmenu::OnBuyPremiumGeneratorButtonClicked() {
    // The click carries no sale id; the service finds the sale itself.
    _premiumGeneratorUIService->PurchasePremiumGenerator({this, &PremiumGeneratorOfficeManagerSubmenu::Refresh});
}

} // namespace game
