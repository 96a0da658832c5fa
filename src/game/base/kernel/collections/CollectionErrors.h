#pragma once

#include "engine/core/locale/Format.h"
#include "game/Game.h"

namespace game {

class DuplicateItemException : public Error {
public:
    using Error::Error;
};

class ItemNotFoundException : public Error {
public:
    using Error::Error;
};

/// An element as a message names it: by its own text where it has one, and otherwise by its class.
template <class T>
std::string ElementText(const T& element) {
    if constexpr (requires { element->ToString(); }) {
        return element ? element->ToString() : "";
    } else if constexpr (std::is_constructible_v<FormatArgument, T>) {
        return FormatArgument(element).Write({}, Culture::Invariant());
    } else {
        return ClassName(typeid(T));
    }
}

} // namespace game
