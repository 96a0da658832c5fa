/*
 * Keeps the registered passes sorted by order.
 */
#include "engine/render/RenderPass.h"

#include <algorithm>

namespace engine {
namespace {

std::vector<RenderPasses::Entry>& Entries() {
    // Local, so that it exists whichever source file registers first during static initialisation.
    static std::vector<RenderPasses::Entry> entries;
    return entries;
}

} // namespace

const std::vector<RenderPasses::Entry>& RenderPasses::All() {
    return Entries();
}

void RenderPasses::Add(Entry entry) {
    // Inserting after equals keeps passes of one order in registration order.
    Entries().insert(std::ranges::upper_bound(Entries(), entry.order, {}, &Entry::order), entry);
}

} // namespace engine
