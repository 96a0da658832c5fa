#pragma once

#include "engine/core/List.h"

#include <cstdint>
#include <functional>
#include <string>

namespace engine {

/// Finds the positions of a map's entries by the hashes of their keys.
class HashIndex {
public:
    static constexpr int None = -1;

    /// Registers the next position.
    void Append(size_t hash);
    void RemoveAt(int position);
    void Clear();

    /// Walks the positions whose keys may have this hash.
    int First(size_t hash) const { return _buckets.empty() ? None : _buckets[BucketOf(Mix(hash))]; }
    int Next(int position) const { return _links[position].next; }

private:
    struct Link {
        uint32_t hash;
        int next;
    };

    static uint32_t Mix(size_t hash) { return static_cast<uint32_t>(hash * 0x9E3779B97F4A7C15ull >> 32); }
    size_t BucketOf(uint32_t mixed) const { return mixed & (_buckets.size() - 1); }
    void Relink();

    std::vector<int> _buckets;
    std::vector<Link> _links;
};

[[noreturn]] void ThrowKeyError(const char* problem, const std::string& key);

/// A map that keeps the order of insertion. Walk it with `for (auto& [key, value] : map)`.
/// A reference to a value is good until the next insertion or removal.
template <class K, class V>
class Map {
public:
    struct Entry {
        K key;
        V value;

        bool operator==(const Entry&) const = default;
    };
    using value_type = Entry;

    Map() = default;
    Map(std::initializer_list<Entry> entries) {
        for (const Entry& entry : entries) {
            Set(entry.key, entry.value);
        }
    }

    int Count() const { return _entries.Count(); }
    bool IsEmpty() const { return _entries.IsEmpty(); }
    bool Contains(const K& key) const { return IndexOf(key) >= 0; }

    /// The value of a key, or null.
    V* Find(const K& key) {
        const int index = IndexOf(key);
        return index >= 0 ? &_entries[index].value : nullptr;
    }
    const V* Find(const K& key) const { return const_cast<Map*>(this)->Find(key); }

    /// The value of a key; throws when there is none.
    V& At(const K& key) {
        V* value = Find(key);
        if (!value) {
            ThrowKeyError("is not in", Printed(key));
        }
        return *value;
    }
    const V& At(const K& key) const { return const_cast<Map*>(this)->At(key); }

    V GetOr(const K& key, V fallback = V()) const {
        const V* value = Find(key);
        return value ? *value : fallback;
    }

    /// The value of a key, which is added with a default value when it is new.
    V& GetOrAdd(const K& key) {
        V* value = Find(key);
        return value ? *value : Append(key, V());
    }

    /// Adds a key or replaces its value; a replaced key keeps its place.
    V& Set(const K& key, V value) {
        V* old = Find(key);
        return old ? *old = std::move(value) : Append(key, std::move(value));
    }

    /// Adds a key; throws when it is there already.
    V& Add(const K& key, V value) {
        if (Contains(key)) {
            ThrowKeyError("is already in", Printed(key));
        }
        return Append(key, std::move(value));
    }

    bool Remove(const K& key) {
        const int index = IndexOf(key);
        if (index >= 0) {
            _index.RemoveAt(index);
            _entries.RemoveAt(index);
        }
        return index >= 0;
    }
    void Clear() {
        _index.Clear();
        _entries.Clear();
    }

    List<K> Keys() const {
        return _entries.Select([](const Entry& entry) { return entry.key; });
    }
    List<V> Values() const {
        return _entries.Select([](const Entry& entry) { return entry.value; });
    }
    Entry& EntryAt(int index) { return _entries[index]; }
    const Entry& EntryAt(int index) const { return _entries[index]; }

    bool operator==(const Map& other) const { return _entries == other._entries; }

    auto begin() { return _entries.begin(); }
    auto end() { return _entries.end(); }
    auto begin() const { return _entries.begin(); }
    auto end() const { return _entries.end(); }
    size_t size() const { return _entries.size(); }
    bool empty() const { return _entries.empty(); }

private:
    int IndexOf(const K& key) const {
        int index = _index.First(std::hash<K>()(key));
        while (index != HashIndex::None && !(_entries[index].key == key)) {
            index = _index.Next(index);
        }
        return index;
    }

    V& Append(const K& key, V value) {
        _index.Append(std::hash<K>()(key));
        return _entries.Add({key, std::move(value)}).value;
    }

    static std::string Printed(const K& key) {
        if constexpr (std::is_same_v<K, std::string>) {
            return key;
        } else if constexpr (std::is_integral_v<K> || std::is_enum_v<K>) {
            return std::to_string(static_cast<int64_t>(key));
        } else {
            return "asked for";
        }
    }

    List<Entry> _entries;
    HashIndex _index;
};

} // namespace engine
