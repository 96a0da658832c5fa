/*
 * Bundles the visitor, the manager and the ride that a perk is asked about, and reads the rarity
 * from the manager's static model.
 */
#include "game/features/managers_event/perks/GalvarPerkContextData.h"

#include "game/features/managers/GeneratorManagerStaticModel.h"
#include "game/features/managers/IGeneratorManagersSystem.h"
#include "game/features/managers_event/perks/PerkStaticModel.h"
#include "game/park/generators/controllers/GeneratorControllerBase.h"
#include "game/park/visitors/people/IPeopleController.h"

namespace game {

GalvarPerkContextData::GalvarPerkContextData(Ref<IPeopleController> people, Ref<IGeneratorManagerController> manager,
                                             Ref<GeneratorControllerBase> generator)
    : _people(std::move(people)), _manager(std::move(manager)), _generator(std::move(generator)) {}

// Without a manager this is None, a rarity that PerkEffects::CurrentRarity leaves as it is even
// while a perk forces another.
std::string GalvarPerkContextData::Rarity() const {
    return _manager ? _manager->Model()->StaticModel()->Rarity() : IPerkStaticModel::None;
}

// The same for each ride, so a perk that compares affinities matches here only if its own is None.
std::string GalvarPerkContextData::Affinity() const {
    return IPerkStaticModel::None;
}

} // namespace game
