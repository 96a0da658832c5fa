#pragma once

#include "engine/core/List.h"

#include <cstdint>
#include <optional>
#include <string>
#include <string_view>

namespace engine {

enum class Case { Exact, Blind };

/// The names and values of one enumeration.
class EnumInfo {
public:
    template <class E>
    EnumInfo(const char* names, std::initializer_list<E> values) {
        for (E value : values) {
            _values.Add(static_cast<int>(value));
        }
        SetNames(names);
    }

    /// The value's name, or its number when it has none.
    std::string NameOf(int value) const;

    /// Reads a name, or a number.
    std::optional<int> Parse(std::string_view text, Case match) const;

    const List<int>& Values() const { return _values; }
    const List<std::string>& Names() const { return _names; }

private:
    void SetNames(const char* names);

    List<int> _values;
    List<std::string> _names;
};

/// Gives an enumeration its names, for content files, map keys and texts. It stands after the enumeration (after the
/// class, for a nested one) in the same namespace: `ENUM_NAMES(eWeather, Sun, Rain);`.
#define ENUM_NAMES(Enumeration, ...)                                                                                   \
    inline const ::engine::EnumInfo& EnumInfoOf(Enumeration) {                                                         \
        using enum Enumeration;                                                                                        \
        static const ::engine::EnumInfo info(#__VA_ARGS__, {__VA_ARGS__});                                             \
        return info;                                                                                                   \
    }                                                                                                                  \
    static_assert(sizeof(Enumeration) == sizeof(int))

template <class E>
std::string EnumName(E value) {
    return EnumInfoOf(value).NameOf(static_cast<int>(value));
}

template <class E>
std::optional<E> ParseEnum(std::string_view text, Case match = Case::Exact) {
    const std::optional<int> value = EnumInfoOf(E()).Parse(text, match);
    return value ? std::optional(static_cast<E>(*value)) : std::nullopt;
}

template <class E>
List<E> EnumValues() {
    return EnumInfoOf(E()).Values().Select([](int value) { return static_cast<E>(value); });
}

} // namespace engine
