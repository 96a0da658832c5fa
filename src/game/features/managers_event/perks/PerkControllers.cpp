/*
 * Works out what each kind of perk adds to a special client's points. Each class overrides one of
 * the four getters and leaves the others neutral, so a perk acts at one place in the formula. The
 * amounts start from the value of all copies held, which is then scaled by a count or granted on a
 * condition. Some rules look at the visitor and manager in the context, others at the whole park.
 */
#include "game/features/managers_event/perks/PerkControllers.h"

#include "game/features/managers/GeneratorManagerStaticModel.h"
#include "game/features/managers/IGeneratorManagersSystem.h"
#include "game/features/managers_event/perks/GalvarPerkContextData.h"
#include "game/features/managers_event/perks/PerkStaticModel.h"
#include "game/park/visitors/people/IPeopleController.h"
#include "game/park/visitors/people/PeopleModel.h"

namespace game {

REGISTER(ManagerSumPointsPerkController);
REGISTER(ManagerSumPointsPerTierPerkController);
REGISTER(ManagerSumPointsPerLevelPerkController);
REGISTER(GeneratorExitSumPointsPerkController);
REGISTER(ManagerRarityTotalSumPointsPerkController);
REGISTER(AllManagersSumPointsPerkController);
REGISTER(ManagerOnlySumMultPointsPerkController);
REGISTER(ManagerConsecuSumMultPointsPerkController);
REGISTER(ManagersSumMultPerkController);
REGISTER(ManagersUnlockedMultPerkController);
REGISTER(MultWithoutManagerPerkController);
REGISTER(AllVisitorsMultPerkController);
REGISTER(VisitorsMultPerkController);
REGISTER(ExtraPointsVisitorsPerkController);

float ManagerSumPointsPerkController::GetBasePerkPoints(const IPerkContextData& context) const {
    return ValueIf(HasManagerOfItsRarity(context));
}

float ManagerSumPointsPerLevelPerkController::GetBasePerkPoints(const IPerkContextData& context) const {
    // With a value of 2 and three copies held, a manager at level 4 gives 6 x 4 = 24. The level is
    // read only once a manager is known to be there.
    return HasManagerOfItsRarity(context) ? ValueTimes(context.Manager()->Model()->Level()) : 0;
}

float GeneratorExitSumPointsPerkController::GetBasePerkPoints(const IPerkContextData& context) const {
    // A plain comparison that needs no manager; None on both sides matches as well.
    return ValueIf(context.Affinity() == Model()->StaticModel()->Affinity());
}

float ManagerRarityTotalSumPointsPerkController::GetBasePerkPoints(const IPerkContextData& context) const {
    // Without this check, a perk of rarity None would be paid for hired managers whose rarity is
    // None.
    return Rarity() == IPerkStaticModel::None ? 0 : ValueTimes(CountHiredOfItsRarity());
}

float AllManagersSumPointsPerkController::GetBasePerkPoints(const IPerkContextData& context) const {
    const auto isOfItsRarity = [this](const Ref<IGeneratorManagerController>& manager) {
        // An unmanaged ride is a null entry and fails the test, so a single one takes the whole
        // value away.
        return manager && CountsAsItsRarity(manager->Model()->StaticModel()->Rarity());
    };
    return ValueIf(ManagersOfBuiltRides().All(isOfItsRarity));
}

float ManagerOnlySumMultPointsPerkController::GetJoinedMultiplier(const IPerkContextData& context) const {
    // The count is made after forcing: if all managers are forced to this rarity, two hired ones
    // already give 0.
    return ValueIf(CountHiredOfItsRarity() == 1);
}

float ManagerConsecuSumMultPointsPerkController::GetJoinedMultiplier(const IPerkContextData& context) const {
    const ManagersConsecutivesData run = context.People()->GetModel()->managersConsecutivesData;
    // The rarity of the run is subject to forcing as well. A value of 0.5 and a run of 3 give 1.5.
    return CountsAsItsRarity(run.ManagerRarity) ? ValueTimes(run.Counter) : 0;
}

float ManagersSumMultPerkController::GetJoinedMultiplier(const IPerkContextData& context) const {
    return ValueTimes(CountHiredOfItsRarity());
}

float ManagersUnlockedMultPerkController::GetMultiplier(const IPerkContextData& context) const {
    // Compares own rarities directly, so a forced rarity changes nothing here. A value of 0.2 and
    // three matching managers give 1 + 0.6 = 1.6; with none, the 1 leaves the points as they are.
    return 1 + ValueTimes(HiredRarities().CountIf([this](const std::string& own) { return own == Rarity(); }));
}

float MultWithoutManagerPerkController::GetMultiplier(const IPerkContextData& context) const {
    // No 1 is added here: at a value of 1.5, two unmanaged rides give 3.
    return ValueTimes(ManagersOfBuiltRides().CountIf([](const auto& manager) { return !manager; }));
}

float AllVisitorsMultPerkController::GetMultiplier(const IPerkContextData& context) const {
    return 1 + ValueTimes(CountSpecialClients());
}

float VisitorsMultPerkController::GetMultiplier(const IPerkContextData& context) const {
    // With no copy held this is 0 and not the neutral 1, so it is meant for perks that are held.
    return Value();
}

float ExtraPointsVisitorsPerkController::GetExtraPoints(const IPerkContextData& context) const {
    // Any manager will do, whatever their rarity, but without one the special clients count for
    // nothing.
    return context.Manager() ? ValueTimes(CountSpecialClients()) : 0;
}

} // namespace game
