/*
 * Sets out what the board reads to draw itself, as an interface and the class that answers it from
 * the order system and the order settings. IsInCooldown and OrderModels describe the state of the
 * orders, and the other models each feed one widget. The answers hold for the moment of the call,
 * so they have to be asked for again after the orders change.
 */
#pragma once

#include "game/Game.h"

namespace game {

class IOrderPremiumBoosterWidgetUIModel;
class IOrdersCooldownWidgetUIModel;
class IOrderStarsCapacityWidgetUIModel;
class IOrderSettingsService;
class IOrderSystem;
class IOrderWidgetUIModel;

/// What the board shows.
class IOrdersMenuUIModel : public virtual Object {
public:
    using BoosterModel = Ref<IOrderPremiumBoosterWidgetUIModel>;

    virtual Ref<IOrderStarsCapacityWidgetUIModel> StarsCapacityModel() const = 0;
    /// The order in progress alone, or else the offer of every slot; none while a claim is under way.
    virtual List<Ref<IOrderWidgetUIModel>> OrderModels() const = 0;
    // Handed out whether or not a cooldown runs, so IsInCooldown has to be asked separately.
    virtual Ref<IOrdersCooldownWidgetUIModel> OrdersCooldownModel() const = 0;
    virtual bool IsInCooldown() const = 0;
    // False while an order is in progress or a cooldown runs.
    virtual bool ShouldShowRefreshOrdersButton() const = 0;
    /// It names the wait that follows.
    virtual std::string RefreshOrdersText() const = 0;
    virtual BoosterModel OrderSpeedBoosterModel() const = 0;
    virtual BoosterModel StarGenerationBoosterModel() const = 0;
    virtual BoosterModel FillVaultBoosterModel() const = 0;
};

class OrdersMenuUIModel : public IOrdersMenuUIModel {
public:
    static void Describe(Type<OrdersMenuUIModel>& type);

    Ref<IOrderStarsCapacityWidgetUIModel> StarsCapacityModel() const override;
    List<Ref<IOrderWidgetUIModel>> OrderModels() const override;
    Ref<IOrdersCooldownWidgetUIModel> OrdersCooldownModel() const override;
    bool IsInCooldown() const override;
    bool ShouldShowRefreshOrdersButton() const override;
    std::string RefreshOrdersText() const override;
    BoosterModel OrderSpeedBoosterModel() const override;
    BoosterModel StarGenerationBoosterModel() const override;
    BoosterModel FillVaultBoosterModel() const override;

private:
    // Creates the widget models, so this class needs to know only the id that each takes, not what
    // else it depends on.
    Inject<Container> _container;
    Inject<IOrderSystem> _orderSystem;
    Inject<IOrderSettingsService> _settings;
};

} // namespace game
