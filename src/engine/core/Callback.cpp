/*
 * Holds callbacks of any kind behind one type, and the events that call them. A callback is empty
 * without its thunk, and one with a receiver also goes by that object's lifetime. An event weakens
 * the listeners it stores and calls them from a copy of its list, so they may add or remove
 * listeners meanwhile.
 */
#include "engine/core/Callback.h"

#include "engine/core/Type.h"

namespace engine {

CallbackBase::CallbackBase() = default;
CallbackBase::CallbackBase(const CallbackBase&) = default;
CallbackBase& CallbackBase::operator=(const CallbackBase&) = default;
CallbackBase::~CallbackBase() = default;

CallbackBase::CallbackBase(CallbackBase&& other) noexcept {
    *this = std::move(other);
}

CallbackBase& CallbackBase::operator=(CallbackBase&& other) noexcept {
    // Clearing the thunk is enough to make the other one empty, whatever its remaining fields
    // hold.
    _thunk = std::exchange(other._thunk, nullptr);
    _target = other._target;
    _method = other._method;
    _receiver = std::move(other._receiver);
    _pin = std::move(other._pin);
    _closure = std::move(other._closure);
    return *this;
}

CallbackBase::operator bool() const {
    const Lifetime* life = _receiver.GetLifetime();
    if (!_thunk || !life) {
        return _thunk;
    }
    // With a pin it is enough that the object still exists. A weakened callback also turns empty
    // once the object is no longer alive.
    return _pin.GetLifetime() ? life->object != nullptr : life->isAlive;
}

bool CallbackBase::operator==(const CallbackBase& other) const {
    if (!_thunk || !other._thunk) {
        return _thunk == other._thunk;
    }
    // For a closure `_target` is its address, so equality goes by that and not by what the closure
    // does.
    return _receiver.GetLifetime() == other._receiver.GetLifetime() && _target == other._target &&
           _method == other._method;
}

void CallbackBase::Weaken() {
    _pin = {};
}

bool CallbackBase::IsOf(const Object* receiver) const {
    return receiver && _receiver.GetLifetime() == &receiver->GetLifetime();
}

void CallbackBase::SetReceiver(const Object* receiver) {
    if (receiver) {
        _receiver = {nullptr, &receiver->GetLifetime()};
        _pin = {nullptr, &receiver->GetLifetime()};
    }
}

void CallbackBase::SetClosure(void* closure, void (*destroy)(void*)) {
    _closure = {closure, destroy};
    _target = closure;
}

void CallbackBase::ThrowEmpty() {
    throw Error("An empty callback cannot answer");
}

EventBase::EventBase() = default;
EventBase::EventBase(const EventBase&) = default;
EventBase& EventBase::operator=(const EventBase&) = default;
EventBase::~EventBase() = default;

void EventBase::Clear() {
    _listeners.clear();
}

void EventBase::RemoveAllOf(const Object* receiver) {
    std::erase_if(_listeners, [&](const CallbackBase& listener) { return listener.IsOf(receiver); });
}

void EventBase::AddListener(const CallbackBase& listener) {
    // Listeners whose receivers are gone are cleared out here, so they do not pile up.
    std::erase_if(_listeners, [](const CallbackBase& old) { return !old; });
    if (listener) {
        // Only the stored copy loses its pin. Adding the same listener twice has it called twice.
        _listeners.emplace_back(listener).Weaken();
    }
}

void EventBase::RemoveListener(const CallbackBase& listener) {
    const auto latest = std::find(_listeners.rbegin(), _listeners.rend(), listener);
    if (latest != _listeners.rend()) {
        // The search runs backwards, so of several equal listeners only the latest goes. A reverse
        // iterator's `base()` points one element further on, hence the step before it.
        _listeners.erase(std::next(latest).base());
    }
}

void EventBase::CallListeners(void (*call)(const CallbackBase& listener, void* context), void* context) const {
    // Copied before the wires run, since those may already change the list. A listener added
    // during the call waits for the next one, and one removed is still called this time.
    const std::vector<CallbackBase> listeners = _listeners;
    for (const Wire& wire : std::vector(_wires)) {
        if (wire.target) {
            CallMethod(*wire.target, wire.method, wire.argument);
        }
    }
    for (const CallbackBase& listener : listeners) {
        call(listener, context);
    }
}

} // namespace engine
