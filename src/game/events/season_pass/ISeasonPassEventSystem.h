/*
 * Declares what the season passes offer to other code: set-up, ticking, catching up on offline
 * time, and saving. The record that `GeneratePersistentData` makes is of the type that
 * `LoadPersistentData` takes back.
 */
#pragma once

#include "game/pending/PendingRecord.h"

namespace game::events {

class SeasonPassSystemPersistentData : public PendingRecord {};

/// The season passes.
class ISeasonPassEventSystem : public virtual Object {
public:
    virtual void Initialize() = 0;
    virtual void Tick(float deltaTime) = 0;
    virtual void SimulateOffline() = 0;
    virtual bool IsAnySeasonPassEventActive() const = 0;
    virtual Ref<SeasonPassSystemPersistentData> GeneratePersistentData() = 0;
    virtual void LoadPersistentData(const Ref<SeasonPassSystemPersistentData>& record) = 0;
};

struct SeasonPassModuleInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game::events
