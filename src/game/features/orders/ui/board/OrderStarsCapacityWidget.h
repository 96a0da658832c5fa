/*
 * Declares the vault's panel: a model over the order system, a base state that holds the contents,
 * and the widget that switches between states. The accepting and full states add nothing to the
 * base and differ in the eState value they stand for, which lets the widget animate the step from
 * one to the other. Buying is left to the listener.
 */
#pragma once

#include "game/ui/widgets/base/StateAnimationData.h"
#include "game/ui/widgets/base/WidgetWithStates.h"

namespace engine {
class Label;
} // namespace engine

namespace game {

class BuyButtonBasic;
class GalvoraUISystem;
class IOrderSystem;
class IProgressBarLabelModel;
class IResourcesUIService;
class IResourceUIModel;
class OrderStarsCapacityProgressBarWidget;

/// The vault, and its next level.
class IOrderStarsCapacityWidgetUIModel : public virtual Object {
public:
    // Whether the vault is full, which is separate from HasMaxCapacity: a full vault may still
    // have levels to buy, and one at its top level may have room.
    enum class eState { ACCEPTING, FULL };

    virtual eState State() const = 0;
    virtual Ref<IProgressBarLabelModel> ProgressBarModel() const = 0;
    virtual int Level() const = 0;
    // The stars gained by the next level, not the capacity after it.
    virtual int ExtraCapacityOnLevelUp() const = 0;
    virtual bool HasMaxCapacity() const = 0;
    virtual Ref<IResourceUIModel> CostBuyCapacity() const = 0;
};
ENUM_NAMES(IOrderStarsCapacityWidgetUIModel::eState, ACCEPTING, FULL);

class OrderStarsCapacityWidgetUIModel : public IOrderStarsCapacityWidgetUIModel {
public:
    static void Describe(Type<OrderStarsCapacityWidgetUIModel>& type);

    eState State() const override;
    Ref<IProgressBarLabelModel> ProgressBarModel() const override;
    int Level() const override;
    int ExtraCapacityOnLevelUp() const override;
    bool HasMaxCapacity() const override;
    Ref<IResourceUIModel> CostBuyCapacity() const override;

private:
    Inject<Container> _container;
    Inject<IOrderSystem> _orderSystem;
    Inject<IResourcesUIService> _resourcesUIService;
};

// Carries out the purchase; the panel just reports the click.
class IOrderStarsCapacityWidgetEventsListener : public virtual Object {
public:
    virtual void OnBuyCapacityButtonClicked() = 0;
};

/// The panel's contents, which are the same whether the vault is full or not.
class OrderStarsCapacityBaseState : public StateWidget<IOrderStarsCapacityWidgetUIModel> {
public:
    static void Describe(Type<OrderStarsCapacityBaseState>& type);

    void SetListener(const Ref<IOrderStarsCapacityWidgetEventsListener>& listener) { _listener = listener; }
    void Refresh() override;

protected:
    // Ties the buy button to the listener and to the offer of gems.
    void SubscribeToEventsInternal() override;
    void SetDataInternal(const Ref<IOrderStarsCapacityWidgetUIModel>& model) override;
    // Renews the bar alone; level, price and the maxed tab wait for Refresh.
    void TickInternal(float deltaTime) override;

private:
    Inject<GalvoraUISystem> _uiSystem;
    Ref<OrderStarsCapacityProgressBarWidget> _progressBarWidget;
    Ref<Label> _levelLabel;
    Ref<BuyButtonBasic> _buyCapacityButton;
    Ref<Label> _capacityLabel;
    // Takes the buy button's place once there is no further level.
    Ref<Node> _capacityMaxedTab;
    // Weak, so the panel does not keep its listener alive.
    Weak<IOrderStarsCapacityWidgetEventsListener> _listener;
};

// Empty because the template arguments say it all: the shared contents, and the state they are
// shown for.
class OrderStarsCapacityAcceptingState
    : public StateFor<OrderStarsCapacityBaseState, IOrderStarsCapacityWidgetUIModel::eState::ACCEPTING> {};
class OrderStarsCapacityFullState
    : public StateFor<OrderStarsCapacityBaseState, IOrderStarsCapacityWidgetUIModel::eState::FULL> {};
// Gives the animation data template a named type for this panel's states, so that it can be
// registered.
class OrderStarsCapacityStateAnimationData : public StateAnimationData<IOrderStarsCapacityWidgetUIModel::eState> {};

/// The vault's panel on the board.
class OrderStarsCapacityWidget
    : public WidgetWithStates<IOrderStarsCapacityWidgetUIModel, IOrderStarsCapacityWidgetEventsListener> {
public:
    static void Describe(Type<OrderStarsCapacityWidget>& type);

protected:
    void SetListenerInternal(const Ref<IOrderStarsCapacityWidgetEventsListener>& listener) override;
    // OnStateChanged plays the animation, so a refresh needs to do no more than name the state.
    void RefreshInternal() override { SetState(_model->State()); }
    void OnStateChanged() override;

private:
    // Set in the layout and dereferenced without a check when the state changes, so it must be
    // present.
    Ref<OrderStarsCapacityStateAnimationData> _stateAnimationData;
};

} // namespace game
