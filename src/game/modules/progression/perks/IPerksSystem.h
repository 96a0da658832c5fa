/*
 * Interface to the perks, with a lifecycle, a per-frame step and a pair of methods that produce
 * and take back their saved record.
 */
#pragma once

#include "game/pending/PendingRecord.h"

namespace game::modules {

// Adds no members; it gives the perks' record its own type.
class PerksSystemPersistentData : public PendingRecord {};

/// The perks that managers bring to events.
class IPerksSystem : public virtual Object {
public:
    virtual void Initialize() = 0;
    virtual void Tick(float deltaTime) = 0;
    virtual void Dispose() = 0;
    virtual Ref<PerksSystemPersistentData> GeneratePersistentData() = 0;
    virtual void LoadPersistentData(const Ref<PerksSystemPersistentData>& record) = 0;
};

struct PerksModuleInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game::modules
