/*
 * Wraps the perk records of the injected market tables for readers that know just the interface.
 */
#include "game/features/managers_event/perks/PerksRepository.h"

#include "game/features/managers_event/perks/PerkGameStaticModel.h"
#include "game/features/managers_event/perks/PerkStaticModel.h"
#include "game/park/tables/MarketGameStaticModel.h"

namespace game {

DESCRIBE(PerksRepository) {
    INJECT(_staticModel);
}

List<Ref<IPerkStaticModel>> PerksRepository::GetPerksStaticModels() const {
    // Each call makes new wrappers around the same records, so compare perks by id and not by
    // reference.
    return _staticModel->perks.Values().Select(
        [](const Ref<PerkGameStaticModel>& record) { return Ref<IPerkStaticModel>(New<PerkStaticModel>(record)); });
}

} // namespace game
