/*
 * Supplies the seasonal sale menu with ids, a time text and offer previews, returned just as they
 * were set.
 */
#pragma once

#include "game/features/offers/season_sales/ui/SeasonalSaleOfferMenuUIService.h"

// Models that show these menus and widgets without a park.

namespace game {

class TestSeasonalSaleOfferMenuUIModel : public ISeasonalSaleOfferMenuUIModel {
public:
    std::string SeasonSaleId() const override { return saleId; }
    std::string TimeLeftText() const override { return timeLeftText; }
    InAppOfferPreviewUIModels InAppOfferPreviewModels() const override { return previewModels; }
    std::string SeasonSaleVisualId() const override { return visualId; }

    std::string saleId;
    std::string timeLeftText;
    InAppOfferPreviewUIModels previewModels;
    // Separate from saleId, so the same sale can be previewed with another visual by changing this
    // alone.
    std::string visualId;
};

} // namespace game
