/*
 * Keeps the loaded scenes and drives the life of their components. `Refresh` brings a subtree's
 * activity flags up to date and turns the changes into create, enable and disable callbacks;
 * running components are enlisted for the frame phases, which `OnPhase` serves. Destruction goes
 * the other way: disable, say farewell, take out of the lists, retire. Callbacks may change the
 * graph at any moment, so the loops work on copies, weak references or indexes, and flags are
 * switched before the call they guard.
 */
#include "engine/scene/SceneGraph.h"

#include "engine/core/Log.h"

namespace engine {

namespace {

/// A component's callback is a boundary: its failure is a fault that names it, and the others are still called.
template <class Callback, class... Args>
void Call(Component& component, Callback callback, Args... args) {
    try {
        (component.*callback)(args...);
    } catch (const std::exception& error) {
        Faults::Report(ClassName(typeid(component)), error);
    }
}

} // namespace

// `OnPhase` picks these lists by position, 0 for the fixed step, 1 for update and 2 for late
// update, so the order here must match it.
SceneGraph::SceneGraph()
    : kept(New<Scene>("Kept", -1)),
      _callLists{{{FixedStep, &Component::OnFixedStep},
                  {Update, &Component::OnUpdate},
                  {LateUpdate, &Component::OnLateUpdate}}} {}

void SceneGraph::Refresh(Node& node) {
    // All flags change before any callback runs, so that a callback sees the whole subtree in its new state.
    List<Weak<Component>> affected;
    // The components are collected weakly, because the callback of one may destroy another that is
    // still waiting for its turn.
    UpdateActivity(node, affected);
    for (const Weak<Component>& component : affected) {
        if (component) {
            Refresh(*component);
        }
    }
}

void SceneGraph::UpdateActivity(Node& node, List<Weak<Component>>& affected) {
    // A node without a parent is active only if it belongs to a scene. That is why nodes under
    // construction run no callbacks until they are added as roots and refreshed.
    const bool isParentActive = node._parent ? node._parent->_isActiveInHierarchy : static_cast<bool>(node._scene);
    const bool isActive = isParentActive && node._isActiveSelf && !node._isBeingDestroyed;
    // When the node's flag does not change, the state its children inherit does not either, so the
    // whole subtree can be passed over.
    if (std::exchange(node._isActiveInHierarchy, isActive) == isActive) {
        return;
    }
    affected.AddRange(node._components);
    for (const Ref<Node>& child : node._children) {
        UpdateActivity(*child, affected);
    }
}

void SceneGraph::Refresh(Component& component) {
    // Asked anew at each step, because `OnCreate` may deactivate or destroy the node. A disabled
    // component is still created on an active node, and only once.
    const auto isNodeActive = [&] { return component._node && component._node->_isActiveInHierarchy; };
    if (isNodeActive() && !std::exchange(component._isCreated, true)) {
        Call(component, &Component::OnCreate);
    }
    // Routines end when the node becomes inactive; disabling just the component does not stop them
    // here.
    if (!isNodeActive() && std::exchange(component._hasRoutines, false)) {
        StopActiveRoutines(component);
    }

    const bool shouldRun = isNodeActive() && component._isEnabled;
    // The flag changes before the callback, so a nested `Refresh` from inside it does not call
    // `OnEnable` or `OnDisable` twice for one change.
    if (std::exchange(component._isRunning, shouldRun) == shouldRun) {
        return;
    }
    if (shouldRun) {
        Enlist(component);
    }
    Call(component, shouldRun ? &Component::OnEnable : &Component::OnDisable);
}

void SceneGraph::Enlist(Component& component) {
    if (!component._isStarted) {
        _toStart.Add(component);
    }
    for (CallList& list : _callLists) {
        // Skips a list whose callback the component does not use or in which it already stands.
        // With fixed step unused and update listed, only the late update list gets it.
        if (!((component._unusedCallbacks | component._listedCallbacks) & list.flag)) {
            component._listedCallbacks |= list.flag;
            list.components.Add(component);
        }
    }
}

// The counts are read again at each step, since a callback may add or remove components and
// children.
void SceneGraph::NotifyParentChanged(Node& node) {
    for (int index = 0; index < node._components.Count(); ++index) {
        Call(*node._components[index], &Component::OnParentChanged);
    }
    for (int index = 0; index < node._children.Count(); ++index) {
        NotifyParentChanged(*node._children[index]);
    }
}

void SceneGraph::NotifyChildrenChanged(Node& node) {
    for (int index = 0; index < node._components.Count(); ++index) {
        Call(*node._components[index], &Component::OnChildrenChanged);
    }
}

// Gives a list of its own that callbacks cannot disturb. Components on inactive nodes are left
// out, because the search skips those by default.
List<Ref<Component>> SceneGraph::CreatedComponents() {
    return Scenes::FindComponents<Component>().Where([](const Ref<Component>& each) { return each->_isCreated; });
}

void SceneGraph::NotifyPause(bool isPaused) {
    for (const Ref<Component>& component : CreatedComponents()) {
        if (component) {
            Call(*component, &Component::OnAppPause, isPaused);
        }
    }
}

void SceneGraph::NotifyFocus(bool isFocused) {
    // Set before the callbacks, so that one asking `Scenes::HasFocus` gets the new state.
    hasFocus = isFocused;
    for (const Ref<Component>& component : CreatedComponents()) {
        if (component) {
            Call(*component, &Component::OnAppFocus, isFocused);
        }
    }
}

void SceneGraph::NotifyQuit() {
    for (const Ref<Component>& component : CreatedComponents()) {
        if (component) {
            Call(*component, &Component::OnAppQuit);
        }
    }
}

// Only links the two. Activating the node takes a `Refresh` afterwards, as in `Scenes::Start`.
void SceneGraph::AddRoot(Scene& scene, Node& node) {
    node._scene = scene;
    scene._roots.Add(node);
}

void SceneGraph::DestroyNow(Node& node) {
    // Setting the flag here ends a second call that comes from one of the callbacks below. It also
    // makes the `Refresh` treat the node as inactive, so `OnDisable` comes before `OnDestroy`.
    if (node.IsDestroyed() || std::exchange(node._isBeingDestroyed, true)) {
        return;
    }
    Refresh(node);
    SayFarewell(node);

    if (List<Ref<Node>>* siblings = node.Siblings()) {
        siblings->Remove(&node);
    }
    // Fetched before the node is retired, but told only at the end, when its children no longer
    // include the node.
    const Ref<Node> parent = node._parent;
    RetireSubtree(node);
    if (parent) {
        NotifyChildrenChanged(*parent);
    }
}

/// Everything in the scene is disabled and told before anything is gone, so the farewells can still use each other.
void SceneGraph::Unload(Scene& scene) {
    for (const Ref<Node>& root : List(scene._roots)) {
        if (root) {
            root->_isBeingDestroyed = true;
            Refresh(*root);
        }
    }
    for (const Ref<Node>& root : List(scene._roots)) {
        if (root) {
            SayFarewell(*root);
        }
    }
    // The container outlives the farewells, so `OnDestroy` can still use what it provides, and
    // goes before the nodes are retired.
    if (scene._container) {
        scene._container->Dispose();
        Retire(*scene._container);
    }
    for (const Ref<Node>& root : std::exchange(scene._roots, {})) {
        RetireSubtree(*root);
    }
    // Listeners of the event no longer find the scene among the loaded ones, but the object itself
    // is retired only after them.
    loaded.Remove(&scene);
    Guarded("Unloading a scene", [&] { sceneUnloaded.Invoke(scene); });
    Retire(scene);
}

void SceneGraph::SayFarewell(Node& node) {
    for (const Ref<Component>& component : List(node._components)) {
        if (component) {
            SayFarewell(*component);
        }
    }
    for (const Ref<Node>& child : List(node._children)) {
        // A child that an earlier farewell moved to another parent is spared.
        if (child && child->_parent == &node) {
            SayFarewell(*child);
        }
    }
}

void SceneGraph::SayFarewell(Component& component) {
    // `OnDestroy` goes once to a component that had its `OnCreate`; one that was never active is
    // retired without it.
    if (std::exchange(component._isCreated, false)) {
        Call(component, &Component::OnDestroy);
    }
}

void SceneGraph::RetireSubtree(Node& node) {
    // Emptying the list first means that no node holds children that are already retired.
    for (const Ref<Node>& child : std::exchange(node._children, {})) {
        RetireSubtree(*child);
    }
    for (const Ref<Component>& component : std::exchange(node._components, {})) {
        Retire(*component);
    }
    Retire(node);
}

void SceneGraph::OnPhase(FramePhase phase) {
    switch (phase) {
    case FramePhase::Start:
        StartWaitingComponents();
        break;
    case FramePhase::FixedStep:
        CallAll(_callLists[0]);
        break;
    case FramePhase::Update:
        // Scene containers tick first, so components see their result in the same frame.
        TickContainers();
        CallAll(_callLists[1]);
        break;
    case FramePhase::LateUpdate:
        CallAll(_callLists[2]);
        break;
    case FramePhase::Cleanup:
        DestroyDoomed();
        break;
    default:
        break;
    }
}

void SceneGraph::StartWaitingComponents() {
    // The count is read each time, so what an `OnStart` enables is started in this same pass. A
    // component that is not running is dropped and comes back through `Enlist` when it is enabled.
    for (int index = 0; index < _toStart.Count(); ++index) {
        Component* component = _toStart[index].Get();
        if (component && component->_isRunning && !std::exchange(component->_isStarted, true)) {
            Call(*component, &Component::OnStart);
        }
    }
    _toStart.Clear();
}

void SceneGraph::CallAll(CallList& list) {
    StartWaitingComponents();
    // The count is fixed before the loop: with five components listed, a sixth that a callback
    // adds waits for the next pass, which starts it first.
    for (int index = 0, count = list.components.Count(); index < count; ++index) {
        Component* component = list.components[index].Get();
        if (component && component->_isRunning && component->_isStarted) {
            Call(*component, list.callback);
        }
    }
    // Removal waits until after the loop so that indexes do not shift under it. Clearing the flag
    // lets `Enlist` add the component again later.
    list.components.RemoveAll([&](const Weak<Component>& component) {
        if (component && (!component->_isRunning || component->_unusedCallbacks & list.flag)) {
            component->_listedCallbacks &= ~list.flag;
            return true;
        }
        return !component;
    });
}

void SceneGraph::TickContainers() {
    for (int index = 0; index < loaded.Count(); ++index) {
        if (const Ref<Container> container = loaded[index]->_container) {
            container->Tick();
        }
    }
}

void SceneGraph::DestroyDoomed() {
    // Things doomed by a callback in this loop are appended and still destroyed in the same
    // cleanup.
    for (int index = 0; index < _toDestroy.Count(); ++index) {
        if (const Ref<Node> node = _toDestroy[index].As<Node>()) {
            DestroyNow(*node);
        } else if (const Ref<Component> component = _toDestroy[index].As<Component>()) {
            component->SetComponentEnabled(false);
            SayFarewell(*component);
            // Tested again, because the callbacks just run may have destroyed the component
            // already.
            if (component) {
                component->GetNode()._components.Remove(component);
                Retire(*component);
            }
        }
    }
    _toDestroy.Clear();
}

void SceneGraph::OnShutdown() {
    // The kept scene goes last, so farewells in the others can still reach its nodes.
    while (!loaded.IsEmpty()) {
        Unload(*loaded.Last());
    }
    Unload(*kept);
}

} // namespace engine
