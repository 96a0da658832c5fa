#pragma once

#include "game/Game.h"

/// Keeping amounts in maps.
namespace game::DictionaryUtils {

template <class K, class V>
void AddOrCreate(Map<K, V>& dictionary, const std::type_identity_t<K>& key, std::type_identity_t<V> value) {
    dictionary.GetOrAdd(key) += value;
}

template <class K, class V>
void SetOrCreate(Map<K, V>& dictionary, const std::type_identity_t<K>& key, std::type_identity_t<V> value) {
    dictionary.Set(key, std::move(value));
}

/// The amount may go below zero; an absent key stays absent.
template <class K>
void TrySubstract(Map<K, int>& dictionary, const std::type_identity_t<K>& key, int value) {
    if (int* amount = dictionary.Find(key)) {
        *amount -= value;
    }
}

} // namespace game::DictionaryUtils
