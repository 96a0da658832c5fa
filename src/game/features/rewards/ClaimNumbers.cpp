/*
 * Numbers the claims of each kind by a saved statistic, which moves on only when a claim was paid.
 */
#include "game/features/rewards/ClaimNumbers.h"

#include "game/park/market/MarketSystem.h"

namespace game {
namespace {

/// A statistic of the park.
std::string CountOf(const std::string& kind) {
    return "CLAIMS_" + kind;
}

} // namespace

DESCRIBE(ClaimNumbers) {
    INJECT(_marketSystem);
}

std::string ClaimNumbers::Begin(const std::string& kind) {
    if (_kindsUnderWay.Contains(kind)) {
        return {};
    }
    _kindsUnderWay.Add(kind);
    return fmt::format("{}_{}", kind, ToInt(_marketSystem->GetStatistic(CountOf(kind))));
}

void ClaimNumbers::End(const std::string& claim, bool isPaid) {
    // Cut at the last underscore, as a kind may contain some: "DAILY_GIFT_3" gives "DAILY_GIFT".
    const std::string kind = claim.substr(0, claim.rfind('_'));
    // A repeated answer finds the kind already removed and is not counted twice.
    if (_kindsUnderWay.Remove(kind) && isPaid) {
        _marketSystem->AddToStatistic(CountOf(kind), 1, /*ignoreEvent=*/true);
    }
}

} // namespace game
