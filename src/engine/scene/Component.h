#pragma once

#include "engine/core/Routine.h"
#include "engine/scene/Node.h"

namespace engine {

/// A behaviour on a node. Its node owns it: once that is destroyed, every reference to it tests false.
///
/// Its life: fields set, `OnInject`, then when its node is first active `OnCreate` and `OnEnable`, and `OnStart` before
/// its first update. What a callback throws is a fault, and the frame goes on.
class Component : public virtual Object {
public:
    static void Describe(Type<Component>& type);

    Node& GetNode() const { return *_node; }

    bool IsComponentEnabled() const { return _isEnabled; }
    void SetComponentEnabled(bool isEnabled);

    /// Enabled, on a node that is active in the hierarchy.
    bool IsActiveAndEnabled() const { return _isRunning; }

    template <class T>
    Ref<T> GetComponent() const {
        return GetNode().GetComponent<T>();
    }

    /// Starts a routine that stops when the node is deactivated; on an inactive node nothing starts.
    RoutineHandle StartRoutine(RoutineFrame routine);

    /// Starts a routine that runs whether the node is active or not, until this component is destroyed.
    RoutineHandle StartLastingRoutine(RoutineFrame routine);
    void StopAllRoutines();

protected:
    virtual void OnCreate() {}
    virtual void OnEnable() {}
    virtual void OnStart() {}
    virtual void OnDisable() {}

    /// Only for a component that was created.
    virtual void OnDestroy() {}

    virtual void OnAppPause(bool isPaused) {}
    virtual void OnAppFocus(bool hasFocus) {}
    virtual void OnAppQuit() {}

    /// The node, or one above it, has another parent.
    virtual void OnParentChanged() {}

    /// A child of the node was added, removed, moved among its siblings, activated or deactivated.
    virtual void OnChildrenChanged() {}

private:
    friend class Node;
    friend class SceneGraph;

    // Override these like the others. They are private because their base forms take the component off the frame's
    // lists, which is why a component that does not update costs nothing.
    virtual void OnFixedStep();
    virtual void OnUpdate();
    virtual void OnLateUpdate();

    Weak<Node> _node;
    uint8_t _unusedCallbacks = 0;
    uint8_t _listedCallbacks = 0;
    bool _isEnabled = true;
    bool _isCreated = false;
    bool _isRunning = false;
    bool _isStarted = false;
    bool _hasRoutines = false;
};

/// Destroys one component at the end of the frame.
void Destroy(Component& component);

} // namespace engine
