/*
 * Adds or takes back the linker's share without recomputing, so the calling Stat must refresh the
 * layers above afterwards.
 */
#include "game/base/frameworks/stats/StatLinker.h"

#include "game/base/frameworks/stats/Stat.h"

namespace game {

void RatioBasedLinker::ApplyTo(game::Stat& target) {
    target.InternalSetValue(valueType, target.GetValue(valueType) + Value());
}

void RatioBasedLinker::UnApplyFrom(game::Stat& target) {
    target.InternalSetValue(valueType, target.GetValue(valueType) - Value());
}

} // namespace game
