#pragma once

#include "engine/navigation/PlacementJob.h"
#include "game/park/visitors/walking/UnitWalkSegment.h"

namespace game {

class UnitWalkController;

/// Moves everything that walks or drives. Each unit has a slot with the segment that it is on; once a frame
/// `ProcessEvents` takes those that have finished theirs on to the next, and `StartJob` places them all.
class UnitWalkSystem : public virtual Object {
public:
    /// From this many units on, a new one takes the slot of one that has been destroyed.
    static constexpr int MAX_SIMULATENOUS_PEOPLE = 2500;

    void Initialize(double startTime) { _currentTime = startTime; }
    void Finish();

    /// The walk clock, in seconds. In a park that is open for days, single precision would lose its frames.
    double CurrentTime() const { return _currentTime; }

    // The frame.

    /// Whether the last job is complete. The engine completes it as it is started, so nobody ever has to wait.
    bool EndJob(bool forceEnd = false) const { return true; }
    void ProcessEvents();
    void StartJob(float deltaTime);

    // The units.

    /// Answers the handle of the slot that moves this node.
    int AddNewUnit(Node& visual);
    const UnitWalkSegment& GetSegment(int handle) const { return _segments[handle]; }
    void SetSegment(int handle, const UnitWalkSegment& segment) { _segments[handle] = segment; }

    void AddUnitActive(UnitWalkController& unit);

    /// The unit hears of nothing more, and leaves the list at the end of the next event pass.
    void RemoveUnitActive(UnitWalkController& unit);

    /// Forgets the walking units, which come to rest at the end of their segments.
    void ResetActiveUnits();

    /// Stops the walking units where they are.
    void Reset();

private:
    enum class Activity : uint8_t { Idle, Walking, Stopped };

    struct ActiveUnit {
        int handle = 0;
        Weak<UnitWalkController> controller;
    };

    void DropStoppedUnits();

    // By handle.
    List<UnitWalkSegment> _segments;
    List<Activity> _activities;
    PlacementJob _transforms;

    List<ActiveUnit> _activeUnits;
    double _currentTime = 0;
};

} // namespace game
