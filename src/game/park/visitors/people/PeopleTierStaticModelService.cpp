/*
 * Looks up the visitors' tiers in the game's static data, by number or all at once.
 */
#include "game/park/visitors/people/PeopleTierStaticModelService.h"

#include "game/park/tables/MarketGameStaticModel.h"

namespace game {

DESCRIBE(PeopleTierStaticModelService) {
    INJECT(_staticModel);
}

Ref<PeopleTierStaticModel> PeopleTierStaticModelService::GetTier(int tier) const {
    // Tier 3 is looked up under the key "TIER_3".
    return _staticModel->GetPeopleTier("TIER_" + std::to_string(tier));
}

List<Ref<PeopleTierStaticModel>> PeopleTierStaticModelService::GetTiers() const {
    return _staticModel->PeopleTiers().Values();
}

} // namespace game
