#pragma once

#include "game/base/buildings/Building.h"

namespace game {

class BuildingSystem;
class IMessageBus;

/// A building has appeared in the warehouse.
struct BuildingCreatedEvent {
    Ref<Building> building;
};

/// A building's construction is over.
struct BuildingFinishedEvent {
    Ref<Building> building;
};

/// While enabled, looks at the buildings once a second, finishes those whose time is up, and announces what changed.
class BuildingsEventsDispatcher : public IInitializable, public ITickable {
public:
    static void Describe(Type<BuildingsEventsDispatcher>& type);

    void Initialize() override;
    void Tick() override;
    void Enable();
    void Disable() { _isEnabled = false; }

    float checkCycle = 1; ///< In seconds.

private:
    void Check(Building& building);
    bool TryFinish(const Building& building);
    void RecordStates();

    Inject<IWarehouse<Building>> _buildingsWarehouse;
    Inject<IMessageBus> _messageBus;
    Inject<BuildingSystem> _buildingSystem;
    Map<std::string, bool> _buildingsStateHistory; ///< Whether each was being built at the last check.
    float _timeElapsed = 0;
    bool _isInitialized = false;
    bool _isEnabled = false;
};

/// Binds the dispatcher, which its container then initialises and ticks.
struct DIBuildingsEventsDispatcher {
    static void InstallBindings(Container& container);
};

} // namespace game
