#pragma once

#include "engine/core/JsonMapper.h"
#include "game/Game.h"

namespace game {

/// A plain value that JSON holds as a text: 7 is "7", and true is "True". A bare number is read as well.
template <class T>
struct WrappedValue {
    friend Json WriteJson(const WrappedValue& wrapped) {
        if constexpr (std::is_same_v<T, bool>) {
            return wrapped.value ? "True" : "False";
        } else if constexpr (std::is_same_v<T, float>) {
            return ToText(wrapped.value);
        } else {
            return Json(wrapped.value).AsText();
        }
    }
    friend void ReadJson(const Json& json, WrappedValue& wrapped) { wrapped.value = FromJson<T>(json); }

    T value{};
};

} // namespace game
