/*
 * Looks through the perks held for those of one controller type, and derives from them the rarity
 * that managers count as or a total value. It keeps no state, so a perk gained or lost shows at
 * the next call.
 */
#include "game/features/managers_event/perks/PerkEffects.h"

#include "game/features/managers_event/perks/IPerksSystem.h"
#include "game/features/managers_event/perks/PerkBaseController.h"

namespace game {

namespace {

List<Ref<IPerkController>> HeldOfType(const IPerksSystem& perks, ePerkControllerType type) {
    return perks.ActivePerks().Where(
        [&](const auto& perk) { return perk->Model()->StaticModel()->ControllerType() == type; });
}

} // namespace

std::string PerkEffects::CurrentRarity(const IPerksSystem& perks, const std::string& ownRarity) {
    const auto forcing = HeldOfType(perks, ePerkControllerType::FORCE_ALL_MANAGERS_RARITY);
    // None stays None, so that a missing manager is not turned into one of the forced rarity.
    if (forcing.IsEmpty() || ownRarity == IPerkStaticModel::None) {
        return ownRarity;
    }
    // If several such perks are held, the first in the order of ActivePerks decides, even when its
    // rarity is None.
    const std::string forced = forcing.First()->Model()->StaticModel()->Rarity();
    return forced == IPerkStaticModel::None ? ownRarity : forced;
}

float PerkEffects::TotalValue(const IPerksSystem& perks, ePerkControllerType type) {
    float total = 0;
    for (const Ref<IPerkController>& perk : HeldOfType(perks, type)) {
        // Copies are already counted in CurrentValue: two copies worth 5 each and another perk
        // worth 3 make 13.
        total += perk->Model()->CurrentValue();
    }
    return total;
}

} // namespace game
