/*
 * Holds a component's enabled switch, its routines and the default step callbacks, and passes
 * changes on to the scene graph.
 */
#include "engine/scene/Component.h"

#include "engine/core/Log.h"
#include "engine/scene/SceneGraph.h"

namespace engine {

DESCRIBE(Component) {
    type.Property("enabled", &Component::IsComponentEnabled, &Component::SetComponentEnabled);
}

void Component::SetComponentEnabled(bool isEnabled) {
    // Setting the same value does nothing more, and before creation the flag is merely stored.
    if (std::exchange(_isEnabled, isEnabled) != isEnabled && _isCreated) {
        SceneGraph::Get().Refresh(*this);
    }
}

RoutineHandle Component::StartRoutine(RoutineFrame routine) {
    // Unlike a lasting routine, this one needs an active node; otherwise the caller gets an empty
    // handle.
    if (!_node || !_node->IsActiveInHierarchy()) {
        Log::Warning(ClassName(typeid(*this)) + " cannot start a routine while its node is inactive");
        return {};
    }
    _hasRoutines = true;
    return StartActiveRoutine(*this, std::move(routine));
}

RoutineHandle Component::StartLastingRoutine(RoutineFrame routine) {
    return engine::StartRoutine(*this, std::move(routine));
}

void Component::StopAllRoutines() {
    engine::StopAllRoutines(*this);
}

// A class without an override ends up here, and the bit records that. An override that calls the
// base sets it too.
void Component::OnFixedStep() {
    _unusedCallbacks |= SceneGraph::FixedStep;
}

void Component::OnUpdate() {
    _unusedCallbacks |= SceneGraph::Update;
}

void Component::OnLateUpdate() {
    _unusedCallbacks |= SceneGraph::LateUpdate;
}

void Destroy(Component& component) {
    SceneGraph::Get().DestroyLater(component);
}

} // namespace engine
