#pragma once

#include "game/ui/widgets/bars/ProgressBarUIModel.h"
#include "game/ui/widgets/base/BaseWidget.h"

namespace game {

class IOrderSystem;
class OrderStarsCapacityProgressBarWidget;
class ParallaxEffect;
class ProgressBarLabelWidget;

/// What the gauge over the building shows.
class IOrderStarVaultWidgetUIModel : public virtual Object {
public:
    virtual Ref<IProgressBarLabelModel> CapacityProgressBarModel() const = 0;
    virtual Ref<IProgressBarLabelModel> WorkingProgressBarModel() const = 0;
    virtual bool IsCapacityFull() const = 0;
    /// Only while it is being worked on.
    virtual bool IsOrderInProgress() const = 0;
};

class OrderStarVaultWidgetUIModel : public IOrderStarVaultWidgetUIModel {
public:
    static void Describe(Type<OrderStarVaultWidgetUIModel>& type);

    Ref<IProgressBarLabelModel> CapacityProgressBarModel() const override;
    Ref<IProgressBarLabelModel> WorkingProgressBarModel() const override;
    bool IsCapacityFull() const override;
    bool IsOrderInProgress() const override;

private:
    Inject<Container> _container;
    Inject<IOrderSystem> _orderSystem;
};

/// The gauge over the building: the work on an order, or else the stars in the vault.
class OrderStarVaultWidget : public BaseWidgetOf<IOrderStarVaultWidgetUIModel> {
public:
    static void Describe(Type<OrderStarVaultWidget>& type);

    /// Where flying stars land.
    Node& FxTarget() const { return *_fxTarget; }

protected:
    void SetDataInternal(const Ref<IOrderStarVaultWidgetUIModel>& model) override;
    void RefreshInternal() override;
    void TickInternal(float deltaTime) override { Refresh(); }

private:
    Ref<Node> _fxTarget;
    Ref<OrderStarsCapacityProgressBarWidget> _capacityProgressBarWidget;
    Ref<ProgressBarLabelWidget> _workingProgressBarWidget;
    Ref<ParallaxEffect> _workingFillPattern;
};

} // namespace game
