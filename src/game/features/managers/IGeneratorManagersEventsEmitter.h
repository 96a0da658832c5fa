#pragma once

#include "game/features/managers/IGeneratorManagersSystem.h"

namespace game {

/// Tells the rides, the statistics and the menus what has happened to a manager.
class IGeneratorManagersEventsEmitter : public virtual Object {
public:
    virtual void OnGeneratorManagerFragmentsAdded(IGeneratorManagerController& manager, int amount) = 0;
    virtual void OnGeneratorManagerFragmentsRemoved(IGeneratorManagerController& manager, int amount) = 0;
    virtual void OnGeneratorManagerUnlocked(IGeneratorManagerController& manager) = 0;
    virtual void OnGeneratorManagerLevelUp(IGeneratorManagerController& manager) = 0;
    virtual void OnGeneratorManagerReset(IGeneratorManagerController& manager) = 0;
    virtual void OnFeaturedGeneratorsChanged() = 0;
};

} // namespace game
