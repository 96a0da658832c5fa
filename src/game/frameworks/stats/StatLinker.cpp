/*
 * Adds a linker's Value() to one value type of a stat, or subtracts it again. The two cancel out
 * only if Value() is the same at both calls.
 */
#include "game/frameworks/stats/StatLinker.h"

#include "game/frameworks/stats/Stat.h"

namespace game::frameworks {

void RatioBasedLinker::ApplyTo(frameworks::Stat& target) {
    target.InternalSetValue(valueType, target.GetValue(valueType) + Value());
}

void RatioBasedLinker::UnApplyFrom(frameworks::Stat& target) {
    target.InternalSetValue(valueType, target.GetValue(valueType) - Value());
}

} // namespace game::frameworks
