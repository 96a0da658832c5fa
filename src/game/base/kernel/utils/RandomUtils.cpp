/*
 * Joins the current UTC timestamp and a random suffix of at least six digits, which separates ids
 * sharing a timestamp.
 */
#include "game/base/kernel/utils/RandomUtils.h"

#include "game/base/kernel/format/DateTimeExtensions.h"

namespace game {

std::string RandomIdGenerator::GenerateNewId() {
    constexpr int SmallestSuffix = 100'000;
    const int suffix = Random::Range(SmallestSuffix, std::numeric_limits<int>::max());
    return fmt::format("ID{}-{}", ToTimestamp(DateTime::UtcNow()), suffix);
}

} // namespace game
