/*
 * Builds a constant table of functions for a C++ type, so that code holding only a void pointer
 * can create, copy, walk and fill a value. ValueTypeOf picks a Described specialisation, and a
 * type without one is sorted by DescribePlain into enumeration, event, custom JSON or record.
 * Containers point to the descriptions of their elements, so nested types form a chain of
 * constants. Look at the kind before calling a function, because those that do not apply to it
 * stay null.
 */
#pragma once

#include "engine/core/Callback.h"
#include "engine/core/Enum.h"
#include "engine/core/Json.h"
#include "engine/core/Map.h"

#include <optional>

namespace engine {

/// How to handle a value whose type is only known at run time. JSON, content files and cloning all walk these.
struct ValueType {
    enum class Kind : uint8_t {
        Bool,
        Int,
        Int64,
        Float,
        Double,
        Text,
        Enum,
        Json,
        Custom,
        Record,
        Ref,
        Weak,
        Optional,
        List,
        Array,
        Map,
        Event
    };

    Kind kind;
    const std::type_info* type = nullptr; ///< For a reference, the class referred to.

    // What `create` allocates belongs to the caller and must go back to `destroy` of the same
    // description.
    void* (*create)() = nullptr;
    void (*destroy)(void* value) = nullptr;
    void (*copy)(void* to, const void* from) = nullptr;

    // Optionals, lists and maps. `add` makes a default element (under `key`, in a map) and answers it.
    const ValueType* element = nullptr;
    const ValueType* key = nullptr;
    int (*count)(const void* container) = nullptr;
    void* (*at)(const void* container, int index) = nullptr;
    void* (*keyAt)(const void* container, int index) = nullptr;
    void* (*add)(void* container, const void* key) = nullptr;
    void (*clear)(void* container) = nullptr;

    void* (*cast)(Object* object) = nullptr;
    // Null for an enumeration without listed names, so test it even when the kind is Enum.
    const EnumInfo& (*names)() = nullptr;
    // Both are set for Custom values only; other kinds are handled by walking them.
    Json (*write)(const void* value) = nullptr;
    void (*read)(const Json& json, void* value) = nullptr;

    bool IsReference() const { return kind == Kind::Ref || kind == Kind::Weak; }
    bool IsSequence() const { return kind == Kind::List || kind == Kind::Array; }
    Object* GetReference(const void* value) const;

    /// False, and nothing changes, when the object is not of the class referred to.
    bool SetReference(void* value, Object* object) const;
};

/// A default value of a type that is only known at run time.
class AnyValue {
public:
    explicit AnyValue(const ValueType& type);
    // A copy would own the same value, and both destructors would destroy it.
    AnyValue(const AnyValue&) = delete;
    ~AnyValue();

    void* Get() const { return _value; }

private:
    // Held by reference, so the description must outlive this object. Those from ValueTypeOf are
    // static and do.
    const ValueType& _type;
    void* _value;
};

template <class T>
void* CastObject(Object* object) {
    // Answers null for an object of another class, which is how SetReference notices a mismatch.
    return dynamic_cast<T*>(object);
}

namespace detail {

using Kind = ValueType::Kind;

template <class T>
constexpr ValueType Basics(Kind kind) {
    ValueType type{kind, &typeid(T)};
    // The parentheses matter: they make a new int 0 and a new bool false instead of leaving them
    // unset.
    type.create = []() -> void* { return new T(); };
    type.destroy = [](void* value) { delete static_cast<T*>(value); };
    // A copy that is moved takes a list less code, and so the build less time, than assigning.
    type.copy = [](void* to, const void* from) { *static_cast<T*>(to) = T(*static_cast<const T*>(from)); };
    return type;
}

template <class T>
constexpr ValueType DescribePlain() {
    if constexpr (std::is_enum_v<T>) {
        static_assert(sizeof(T) == sizeof(int), "a described enumeration is as wide as an int");
        // An enumeration is created, copied and destroyed as an int, so generic code needs no
        // knowledge of its real type. That works only at equal width, hence the assertion.
        ValueType type = Basics<int>(Kind::Enum);
        type.type = &typeid(T);
        if constexpr (requires { EnumInfoOf(T()); }) {
            type.names = []() -> const EnumInfo& { return EnumInfoOf(T()); };
        }
        return type;
    } else if constexpr (std::is_base_of_v<EventBase, T>) {
        // Events get no functions at all, not even `create`, so an AnyValue cannot hold one.
        return {Kind::Event, &typeid(EventBase)};
    } else if constexpr (requires(const Json& json, T& value) { ReadJson(json, value); }) {
        // Having a ReadJson is what makes a type Custom, and a matching WriteJson must then exist
        // or this will not compile. DateTime is such a type.
        ValueType type = Basics<T>(Kind::Custom);
        type.write = [](const void* value) { return WriteJson(*static_cast<const T*>(value)); };
        type.read = [](const Json& json, void* value) { ReadJson(json, *static_cast<T*>(value)); };
        return type;
    } else {
        static_assert(std::is_class_v<T>, "described numbers are int, int64_t, float or double");
        return Basics<T>(Kind::Record);
    }
}

template <class T>
struct Described {
    static constexpr ValueType type = DescribePlain<T>();
};

// Only declared here and defined in ValueType.cpp. Containers need just the address, which is a
// constant even where the contents are not visible.
#define ENGINE_PLAIN_VALUE(T)                                                                                          \
    template <>                                                                                                        \
    struct Described<T> {                                                                                              \
        static const ValueType type;                                                                                   \
    }
ENGINE_PLAIN_VALUE(bool);
ENGINE_PLAIN_VALUE(int);
ENGINE_PLAIN_VALUE(int64_t);
ENGINE_PLAIN_VALUE(float);
ENGINE_PLAIN_VALUE(double);
ENGINE_PLAIN_VALUE(std::string);
ENGINE_PLAIN_VALUE(Json);
#undef ENGINE_PLAIN_VALUE

template <class T, Hold hold>
struct Described<Reference<T, hold>> {
    static constexpr ValueType type = [] {
        // The value is treated as the bare handle, so the same functions serve references to every
        // class. Only `type` and `cast` still know T.
        ValueType type = Basics<Handle<hold>>(hold == Hold::Own ? Kind::Ref : Kind::Weak);
        type.type = &typeid(T);
        type.cast = &CastObject<T>;
        return type;
    }();
};

template <class C>
C& As(const void* container) {
    // Drops const so that one helper serves reading and changing. Functions that change the
    // container must be given one that is not really const.
    return *static_cast<C*>(const_cast<void*>(container));
}

template <class T>
struct Described<std::optional<T>> {
    using C = std::optional<T>;
    static constexpr ValueType type = [] {
        ValueType type = Basics<C>(Kind::Optional);
        type.element = &Described<T>::type;
        type.count = [](const void* optional) { return As<C>(optional) ? 1 : 0; };
        // The index is ignored. Ask `count` first, since an empty optional has nothing to point
        // to.
        type.at = [](const void* optional, int) -> void* { return &*As<C>(optional); };
        // A value already present is replaced, so the count is 1 afterwards however often this is
        // called.
        type.add = [](void* optional, const void*) -> void* { return &As<C>(optional).emplace(T()); };
        type.clear = [](void* optional) { As<C>(optional).reset(); };
        return type;
    }();
};

// Serves List and Array alike: both are accessed as a List<T>, and only the kind tells them apart.
template <class T>
constexpr ValueType DescribeSequence(Kind kind) {
    using C = List<T>;
    ValueType type = Basics<C>(kind);
    type.element = &Described<T>::type;
    type.count = [](const void* list) { return As<C>(list).Count(); };
    type.at = [](const void* list, int index) -> void* { return &As<C>(list)[index]; };
    type.add = [](void* list, const void*) -> void* { return &As<C>(list).Add(T()); };
    type.clear = [](void* list) { As<C>(list).Clear(); };
    return type;
}

template <class T>
struct Described<List<T>> {
    static constexpr ValueType type = DescribeSequence<T>(Kind::List);
};

template <class T>
struct Described<Array<T>> {
    static constexpr ValueType type = DescribeSequence<T>(Kind::Array);
};

template <class K, class V>
struct Described<Map<K, V>> {
    using C = Map<K, V>;
    static constexpr ValueType type = [] {
        ValueType type = Basics<C>(Kind::Map);
        type.key = &Described<K>::type;
        type.element = &Described<V>::type;
        type.count = [](const void* map) { return As<C>(map).Count(); };
        // Entries are reached by position, so `at` and `keyAt` with the same index give the two
        // halves of one entry.
        type.at = [](const void* map, int index) -> void* { return &As<C>(map).EntryAt(index).value; };
        type.keyAt = [](const void* map, int index) -> void* { return &As<C>(map).EntryAt(index).key; };
        // `key` must point to a K, the type that the `key` description stands for; nothing checks
        // it here.
        type.add = [](void* map, const void* key) -> void* { return &As<C>(map).Set(As<K>(key), V()); };
        type.clear = [](void* map) { As<C>(map).Clear(); };
        return type;
    }();
};

} // namespace detail

template <class T>
constexpr const ValueType& ValueTypeOf() {
    // Const and reference are stripped, so `const int&` and `int` share one description.
    return detail::Described<std::remove_cvref_t<T>>::type;
}

} // namespace engine
