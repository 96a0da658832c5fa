/*
 * Recycles copies of template nodes under one container. A spawn looks for a free copy that fits;
 * if there is none, it instantiates the template, registers the copy as free and takes it by the
 * same route. The state shared by these steps is one list of entries, each with an element and a
 * used flag, which `Despawn` clears. Elements that already stand under the container are adopted
 * by the pool with one template and destroyed by the pool with several.
 */
#include "game/ui/widgets/pools/ElementPool.h"

namespace game {

namespace {

/// Depth first. Templates that it meets on the way are hidden instead.
void CollectStrays(Node& node, ElementFinder find, const List<Ref<Node>>& templates, List<Ref<Component>>& strays) {
    // Returning here also spares whatever stands below the template, so its inner elements are
    // neither adopted nor destroyed.
    if (templates.Contains(&node)) {
        node.SetActive(false);
        return;
    }
    if (const Ref<Component> element = find(node)) {
        strays.Add(element);
    }
    // The search goes on below an element it has found, so nested elements are collected as well.
    for (const Ref<Node>& child : node.Children()) {
        CollectStrays(*child, find, templates, strays);
    }
}

/// Takes the node away at once, so that a pool which is built in the same frame does not find it.
void Discard(Node& node) {
    node.SetActive(false);
    node.SetParent(nullptr);
    Destroy(node);
}

} // namespace

ElementStock::ElementStock(Node& container, const Ref<Container>& dependencyContainer, ElementFinder find)
    : _container(container), _dependencyContainer(dependencyContainer), _find(find) {}

void ElementStock::Despawn(const Ref<Component>& element) {
    const int index = _pooledObjects.FindIndex([&](const PooledObject& each) { return each.poolElement == element; });
    // An empty reference could match an entry whose element is gone, so finding an index is not
    // enough.
    if (index < 0 || !element) {
        return;
    }
    _pooledObjects[index].isUsed = false;
    Node& node = element->GetNode();
    // The user may have moved the element elsewhere. It returns to the container with its local
    // placement kept.
    if (node.Parent() != _container) {
        node.SetParent(_container, Keep::Local);
    }
    node.SetActive(false);
}

void ElementStock::Dispose() {
    // The list is emptied before anything is destroyed, so the stock is already empty during the
    // loop and a second call finds nothing to do.
    for (const PooledObject& pooled : std::exchange(_pooledObjects, {})) {
        if (pooled.poolElement) {
            Discard(pooled.poolElement->GetNode());
        }
    }
}

void ElementStock::DestroyStrays(Node& container, ElementFinder find, const List<Ref<Node>>& templates) {
    // Collected first and discarded afterwards, because discarding detaches nodes and would change
    // the children while they are being walked.
    List<Ref<Component>> strays;
    CollectStrays(container, find, templates, strays);
    for (const Ref<Component>& stray : strays) {
        Discard(stray->GetNode());
    }
}

Ref<Component> ElementStock::TakeAvailable(const std::function<bool(Component&)>& fits) {
    // Entries whose element no longer exists go first, since `fits` dereferences the element of
    // each free entry.
    _pooledObjects.RemoveAll([](const PooledObject& each) { return !each.poolElement; });
    // Searches in order of registration, not of release: with A used and B and C free it takes B,
    // and once A is returned, A comes before C.
    const int index =
        _pooledObjects.FindIndex([&](const PooledObject& each) { return !each.isUsed && fits(*each.poolElement); });
    if (index < 0) {
        return nullptr;
    }
    _pooledObjects[index].isUsed = true;
    const Ref<Component> element = _pooledObjects[index].poolElement;
    element->GetNode().SetActive(true);
    return element;
}

// Adds one free copy and hands nothing out; the caller has to take it afterwards.
void ElementStock::Expand(const Node& original) {
    const Ref<Component> element = _find(*Instantiate(original, _container, _dependencyContainer));
    if (!element) {
        throw Error("The template '{}' lacks the component that the pool under '{}' deals in", original.Name(),
                    _container->Path());
    }
    Register(element);
}

void ElementStock::AdoptStrays(const List<Ref<Node>>& templates) {
    List<Ref<Component>> strays;
    CollectStrays(*_container, _find, templates, strays);
    for (const Ref<Component>& stray : strays) {
        // Copies made by `Expand` are given the dependency container when instantiated. These
        // elements were already there, so they are injected here.
        if (_dependencyContainer) {
            InjectSubtree(*_dependencyContainer, stray->GetNode());
        }
        Register(stray);
    }
}

void ElementStock::Register(const Ref<Component>& element) {
    element->GetNode().SetActive(false);
    _pooledObjects.Add({element});
}

ElementPool::ElementPool(Node& original, Node& container, int initialSize, const Ref<Container>& dependencyContainer,
                         ElementFinder find, const List<Ref<Node>>& otherTemplates)
    : ElementStock(container, dependencyContainer, find), _template(original) {
    List<Ref<Node>> templates = otherTemplates;
    // The pool's own template may stand under the container, and would be adopted as an ordinary
    // element if it were not in this list.
    templates.Add(original);
    AdoptStrays(templates);
    // Adopted elements count: with an initial size of 5, three adopted ones leave two to be made,
    // and seven are all kept with none added.
    while (Size() < initialSize) {
        Expand(original);
    }
}

Ref<Component> ElementPool::Spawn() {
    const auto anyElement = [](Component&) { return true; };
    if (const Ref<Component> element = TakeAvailable(anyElement)) {
        return element;
    }
    Expand(*_template);
    // Cannot come back empty, as the copy just registered is free and any element fits.
    return TakeAvailable(anyElement);
}

MultiTypeElementPool::MultiTypeElementPool(Map<std::string, Ref<Node>> templates, Node& container,
                                           const Ref<Container>& dependencyContainer, ElementFinder find)
    : ElementStock(container, dependencyContainer, find), _templates(std::move(templates)) {
    DestroyStrays(container, find, _templates.Values());
}

void MultiTypeElementPool::RegisterTemplate(const std::string& sceneObjectType, Node& original) {
    if (_templates.Contains(sceneObjectType)) {
        Log::Warning("A template with the type id '" + sceneObjectType + "' is already registered: overwriting it");
    }
    _templates.Set(sceneObjectType, original);
}

Ref<Component> MultiTypeElementPool::Spawn(const std::string& sceneObjectType) {
    const auto isOfType = [&](Component& element) {
        // The cast is to a reference, so it throws for an element that does not implement the
        // interface.
        return dynamic_cast<IMultiTypePoolElement&>(element).SceneObjectType() == sceneObjectType;
    };
    if (const Ref<Component> element = TakeAvailable(isOfType)) {
        return element;
    }
    const Ref<Node> original = _templates.GetOr(sceneObjectType);
    if (!original) {
        Log::Error("No template with the type id '" + sceneObjectType + "' was found in the multi-type pool");
        return nullptr;
    }
    Expand(*original);
    // The new copy must itself answer the requested type. If it answers another, nothing is
    // returned and the copy stays in the stock, free for that other type.
    return TakeAvailable(isOfType);
}

void MultiTypeElementPool::Dispose() {
    ElementStock::Dispose();
    // From here on a spawn finds neither copies nor templates, so types must be registered again
    // before the pool is reused.
    _templates.Clear();
}

} // namespace game
