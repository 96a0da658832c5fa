#pragma once

#include "engine/core/JsonMapper.h"
#include "game/Game.h"

namespace game {

/// A record, or a reference to an object, that knows its own key.
template <class TValue>
concept IIndexable = requires(const TValue& value) { value.Id(); } || requires(const TValue& value) { value->Id(); };

/// A map that content fills as a list, `{"values": [...]}`. Lookups see nothing until `Initialize` has run.
template <class TKey, IIndexable TValue>
class SerializableDictionary {
public:
    static void Describe(Type<SerializableDictionary>& type) { FIELDS(values); }

    SerializableDictionary() = default;
    explicit SerializableDictionary(List<TValue> initialValues) : values(std::move(initialValues)) {}

    /// Of two values with one key, the first stays.
    void Initialize() {
        for (const TValue& value : values) {
            if (!Contains(IdOf(value))) {
                dictionary.Add(IdOf(value), value);
            }
        }
    }

    bool Contains(const TKey& id) const { return dictionary.Contains(id); }
    TValue GetValue(const TKey& id) const { return dictionary.GetOr(id); }
    bool TryGetValue(const TKey& id, TValue& value) const {
        value = GetValue(id);
        return Contains(id);
    }
    const List<TValue>& Values() const { return values; }

    /// Empties the map; the list stays.
    void Clear() { dictionary.Clear(); }

private:
    static TKey IdOf(const TValue& value) {
        if constexpr (requires { value.Id(); }) {
            return value.Id();
        } else {
            return value->Id();
        }
    }

    Array<TValue> values;
    Map<TKey, TValue> dictionary;
    RegisteredTemplate<SerializableDictionary> _registered;
};

/// An entry of an authored list of named scene objects.
struct NamedObject {
    static void Describe(Type<NamedObject>& type) { FIELDS(Key, Value); }

    std::string Key;
    Ref<Node> Value;
    RegisteredTemplate<NamedObject> registered;
};

} // namespace game
