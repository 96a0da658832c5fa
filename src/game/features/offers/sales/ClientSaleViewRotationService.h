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
    Map<int, List<Ref<SaleStaticModel>>> GetSalesForEachTier() const { return _salesByTier; }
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
    Map<int, List<Ref<SaleStaticModel>>> _salesByTier;
};

} // namespace game
