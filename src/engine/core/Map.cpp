#include "engine/core/Map.h"

#include "engine/core/Error.h"

#include <bit>

namespace engine {

void HashIndex::Append(size_t hash) {
    _links.push_back({Mix(hash), None});
    if (_links.size() > _buckets.size()) {
        Relink();
        return;
    }
    _links.back().next = std::exchange(_buckets[BucketOf(_links.back().hash)], static_cast<int>(_links.size()) - 1);
}

void HashIndex::RemoveAt(int position) {
    _links.erase(_links.begin() + position);
    Relink();
}

void HashIndex::Clear() {
    _buckets.clear();
    _links.clear();
}

void HashIndex::Relink() {
    _buckets.assign(std::bit_ceil(_links.size() + 1), None);
    for (size_t position = 0; position < _links.size(); ++position) {
        _links[position].next = std::exchange(_buckets[BucketOf(_links[position].hash)], static_cast<int>(position));
    }
}

void ThrowKeyError(const char* problem, const std::string& key) {
    throw Error("The key '{}' {} the map", key, problem);
}

} // namespace engine
