#pragma once

#include "game/features/managers_event/perks/PerkBaseController.h"

namespace game {

class IGeneratorManagerController;
class IGeneratorManagersSystem;
class IPerkContextData;
class IPerksSystem;
class MarketSystem;
class PeopleSystem;

/// A perk that can look at the park. "Its rarity" is the one that the perk refers to, and a manager has it also when
/// another perk forces it on them.
class GalvoraPerkController : public PerkBaseController {
public:
    static void Describe(Type<GalvoraPerkController>& type);

    using PerkBaseController::PerkBaseController;

protected:
    float Value() const { return Model()->CurrentValue(); }
    float ValueTimes(int count) const { return Value() * static_cast<float>(count); }
    float ValueIf(bool holds) const { return holds ? Value() : 0; }
    std::string Rarity() const { return Model()->StaticModel()->Rarity(); }

    bool CountsAsItsRarity(const std::string& managerRarity) const;
    bool HasManagerOfItsRarity(const IPerkContextData& context) const;

    /// The own rarity of each hired manager.
    List<std::string> HiredRarities() const;
    int CountHiredOfItsRarity() const;
    int CountSpecialClients() const;
    /// For each built ride of the island but the premium ones, its hired manager or nothing.
    List<Ref<IGeneratorManagerController>> ManagersOfBuiltRides() const;

private:
    Inject<IGeneratorManagersSystem> _managersSystem;
    Inject<MarketSystem> _marketSystem;
    Inject<PeopleSystem> _peopleSystem;
    Inject<IPerksSystem> _perksSystem;
};

} // namespace game
