#pragma once

#include "game/ui/widgets/base/WidgetWithStates.h"
#include "game/ui/widgets/popups/InfoPopupWidget.h"

namespace game {

class IOrderSystem;

/// Whether a visitor's star still fits into the vault.
class IOrderStarPeopleWidgetUIModel : public virtual Object {
public:
    enum class eState { AVAILABLE, FULL };

    virtual eState State() const = 0;
};
ENUM_NAMES(IOrderStarPeopleWidgetUIModel::eState, AVAILABLE, FULL);

class OrderStarPeopleWidgetUIModel : public IOrderStarPeopleWidgetUIModel {
public:
    static void Describe(Type<OrderStarPeopleWidgetUIModel>& type);

    eState State() const override;

private:
    Inject<IOrderSystem> _orderSystem;
};

// These only name the two looks, which the widget switches itself.
class OrderStarPeopleBaseState : public StateWidget<IOrderStarPeopleWidgetUIModel> {};
class OrderStarPeopleAVAILABLEState
    : public StateFor<OrderStarPeopleBaseState, IOrderStarPeopleWidgetUIModel::eState::AVAILABLE> {};
class OrderStarPeopleFULLState
    : public StateFor<OrderStarPeopleBaseState, IOrderStarPeopleWidgetUIModel::eState::FULL> {};

/// The star that rises over a visitor who has enjoyed a ride. It ticks itself, to stay over their head.
class OrderStarPeopleWidget : public InfoPopupWidget<IOrderStarPeopleWidgetUIModel> {
public:
    static void Describe(Type<OrderStarPeopleWidget>& type);

    /// Where the flying star starts.
    const Ref<Node>& FXOrigin() const { return _fxOrigin; }

protected:
    void RefreshInternal() override;
    void OnUpdate() override { Tick(Time::DeltaTime()); }

private:
    Ref<Node> _availableState;
    Ref<Node> _fullState;
    Ref<Node> _fxOrigin;
};

} // namespace game
