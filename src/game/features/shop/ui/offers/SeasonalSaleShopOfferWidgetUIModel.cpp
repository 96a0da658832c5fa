/*
 * Answers the banner from two records. The sale passed to the constructor gives the id, the time
 * left and the visual id, while the static record gives the discount. OnInject finds that record
 * by the sale's id.
 */
#include "game/features/shop/ui/offers/SeasonalSaleShopOfferWidgetUIModel.h"

#include "game/features/offers/season_sales/SeasonSaleModel.h"
#include "game/features/offers/season_sales/SeasonSaleStaticModel.h"
#include "game/park/tables/MarketGameStaticModel.h"

namespace game {

DESCRIBE(SeasonalSaleShopOfferWidgetUIModel) {
    INJECT(_gameStaticModel);
}

void SeasonalSaleShopOfferWidgetUIModel::OnInject() {
    _seasonSaleStaticModel = _gameStaticModel->GetSeasonSale(SeasonSaleId());
}

std::string SeasonalSaleShopOfferWidgetUIModel::SeasonSaleId() const {
    return _seasonSaleModel->id;
}

int SeasonalSaleShopOfferWidgetUIModel::TimeLeft() const {
    return _seasonSaleModel->remainingTime;
}

float SeasonalSaleShopOfferWidgetUIModel::OffValue() const {
    // The record keeps a fraction, so a discount of 0.25 comes out as 25.
    return _seasonSaleStaticModel->discount * 100;
}

std::string SeasonalSaleShopOfferWidgetUIModel::SeasonSaleVisualId() const {
    return _seasonSaleModel->visual_id;
}

} // namespace game
