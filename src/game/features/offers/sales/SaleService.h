#pragma once

#include "game/base/server/GachaPrizesModel.h"

namespace game {

class GachaViewStaticModel;
class GemsProgressUseCases;
class InAppStaticModel;
class ISaleAvailabilityService;
class MarketGameStaticModel;
class SaleDynamicModel;
class SaleInfoStaticModel;
class SaleItemStaticModel;
class SalesRepository;
class SalesSystem;

/// What a pack holds, and how many of each.
using SaleItems = Map<Ref<SaleItemStaticModel>, int>;

/// Answers the screens' questions about the sales that the server runs.
class SaleService : public virtual Object {
public:
    static constexpr const char* AdvertisedTier = "FELM_SALE_TIER_1";

    static void Describe(Type<SaleService>& type);

    /// The sale to advertise now, or nothing.
    Ref<SaleDynamicModel> GetCurrentActiveSale() const;

    /// A pack that the tables lack is an empty entry.
    List<Ref<InAppStaticModel>> GetSaleInApps(const std::string& saleId) const;
    List<Ref<InAppStaticModel>> GetSaleInApps(const SaleDynamicModel& sale) const;
    Ref<InAppStaticModel> GetSaleInApp(const std::string& saleId, int inAppIndex = 0) const;
    Ref<InAppStaticModel> GetSaleInApp(const SaleDynamicModel& sale) const;
    Ref<SaleInfoStaticModel> GetSaleInfo(const std::string& saleId) const;
    Ref<SaleInfoStaticModel> GetSaleInfo(const SaleDynamicModel& sale) const;
    Ref<GachaViewStaticModel> GetSaleGachaView(const SaleDynamicModel& sale) const;

    /// Summed over all its packs.
    SaleItems GetSaleItems(const SaleDynamicModel& sale) const;
    SaleItems GetSaleItemsByInApp(const InAppStaticModel& inApp) const;

    /// Reports the gems that a pack has brought, in its slots and among the prizes.
    void SendGemsAnalytics(const std::string& inAppId, const GachaPrizes& prizes);
    /// The same under another name than the pack's.
    void SendGemsAnalytics(const std::string& elementId, const Ref<InAppStaticModel>& inApp, const GachaPrizes& prizes);

private:
    Inject<SalesSystem> _salesSystem;
    Inject<SalesRepository> _repository;
    Inject<ISaleAvailabilityService> _availabilityService;
    Inject<MarketGameStaticModel> _staticModel;
    Inject<GemsProgressUseCases> _gemsProgress;
};

/// Binds the server's sales.
struct GalvoraSaleInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
