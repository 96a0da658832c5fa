#pragma once

#include "engine/core/JsonMapper.h"

namespace engine {

/// A value that tells its observers when it changes. In JSON it is the bare value, and reading it keeps the observers.
template <class T>
class Observable {
public:
    Observable() = default;
    explicit Observable(T value) : _value(std::move(value)) {}

    const T& Value() const { return _value; }
    void SetValue(T value) {
        if (value != _value) {
            _value = std::move(value);
            _changed.Invoke(_value);
        }
    }

    /// The observer hears the present value at once, and then every change.
    void Subscribe(const Action<T>& observer) {
        _changed.Add(observer);
        observer(_value);
    }
    void Unsubscribe(const Action<T>& observer) { _changed.Remove(observer); }

    friend Json WriteJson(const Observable& observable) { return ToJson(observable._value); }
    friend void ReadJson(const Json& json, Observable& observable) { observable.SetValue(FromJson<T>(json)); }

private:
    T _value{};
    Event<T> _changed;
};

} // namespace engine
