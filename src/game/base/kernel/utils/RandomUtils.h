#pragma once

#include "game/base/kernel/diagnostics/Debug.h"

// Picks by chance.
namespace game {

namespace IEnumerableUtils {

/// Throws for an empty sequence.
template <class Sequence>
auto GetRandomElement(const Sequence& enumerable) {
    const int count = static_cast<int>(std::size(enumerable));
    if (count == 0) {
        throw Error("Cannot get a random element from an empty enumerable.");
    }
    return *std::next(std::begin(enumerable), Random::Range(0, count));
}

} // namespace IEnumerableUtils

namespace RandomUtils {

/// Distinct elements in the order of their picking. A count that is negative or too large gives the source as it is.
template <class T>
List<T> GetRandomElements(List<T> source, int count) {
    if (count < 0 || count > source.Count()) {
        return source;
    }
    List<T> picked;
    while (picked.Count() < count) {
        picked.Add(source.TakeAt(Random::Range(0, source.Count())));
    }
    return picked;
}

} // namespace RandomUtils

namespace WeightedRandom {

/// When no item has any weight, all are as likely. An empty list gives a default value.
template <class T, class Weight>
T GetWeightedRandomItem(const List<T>& items, Weight weightOf) {
    if (items.IsEmpty()) {
        Debug::LogError("Cannot pick a weighted random item from a null or empty list.");
        return T();
    }
    float total = 0;
    for (const T& item : items) {
        total += weightOf(item);
    }
    if (total <= 0) {
        return IEnumerableUtils::GetRandomElement(items);
    }

    const float draw = Random::Range(0.0f, total);
    float sum = 0;
    for (const T& item : items) {
        sum += weightOf(item);
        if (draw < sum) {
            return item;
        }
    }
    return items.Last();
}

} // namespace WeightedRandom

namespace RandomIdGenerator {

/// "ID", the Unix time, "-" and a random number.
std::string GenerateNewId();

} // namespace RandomIdGenerator

/// Hands out one of a fixed set of waits: `co_await _pauses.GetRandom()`.
class RandomWaitForSeconds {
public:
    explicit RandomWaitForSeconds(List<float> durations) : _waitForSecondsArray(std::move(durations)) {}

    Wait GetRandom() const { return Seconds(IEnumerableUtils::GetRandomElement(_waitForSecondsArray)); }

private:
    List<float> _waitForSecondsArray;
};

} // namespace game
