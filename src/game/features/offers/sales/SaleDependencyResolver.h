#pragma once

#include "game/features/offers/sales/SaleService.h"
#include "game/park/tables/MarketGameDynamicModel.h"

namespace game {

class MarketSystem;
class SaleDynamicModel;
class SaleInfoStaticModel;

/// Remembers the server's sales that were bought, and says which others that opens or closes.
class ISaleDependencyResolver : public virtual Object {
public:
    virtual void RegisterPurchasedSale(const std::string& saleId) = 0;
    virtual bool IsSalePurchased(const std::string& saleId) const = 0;
    virtual bool MeetsDependencyConditions(const SaleDynamicModel& sale) const = 0;
};

/// Keeps the bought sales with the preferences.
class SaleDependencyResolver : public ISaleDependencyResolver {
public:
    static constexpr const char* PURCHASED_SALES_KEY = "sales_purchased";

    static void Describe(Type<SaleDependencyResolver>& type);

    void RegisterPurchasedSale(const std::string& saleId) override;
    bool IsSalePurchased(const std::string& saleId) const override;
    bool MeetsDependencyConditions(const SaleDynamicModel& sale) const override;

    bool IsExcluded(const SaleInfoStaticModel& info) const;
    /// True without a list of sales to have bought, and never with an empty one.
    bool MustBeIncluded(const SaleInfoStaticModel& info) const;
    /// Whether the player has one of these that can be had only once.
    bool IsAnyUniqueItemOwned(const SaleItems& items) const;

    bool IsNoAdsPurchased() const;
    bool IsManagerPurchased(const std::string& park) const;
    bool IsQualitySealPurchased(const std::string& park) const;

private:
    Inject<SaleService> _saleService;
    Inject<MarketGameDynamicModel> _dynamicModel;
    Inject<MarketSystem> _marketSystem;
};

} // namespace game
