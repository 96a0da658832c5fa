/*
 * Separates the roulette's menu from the popups and purchases behind its buttons, so that the menu
 * depends on one interface.
 */
#pragma once

#include "game/Game.h"

namespace game {

class IRouletteMenuUIModel;
class PopupsSystem;
class PurchaseSpinRouletteUseCases;

/// Serves the roulette's menu.
class IRouletteMenuUIService : public virtual Object {
public:
    virtual Ref<IRouletteMenuUIModel> GetMenuUIModel() const = 0;
    // The cost is a whole number; the menu converts it from the model's float price before the
    // call.
    virtual void OnBuySpinWithoutResources(int gemsCost) = 0;
    virtual void OnGemsButtonClicked() = 0;
    virtual void OnSuperVideButtonClicked() = 0;
    virtual void OnVideoButtonClicked() = 0;
    // The menu offers this while HasPaidSpin is true, in place of the ways to pay.
    virtual void OnRetryButtonClicked() = 0;
};

class RouletteMenuUIService : public IRouletteMenuUIService {
public:
    static void Describe(Type<RouletteMenuUIService>& type);

    Ref<IRouletteMenuUIModel> GetMenuUIModel() const override;
    void OnBuySpinWithoutResources(int gemsCost) override;
    void OnGemsButtonClicked() override;
    void OnSuperVideButtonClicked() override;
    void OnVideoButtonClicked() override;
    void OnRetryButtonClicked() override;

private:
    Inject<Container> _container;
    Inject<PopupsSystem> _popupsSystem;
    Inject<PurchaseSpinRouletteUseCases> _purchaseUseCases;
};

} // namespace game
