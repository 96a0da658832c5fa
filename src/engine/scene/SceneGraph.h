#pragma once

#include "engine/core/Engine.h"
#include "engine/scene/Scene.h"

namespace engine {

/// The machinery behind nodes, components and scenes: who is running, who is called each frame, and who is to die.
class SceneGraph : public EngineService {
public:
    enum FrameCallback : uint8_t { FixedStep = 1, Update = 2, LateUpdate = 4 };

    static SceneGraph& Get() { return PerRun<SceneGraph>(); }

    SceneGraph();

    /// Brings a subtree's activity in line with its flags and its parent, and tells the components.
    void Refresh(Node& node);
    void Refresh(Component& component);

    static void NotifyParentChanged(Node& node);
    static void NotifyChildrenChanged(Node& node);
    void NotifyPause(bool isPaused);
    void NotifyFocus(bool hasFocus);
    void NotifyQuit();

    void DestroyLater(Object& nodeOrComponent) { _toDestroy.Add(nodeOrComponent); }
    void DestroyNow(Node& node);
    void Unload(Scene& scene);

    /// Makes a node that has no parent and no scene a root.
    static void AddRoot(Scene& scene, Node& node);

    void OnPhase(FramePhase phase) override;
    void OnShutdown() override;

    Ref<Scene> kept;
    List<Ref<Scene>> loaded;
    Weak<Scene> active;
    Event<Scene&> sceneLoaded;
    Event<Scene&> sceneUnloaded;
    bool hasFocus = true;

private:
    struct CallList {
        FrameCallback flag;
        void (Component::*callback)();
        List<Weak<Component>> components;
    };

    static void UpdateActivity(Node& node, List<Weak<Component>>& affected);
    static void SayFarewell(Node& node);
    static void SayFarewell(Component& component);
    static void RetireSubtree(Node& node);
    static List<Ref<Component>> CreatedComponents();
    void Enlist(Component& component);
    void StartWaitingComponents();
    void CallAll(CallList& list);
    void TickContainers();
    void DestroyDoomed();

    List<Weak<Component>> _toStart;
    std::array<CallList, 3> _callLists;
    List<Weak<Object>> _toDestroy;
};

} // namespace engine
