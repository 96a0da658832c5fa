#include "engine/core/List.h"

#include "engine/core/Error.h"

namespace engine {

void ThrowOutOfRange(std::ptrdiff_t index, size_t count) {
    throw Error("Index {} is outside a list of {}", index, count);
}

void ThrowChangedUnderLoop() {
    throw Error("A list has grown or shrunk under a loop, which should walk a copy");
}

} // namespace engine
