/*
 * Answers the questions about the park that the single perk rules share: which managers are hired,
 * who looks after the built rides, and how many special clients are about. Rarities are compared
 * through PerkEffects, so a held perk that forces a rarity changes the counts here too. Nothing is
 * cached: each call walks the managers, rides or visitors again.
 */
#include "game/features/managers_event/perks/GalvoraPerkController.h"

#include "game/features/managers/GeneratorManagerStaticModel.h"
#include "game/features/managers/IGeneratorManagersSystem.h"
#include "game/features/managers_event/perks/GalvarPerkContextData.h"
#include "game/features/managers_event/perks/IPerksSystem.h"
#include "game/features/managers_event/perks/PerkEffects.h"
#include "game/park/generators/controllers/GeneratorControllerBase.h"
#include "game/park/generators/manager/GeneratorManagerSubController.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/visitors/people/IPeopleController.h"
#include "game/park/visitors/people/PeopleModel.h"
#include "game/park/visitors/people/PeopleSystem.h"

namespace game {

DESCRIBE(GalvoraPerkController) {
    INJECT(_managersSystem, _marketSystem, _peopleSystem, _perksSystem);
}

bool GalvoraPerkController::CountsAsItsRarity(const std::string& managerRarity) const {
    // Only the manager's side is subject to forcing; the perk's own rarity is taken from its
    // static model unchanged.
    return PerkEffects::CurrentRarity(*_perksSystem, managerRarity) == Rarity();
}

bool GalvoraPerkController::HasManagerOfItsRarity(const IPerkContextData& context) const {
    // The manager is checked first because a context without one may report None, which would
    // match a perk whose rarity is None.
    return context.Manager() && CountsAsItsRarity(context.Rarity());
}

List<std::string> GalvoraPerkController::HiredRarities() const {
    const auto hired =
        _managersSystem->Managers().Where([](const auto& manager) { return manager->Model()->IsUnlocked(); });
    // These are the rarities before any forcing, so a caller that wants the effective ones must
    // pass each through CountsAsItsRarity.
    return hired.Select([](const auto& manager) { return manager->Model()->StaticModel()->Rarity(); });
}

int GalvoraPerkController::CountHiredOfItsRarity() const {
    // With three hired managers of different rarities and a perk that forces the rarity of this
    // one, the count is 3 instead of 1.
    return HiredRarities().CountIf([this](const std::string& rarity) { return CountsAsItsRarity(rarity); });
}

int GalvoraPerkController::CountSpecialClients() const {
    return _peopleSystem->ActivePeople().CountIf(
        [](const auto& visitor) { return visitor->GetModel()->IsManagerEventSpecialClient(); });
}

List<Ref<IGeneratorManagerController>> GalvoraPerkController::ManagersOfBuiltRides() const {
    List<Ref<IGeneratorManagerController>> managers;
    for (const Ref<GeneratorModelBase>& ride : _marketSystem->GetShopsBuilt()) {
        if (ride->IsAttractionRide() && !ride->IsGeneratorPremium()) {
            const Ref<GeneratorControllerBase> controller = _marketSystem->FindController(ride->id);
            // A ride whose controller is not found counts as unmanaged, as does one whose manager
            // is still locked.
            const bool isManaged = controller && controller->Manager() && controller->Manager()->HasManagerUnlocked();
            // The null entry keeps a place for the unmanaged ride. Callers count these entries or
            // fail on them, so they must not be filtered out, and each caller has to check for
            // null.
            managers.Add(isManaged ? controller->Manager()->ManagerController() : nullptr);
        }
    }
    return managers;
}

} // namespace game
