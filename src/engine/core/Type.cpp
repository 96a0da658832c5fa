/*
 * Builds and looks up run-time descriptions of classes. Registration only notes a class's
 * functions; the first request for its description reads its bases from the compiler's type
 * records, describes those first, copies their members with shifted offsets, and then lets the
 * class add its own. The finished description is kept in a shared registry under a lock, and
 * callers hold references into it. Lookups by name, object creation and method calls from JSON all
 * work on these descriptions.
 */
#include "engine/core/Type.h"

#include "engine/core/JsonMapper.h"

#include <cxxabi.h>

#include <mutex>
#include <unordered_map>

namespace engine {

namespace {

struct Registration {
    void (*describe)(TypeInfo&) = nullptr;
    Object* (*construct)() = nullptr;
};

/// The classes of the program. Descriptions never change, so all runs and threads share them.
struct Registry {
    // A static inside a function is built on first use, so initializers in other source files can
    // register classes whatever order they run in.
    static Registry& Get() {
        static Registry registry;
        return registry;
    }

    // Recursive because describing a class asks for its bases through `TypeInfo::Of`, which locks
    // again on the same thread, as does a search by name.
    std::recursive_mutex mutex;
    Map<const std::type_info*, Registration> registered;
    // std::unordered_map keeps its elements in place when it grows, so references that were handed
    // out stay valid.
    std::unordered_map<const std::type_info*, TypeInfo> described;
    std::unordered_multimap<std::string, const std::type_info*> byName;
};

struct DirectBase {
    const std::type_info* type;
    std::optional<std::ptrdiff_t> offset; ///< A virtual base has no fixed one.
};

/// Reads the records that the Itanium ABI, which phones follow too, keeps for `dynamic_cast`.
List<DirectBase> DirectBasesOf(const std::type_info& type) {
    List<DirectBase> bases;
    // The ABI uses this record for a lone public, non-virtual base at offset 0, and the next one
    // for other kinds of inheritance. A class without bases has neither and gives an empty list.
    if (const auto* single = dynamic_cast<const abi::__si_class_type_info*>(&type)) {
        bases.Add({single->__base_type, 0});
    } else if (const auto* several = dynamic_cast<const abi::__vmi_class_type_info*>(&type)) {
        for (const abi::__base_class_type_info& base : std::span(several->__base_info, several->__base_count)) {
            bases.Add({base.__base_type, base.__is_virtual_p() ? std::nullopt : std::optional(base.__offset())});
        }
    }
    return bases;
}

template <class Member>
void AddShifted(List<Member>& to, const List<Member>& members, std::ptrdiff_t offset) {
    for (const Member& member : members) {
        // Offsets count from the start of the described class. A field at 8 in a base that lies at
        // 16 is at 24 in the derived class; only the added copy changes.
        to.Add(member).offset += offset;
    }
}

void Inherit(TypeInfo& info, const DirectBase& direct) {
    const TypeInfo& base = TypeInfo::Of(*direct.type);
    for (const std::type_info* ancestor : base.bases) {
        // With several bases the same ancestor can be reached by more than one path, and it is
        // listed once.
        if (!info.bases.Contains(ancestor)) {
            info.bases.Add(ancestor);
        }
    }
    if (!direct.offset) {
        // Where a virtual base lies depends on the whole object's class, so no fixed offset could
        // be stored for its members. A base without described members, such as a plain interface,
        // needs none and passes.
        if (!base.fields.IsEmpty() || !base.injections.IsEmpty() || !base.methods.IsEmpty()) {
            throw Error("{} has described members, so {} cannot derive from it virtually", base.name, info.name);
        }
        return;
    }
    AddShifted(info.fields, base.fields, *direct.offset);
    AddShifted(info.injections, base.injections, *direct.offset);
    AddShifted(info.methods, base.methods, *direct.offset);
    info.requiredComponents.AddRange(base.requiredComponents);
}

TypeInfo Describe(const std::type_info& type, Registration registration) {
    // The list of bases starts with the class itself, which is why `Is` holds for it too.
    TypeInfo info{&type, ClassName(type), Demangle(type.name()), {}, {&type}};
    for (const DirectBase& base : DirectBasesOf(type)) {
        Inherit(info, base);
    }
    info.construct = registration.construct;
    if (registration.describe) {
        // Runs after the bases are inherited, so the class's own members come last, where
        // `FindNamed` looks first.
        registration.describe(info);
    }
    return info;
}

/// The last one, so that a class's own member hides its base's.
template <class Member>
const Member* FindNamed(const List<Member>& members, std::string_view name) {
    for (int index = members.Count() - 1; index >= 0; --index) {
        if (members[index].name == name) {
            return &members[index];
        }
    }
    return nullptr;
}

} // namespace

// The result lets the initializer of a static variable make this call.
bool RegisterType(const std::type_info& type, void (*describe)(TypeInfo&), Object* (*construct)()) {
    Registry::Get().registered.Set(&type, {describe, construct});
    return true;
}

const TypeInfo& TypeInfo::Of(const std::type_info& type) {
    Registry& registry = Registry::Get();
    const std::lock_guard lock(registry.mutex);
    if (const auto known = registry.described.find(&type); known != registry.described.end()) {
        return known->second;
    }
    // `Describe` finishes before the entry is added, and may add entries for the bases meanwhile.
    // If it throws, this class is not stored and the next request tries again.
    return registry.described.emplace(&type, Describe(type, registry.registered.GetOr(&type))).first->second;
}

const TypeInfo* TypeInfo::Find(std::string_view name) {
    Registry& registry = Registry::Get();
    const std::lock_guard lock(registry.mutex);
    // The names are gathered by the first search, so classes have to be registered before it to be
    // found.
    if (registry.byName.empty()) {
        for (const auto& [type, registration] : registry.registered) {
            registry.byName.emplace(ClassName(*type), type);
        }
    }

    // Looks for the last "::" ahead of any template arguments: "game::Box<ui::Label>" is split
    // before "Box", not before "Label".
    const size_t separator = name.rfind("::", name.find('<'));
    const std::string shortName(separator == std::string_view::npos ? name : name.substr(separator + 2));
    const TypeInfo* found = nullptr;
    for (auto [at, end] = registry.byName.equal_range(shortName); at != end; ++at) {
        const TypeInfo& candidate = Of(*at->second);
        // The leading "::" on both sides makes a match begin at a whole name: "game::Timer" is
        // found by "Timer" but not by "e::Timer".
        if (!("::" + candidate.fullName).ends_with("::" + std::string(name))) {
            continue;
        }
        // The loop goes on after a match so that an ambiguous name is reported instead of
        // depending on the map's order.
        if (found) {
            throw Error("'{}' could be {} or {}", name, found->fullName, candidate.fullName);
        }
        found = &candidate;
    }
    return found;
}

List<const TypeInfo*> TypeInfo::All() {
    return Registry::Get().registered.Keys().Select([](const std::type_info* known) { return &Of(*known); });
}

bool TypeInfo::Is(const std::type_info& base) const {
    return bases.Contains(&base);
}

const Field* TypeInfo::FindField(std::string_view fieldName) const {
    return FindNamed(fields, fieldName);
}

const Method* TypeInfo::FindMethod(std::string_view methodName) const {
    return FindNamed(methods, methodName);
}

Ref<Object> TypeInfo::Create() const {
    if (!construct) {
        throw JsonMappingError("Cannot create a {}: it is abstract, needs arguments, or lacks DESCRIBE or REGISTER",
                               name);
    }
    Ref<Object> object = construct();
    AdoptCounted(*object);
    return object;
}

void CallMethod(Object& object, std::string_view name, const Json& argument) {
    const TypeInfo& type = TypeInfo::Of(object);
    const Method* method = type.FindMethod(name);
    if (!method) {
        throw Error("{} describes no method '{}'", type.name, name);
    }
    // An inherited method expects the part of the object that belongs to the class describing it,
    // so the pointer moves from the whole object to that base.
    void* self = static_cast<char*>(AddressOf(object)) + method->offset;
    if (!method->parameter) {
        method->call(method->pointer, self, nullptr);
        return;
    }
    // The argument is read into storage of the parameter's own type, because the erased call casts
    // the pointer straight back to that type.
    const AnyValue value(*method->parameter);
    ReadValue(argument, *method->parameter, value.Get());
    method->call(method->pointer, self, value.Get());
}

void TypeBuilder::AddField(const char* name, const ValueType& type, std::ptrdiff_t offset, bool isRequired) {
    // Only references can be required; the flag is dropped for a number or a text, though
    // `Type::Field` passes true by default.
    _info.fields.Add({name, &type, offset, isRequired && type.IsReference()});
}

Field& TypeBuilder::AddProperty(const char* name, const ValueType& type) {
    return _info.fields.Add({name, &type});
}

void TypeBuilder::AddInjection(const char* name, const ValueType& type, std::ptrdiff_t offset, bool isOptional,
                               const char* id) {
    // For a list the element type is tested, so a list of plain values is refused like a single
    // one.
    if (!(type.IsSequence() ? *type.element : type).IsReference()) {
        throw Error("{}::{} is injected, so it must be a reference or a list of them", _info.name, name);
    }
    _info.injections.Add({name, &type, offset, isOptional, id});
}

void TypeBuilder::AddMethod(const char* name, const Method& method) {
    _info.methods.Add(method).name = name;
}

} // namespace engine
