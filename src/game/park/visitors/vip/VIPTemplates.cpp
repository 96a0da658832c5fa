/*
 * Finds the tuning record for an island and draws from it a visit's tier and its worth in seconds
 * of production.
 */
#include "game/park/visitors/vip/VIPTemplates.h"

#include "game/park/model/IslandModel.h"
#include "game/park/tables/MarketGameStaticModel.h"

namespace game::VIPTemplates {

MoneyVanStaticModel& Find(const MarketGameStaticModel& staticModel, const IslandModel& island) {
    // For evolution 2 on an island "a" the keys tried are VIP_2_a, VIP_1_a, VIP_0_a and last VIP.
    for (int evolution = island.evolution; evolution >= 0; --evolution) {
        if (const auto* record = staticModel.MoneyVans().Find("VIP_" + std::to_string(evolution) + "_" + island.id)) {
            return **record;
        }
    }
    return *staticModel.MoneyVans().At("VIP");
}

int SelectRandomRewardTier(const MoneyVanStaticModel& vipTemplate) {
    const auto draw = static_cast<float>(Random::Range(0, 100));
    float sum = 0;
    // The first running sum above the draw wins: with 70, 20 and 10, a draw of 75 passes 70 and
    // stops at 90, tier 1.
    const int tier =
        vipTemplate.probabilities.FindIndex([&](float probability) { return draw < (sum += probability); });
    // When the sums never exceed the draw, the last tier is taken.
    return tier >= 0 ? tier : vipTemplate.probabilities.Count() - 1;
}

float SelectRandomMoneyMultiplier(const MoneyVanStaticModel& vipTemplate, int tier) {
    return Random::Range(vipTemplate.minAmount[tier], vipTemplate.maxAmount[tier]);
}

} // namespace game::VIPTemplates
