/*
 * Polls the buildings and compares each with its recorded state, to announce new buildings and
 * finished constructions. Initialize records those already present, so that they are not announced
 * as new. Ticks have no effect until both Initialize and Enable have been called.
 */
#include "game/base/data/buildings/BuildingsEventsDispatcher.h"

#include "game/base/buildings/BuildingSystem.h"
#include "game/base/kernel/bus/IMessageBus.h"
#include "game/base/server/ErrorCodes.h"

namespace game {

DESCRIBE(BuildingsEventsDispatcher) {
    INJECT(_buildingsWarehouse, _messageBus, _buildingSystem);
}

void BuildingsEventsDispatcher::Initialize() {
    if (!std::exchange(_isInitialized, true)) {
        _timeElapsed = 0;
        RecordStates();
    }
}

void BuildingsEventsDispatcher::Enable() {
    _timeElapsed = 0;
    _isEnabled = true;
}

void BuildingsEventsDispatcher::Tick() {
    if (!_isEnabled || !_isInitialized) {
        return;
    }
    // The check falls on the tick after the cycle is full: with ticks of 0.5 and a cycle of 1, two
    // ticks add up the time and the third checks.
    if (_timeElapsed < checkCycle) {
        _timeElapsed += Time::DeltaTime();
        return;
    }
    _timeElapsed = 0;
    for (const Ref<Building>& building : _buildingsWarehouse->All()) {
        Check(*building);
    }
    // Has to follow the checks, which need the earlier states.
    RecordStates();
}

void BuildingsEventsDispatcher::Check(Building& building) {
    const bool* wasBuilding = _buildingsStateHistory.Find(building.Id());
    if (!wasBuilding) {
        _messageBus->Notify(BuildingCreatedEvent{building});
        return;
    }
    // Either the construction is still open and can be finished now, or it was open at the last
    // check and has ended since.
    if (building.IsBuilding() ? TryFinish(building) : *wasBuilding) {
        _messageBus->Notify(BuildingFinishedEvent{building});
    }
}

bool BuildingsEventsDispatcher::TryFinish(const Building& building) {
    return _buildingSystem->CalculateBuildRemainingTime(building.Id(), building.Level()) <= 0 &&
           _buildingSystem->FinishBuild(building.Id(), true) == ErrorCodes::BuildingsNone;
}

void BuildingsEventsDispatcher::RecordStates() {
    for (const Ref<Building>& building : _buildingsWarehouse->All()) {
        _buildingsStateHistory.Set(building->Id(), building->IsBuilding());
    }
}

void DIBuildingsEventsDispatcher::InstallBindings(Container& container) {
    container.BindWithInterfaces<BuildingsEventsDispatcher>();
}

} // namespace game
