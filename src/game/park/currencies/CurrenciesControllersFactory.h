/*
 * Builds currency controllers through the injected container, with one method for local currencies
 * and one for premium ones, each passing on the resource that describes the currency.
 */
#pragma once

#include "game/park/currencies/GalvoraCurrencyController.h"

namespace game {

/// Makes the controller of a currency, ready for use.
class ICurrenciesControllersFactory : public virtual Object {
public:
    virtual Ref<IGalvoraCurrencyController> CreateCurrencyController(const Ref<IResourceStaticModel>& resource) = 0;
    virtual Ref<IGalvoraPremiumCurrencyController>
    CreatePremiumCurrencyController(const Ref<IResourceStaticModel>& resource) = 0;
};

/// Makes the park's controllers and has them injected.
class CurrenciesControllersFactory : public ICurrenciesControllersFactory {
public:
    static void Describe(Type<CurrenciesControllersFactory>& type);

    Ref<IGalvoraCurrencyController> CreateCurrencyController(const Ref<IResourceStaticModel>& resource) override {
        const auto controller = _container->Create<GalvoraCurrencyController>(resource);
        // Initialize runs once Create has returned and before the caller gets the controller, so a
        // caller never holds a local controller that has not been through this step.
        controller->Initialize();
        return controller;
    }

    Ref<IGalvoraPremiumCurrencyController>
    CreatePremiumCurrencyController(const Ref<IResourceStaticModel>& resource) override {
        // A premium controller gets no Initialize call here: it is handed out just as the
        // container creates it.
        return _container->Create<GalvoraPremiumCurrencyController>(resource);
    }

private:
    Inject<Container> _container;
};

} // namespace game
