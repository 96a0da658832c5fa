#pragma once

#include "game/ui/UIComponent.h"

namespace game {

/// A part of a menu that its owner drives through one fixed life: `Initialize`, `SubscribeToEvents`, `Tick` on every
/// frame, `UnSubscribeToEvents`, `Dispose`. Its own parts follow by themselves; for what else it does at a step, it
/// overrides the hook of that name.
class BaseWidget : public UIComponent {
public:
    /// Disposes a widget that is initialised already, so it ends up unsubscribed.
    void Initialize();

    /// Also unsubscribes. The widget keeps its model and its listener.
    void Dispose();

    /// A widget that is subscribed already is unsubscribed first, so it never listens twice.
    void SubscribeToEvents();
    void UnSubscribeToEvents();
    virtual void Tick(float deltaTime);

    /// The seconds that it has been ticked since it was initialised.
    float TimeElapsed() const { return _timeElapsed; }

    /// Its node, which is what a pool activates and moves.
    Node& SceneObject() const { return GetNode(); }

protected:
    virtual void InitializeInternal() {}

    /// Also runs for a widget that was never initialised.
    virtual void DisposeInternal() {}
    virtual void SubscribeToEventsInternal() {}
    virtual void UnSubscribeToEventsInternal() {}
    virtual void TickInternal(float deltaTime) {}

    bool IsSubscribedToEvents() const { return _isSubscribedToEvents; }
    void SetTimeElapsed(float seconds) { _timeElapsed = seconds; }

private:
    float _timeElapsed = 0;
    bool _isInitialized = false;
    bool _isSubscribedToEvents = false;
};

/// The part of a widget over a model that does not depend on the model's class.
class ModelWidget : public BaseWidget {
public:
    /// Redraws it from its model. Like the ticks, this does nothing until there is one.
    void Refresh();
    void Tick(float deltaTime) override;

protected:
    virtual bool HasModel() const = 0;
    virtual void RefreshInternal() {}
};

/// Marks a model that is a small record, and is copied: `BaseWidgetOf<ByValue<LapTime>>`.
template <class Record>
struct ByValue;

/// How a widget holds a model: numbers, enumerations, texts and `ByValue` records as they are, the rest by reference.
template <class T>
struct ModelStorage {
    static constexpr bool IsValue = std::is_arithmetic_v<T> || std::is_enum_v<T> || std::is_same_v<T, std::string>;
    using Held = std::conditional_t<IsValue, T, Ref<T>>;
};
template <class Record>
struct ModelStorage<ByValue<Record>> {
    static constexpr bool IsValue = true;
    using Held = Record;
};
template <class T>
using HeldModel = typename ModelStorage<T>::Held;

/// A widget that shows one model and, given a `Listener`, reports the player's actions to it.
template <class T, class Listener = void>
class BaseWidgetOf;

template <class T>
class BaseWidgetOf<T, void> : public ModelWidget {
public:
    const HeldModel<T>& Model() const { return _model; }

    /// Does not redraw: the owner calls `Refresh` for that.
    void SetData(const HeldModel<T>& model) {
        _model = model;
        SetDataInternal(_model);
    }

protected:
    virtual void SetDataInternal(const HeldModel<T>& model) {}

    bool HasModel() const final {
        if constexpr (ModelStorage<T>::IsValue) {
            return true;
        } else {
            return static_cast<bool>(_model);
        }
    }

    HeldModel<T> _model{};
};

template <class T, class Listener>
class BaseWidgetOf : public BaseWidgetOf<T> {
public:
    void SetListener(const Ref<Listener>& listener) {
        _listener = listener;
        SetListenerInternal(listener);
    }

protected:
    virtual void SetListenerInternal(const Ref<Listener>& listener) {}

    Weak<Listener> _listener;
};

/// Gives a widget a model and redraws it.
template <class Widget, class Model>
void ShowModel(Widget& widget, const Ref<Model>& model) {
    widget.SetData(model);
    widget.Refresh();
}

} // namespace game
