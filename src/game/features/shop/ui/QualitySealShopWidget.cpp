/*
 * Draws the current island's quality seal offer, or hides the widget when the controller has no
 * product for it. The island's row leads to the name, the description and the research, and the
 * research gives the icon.
 */
#include "game/features/shop/ui/QualitySealShopWidget.h"

#include "engine/core/locale/Localization.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/data/store/InAppStaticModel.h"
#include "game/features/figures/PremiumResearchStaticModel.h"
#include "game/features/figures/PremiumResearchSystem.h"
#include "game/features/offers/no_ads/QualitySealController.h"
#include "game/features/offers/ui/ProductPrices.h"
#include "game/park/tables/IslandStaticModel.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

DESCRIBE(QualitySealShopWidget) {
    INJECT(_uiSystem, _controller);
    FIELDS(_descriptionLabel, _moneyIcon);
}

void QualitySealShopWidget::Refresh() {
    const bool isSold = _controller->GetInAppStaticModel() != nullptr;
    // Set before the check, so the node also comes back when a later refresh finds a product.
    GetNode().SetActive(isSold);
    if (isSold) {
        const Ref<PremiumResearchStaticModel> seal =
            _premiumResearchSystem->GetResearchStaticModel(Island().quality_research_id);
        // The name is looked up under RESEARCHES, the description below without a second argument.
        ShowIslandOffer(Localization::Get(Island().quality_name_localization_key, "RESEARCHES"), seal->icon,
                        eProduct::QUALITY_SEAL, _controller->HasCurrentIslandQualitySeal());
        _descriptionLabel->SetText(Localization::Get(Island().quality_description_localization_key));
        _moneyIcon->SetSprite(_uiSystem->GetCurrentMoneySprite());
    }
}

} // namespace game
