/*
 * Keeps a shared reference to the latest sale it was given, null until the first SetSale.
 */
#include "game/features/offers/season_sales/ui/SeasonSaleUIService.h"

#include "game/features/offers/season_sales/SeasonSaleModel.h"
#include "game/ui/UIServices.h"

namespace game {

/// Holds the sale.
class SeasonSaleUIService : public ISeasonSaleUIService {
public:
    Ref<SeasonSaleModel> SaleModel() const override { return _sale; }
    void SetSale(const Ref<SeasonSaleModel>& sale) override { _sale = sale; }
    // Reads the live flag, so it turns false with the model, without another SetSale.
    bool IsSaleActive() const override { return _sale && _sale->isActive; }

private:
    Ref<SeasonSaleModel> _sale;
};

BIND_UI_SERVICE(ISeasonSaleUIService, SeasonSaleUIService);

} // namespace game
