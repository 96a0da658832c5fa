#pragma once

#include "game/Game.h"

namespace game {

class IPerkController;

struct PerkPersistentData {
    static void Describe(Type<PerkPersistentData>& type);

    std::string id;
    int amount = 0;
};

/// What the save keeps of the perks: those that are held, and those that are on offer.
class PerksSystemPersistentData : public virtual Object {
public:
    static void Describe(Type<PerksSystemPersistentData>& type);

    List<PerkPersistentData> perks;
    List<std::string> perksToSelect;
};

/// The boosts that the player collects during a managers event. They stack, and are lost when an event starts or ends.
class IPerksSystem : public virtual Object {
public:
    /// In the table's order.
    virtual List<Ref<IPerkController>> Perks() const = 0;
    /// Those of which a copy is held.
    virtual List<Ref<IPerkController>> ActivePerks() const = 0;

    /// Makes every perk anew, with no copy held. The save is loaded after this.
    virtual void Initialize() = 0;
    virtual void Dispose() = 0;
    virtual void Tick(float deltaTime) = 0;

    /// Empty for an unknown id.
    virtual Ref<IPerkController> Find(const std::string& perkId) const = 0;

    virtual Ref<PerksSystemPersistentData> GeneratePersistentData() const = 0;
    /// Drops the perks that the table no longer has.
    virtual void LoadPersistentData(const Ref<PerksSystemPersistentData>& record) = 0;

    /// What is on offer stays so.
    virtual void ResetPerks() = 0;
};

/// Binds the perks.
struct PerksModuleInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
