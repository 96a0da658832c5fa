#pragma once

#include "game/pending/PendingRecord.h"

namespace game {

/// The rule by which a perk works.
enum class ePerkControllerType { DEFAULT = 0, MANAGER_SUM_POINTS = 1, VISITORS_BATH_POINTS = 4 };

/// One perk of the managers event.
class IPerkController : public virtual Object {
public:
    virtual ePerkControllerType ControllerType() const = 0;
    virtual float CurrentValue() const = 0;
};

class PerksSystemPersistentData : public PendingRecord {};

/// The perks that managers bring to events.
class IPerksSystem : public virtual Object {
public:
    virtual void Initialize() = 0;
    virtual void Tick(float deltaTime) = 0;
    virtual void Dispose() = 0;
    virtual void ResetPerks() = 0;
    virtual List<Ref<IPerkController>> ActivePerks() const = 0;

    /// The rarity that the first active perk with that kind of controller names.
    virtual std::optional<std::string> FindRarityOfActivePerk(const std::string& controllerType) const = 0;

    virtual Ref<PerksSystemPersistentData> GeneratePersistentData() = 0;
    virtual void LoadPersistentData(const Ref<PerksSystemPersistentData>& record) = 0;
};

/// Binds the perks.
struct PerksModuleInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
