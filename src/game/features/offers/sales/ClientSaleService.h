#pragma once

#include "game/Game.h"

namespace game {

class SaleStaticModel;

/// The sales that the game starts by itself.
class ClientSaleService : public virtual Object {
public:
    List<Ref<SaleStaticModel>> GetActiveClientSales() const;
    void Initialize();
    int GetRemainingTime(const std::string& saleId) const;
};

} // namespace game
