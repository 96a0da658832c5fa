#pragma once

#include "game/features/offers/sales/ClientSaleService.h"

namespace game {

class ITimer;
class ITimerSystem;

/// Hears every change of the sales that the player is shown. A rotation that finds no sale brings nothing.
class IClientSaleViewRotationEventsListener : public virtual Object {
public:
    virtual void OnWeeklySaleRotated(const Ref<SaleStaticModel>& sale) = 0;
    virtual void OnOneShotSaleRotated(const Ref<SaleStaticModel>& sale) = 0;
    virtual void OnSaleAddedToTier(const Ref<SaleStaticModel>& sale, int tier) = 0;
    virtual void OnSaleRemovedToTier(const Ref<SaleStaticModel>& sale, int tier) = 0;
    virtual void OnOneTimeSaleActivated(const Ref<SaleStaticModel>& sale) = 0;
};

/// Decides which of the running sales the player is shown: the newest of each kind, and of each tier. Endless sales
/// are never among them.
class ClientSaleViewRotationService : public IClientSaleEventListener {
public:
    static constexpr float REFRESH_SALES_TIME = 120;

    static void Describe(Type<ClientSaleViewRotationService>& type);

    /// Comes before the sales' service starts, and `InitRotation` after it.
    void Initialize();
    void InitRotation();
    void Dispose();

    Ref<SaleStaticModel> GetCurrentOneShotSale() const { return _oneShot.Current(); }
    Ref<SaleStaticModel> GetCurrentWeeklySale() const { return _weekly.Current(); }
    Ref<SaleStaticModel> GetCurrentSaleForTier(int tier) const;
    /// Each with the newest first.
    Map<int, List<Ref<SaleStaticModel>>> GetSalesForEachTier() const;
    /// Those that have a sale, the highest (which is the lowest number) first.
    List<int> GetTiers() const;

    void OnClientSaleActivated(const Ref<SaleStaticModel>& sale) override;
    void OnClientSaleBought(const Ref<SaleStaticModel>& sale) override;
    void OnClientSaleDeactivated(const Ref<SaleStaticModel>& sale) override;

private:
    /// The sales of one kind, whose newest is announced again and again.
    struct Rotation {
        Ref<SaleStaticModel> Current() const { return sales.IsEmpty() ? nullptr : sales.Last(); }

        List<Ref<SaleStaticModel>> sales;
        Ref<ITimer> timer;
    };

    /// The sales of one tier, with the newest first.
    class StartTimeOrderedSales {
    public:
        void AddSale(const Ref<SaleStaticModel>& sale, const ClientSaleService& service);
        void RemoveSale(const Ref<SaleStaticModel>& sale) { _sales.Remove(sale); }
        Ref<SaleStaticModel> GetMostRecentStartedSale() const { return _sales.IsEmpty() ? nullptr : _sales.First(); }
        const List<Ref<SaleStaticModel>>& GetSales() const { return _sales; }
        int GetSalesCount() const { return _sales.Count(); }

    private:
        List<Ref<SaleStaticModel>> _sales;
    };

    /// Null for a sale that does not rotate.
    Rotation* FindRotation(const SaleStaticModel& sale);
    void Start(Rotation& rotation);
    void Rotate(Rotation& rotation);
    void AddToTier(const Ref<SaleStaticModel>& sale);
    void RemoveFromTier(const Ref<SaleStaticModel>& sale);

    Inject<ITimerSystem> _timerSystem;
    Inject<ClientSaleService> _clientSaleService;
    Inject<IClientSaleViewRotationEventsListener> _listener;
    Inject<MarketSystem> _marketSystem;

    Rotation _oneShot;
    Rotation _weekly;
    Map<int, StartTimeOrderedSales> _salesByTier;
};

} // namespace game
