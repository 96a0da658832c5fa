/*
 * Moves units along their segments by handle, which is the common index of the segments, the
 * activities and the transforms. A unit goes from Idle to Walking when it is made active, to
 * Stopped when it is removed, and back to Idle once it is dropped from the active list.
 * `ProcessEvents` judges by the clock of the last `StartJob`, so a segment is replaced only after
 * a job has placed its unit at the end.
 */
#include "game/park/visitors/walking/UnitWalkSystem.h"

#include "game/park/visitors/walking/UnitWalkController.h"

namespace game {
namespace {

/// Works out where each unit is at one moment of the walk clock.
struct UnitWalkJob {
    void operator()(int handle, Placement& placement) const {
        const UnitWalkSegment& segment = segments[handle];
        if (!segment.inUse) {
            return;
        }

        placement.position = segment.PositionAt(time);
        if (segment.isCurve && segment.MaxTimeToReachEnd > 0 && time >= segment.StartTime && time <= segment.EndTime) {
            const float progress = segment.ProgressAt(time);
            const Vec3 pivot = segment.curvePivotPoint;
            // This is the direction of travel on the curve: from the start towards the pivot at
            // progress 0, from the pivot towards the end at 1. On straight segments the rotation
            // is left alone.
            placement.rotation =
                LookRotation((segment.End - pivot) * progress + (pivot - segment.Start) * (1 - progress));
        }
    }

    const List<UnitWalkSegment>& segments;
    double time;
};

} // namespace

void UnitWalkSystem::Finish() {
    _activeUnits.Clear();
    for (int handle = 0; handle < _segments.Count(); ++handle) {
        _segments[handle] = {};
        _activities[handle] = Activity::Idle;
    }
}

void UnitWalkSystem::ProcessEvents() {
    // Units that the owners start during the pass are added at the end, and wait for the next one.
    const int count = _activeUnits.Count();
    // The second bound is for callbacks that shorten the list, as a reset does.
    for (int index = 0; index < count && index < _activeUnits.Count(); ++index) {
        const int handle = _activeUnits[index].handle;
        if (_activities[handle] != Activity::Walking || !(_segments[handle].EndTime < _currentTime)) {
            continue;
        }
        if (UnitWalkController* unit = _activeUnits[index].controller.Get()) {
            Guarded("walk", [unit] { unit->OnSegmentCompleted(); });
        } else {
            // The controller is gone, so the entry is marked for the drop below, which frees its
            // slot.
            _activities[handle] = Activity::Stopped;
        }
    }
    DropStoppedUnits();
}

void UnitWalkSystem::DropStoppedUnits() {
    _activeUnits.RemoveAll([this](const ActiveUnit& unit) {
        if (_activities[unit.handle] == Activity::Walking) {
            return false;
        }
        // Idle has to mean that the unit is not in the list, as `AddUnitActive` relies on it.
        _activities[unit.handle] = Activity::Idle;
        return true;
    });
}

void UnitWalkSystem::StartJob(float deltaTime) {
    _currentTime += deltaTime;
    _transforms.Run(UnitWalkJob{_segments, _currentTime});
}

int UnitWalkSystem::AddNewUnit(Node& visual) {
    // Below the limit, slots are only appended. If none can be reused, the lists grow past it.
    if (_transforms.Count() >= MAX_SIMULATENOUS_PEOPLE) {
        for (int handle = 0; handle < _transforms.Count(); ++handle) {
            if (_activities[handle] == Activity::Idle && _transforms.TryReuse(handle, visual)) {
                _segments[handle] = {};
                return handle;
            }
        }
    }

    // The three lists grow together, so the index of the new transform fits the other two.
    _segments.Add({});
    _activities.Add(Activity::Idle);
    return _transforms.Add(visual);
}

void UnitWalkSystem::AddUnitActive(UnitWalkController& unit) {
    const int handle = unit.JobHandle();
    // A stopped unit is still listed until the next drop. Adding it again would make two entries
    // for one walk.
    if (_activities[handle] == Activity::Idle) {
        _activeUnits.Add({handle, unit});
    }
    _activities[handle] = Activity::Walking;
}

void UnitWalkSystem::RemoveUnitActive(UnitWalkController& unit) {
    Activity& activity = _activities[unit.JobHandle()];
    if (activity == Activity::Walking) {
        activity = Activity::Stopped;
    }
}

void UnitWalkSystem::ResetActiveUnits() {
    for (const ActiveUnit& unit : _activeUnits) {
        _activities[unit.handle] = Activity::Idle;
    }
    _activeUnits.Clear();
}

void UnitWalkSystem::Reset() {
    for (const ActiveUnit& unit : _activeUnits) {
        if (unit.controller) {
            // This only marks the unit as stopped, so the list does not change during the loop.
            unit.controller->ForceStopWalk();
        }
    }
    ResetActiveUnits();
}

} // namespace game
