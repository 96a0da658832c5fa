#pragma once

#include "game/Game.h"
#include "game/features/offers/season_sales/SeasonSaleModel.h"

namespace game {

/// The season sale that was last shown or hidden, for the shop.
class ISeasonSaleUIService : public virtual Object {
public:
    virtual Ref<SeasonSaleModel> SaleModel() const = 0;
    virtual void SetSale(const Ref<SeasonSaleModel>& sale) = 0;
    virtual bool IsSaleActive() const = 0;
};

} // namespace game
