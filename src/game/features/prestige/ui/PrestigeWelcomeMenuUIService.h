/*
 * Stands between the welcome menu and the park: the menu takes its model here as it opens, and
 * claims the starting money here as it closes.
 */
#pragma once

#include "game/features/prestige/ui/PrestigeWelcomeMenuUIModel.h"

namespace game {

class CurrencyRewardsUseCases;
class MarketSystem;

/// What the menu asks of the park.
class IPrestigeWelcomeMenuUIService : public virtual Object {
public:
    virtual Ref<IPrestigeWelcomeMenuUIModel> GetMenuUIModel() const = 0;
    // The menu calls this from PreHide. The source is the node that matches its state, and the
    // amount is not the caller's to choose.
    virtual void ClaimInitialMoney(const Ref<Node>& source) = 0;
};

/// Hands over the evolution's starting money.
class PrestigeWelcomeMenuUIService : public IPrestigeWelcomeMenuUIService {
public:
    static void Describe(Type<PrestigeWelcomeMenuUIService>& type);

    Ref<IPrestigeWelcomeMenuUIModel> GetMenuUIModel() const override;
    void ClaimInitialMoney(const Ref<Node>& source) override;

private:
    Inject<Container> _diContainer;
    Inject<CurrencyRewardsUseCases> _currencyRewardsUseCases;
    Inject<MarketSystem> _marketSystem;
};

} // namespace game
