/*
 * Delivers each event synchronously to the handlers listed under its exact type. The controller
 * puts two such buses behind one interface: plain subscriptions land in the local one, and those
 * made through `Global()` in the other.
 */
#include "game/base/kernel/bus/MessageBus.h"

namespace game {

void MessageBus::UnSubscribeAll(const Object* receiver) {
    for (const std::type_info* type : handlers.Keys()) {
        List<CallbackBase>& subscribed = handlers.At(type);
        subscribed.RemoveAll([receiver](const CallbackBase& handler) { return handler.IsOf(receiver); });
        // An emptied list goes, since `Contains` and `Count` look at the keys alone.
        if (subscribed.IsEmpty()) {
            handlers.Remove(type);
        }
    }
}

void MessageBus::AddHandler(const std::type_info& type, const CallbackBase& handler) {
    List<CallbackBase>& subscribed = handlers.GetOrAdd(&type);
    // Handlers whose receiver is gone test false. They are swept out whenever someone subscribes
    // to the same type.
    subscribed.RemoveAll([](const CallbackBase& old) { return !old; });
    subscribed.Add(handler).Weaken();
}

void MessageBus::RemoveHandler(const std::type_info& type, const CallbackBase& handler) {
    List<CallbackBase>* subscribed = handlers.Find(&type);
    if (!subscribed) {
        return;
    }
    // From the back, so that a handler added twice loses its later entry and stays subscribed
    // once.
    for (int index = subscribed->Count() - 1; index >= 0; --index) {
        if ((*subscribed)[index] == handler) {
            subscribed->RemoveAt(index);
            break;
        }
    }
    if (subscribed->IsEmpty()) {
        handlers.Remove(&type);
    }
}

void MessageBus::Deliver(const std::type_info& type, const void* event, HandlerCall call) {
    // Handlers may subscribe and unsubscribe while they run, which would upset a loop over the
    // live list. One added now waits for the next event.
    const List<CallbackBase> snapshot = handlers.GetOr(&type);
    for (const CallbackBase& handler : snapshot) {
        try {
            call(handler, event);
        } catch (const std::exception& error) {
            Faults::Report("a handler of " + ClassName(type), error);
            // A handler that throws loses its subscription, and the rest are still served.
            RemoveHandler(type, handler);
        }
    }
}

void MessageBusController::UnSubscribeAll(const Object* receiver) {
    GlobalBus.UnSubscribeAll(receiver);
    LocalBus.UnSubscribeAll(receiver);
}

void MessageBusController::ClearAll() {
    GlobalBus.ClearAll();
    LocalBus.ClearAll();
    // Last, because those who subscribe again in answer to it would otherwise be wiped out too.
    _cleared.Invoke();
}

void MessageBusController::Dispose() {
    GlobalBus.Dispose();
    LocalBus.Dispose();
}

void MessageBusController::AddHandler(const std::type_info& type, const CallbackBase& handler) {
    LocalBus.AddHandler(type, handler);
}

void MessageBusController::RemoveHandler(const std::type_info& type, const CallbackBase& handler) {
    LocalBus.RemoveHandler(type, handler);
}

void MessageBusController::Deliver(const std::type_info& type, const void* event, HandlerCall call) {
    GlobalBus.Deliver(type, event, call);
    LocalBus.Deliver(type, event, call);
}

} // namespace game
