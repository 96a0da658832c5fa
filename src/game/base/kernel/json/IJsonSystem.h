#pragma once

#include "engine/core/JsonMapper.h"
#include "game/Game.h"

namespace game {

/// Turns described records into JSON text and back, by the rules of `engine/core/JsonMapper.h`.
/// It catches nothing: a `JsonError` reaches the caller.
class IJsonSystem : public virtual Object {
public:
    /// Maps a stored "$type" to a class, or to null to leave it to the registry.
    using Binder = std::function<const TypeInfo*(const std::string& typeName)>;

    /// A class that is shared by reference comes back as a `Ref`, anything else as a value.
    template <class T>
    auto DeserializeObject(std::string_view rawData, const Binder& binder = {}) {
        std::conditional_t<std::is_base_of_v<Object, T>, Ref<T>, T> value{};
        Populate(Parse(rawData), value, Settings(binder));
        return value;
    }
    virtual Ref<Object> DeserializeObject(const TypeInfo& type, std::string_view rawData) = 0;

    /// Fills an object or a value in place.
    template <class T>
    void PopulateObject(std::string_view rawData, T& target) {
        Populate(Parse(rawData), target, Settings({}));
    }

    /// Adds the new keys. Under a known key the old object stays, and takes the new one's members that are not null.
    template <class K, class V>
    void PopulateDictionary(Map<K, V>& data, const Map<K, V>& deserialized) {
        for (const auto& [key, value] : deserialized) {
            if (V* known = data.Find(key)) {
                Merge(ValueTypeOf<V>(), &value, known);
            } else {
                data.Add(key, value);
            }
        }
    }

    template <class T>
    std::string SerializeObject(const T& data) {
        return ToJson(data, Settings({})).ToString();
    }

protected:
    virtual Json Parse(std::string_view rawData) const = 0;
    virtual JsonOptions Settings(const Binder& binder) const = 0;
    virtual void Merge(const ValueType& type, const void* from, void* into) const = 0;
};

} // namespace game
