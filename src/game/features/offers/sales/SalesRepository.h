#pragma once

#include "game/Game.h"

namespace game {

class MarketGameStaticModel;
class SaleInfoStaticModel;
class SaleItemStaticModel;
class SaleTierStaticModel;

/// Finds the records of sales. One that is missing is logged, and answers nothing.
class SalesRepository : public virtual Object {
public:
    static void Describe(Type<SalesRepository>& type);

    Ref<SaleInfoStaticModel> FindSaleInfo(const std::string& id) const;
    Ref<SaleItemStaticModel> FindSaleItem(const std::string& id) const;
    Ref<SaleTierStaticModel> FindSaleTier(const std::string& id) const;

private:
    Inject<MarketGameStaticModel> _staticModel;
};

} // namespace game
