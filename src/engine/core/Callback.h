#pragma once

#include "engine/core/Object.h"

#include <array>
#include <cstring>
#include <memory>
#include <string>
#include <vector>

namespace engine {

/// The part of a callback that does not depend on its signature.
class CallbackBase {
public:
    CallbackBase();
    CallbackBase(const CallbackBase&);
    CallbackBase(CallbackBase&&) noexcept;
    CallbackBase& operator=(const CallbackBase&);
    CallbackBase& operator=(CallbackBase&&) noexcept;
    ~CallbackBase();

    /// False when empty, and when it holds its receiver weakly and that is gone.
    explicit operator bool() const;

    /// Equal when both are the same method of the same object, or copies of one lambda callback.
    bool operator==(const CallbackBase& other) const;

    /// Stops keeping the receiver alive.
    void Weaken();

    bool IsOf(const Object* receiver) const;

protected:
    using Thunk = void (*)();

    void SetReceiver(const Object* receiver);
    void SetClosure(void* closure, void (*destroy)(void*));
    [[noreturn]] static void ThrowEmpty();

    Thunk _thunk = nullptr;
    void* _target = nullptr; ///< The receiver of a method, or the lambda.
    std::array<void*, 2> _method{};

private:
    Handle<Hold::Watch> _receiver;
    Handle<Hold::Pin> _pin;
    std::shared_ptr<void> _closure;
};

/// Marks a lambda that captures no `this`: only references of the checked kind, values, or a test's locals.
template <class Lambda>
struct Unowned {
    Lambda lambda;
};
template <class Lambda>
Unowned(Lambda) -> Unowned<Lambda>;

template <class Signature>
class Callback;

/// Something to call later: `{this, &Shop::OnPaid}`, `{this, [this, id] { ... }}` or `Unowned([&] { ... })`.
/// The method or lambda takes all of the arguments or none. Calling an empty callback does nothing.
///
/// A callback keeps its receiver alive, even past its destruction, so that a reply always finds it. An `Event` holds
/// its callbacks weakly, and so should an object that stores a callback of its own or of its owner: see `Weakly`.
template <class Result, class... Args>
class Callback<Result(Args...)> : public CallbackBase {
public:
    Callback() = default;
    Callback(std::nullptr_t) {}

    template <class Receiver, class Member, class Class>
    Callback(Receiver* receiver, Member Class::*method) {
        SetReceiver(receiver);
        _target = const_cast<Class*>(static_cast<const Class*>(receiver));
        std::memcpy(&_method, &method, sizeof method);
        _thunk = reinterpret_cast<Thunk>(&CallMethod<Class, Member>);
    }

    template <class Receiver, Hold hold, class Member, class Class>
    Callback(const Reference<Receiver, hold>& receiver, Member Class::*method) : Callback(&*receiver, method) {}

    template <class Lambda>
        requires std::is_class_v<Lambda>
    Callback(const Object* receiver, Lambda lambda) {
        SetReceiver(receiver);
        SetClosure(new Lambda(std::move(lambda)), [](void* closure) { delete static_cast<Lambda*>(closure); });
        _thunk = reinterpret_cast<Thunk>(&CallLambda<Lambda>);
    }

    template <class Lambda>
    Callback(Unowned<Lambda> unowned) : Callback(nullptr, std::move(unowned.lambda)) {}

    template <class Lambda>
        requires std::is_empty_v<Lambda> && (std::is_invocable_v<Lambda, Args...> || std::is_invocable_v<Lambda>)
    Callback(Lambda lambda) : Callback(nullptr, lambda) {}

    Result operator()(Args... args) const {
        if (!*this) {
            if constexpr (std::is_void_v<Result>) {
                return;
            } else {
                ThrowEmpty();
            }
        }
        const Callback running = *this; // The call may overwrite the callback that it came through.
        return reinterpret_cast<Result (*)(const Callback&, Args&...)>(_thunk)(running, args...);
    }

    /// A copy that does not keep the receiver alive, and does nothing once it is gone.
    Callback Weakly() const {
        Callback copy = *this;
        copy.Weaken();
        return copy;
    }

    /// Gives an erased callback its signature back, which must be the one that it was made with.
    static Callback From(const CallbackBase& erased) {
        Callback callback;
        static_cast<CallbackBase&>(callback) = erased;
        return callback;
    }

private:
    template <class Class, class Member>
    static Result CallMethod(const Callback& self, Args&... args) {
        Member Class::*method;
        std::memcpy(&method, &self._method, sizeof method);
        Class* receiver = static_cast<Class*>(self._target);
        if constexpr (requires { (receiver->*method)(args...); }) {
            return static_cast<Result>((receiver->*method)(args...));
        } else {
            return static_cast<Result>((receiver->*method)());
        }
    }

    template <class Lambda>
    static Result CallLambda(const Callback& self, Args&... args) {
        Lambda& lambda = *static_cast<Lambda*>(self._target);
        if constexpr (requires { lambda(args...); }) {
            return static_cast<Result>(lambda(args...));
        } else {
            return static_cast<Result>(lambda());
        }
    }
};

template <class... Args>
using Action = Callback<void(Args...)>;

/// The part of an event that does not depend on its arguments.
class EventBase {
public:
    /// A listener from a content file: a described method of a component, with an optional fixed argument.
    struct Wire {
        Weak<Object> target;
        std::string method;
        std::string argument;
    };

    EventBase();
    EventBase(const EventBase&);
    EventBase& operator=(const EventBase&);
    ~EventBase();

    /// Removes the listeners that code added; those wired in content stay.
    void Clear();

    /// Removes every listener of one receiver, lambdas included.
    void RemoveAllOf(const Object* receiver);

    std::vector<Wire>& Wires() { return _wires; }

protected:
    void AddListener(const CallbackBase& listener);
    void RemoveListener(const CallbackBase& listener);
    void CallListeners(void (*call)(const CallbackBase& listener, void* context), void* context) const;

private:
    std::vector<CallbackBase> _listeners;
    std::vector<Wire> _wires;
};

/// A list of listeners, called in the order in which they were added. A subscription ends with its receiver.
/// The list may be changed while it is being called: a call goes to those who were listening when it began.
template <class... Args>
class Event : public EventBase {
public:
    void Add(const Action<Args...>& listener) { AddListener(listener); }

    /// Removes the listener's latest subscription, if it has one.
    void Remove(const Action<Args...>& listener) { RemoveListener(listener); }

    void Invoke(Args... args) const {
        auto call = [&](const CallbackBase& listener) { Action<Args...>::From(listener)(args...); };
        CallListeners(
            [](const CallbackBase& listener, void* context) { (*static_cast<decltype(call)*>(context))(listener); },
            &call);
    }
};

} // namespace engine
