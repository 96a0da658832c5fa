/*
 * Registers the template's fields and pads an empty list of evolution resources.
 */
#include "game/base/data/characters/CharacterStaticModel.h"

namespace game {

DESCRIBE(CharacterStaticModel) {
    FIELDS(id, name, view, rarity, max_level, evolution_items, evolution_quantity, evolution_resources,
           evolution_amounts, evolution_target, experience_required, exp_curve, hp, hp_curve);
}

List<std::string> CharacterStaticModel::EvolutionResources() const {
    constexpr int BlankEntries = 10;
    // Works on a copy, so the padding does not reach the template.
    List<std::string> resources = evolution_resources;
    if (resources.IsEmpty()) {
        resources.Resize(BlankEntries);
    }
    return resources;
}

} // namespace game
