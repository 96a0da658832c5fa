#pragma once

#include "game/base/kernel/bus/IMessageBusEvent.h"

namespace game {

/// Carries events from whoever announces them to whoever cares, at once and in the order of subscription.
///
///     _bus->Subscribe<RideBuiltEvent>({this, &Quests::OnRideBuilt});
///     _bus->Notify(RideBuiltEvent{zoneId});
///
/// Any plain struct is an event. A subscription ends with its receiver, when its handler throws, and when the game
/// restarts.
class IMessageBus : public virtual Object {
public:
    /// The handler takes the event or nothing. One that is subscribed twice is called twice.
    template <class T>
    void Subscribe(const Action<const T&>& handlerToAdd) {
        AddHandler(typeid(T), handlerToAdd);
    }

    /// Subscribes methods, each to the event that it takes: `SubscribeAll(this, &Hud::OnMoney, &Hud::OnGems)`.
    template <class Receiver, class... Owner, class... T>
    void SubscribeAll(Receiver* receiver, void (Owner::*... handlers)(const T&)) {
        (Subscribe<T>({receiver, handlers}), ...);
    }

    /// Calls those who are subscribed to exactly this type when the call begins.
    template <class T>
    void Notify(const T& data) {
        Deliver(typeid(T), &data, [](const CallbackBase& handler, const void* event) {
            Action<const T&>::From(handler)(*static_cast<const T*>(event));
        });
    }

    /// Ends the handler's latest subscription, if it has one.
    template <class T>
    void UnSubscribe(const Action<const T&>& handlerToRemove) {
        RemoveHandler(typeid(T), handlerToRemove);
    }

    /// Ends every subscription of one receiver, lambdas included.
    virtual void UnSubscribeAll(const Object* receiver) = 0;
    virtual void ClearAll() = 0;

    // What the typed operations come down to.
    using HandlerCall = void (*)(const CallbackBase& handler, const void* event);
    virtual void AddHandler(const std::type_info& type, const CallbackBase& handler) = 0;
    virtual void RemoveHandler(const std::type_info& type, const CallbackBase& handler) = 0;
    virtual void Deliver(const std::type_info& type, const void* event, HandlerCall call) = 0;
};

/// The same bus, for the few listeners that must hear an event before all others.
class IMessageBusGlobalSubscriber : public IMessageBus {
public:
    template <class T>
    void SubscribeToGlobalBus(const Action<const T&>& handler) {
        Global().Subscribe<T>(handler);
    }
    template <class T>
    void UnSubscribeFromGlobalBus(const Action<const T&>& handler) {
        Global().UnSubscribe<T>(handler);
    }

    /// Raised after `ClearAll`. Whoever outlives a restart and is not initialised anew by it subscribes again here.
    virtual Event<>& Cleared() = 0;

protected:
    virtual IMessageBus& Global() = 0;
};

} // namespace game
