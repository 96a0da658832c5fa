#pragma once

#include "engine/core/Type.h"

namespace engine {

/// The choices of one mapping between JSON and described values.
struct JsonOptions {
    /// Write "$type" first in an object whose class is not the declared one.
    bool writesTypeNames = true;
    bool writesNulls = true;

    /// Maps a stored "$type" to a class. When it is absent or answers null, the registry is asked.
    std::function<const TypeInfo*(const std::string& typeName)> binder;

    /// For authored files: the file's name. Unknown members are then errors, and errors carry file and line.
    std::string contentFile;

    /// For authored files: what a text stands for where a reference is declared.
    std::function<Ref<Object>(const std::string& text, const ValueType& reference)> resolve;
};

/// Reading fills in place and in text order: objects are reused, lists appended to, arrays replaced and map keys set.
/// Members that the value lacks are ignored, and keys match exactly or else case-blind. Null empties a reference,
/// optional, text, list or map. "$type" creates only registered subclasses of the declared class.
void ReadValue(const Json& json, const ValueType& type, void* value, const JsonOptions& options = {});
Json WriteValue(const ValueType& type, const void* value, const JsonOptions& options = {});

/// The same for an object, by its real class.
void ReadObject(const Json& json, Object& object, const JsonOptions& options = {});
Json WriteObject(const Object& object, const JsonOptions& options = {});

/// The outermost object gets no type name.
template <class T>
Json ToJson(const T& value, const JsonOptions& options = {}) {
    if constexpr (std::is_base_of_v<Object, T>) {
        return WriteObject(value, options);
    } else {
        return WriteValue(ValueTypeOf<T>(), &value, options);
    }
}

template <class T>
void Populate(const Json& json, T& value, const JsonOptions& options = {}) {
    if constexpr (std::is_base_of_v<Object, T>) {
        ReadObject(json, value, options);
    } else {
        ReadValue(json, ValueTypeOf<T>(), &value, options);
    }
}

/// `FromJson<Ref<IslandModel>>(json)`, `FromJson<List<int>>(json)`.
template <class T>
T FromJson(const Json& json, const JsonOptions& options = {}) {
    T value{};
    Populate(json, value, options);
    return value;
}

} // namespace engine
