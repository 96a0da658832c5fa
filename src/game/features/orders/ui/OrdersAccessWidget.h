/*
 * Puts two clickable widgets in the HUD: the access to the orders, with its bars and alerts, and
 * the bubble for a full vault. Each is split into a model that is read, a widget that draws and a
 * listener that hears the click. The access widget takes everything it shows from its model, while
 * the bubble's model is empty.
 */
#pragma once

#include "game/ui/widgets/base/AccessWidget.h"
#include "game/ui/widgets/base/BaseWidget.h"
#include "game/ui/widgets/popups/InfoPopupWidget.h"

namespace game {

class GalvoraButton;
class IOrderSystem;
class IProgressBarLabelModel;
class OrderStarsCapacityProgressBarWidget;
class ParallaxEffect;
class ProgressBarLabelWidget;

/// The stars in the vault and the order in progress.
class IOrdersAccessWidgetUIModel : public virtual Object {
public:
    // Exactly one applies at a time, even when several could. IDLE covers a cooldown as well as
    // having nothing to start, claim or wait for.
    enum class eState { IDLE, ORDER_STARTABLE, ORDER_IN_PROGRESS, ORDER_CLAIMABLE };

    virtual eState State() const = 0;
    virtual Ref<IProgressBarLabelModel> CapacityProgressBarModel() const = 0;
    // Meant for ORDER_IN_PROGRESS. The widget asks for it again at each refresh in that state,
    // unlike the capacity model, which it takes once.
    virtual Ref<IProgressBarLabelModel> WorkingProgressBarModel() const = 0;
    virtual bool IsCapacityFull() const = 0;
};
ENUM_NAMES(IOrdersAccessWidgetUIModel::eState, IDLE, ORDER_STARTABLE, ORDER_IN_PROGRESS, ORDER_CLAIMABLE);

/// Hears its button.
class IOrdersAccessWidgetEventsListener : public virtual Object {
public:
    // Called from the widget's OnAccessButtonClicked, which does not check for a missing listener,
    // so one must be set before the button can be pressed.
    virtual void OnOrdersAccessButtonClicked() = 0;
};

/// The player's orders.
class OrdersAccessWidgetUIModel : public IOrdersAccessWidgetUIModel {
public:
    static void Describe(Type<OrdersAccessWidgetUIModel>& type);

    eState State() const override;
    Ref<IProgressBarLabelModel> CapacityProgressBarModel() const override;
    Ref<IProgressBarLabelModel> WorkingProgressBarModel() const override;
    bool IsCapacityFull() const override;

private:
    // Builds the bar models, so that their own injected members get filled.
    Inject<Container> _diContainer;
    Inject<IOrderSystem> _orderSystem;
};

/// The HUD's way to the orders.
class OrdersAccessWidget
    : public AccessWidget<BaseWidgetOf<IOrdersAccessWidgetUIModel, IOrdersAccessWidgetEventsListener>> {
public:
    static void Describe(Type<OrdersAccessWidget>& type);

    // Passes the call to the capacity bar, even while the working bar is the one on show.
    void PlayStarFX();

protected:
    // Gives a reference, so the button part must be in place before this is called.
    GalvoraButton& AccessButton() const override;
    void OnAccessButtonClicked() override;
    void SetDataInternal(const Ref<IOrdersAccessWidgetUIModel>& model) override;
    void RefreshInternal() override;

private:
    Ref<GalvoraButton> _ordersButton;
    // Shares its place with the working bar: a refresh activates one and hides the other.
    Ref<OrderStarsCapacityProgressBarWidget> _capacityProgressBarWidget;
    Ref<ProgressBarLabelWidget> _workingProgressBarWidget;
    Ref<ParallaxEffect> _workingFillPattern;
    // Active only in ORDER_CLAIMABLE, as its neighbor is only in ORDER_STARTABLE.
    Ref<Node> _bubbleAlertClaimable;
    Ref<Node> _bubbleAlertStartable;
};

// Neither type has members: the bubble has no data to read, and they only fill the popup's model
// parameter.
class IStarsVaultFullNotificationWidgetUIModel : public virtual Object {};
class StarsVaultFullNotificationWidgetUIModel : public IStarsVaultFullNotificationWidgetUIModel {};
/// Hears the tap on that notification.
class IStarsVaultFullNotificationWidgetEventsListener : public virtual Object {
public:
    virtual void OnStarsVaultNotificationButtonClicked() = 0;
};

/// The bubble that says that the vault of stars is full.
class StarsVaultFullNotificationWidget
    : public AccessWidget<
          InfoPopupWidget<IStarsVaultFullNotificationWidgetUIModel, IStarsVaultFullNotificationWidgetEventsListener>> {
public:
    static void Describe(Type<StarsVaultFullNotificationWidget>& type);

    // Only hands the value out; this class does not count the time down itself.
    float StayTime() const { return _stayTime; }

protected:
    GalvoraButton& AccessButton() const override;
    void OnAccessButtonClicked() override;
    void InitializeInternal() override;

private:
    Ref<GalvoraButton> _button;
    // The default of 2 holds unless the described field is given another value.
    float _stayTime = 2; ///< Seconds.
};

} // namespace game
