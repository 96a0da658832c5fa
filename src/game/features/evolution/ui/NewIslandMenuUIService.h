/*
 * Declares the service between a menu and the park: the menu gets its model from it and later
 * passes the node that the money flies from. The implementation keeps only injected services, so
 * nothing is remembered between the two calls.
 */
#pragma once

#include "game/features/evolution/ui/NewIslandMenuUIModel.h"

namespace game {

class CurrencyRewardsUseCases;
class MarketSystem;

/// What the menu asks of the park.
class INewIslandMenuUIService : public virtual Object {
public:
    virtual void ClaimInitialMoney(const Ref<Node>& source) = 0;
    virtual Ref<INewIslandMenuUIModel> GetMenuUIModel() const = 0;
};

/// Hands over the island's initial money.
class NewIslandMenuUIService : public INewIslandMenuUIService {
public:
    static void Describe(Type<NewIslandMenuUIService>& type);

    void ClaimInitialMoney(const Ref<Node>& source) override;
    Ref<INewIslandMenuUIModel> GetMenuUIModel() const override;

private:
    Inject<MarketSystem> _marketSystem;
    Inject<CurrencyRewardsUseCases> _currencyRewardsUseCases;
    Inject<Container> _diContainer;
};

} // namespace game
