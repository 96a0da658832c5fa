#pragma once

#include "game/base/server/GachaPrizesModel.h"

namespace game {

class InAppStaticModel;
class SaleDynamicModel;
class SaleInfoStaticModel;
class SaleItemStaticModel;

/// The sales that the server runs.
class SaleService : public virtual Object {
public:
    Map<Ref<SaleItemStaticModel>, int> GetSaleItemsByInApp(const InAppStaticModel& inApp) const;

    /// Reports the gems that a sale has brought.
    void SendGemsAnalytics(const std::string& inAppId, const GachaPrizes& prizes);
    Ref<SaleDynamicModel> GetCurrentActiveSale() const;
    Ref<SaleInfoStaticModel> GetSaleInfo(const std::string& saleId) const;
};

/// Binds the sales.
struct GalvoraSaleInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
