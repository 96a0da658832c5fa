#pragma once

#include "game/park/currencies/GalvoraCurrencyController.h"

namespace game {

/// The currencies that the game has.
class ICurrenciesRepository : public virtual Object {
public:
    virtual List<Ref<IResourceStaticModel>> GetResourceStaticModels() const = 0;
};

/// Makes the controller of a currency, ready for use.
class ICurrenciesControllersFactory : public virtual Object {
public:
    virtual Ref<IGalvoraCurrencyController> CreateCurrencyController(const Ref<IResourceStaticModel>& resource) = 0;
    virtual Ref<IGalvoraPremiumCurrencyController>
    CreatePremiumCurrencyController(const Ref<IResourceStaticModel>& resource) = 0;
};

/// Binds what connects the currencies to the tables, the menus and the analytics.
struct CurrenciesServicesInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
