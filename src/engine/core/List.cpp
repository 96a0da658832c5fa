#include "engine/core/List.h"

#include "engine/core/Error.h"

#include <numeric>

namespace engine {

void ThrowOutOfRange(std::ptrdiff_t index, size_t count) {
    throw Error("Index {} is outside a list of {}", index, count);
}

void ThrowChangedUnderLoop() {
    throw Error("A list has grown or shrunk under a loop, which should walk a copy");
}

std::vector<Swap> SwapsToSort(int count, const std::function<bool(int a, int b)>& isLess) {
    List<int> order; // Its checks catch an order that changes while it is asked for.
    order.Resize(count);
    std::iota(order.begin(), order.end(), 0);
    std::stable_sort(order.begin(), order.end(), [&](int a, int b) { return isLess(a, b); });

    std::vector<Swap> swaps;
    for (int position = 0; position < count; ++position) {
        int& from = order[position];
        while (from < position) { // An earlier swap has moved that item on.
            from = order[from];
        }
        if (from != position) {
            swaps.push_back({position, from});
        }
    }
    return swaps;
}

} // namespace engine
