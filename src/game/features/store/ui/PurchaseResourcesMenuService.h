#pragma once

#include "game/park/currencies/eResource.h"

namespace game {

class ConversorsUseCases;
class CurrencyRewardsUseCases;
class GalvoraUISystem;
class GemSpendingService;
class IManagerTokensInfoWidgetModel;
class IResourceUIModel;

/// What the player lacks for an action, and its price.
class IPurchaseResourcesMenuModel : public virtual Object {
public:
    /// In gems, for all of it.
    virtual int PurchasePrize() const = 0;
    virtual List<Ref<IResourceUIModel>> Resources() const = 0;
    virtual List<Ref<IManagerTokensInfoWidgetModel>> ManagerTokens() const = 0;
    /// By the manager's id.
    virtual const Map<std::string, double>& ManagerTokensRaw() const = 0;
    virtual const Map<eResource, double>& ResourcesRaw() const = 0;
    virtual bool ShowParticlesOnPurchase() const = 0;
};

class IPurchaseResourcesMenuService : public virtual Object {
public:
    virtual Ref<IPurchaseResourcesMenuModel> GetMenuModel(const Map<std::string, double>& managerTokens,
                                                          const Map<eResource, double>& resources,
                                                          bool showParticlesOnPurchase) const = 0;

    /// Buys through the server, closes the menu and calls back. After a refusal the menu stays, under an error.
    virtual void OnBuyButtonCliced(const Ref<IPurchaseResourcesMenuModel>& model,
                                   const Action<>& onPurchaseSucceed) = 0;
};

/// Serves the `PurchaseResourcesMenu`.
class PurchaseResourcesMenuService : public IPurchaseResourcesMenuService {
public:
    static void Describe(Type<PurchaseResourcesMenuService>& type);

    Ref<IPurchaseResourcesMenuModel> GetMenuModel(const Map<std::string, double>& managerTokens,
                                                  const Map<eResource, double>& resources,
                                                  bool showParticlesOnPurchase) const override;
    void OnBuyButtonCliced(const Ref<IPurchaseResourcesMenuModel>& model, const Action<>& onPurchaseSucceed) override;

private:
    Routine Deliver(Ref<IPurchaseResourcesMenuModel> model, Action<> onPurchaseSucceed);

    Inject<GemSpendingService> _gemSpending;
    Inject<Container> _container;
    Inject<GalvoraUISystem> _uiSystem;
    Inject<ConversorsUseCases> _conversorsUseCases;
    Inject<CurrencyRewardsUseCases> _currencyRewardsUseCases;
};

} // namespace game
