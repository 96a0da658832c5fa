#pragma once

#include "game/ui/widgets/base/BaseWidget.h"

namespace game {

/// The part of a state that does not depend on the model's class.
class StateWidgetBase : public BaseWidget {
public:
    virtual std::string StateID() const = 0;
    virtual void Refresh() {}
    virtual void OnStateEnter() {}

    /// Runs while its node is still active.
    virtual void OnStateExit() {}
};

/// One of the layouts of a `WidgetWithStates`, on a node of its own below it.
template <class T>
class StateWidget : public StateWidgetBase {
public:
    const HeldModel<T>& Model() const { return _model; }

    /// Unlike a widget, a state redraws at once.
    void SetData(const HeldModel<T>& model) {
        _model = model;
        SetDataInternal(_model);
        Refresh();
    }

protected:
    virtual void SetDataInternal(const HeldModel<T>& model) {}

    HeldModel<T> _model{};
};

/// Names a state after a value: `class KartRacingState : public StateFor<KartBaseState, eKartState::RACING> {};`.
template <class Base, auto value>
class StateFor : public Base {
public:
    std::string StateID() const override { return EnumName(value); }
};

/// The part of a widget with states that does not depend on the model's class: it keeps exactly one layout active.
class StateSwitch {
public:
    /// Naming the current state only refreshes it. An unknown name is logged and changes nothing.
    void SetState(const std::string& newState);

    template <class Enumeration>
        requires std::is_enum_v<Enumeration>
    void SetState(Enumeration newState) {
        SetState(EnumName(newState));
    }

    /// Hands the widget's model to the current state, if there is one.
    virtual void RefreshCurrentState() = 0;

    /// No other state came before this one since the widget was initialised or disabled, so it needs no transition.
    bool IsFirstTimeStateSet() const { return _currentState && !_prevState; }

protected:
    ~StateSwitch() = default;

    /// Once for each switch, after the new state has its model.
    virtual void OnStateChanged() {}
    virtual const Node& SwitchNode() const = 0;

    void InitializeStates(List<Ref<StateWidgetBase>> states);
    void DisposeStates();
    void SubscribeStates();
    void UnSubscribeStates();
    void TickCurrentState(float deltaTime);
    void ResetState();

    List<Ref<StateWidgetBase>> _stateWidgets;
    Ref<StateWidgetBase> _currentState;
    Ref<StateWidgetBase> _nextState; ///< Only while the old state is being left.
    Ref<StateWidgetBase> _prevState;

private:
    void EnterNextState();

    bool _hasCollectedStates = false;
};

/// A widget that shows one of the `StateWidget`s on and below its node; its `RefreshInternal` usually is
/// `SetState(_model->State())`. An override of another hook must call this class's.
template <class T, class Listener = void>
class WidgetWithStates : public BaseWidgetOf<T, Listener>, public StateSwitch {
public:
    Ref<StateWidget<T>> CurrentState() const { return static_cast<StateWidget<T>*>(_currentState.Get()); }

    void RefreshCurrentState() final {
        if (_currentState) {
            CurrentState()->SetData(this->_model);
        }
    }

protected:
    void InitializeInternal() override {
        List<Ref<StateWidgetBase>> states;
        states.AddRange(SwitchNode().template GetComponentsInChildren<StateWidget<T>>(Inactive::Include));
        InitializeStates(std::move(states));
    }
    void DisposeInternal() override { DisposeStates(); }
    void SubscribeToEventsInternal() override { SubscribeStates(); }
    void UnSubscribeToEventsInternal() override { UnSubscribeStates(); }
    void TickInternal(float deltaTime) override { TickCurrentState(deltaTime); }
    void OnDisable() override { ResetState(); }

private:
    const Node& SwitchNode() const final { return this->GetNode(); }
};

} // namespace game
