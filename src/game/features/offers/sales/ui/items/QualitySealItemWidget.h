/*
 * Declares the tile of a park's quality seal, which takes its record from the research system and
 * leaves the drawing to a research view.
 */
#pragma once

#include "game/Game.h"
#include "game/features/offers/sales/ui/items/SaleItemWidget.h"

namespace game {

class EpicResearchView;
class PremiumResearchSystem;

/// The seal of the item's island.
class QualitySealItemWidget : public SaleItemWidget {
public:
    static constexpr const char* QUALITY_SEAL_RESEARCH = "QUALITY_SEAL";
    // Compared as written, so the case matters.
    static constexpr const char* MAIN_PARK = "main";

    static void Describe(Type<QualitySealItemWidget>& type);

private:
    void SetDataInternal() override;

    Inject<PremiumResearchSystem> _premiumResearchSystem;
    Ref<EpicResearchView> _epicResearchView;
};

} // namespace game
