/*
 * Finds scene files by name or index and loads them into the `SceneGraph`, which holds the state
 * shared by the static methods. `Load` runs in a fixed order: look up the file, unload if asked,
 * build the nodes outside any scene, bind them, add them as roots, and let `Start` inject and
 * activate them. `LoadLater` and `UnloadLater` post the same work to the engine and return an
 * operation to watch or hold back. The searches go through the roots of the kept scene and then
 * the loaded ones.
 */
#include "engine/scene/Scene.h"

#include "engine/core/Log.h"
#include "engine/core/Text.h"
#include "engine/scene/PrefabBuilder.h"
#include "engine/scene/SceneGraph.h"

#include <filesystem>

namespace engine {

namespace {

constexpr float ProgressBeforeActivation = 0.9f;

// `name` falls back to the file's name without its extension, and `index` to -1 when it is missing
// or is no number.
struct SceneFile {
    std::string name;
    std::string fileName;
    int index;
    XmlElement root;
};

/// The scene files, read once in a run for their names and indexes.
struct SceneCatalogue {
    // Reads files only until one matches, so the first in the order of `Content::Files` wins over
    // duplicates. Returned pointers stay valid because a `std::map` does not move its elements
    // when others are added.
    template <class Predicate>
    const SceneFile* Find(Predicate matches) {
        for (const std::string& path : Content::Files("scenes", ".xml")) {
            if (!files.contains(path)) {
                XmlElement root = Content::ReadXml(path);
                const std::string fileName = std::filesystem::path(path).stem();
                files[path] = {root.GetOr("name", fileName), fileName, ParseInt(root.GetOr("index")).value_or(-1),
                               root};
            }
            if (matches(files[path])) {
                return &files[path];
            }
        }
        return nullptr;
    }

    std::map<std::string, SceneFile> files;
};

// Takes either name: a file Market.xml whose root is named "Market - Game" is found by "Market" as
// well.
const SceneFile& SceneNamed(const std::string& name) {
    const SceneFile* file = PerRun<SceneCatalogue>().Find(
        [&](const SceneFile& each) { return each.name == name || each.fileName == name; });
    if (!file) {
        throw ContentError("scenes", fmt::format("There is no scene '{}'", name));
    }
    return *file;
}

/// The container of the scene that a scene's file names as its `parent`, or else the app's.
Container& ParentContainerOf(const Scene& scene) {
    const std::string parentName = SceneNamed(scene.Name()).root.GetOr("parent");
    if (parentName.empty()) {
        return Container::App();
    }
    // Loaded scenes are compared by name only, so `parent` has to give the scene's name, not its
    // file's.
    const Ref<Scene> parent = Scenes::FindLoaded(parentName);
    if (!parent) {
        throw Error("The scene '{}' can only be loaded beside '{}'", scene.Name(), parentName);
    }
    return parent->GetContainer();
}

// While activation is not allowed the work posts itself again instead of waiting, so the engine
// keeps running. `isDone` is set before `completed` is invoked, so listeners see a finished
// operation.
void RunWhenAllowed(const Ref<SceneOperation>& operation, const std::function<void()>& work) {
    Engine::Current().Post([operation, work] {
        operation->progress = ProgressBeforeActivation;
        if (!operation->allowsActivation) {
            RunWhenAllowed(operation, work);
            return;
        }
        work();
        operation->progress = 1;
        operation->isDone = true;
        operation->completed.Invoke();
    });
}

Ref<SceneOperation> Later(const std::function<void()>& work) {
    const Ref<SceneOperation> operation = New<SceneOperation>();
    RunWhenAllowed(operation, work);
    return operation;
}

// Goes depth first, a node before its children, which makes the first hit the topmost in the
// hierarchy. When inactive nodes are skipped, the whole subtree below one is skipped with it.
template <class Predicate>
void Collect(const List<Ref<Node>>& nodes, Inactive inactive, Predicate matches, List<Ref<Node>>& found) {
    for (const Ref<Node>& node : nodes) {
        if (inactive == Inactive::Include || node->IsActiveSelf()) {
            if (matches(*node)) {
                found.Add(node);
            }
            Collect(node->Children(), inactive, matches, found);
        }
    }
}

} // namespace

Scene::Scene(std::string name, int index) : _name(std::move(name)), _index(index) {}

Container& Scene::GetContainer() const {
    return _container ? *_container : Container::App();
}

DESCRIBE(SceneContext) {
    FIELDS(isAppContext);
}

Ref<Scene> Scenes::Load(const std::string& name, LoadMode mode) {
    // Comes before the unloading, so an unknown name throws while the present scenes are still
    // untouched.
    const SceneFile& file = SceneNamed(name);
    SceneGraph& graph = SceneGraph::Get();
    // The newest scene goes first, so one that was loaded beside its parent is gone before the
    // parent and its container are.
    while (mode == LoadMode::Single && !graph.loaded.IsEmpty()) {
        graph.Unload(*graph.loaded.Last());
    }

    // One builder serves all the roots, so that references from one root to another can be bound.
    PrefabBuilder builder;
    List<Ref<Node>> roots;
    for (const XmlElement& element : file.root.children) {
        AtPlace(element.place, [&] { roots.Add(builder.Build(element)); });
    }
    builder.Finish();

    const Ref<Scene> scene = graph.loaded.Add(New<Scene>(file.name, file.index));
    for (const Ref<Node>& root : roots) {
        SceneGraph::AddRoot(*scene, *root);
    }
    // An additive load leaves an active scene as it is.
    if (!graph.active) {
        graph.active = scene;
    }
    // Comes before the event, so listeners find the scene injected and its active components
    // already created.
    Start(*scene);
    graph.sceneLoaded.Invoke(*scene);
    return scene;
}

/// Installs, injects, and only then activates.
void Scenes::Start(Scene& scene) {
    // Components on inactive nodes are included, because they must be injected before something
    // activates them later.
    List<Ref<Object>> residents;
    for (const Ref<Node>& root : scene._roots) {
        residents.AddRange(root->GetComponentsInChildren<Component>(Inactive::Include));
    }
    for (const Ref<Object>& resident : residents) {
        const Ref<SceneContext> context = resident.As<SceneContext>();
        if (!context) {
            continue;
        }
        // Several contexts in one scene share a single container, made for the first that does not
        // install into the app's.
        if (!context->isAppContext && !scene._container) {
            scene._container = New<Container>(&ParentContainerOf(scene));
        }
        context->_container = context->isAppContext ? Container::App() : *scene._container;
        for (const Ref<SceneInstaller>& installer : context->GetNode().GetComponentsInChildren<SceneInstaller>()) {
            Guarded(TypeInfo::Of(*installer).name, [&] { installer->InstallBindings(*context->_container); });
        }
    }

    // An app context in this scene may just have added bindings to the parent container, so that
    // one is built first. Without a container of its own, the scene's is the app's and the next
    // line builds it.
    if (scene._container) {
        Container::App().Build();
    }
    scene.GetContainer().Build(residents);
    // Activation runs callbacks that may add, move or destroy roots, hence the copy and the test
    // for each root.
    for (const Ref<Node>& root : List(scene._roots)) {
        if (root) {
            SceneGraph::Get().Refresh(*root);
        }
    }
}

// The name is looked up at once, so an unknown scene throws here and not in a later frame.
Ref<SceneOperation> Scenes::LoadLater(const std::string& name, LoadMode mode) {
    const std::string parentName = SceneNamed(name).root.GetOr("parent");
    // Only a parent that is loaded now can go away meanwhile. If it is not loaded yet, the work
    // still calls `Load`, and the parent may have arrived by then.
    const bool hasParent = FindLoaded(parentName) != nullptr;
    return Later([name = SceneNamed(name).name, mode, parentName, hasParent] {
        // A scene whose parent has gone meanwhile would have gone with it.
        if (!hasParent || FindLoaded(parentName)) {
            Load(name, mode);
        }
    });
}

void Scenes::Unload(Scene& scene) {
    SceneGraph::Get().Unload(scene);
}

Ref<SceneOperation> Scenes::UnloadLater(Scene& scene) {
    // The weak reference covers a scene that was unloaded in the meantime; the operation then
    // completes without doing anything.
    return Later([scene = Weak<Scene>(scene)] {
        if (scene) {
            Unload(*scene);
        }
    });
}

std::string Scenes::NameAt(int index) {
    const SceneFile* file = PerRun<SceneCatalogue>().Find([&](const SceneFile& each) { return each.index == index; });
    if (!file) {
        throw ContentError("scenes", fmt::format("No scene has the index {}", index));
    }
    return file->name;
}

Ref<Scene> Scenes::FindLoaded(const std::string& name) {
    return SceneGraph::Get().loaded.FindOrDefault([&](const Ref<Scene>& scene) { return scene->Name() == name; });
}

// Gives a scene even when none is loaded, by adding an empty "Untitled" one with the index -1.
// Otherwise the first loaded scene steps in when no active one is set.
Scene& Scenes::Active() {
    SceneGraph& graph = SceneGraph::Get();
    if (!graph.active) {
        graph.active = graph.loaded.IsEmpty() ? graph.loaded.Add(New<Scene>("Untitled", -1)) : graph.loaded.First();
    }
    return *graph.active;
}

void Scenes::SetActive(Scene& scene) {
    SceneGraph::Get().active = scene;
}

void Scenes::KeepAcrossLoads(Node& node) {
    node.SetParent(nullptr);
    // `AddRoot` does not take the node out of its former scene. Without this the node would stand
    // in both lists and be retired when the old scene is unloaded.
    if (const Ref<Scene> scene = node.GetScene()) {
        scene->_roots.Remove(&node);
    }
    SceneGraph::AddRoot(*SceneGraph::Get().kept, node);
}

// The result is a list of its own, so callers can change the scenes while they go through it.
List<Ref<Node>> Scenes::AllRoots() {
    const SceneGraph& graph = SceneGraph::Get();
    List<Ref<Node>> roots = graph.kept ? graph.kept->_roots : List<Ref<Node>>();
    for (const Ref<Scene>& scene : graph.loaded) {
        roots.AddRange(scene->_roots);
    }
    return roots;
}

Ref<Node> Scenes::FindNode(std::string_view nameOrPath, Inactive inactive) {
    // The slash in front makes only whole names match: "Door" becomes "/Door", which fits the path
    // House/Door but not House/TrapDoor. The test of the node's own name comes first and saves
    // building the path of nodes that cannot match.
    const std::string ending = (nameOrPath.starts_with('/') ? "" : "/") + std::string(nameOrPath);
    const auto matches = [&](const Node& node) {
        return ending.ends_with(node.Name()) && ("/" + node.Path()).ends_with(ending);
    };
    List<Ref<Node>> found;
    Collect(AllRoots(), inactive, matches, found);
    return found.IsEmpty() ? nullptr : found.First();
}

List<Ref<Node>> Scenes::FindNodesWithTag(std::string_view tag) {
    List<Ref<Node>> found;
    Collect(
        AllRoots(), Inactive::Skip, [&](const Node& node) { return node.Tag() == tag; }, found);
    return found;
}

void Scenes::NotifyPause(bool isPaused) {
    SceneGraph::Get().NotifyPause(isPaused);
}

void Scenes::NotifyFocus(bool hasFocus) {
    SceneGraph::Get().NotifyFocus(hasFocus);
}

void Scenes::NotifyQuit() {
    SceneGraph::Get().NotifyQuit();
}

bool Scenes::HasFocus() {
    return SceneGraph::Get().hasFocus;
}

} // namespace engine
