#pragma once

#include "engine/core/ValueType.h"

#include <bit>

namespace engine {

/// A pointer to a method with its type taken off.
struct ErasedMethod {
    std::array<void*, 2> bits{};

    template <class Pointer>
    static ErasedMethod Of(Pointer pointer) {
        return {std::bit_cast<std::array<void*, 2>>(pointer)};
    }
    template <class Pointer>
    Pointer As() const {
        return std::bit_cast<Pointer>(bits);
    }
};

/// A member that JSON, content files and cloning can reach: a data member, or a getter and a setter.
struct Field {
    std::string name; ///< Also its JSON key.
    const ValueType* type = nullptr;
    std::ptrdiff_t offset = 0; ///< Of the data member; for a property, of the base that has the methods.
    bool isRequired = false;   ///< A reference that a scene or prefab must bind.
    bool isPart = false;       ///< The object drives what this refers to through its own life.

    ErasedMethod getter;
    ErasedMethod setter;
    void (*get)(ErasedMethod getter, void* object, void* value) = nullptr;
    void (*set)(ErasedMethod setter, void* object, const void* value) = nullptr;

    bool IsProperty() const { return get || set; }
    void* In(const void* object) const { return static_cast<char*>(const_cast<void*>(object)) + offset; }
};

/// A member that the container fills.
struct Injection {
    const char* name;
    const ValueType* type; ///< A reference, or a list that takes every binding of its class.
    std::ptrdiff_t offset;
    bool isOptional;
    std::string id;
};

/// A method that content can call: from a wired event, an animation clip or a state graph.
struct Method {
    std::string name;
    const ValueType* parameter = nullptr;
    std::ptrdiff_t offset = 0;
    ErasedMethod pointer;
    void (*call)(ErasedMethod pointer, void* object, const void* argument) = nullptr;
};

/// All that is known of a class, with what it inherits. Bases need not be declared: the compiler's records have them.
class TypeInfo {
public:
    /// Every class has one, even if it has no description.
    static const TypeInfo& Of(const std::type_info& type);
    static const TypeInfo& Of(const Object& object) { return Of(typeid(object)); }

    /// A registered class by its name, which needs namespaces ("game::Timer") only if two classes share it. Null if
    /// none.
    static const TypeInfo* Find(std::string_view name);
    static List<const TypeInfo*> All();

    /// True for the class itself, its bases and its interfaces.
    bool Is(const std::type_info& base) const;
    const Field* FindField(std::string_view fieldName) const;
    const Method* FindMethod(std::string_view methodName) const;

    /// A new default object; throws for a class that is abstract, not registered or needs arguments.
    Ref<Object> Create() const;

    const std::type_info* type = nullptr;
    std::string name;
    std::string fullName;   ///< With its namespaces, as "game::IslandModel".
    std::string storedName; ///< What its "$type" says, where that is not its full name.
    List<const std::type_info*> bases;
    List<Field> fields; ///< Those of its bases first.
    List<Injection> injections;
    List<Method> methods;
    List<const std::type_info*> requiredComponents;
    bool isImplied = false;
    Object* (*construct)() = nullptr;
    Ref<Object> (*load)(const std::string& address) = nullptr;
};

/// The address of the whole object, which is what the offsets of its `TypeInfo` count from.
inline void* AddressOf(const Object& object) {
    return const_cast<void*>(dynamic_cast<const void*>(&object));
}

/// Calls a described method by name; throws when there is none or the argument does not fit.
void CallMethod(Object& object, std::string_view name, const Json& argument = {});

/// The part of `Type` that does not depend on the class.
class TypeBuilder {
public:
    explicit TypeBuilder(TypeInfo& info) : _info(info) {}

protected:
    void AddField(const char* name, const ValueType& type, std::ptrdiff_t offset, bool isRequired);
    engine::Field& AddProperty(const char* name, const ValueType& type);
    void AddInjection(const char* name, const ValueType& type, std::ptrdiff_t offset, bool isOptional, const char* id);
    void AddMethod(const char* name, const engine::Method& method);

    TypeInfo& _info;
};

/// What a class's `Describe` fills in, mostly through the macros below. One description serves JSON, content files,
/// cloning and injection; a member that it does not name is ignored by all four.
template <class T>
class Type : public TypeBuilder {
public:
    using Class = T;
    using TypeBuilder::TypeBuilder;

    template <class V, class Owner>
    void Field(const char* name, V Owner::*member, bool isRequired = true) {
        AddField(name, ValueTypeOf<V>(), OffsetOf<V>(member), isRequired);
    }

    template <class V, class Owner>
    void Part(const char* name, V Owner::*member, bool isRequired = true) {
        Field(name, member, isRequired);
        _info.fields.Last().isPart = true;
    }

    /// A member behind a getter and a setter: `type.Property("text", &Label::Text, &Label::SetText)`.
    /// Either may be `nullptr`: the member is then only read from JSON, or only written to it.
    template <class Getter, class Setter>
    void Property(const char* name, Getter getter, Setter setter) {
        using V = typename decltype(PropertyValue(getter, setter))::type;
        engine::Field& field = AddProperty(name, ValueTypeOf<V>());
        if constexpr (!std::is_null_pointer_v<Getter>) {
            field.getter = ErasedMethod::Of(getter);
            field.get = [](ErasedMethod method, void* object, void* value) {
                *static_cast<V*>(value) = (static_cast<T*>(object)->*method.As<Getter>())();
            };
        }
        if constexpr (!std::is_null_pointer_v<Setter>) {
            field.setter = ErasedMethod::Of(setter);
            field.set = [](ErasedMethod method, void* object, const void* value) {
                (static_cast<T*>(object)->*method.As<Setter>())(*static_cast<const V*>(value));
            };
        }
    }

    template <class V, class Owner>
    void Inject(const char* name, V Owner::*member, bool isOptional = false, const char* id = "") {
        AddInjection(name, ValueTypeOf<V>(), OffsetOf<V>(member), isOptional, id);
    }

    template <class Pointer>
    void Method(const char* name, Pointer method) {
        AddMethod(name, Erase(method));
    }

    /// Gives the class another name in "$type", for a peer that expects one. Reading it back takes a binder.
    void StoreAs(const char* name) { _info.storedName = name; }

    /// Makes this class a kind of asset, which content names by address. The loader throws for an unknown address.
    void LoadWith(Ref<Object> (*load)(const std::string& address)) { _info.load = load; }

    /// A component that this one needs beside it, and that is added first when it is missing.
    template <class Component>
    void Requires() {
        _info.requiredComponents.Add(&typeid(Component));
    }

    /// Lets content add this component just by using one of its fields, as `model="tree"` or `grow="1"` do.
    void ImpliedByItsFields() { _info.isImplied = true; }

private:
    // The compiler's own casts and tests, here and below, spare it some templates for each member and class.
    template <class V>
    static std::ptrdiff_t OffsetOf(V T::*member) {
        return __builtin_bit_cast(std::ptrdiff_t, member);
    }

    template <class R, class Owner, class V>
    static std::remove_cvref<V> ParameterOf(R (Owner::*)(V));

    template <class Getter, class Setter>
    static auto PropertyValue(Getter getter, Setter setter) {
        if constexpr (std::is_null_pointer_v<Getter>) {
            return decltype(ParameterOf(setter))();
        } else {
            return std::remove_cvref<std::invoke_result_t<Getter, T&>>();
        }
    }

    template <class Pointer>
    static engine::Method Erase(Pointer pointer) {
        engine::Method method;
        method.pointer = ErasedMethod::Of(pointer);
        if constexpr (std::is_invocable_v<Pointer, T&>) {
            method.call = [](ErasedMethod erased, void* object, const void*) {
                (static_cast<T*>(object)->*erased.As<Pointer>())();
            };
        } else {
            using V = typename decltype(ParameterOf(pointer))::type;
            method.parameter = &ValueTypeOf<V>();
            method.call = [](ErasedMethod erased, void* object, const void* argument) {
                (static_cast<T*>(object)->*erased.As<Pointer>())(*static_cast<const V*>(argument));
            };
        }
        return method;
    }
};

/// Notes a class for the registry. Nothing is described until it is first asked for.
bool RegisterType(const std::type_info& type, void (*describe)(TypeInfo&), Object* (*construct)());

template <class T>
bool RegisterType() {
    void (*describe)(TypeInfo&) = nullptr;
    Object* (*construct)() = nullptr;
    if constexpr (requires(Type<T>& type) { T::Describe(type); }) {
        describe = [](TypeInfo& info) {
            Type<T> type(info);
            T::Describe(type);
        };
    }
    if constexpr (std::is_base_of_v<Object, T> && __is_constructible(T)) {
        construct = []() -> Object* { return new T(); };
    }
    return RegisterType(typeid(T), describe, construct);
}

/// A member that registers each instance of a class template, whose `Describe` then stands in the header.
template <class T>
struct RegisteredTemplate {
    RegisteredTemplate() { static_cast<void>(isRegistered); }
    static inline const bool isRegistered = RegisterType<T>();
};

} // namespace engine

/// Defines and registers a class's `static void Describe(Type<Class>& type)`:
///
///     DESCRIBE(KartFuelWidget) {
///         INJECT(_kartService);
///         FIELDS(_gauge, _lapsLabel, _warnBelow);
///     }
#define DESCRIBE(Class)                                                                                                \
    REGISTER(Class);                                                                                                   \
    void Class::Describe([[maybe_unused]] ::engine::Type<Class>& type)

/// Registers a class that adds no members to its bases' description, so that content and JSON can name it.
#define REGISTER(...)                                                                                                  \
    [[maybe_unused]] static const bool ENGINE_JOIN(isRegistered, __COUNTER__) = ::engine::RegisterType<__VA_ARGS__>()

/// Members under their own names. A scene or prefab must bind the references among them, unless they are optional.
#define FIELDS(...) ENGINE_EACH(ENGINE_FIELD, __VA_ARGS__)
#define OPTIONAL_FIELDS(...) ENGINE_EACH(ENGINE_OPTIONAL_FIELD, __VA_ARGS__)

/// A member under another key.
#define FIELD_AS(member, key) type.Field(key, ENGINE_MEMBER(member))

/// Members that the container fills. An optional one stays empty when nothing is bound.
#define INJECT(...) ENGINE_EACH(ENGINE_INJECT, __VA_ARGS__)
#define INJECT_OPTIONAL(...) ENGINE_EACH(ENGINE_INJECT_OPTIONAL, __VA_ARGS__)
#define INJECT_ID(member, id) type.Inject(#member, ENGINE_MEMBER(member), false, id)

/// Methods that content may call by name; each takes one argument or none.
#define METHODS(...) ENGINE_EACH(ENGINE_METHOD, __VA_ARGS__)

#define ENGINE_MEMBER(member) &std::remove_reference_t<decltype(type)>::Class::member
#define ENGINE_FIELD(member) type.Field(#member, ENGINE_MEMBER(member));
#define ENGINE_OPTIONAL_FIELD(member) type.Field(#member, ENGINE_MEMBER(member), false);
#define ENGINE_INJECT(member) type.Inject(#member, ENGINE_MEMBER(member));
#define ENGINE_INJECT_OPTIONAL(member) type.Inject(#member, ENGINE_MEMBER(member), true);
#define ENGINE_METHOD(member) type.Method(#member, ENGINE_MEMBER(member));

// Applies a macro to each of up to 80 arguments; every rescan peels off one.
#define ENGINE_EACH(apply, ...) ENGINE_SCAN64(ENGINE_EACH_STEP(apply, __VA_ARGS__)) static_assert(true)
#define ENGINE_EACH_STEP(apply, first, ...) apply(first) __VA_OPT__(ENGINE_EACH_AGAIN ENGINE_CALL(apply, __VA_ARGS__))
#define ENGINE_EACH_AGAIN() ENGINE_EACH_STEP
#define ENGINE_CALL ()
#define ENGINE_SCAN64(...) ENGINE_SCAN16(ENGINE_SCAN16(ENGINE_SCAN16(ENGINE_SCAN16(__VA_ARGS__))))
#define ENGINE_SCAN16(...) ENGINE_SCAN4(ENGINE_SCAN4(ENGINE_SCAN4(ENGINE_SCAN4(__VA_ARGS__))))
#define ENGINE_SCAN4(...) ENGINE_SCAN(ENGINE_SCAN(ENGINE_SCAN(ENGINE_SCAN(__VA_ARGS__))))
#define ENGINE_SCAN(...) __VA_ARGS__
#define ENGINE_JOIN(a, b) ENGINE_JOIN_EXPANDED(a, b)
#define ENGINE_JOIN_EXPANDED(a, b) a##b
