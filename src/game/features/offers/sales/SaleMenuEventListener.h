#pragma once

#include "game/base/data/sales/Sale.h"
#include "game/features/store/OfferTakingResult.h"

namespace game {

class GalvoraSalesSystem;
class IGameDynamicModel;
class InAppGrantService;
class ISaleDependencyResolver;
class PopupsSystem;
class PremiumResearchesBackup;
class SaleService;
class SalesSystem;
class WaitingService;

/// The steps that every screen of a server's sale takes to sell it.
class ISaleMenuEventListener : public virtual Object {
public:
    /// The callbacks run once the waiting popup has gone, and each calls the step of its name below.
    virtual void OnBuySaleButtonClicked(const Ref<SaleDynamicModel>& sale, const OfferAction& onSuccess,
                                        const Action<>& onFailure) = 0;
    virtual void OnPurchaseSuccess(const SaleDynamicModel& sale) = 0;
    /// Shows the error popup, unless it was the player who cancelled.
    virtual void OnPurchaseError() = 0;
};

/// Takes one sale at a time behind the waiting popup.
class SaleMenuEventListener : public ISaleMenuEventListener {
public:
    static void Describe(Type<SaleMenuEventListener>& type);

    void OnBuySaleButtonClicked(const Ref<SaleDynamicModel>& sale, const OfferAction& onSuccess,
                                const Action<>& onFailure) override;
    void OnPurchaseSuccess(const SaleDynamicModel& sale) override;
    void OnPurchaseError() override;

private:
    Routine Buy(std::string saleId, OfferAction onSuccess, Action<> onFailure);
    Routine Purchase(std::string saleId, Promise<OfferTakingResult> result);

    Inject<GalvoraSalesSystem> _galvoraSalesSystem;
    Inject<SalesSystem> _salesSystem;
    Inject<SaleService> _saleService;
    Inject<ISaleDependencyResolver> _dependencyResolver;
    Inject<IWarehouse<ISale>> _salesWarehouse;
    Inject<IGameDynamicModel> _dynamicModel;
    Inject<InAppGrantService> _grants;
    Inject<PremiumResearchesBackup> _researchesBackup;
    Inject<WaitingService> _waitingService;
    Inject<PopupsSystem> _popups;

    bool _isBuying = false;
};

} // namespace game
