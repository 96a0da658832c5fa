#pragma once

#include "game/Game.h"

namespace game {

class EnumBaseParseException : public Error {
public:
    using Error::Error;
};

/// A member of an open enumeration, which the game data names. It is a small value; a default one is empty.
class EnumBaseType {
public:
    /// Unique among the members of all open enumerations.
    int Value() const { return _value; }

    /// In upper case.
    const std::string& Name() const { return _name; }
    const std::string& ToString() const { return _name; }

    explicit operator bool() const { return _value != NoValue; }
    bool Equals(const EnumBaseType& other) const { return other && _value == other._value; }
    bool operator==(const EnumBaseType& other) const { return _value == other._value; }

    /// Members that were created later sort first.
    int CompareTo(const EnumBaseType& other) const { return other ? other._value - _value : -1; }

protected:
    EnumBaseType() = default;
    EnumBaseType(const std::type_info& enumeration, std::string_view name, std::string_view identifier);

    /// Becomes the enumeration's member of that identifier. False, and logged, when there is none.
    bool TryBecome(const std::type_info& enumeration, std::string_view identifier);

private:
    static constexpr int NoValue = -1;

    int _value = NoValue;
    std::string _name;
};

/// The base of one open enumeration. Any file may add members, and in JSON a member is its name.
///
///     struct Flavour : EnumBaseTypeOf<Flavour> {
///         using EnumBaseTypeOf::EnumBaseTypeOf;
///         static Flavour GetDefaultValue() { return NONE; }
///         static const Flavour NONE, MINT;
///     };
///     inline const Flavour Flavour::NONE{"none"};
///     inline const Flavour Flavour::MINT{"mint"};
template <class T>
class EnumBaseTypeOf : public EnumBaseType {
public:
    EnumBaseTypeOf() = default;

    /// Creates a member. Parsing matches its identifier, which is its name unless one is given.
    explicit EnumBaseTypeOf(std::string_view name, std::string_view identifier = {})
        : EnumBaseType(typeid(T), name, identifier) {}

    /// Ignores case and surrounding blanks. An unknown name gives the default member.
    static T Parse(std::string_view name) {
        T member;
        return member.TryBecome(typeid(T), name) ? member : T::GetDefaultValue();
    }
    static List<T> Parse(const List<std::string>& names) {
        return names.Select([](const std::string& name) { return Parse(name); });
    }

    friend Json WriteJson(const T& member) { return member ? Json(member.Name()) : Json(); }
    friend void ReadJson(const Json& json, T& member) { member = json.IsNull() ? T() : Parse(json.AsText()); }
};

} // namespace game

template <std::derived_from<game::EnumBaseType> T>
struct std::hash<T> {
    size_t operator()(const T& member) const { return static_cast<size_t>(member.Value()); }
};
