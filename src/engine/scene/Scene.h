#pragma once

#include "engine/core/Container.h"
#include "engine/scene/Component.h"

namespace engine {

/// A loaded file of content/scenes: `<Scene name="Market - Game" index="1">` with its nodes inside.
class Scene final : public Object {
public:
    Scene(std::string name, int index);

    const std::string& Name() const { return _name; }

    /// Its place among the app's scenes, or -1.
    int Index() const { return _index; }
    const List<Ref<Node>>& Roots() const { return _roots; }

    /// Its own container when it has a `SceneContext`, and otherwise the app's.
    Container& GetContainer() const;

private:
    friend class Node;
    friend class SceneGraph;
    friend class Scenes;

    std::string _name;
    int _index;
    List<Ref<Node>> _roots;
    Ref<Container> _container;
};

/// A component that adds bindings, usually of the scene objects and settings that its fields point at.
class SceneInstaller : public Component {
public:
    virtual void InstallBindings(Container& container) = 0;
};

/// Gives its scene a container. The installers on and below its node run in the order of the hierarchy; then every
/// component of the scene is injected, and only then is anything activated.
class SceneContext : public Component {
public:
    static void Describe(Type<SceneContext>& type);

    Container& GetContainer() const { return *_container; }

private:
    friend class Scenes;

    bool isAppContext = false; ///< Install into the app's container, for every later scene to see.
    Ref<Container> _container;
};

enum class LoadMode { Single, Additive };

/// A load or unload that is under way. It is done in the frame after it was asked for, unless it is held back.
class SceneOperation final : public Object {
public:
    float progress = 0; ///< Stays at 0.9 while activation is not allowed.
    bool isDone = false;
    bool allowsActivation = true;
    Event<> completed;
};

/// The loaded scenes.
class Scenes {
public:
    /// A single load first unloads all other scenes and becomes the active one. Throws for an unknown scene.
    static Ref<Scene> Load(const std::string& name, LoadMode mode = LoadMode::Single);
    static Ref<SceneOperation> LoadLater(const std::string& name, LoadMode mode = LoadMode::Single);
    static void Unload(Scene& scene);
    static Ref<SceneOperation> UnloadLater(Scene& scene);
    static std::string NameAt(int index);

    static Ref<Scene> FindLoaded(const std::string& name);

    /// The scene that new root nodes go to.
    static Scene& Active();
    static void SetActive(Scene& scene);

    /// Moves a node to the root of a scene that is never unloaded.
    static void KeepAcrossLoads(Node& node);

    /// The roots of all scenes, the kept ones first.
    static List<Ref<Node>> AllRoots();

    /// The first node with this name, or whose path ends in this path.
    static Ref<Node> FindNode(std::string_view nameOrPath, Inactive inactive = Inactive::Skip);
    static List<Ref<Node>> FindNodesWithTag(std::string_view tag);

    template <class T>
    static List<Ref<T>> FindComponents(Inactive inactive = Inactive::Skip) {
        List<Ref<T>> found;
        for (const Ref<Node>& root : AllRoots()) {
            if (inactive == Inactive::Include || root->IsActiveSelf()) {
                found.AddRange(root->GetComponentsInChildren<T>(inactive));
            }
        }
        return found;
    }
    template <class T>
    static Ref<T> FindComponent(Inactive inactive = Inactive::Skip) {
        const List<Ref<T>> found = FindComponents<T>(inactive);
        return found.IsEmpty() ? nullptr : found.First();
    }

    // Whoever runs the frames tells the components of these.
    static void NotifyPause(bool isPaused);
    static void NotifyFocus(bool hasFocus);
    static void NotifyQuit();
    static bool HasFocus();

private:
    static void Start(Scene& scene);
};

} // namespace engine
