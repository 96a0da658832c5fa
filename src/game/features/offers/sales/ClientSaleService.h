#pragma once

#include "game/features/offers/sales/SaleService.h"

namespace game {

class GalvoraUISystem;
class IMessageBus;
class IPurchaseTiersSystem;
class MarketGameDynamicModel;
class MarketSystem;
class PremiumResearchSystem;
class SaleDependencyResolver;
class SaleStaticModel;
class ServerTimeController;
class TutorialSystem;
class VIPSystem;

struct InAppRecoveredEvent;

/// Hears what befalls the client's sales.
class IClientSaleEventListener : public virtual Object {
public:
    virtual void OnClientSaleActivated(const Ref<SaleStaticModel>& sale) = 0;
    virtual void OnClientSaleBought(const Ref<SaleStaticModel>& sale) = 0;
    virtual void OnClientSaleDeactivated(const Ref<SaleStaticModel>& sale) = 0;
};

/// The sales that the game starts and ends by itself. When each began and was bought is kept with the preferences. An
/// id that names no such sale answers nothing, or false. The rules of starting are in ClientSaleRules.cpp.
class ClientSaleService : public virtual Object {
public:
    static constexpr const char* WelcomePackId = "welcome_pack";
    static constexpr const char* OFFER_SHOWN_FORMAT = "{0}_SHOWN"; ///< The statistic of a one-time sale.
    static constexpr int Endless = -1;

    static void Describe(Type<ClientSaleService>& type);

    /// Takes up the sales that still run, and from then on checks every second.
    void Initialize();
    /// Starts the sale if it is due.
    void CheckClientSaleState(const std::string& saleId);

    // What is on sale: running, and not bought out.
    List<Ref<SaleStaticModel>> GetActiveClientSales() const;
    List<Ref<SaleStaticModel>> GetActiveClientSalesByRemainingTime() const;
    bool IsClientSaleActive(const std::string& saleId) const;

    // What a sale is.
    Ref<SaleStaticModel> GetClientSaleById(const std::string& saleId) const;
    Ref<SaleStaticModel> GetClientSaleByInAppId(const std::string& inAppId) const;
    Ref<InAppStaticModel> GetInAppById(const std::string& inAppId) const;
    /// The index is clamped to its packs.
    Ref<InAppStaticModel> GetInAppByClientSaleId(const std::string& saleId, int index = 0) const;
    SaleItems GetSaleItemsByInApp(const InAppStaticModel& inApp) const;
    /// It has several packs, and all are on offer.
    bool IsMultiSale(const std::string& saleId) const;
    /// It has several packs, of which the player's purchase tier picks one.
    bool IsMultiTierSale(const std::string& saleId) const;
    bool IsWeekendSale(const std::string& saleId) const;
    static std::string GetFormattedPrice(float price, const std::string& currencyCode);

    // Its time, in the server's seconds.
    int GetClientSaleStartTime(const std::string& saleId) const;
    /// Never below 0, except for an `Endless` one.
    int GetClientSaleRemainingTime(const std::string& saleId) const;
    std::string GetClientSaleRemainingTimeFormatted(const std::string& saleId) const;

    /// Showing a one-time sale ends it.
    void AddSaleShow(const std::string& saleId);
    bool WasOneTimeOfferShown(const std::string& saleId) const;

    // Buying. A weekly sale counts only what was bought in its current run.
    void MarkClientSaleAsBought(const std::string& saleId, const std::string& inAppId);
    void MarkClientSaleAsBought(const std::string& saleId, const std::string& inAppId, int paidAt);
    void SendGemsAnalytics(const std::string& saleId, int inAppIndex, const GachaPrizes& prizes);
    bool IsClientSaleInAppPurchased(const std::string& saleId, const std::string& inAppId) const;
    bool IsClientSaleFullyPurchased(const std::string& saleId) const;

    // The dependencies of the server's sales, asked of one of these.
    bool IsNoAdsPurchased() const;
    bool IsManagerPurchased(const std::string& islandId) const;
    bool IsQualitySealPurchased(const std::string& islandId) const;
    bool IsSalePurchased(const std::string& saleId) const;
    bool IsExcluded(const std::string& saleId) const;
    bool MustBeIncluded(const std::string& saleId) const;
    bool IsAnyUniqueSaleItemPurchased(const std::string& saleId) const;
    bool MeetsDependencyConditions(const std::string& saleId) const;

private:
    void CreateInitialActiveSalesList();
    void CheckAllSales();
    void CheckForInactiveSales();
    void OnSecondElapsed();
    void OnInAppRecovered(const InAppRecoveredEvent& event);
    void MarkClientSaleAsActive(const Ref<SaleStaticModel>& sale, int start);
    void RemoveOutrankedSales();
    void RemoveFromAvailableSales(const Ref<SaleStaticModel>& sale);

    bool IsClientSaleTimeActive(const SaleStaticModel& sale) const;
    /// When the run of a weekly sale began, while one is on.
    std::optional<int> FindWeeklyStart(const SaleStaticModel& sale) const;
    bool CountsAsBought(const SaleStaticModel& sale, int boughtTime) const;
    bool ClientSaleMeetTheRequirements(const SaleStaticModel& sale) const;
    bool OwnsResearchOfType(const std::string& typeName) const;
    /// The player has a research that rules it out, or the ride that it sells.
    bool IsRuledOut(const SaleStaticModel& sale) const;
    bool IsExcludedByResearch(const SaleStaticModel& sale) const;
    bool SellsAUselessRide(const SaleStaticModel& sale) const;
    bool IsIncludedByResearch(const SaleStaticModel& sale) const;
    bool MeetsVipRequirement(const SaleStaticModel& sale) const;
    bool MeetsIslandRequirement(const SaleStaticModel& sale) const;
    bool MeetsTutorialRequirement(const SaleStaticModel& sale) const;

    Inject<IClientSaleEventListener> _listener;
    Inject<SaleService> _saleService;
    Inject<SaleDependencyResolver> _dependencyResolver;
    Inject<IPurchaseTiersSystem> _purchaseTiersSystem;
    Inject<MarketGameStaticModel> _staticModel;
    Inject<MarketGameDynamicModel> _dynamicModel;
    Inject<MarketSystem> _marketSystem;
    Inject<PremiumResearchSystem> _premiumResearchSystem;
    Inject<VIPSystem> _vipSystem;
    Inject<TutorialSystem> _tutorialSystem;
    Inject<GalvoraUISystem> _uiSystem;
    Inject<ServerTimeController> _serverTime;
    Inject<IMessageBus> _messageBus;

    List<std::string> _activeSales;
};

} // namespace game
