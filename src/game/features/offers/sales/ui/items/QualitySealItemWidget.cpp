/*
 * Shows the seal research of the item's park; it skips the base method, so neither icon nor texts
 * are set here.
 */
#include "game/features/offers/sales/ui/items/QualitySealItemWidget.h"

#include "game/features/figures/PremiumResearchSystem.h"
#include "game/features/figures/ui/EpicResearchView.h"
#include "game/features/offers/sales/SaleItemStaticModel.h"

namespace game {

DESCRIBE(QualitySealItemWidget) {
    INJECT(_premiumResearchSystem);
    FIELDS(_epicResearchView);
}

void QualitySealItemWidget::SetDataInternal() {
    const std::string& park = _saleItemStaticModel->park;
    // "main" gives "QUALITY_SEAL", and "lava" gives "LAVA_QUALITY_SEAL".
    const std::string researchId = (park == MAIN_PARK ? "" : ToUpper(park) + "_") + QUALITY_SEAL_RESEARCH;
    _epicResearchView->RefreshData(_premiumResearchSystem->GetResearchStaticModel(researchId));
}

} // namespace game
