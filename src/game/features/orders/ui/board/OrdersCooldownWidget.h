#pragma once

#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class Label;
} // namespace engine

namespace game {

class BuyButtonBasic;
class GalvoraUISystem;
class IOrderSystem;
class IResourcesUIService;
class IResourceUIModel;
class OrderUseCases;
class PremiumMarketTestABButton;

/// The wait for new orders.
class IOrdersCooldownWidgetUIModel : public virtual Object {
public:
    /// In seconds.
    virtual float CooldownTimeLeft() const = 0;
    virtual Ref<IResourceUIModel> CostBuyNewOrders() const = 0;
};

class OrdersCooldownWidgetUIModel : public IOrdersCooldownWidgetUIModel {
public:
    static void Describe(Type<OrdersCooldownWidgetUIModel>& type);

    float CooldownTimeLeft() const override;
    Ref<IResourceUIModel> CostBuyNewOrders() const override;

private:
    Inject<IOrderSystem> _orderSystem;
    Inject<OrderUseCases> _orderUseCases;
    Inject<IResourcesUIService> _resourcesUIService;
};

class IOrdersCooldownWidgetEventsListener : public virtual Object {
public:
    virtual void OnBuyNewOrdersButtonClicked() = 0;
    virtual void OnRefreshNewOrdersVideoButtonClicked() = 0;
};

/// Stands in place of the cards until new orders come, and offers to end the wait for a video or for gems.
class OrdersCooldownWidget : public BaseWidgetOf<IOrdersCooldownWidgetUIModel, IOrdersCooldownWidgetEventsListener> {
public:
    static void Describe(Type<OrdersCooldownWidget>& type);

protected:
    void InitializeInternal() override;
    void SubscribeToEventsInternal() override;
    void RefreshInternal() override;
    void TickInternal(float deltaTime) override;

private:
    Inject<GalvoraUISystem> _uiSystem;
    Ref<Label> _infoLabel;
    Ref<PremiumMarketTestABButton> _refreshNewOrdersVideoButton;
    Ref<BuyButtonBasic> _buyNewOrdersButton;
};

} // namespace game
