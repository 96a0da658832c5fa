#pragma once

#include "game/Game.h"

namespace game {

/// An element of a pool with several templates. All copies of one template must answer the same type.
class IMultiTypePoolElement : public virtual Object {
public:
    virtual std::string SceneObjectType() const = 0;
};

/// Finds the component that makes a node an element of a pool.
using ElementFinder = Ref<Component> (*)(const Node& node);

template <class Element>
Ref<Component> FindElement(const Node& node) {
    return node.GetComponent<Element>();
}

/// Copies of templates that wait, inactive, under one container until they are needed. The oldest free one goes first.
/// A template may stand under the container too: it is hidden, and never handed out or destroyed.
class ElementStock : public virtual Object {
public:
    /// Ignores an element that is not its own.
    void Despawn(const Ref<Component>& element);

    /// Destroys every element, used or free.
    virtual void Dispose();

    /// Used and free.
    int Size() const { return _pooledObjects.Count(); }

    /// Destroys the elements on and below a container, but for the templates.
    static void DestroyStrays(Node& container, ElementFinder find, const List<Ref<Node>>& templates);

protected:
    ElementStock(Node& container, const Ref<Container>& dependencyContainer, ElementFinder find);

    /// The oldest free element that fits, now used and active; none when there is none.
    Ref<Component> TakeAvailable(const std::function<bool(Component&)>& fits);
    void Expand(const Node& original);
    void AdoptStrays(const List<Ref<Node>>& templates);

private:
    struct PooledObject {
        Ref<Component> poolElement;
        bool isUsed = false;
    };

    void Register(const Ref<Component>& element);

    Weak<Node> _container;
    Ref<Container> _dependencyContainer;
    ElementFinder _find;
    List<PooledObject> _pooledObjects;
};

/// A stock of one template. It starts with the elements that stand under the container, and at least `initialSize`.
class ElementPool : public ElementStock {
public:
    ElementPool(Node& original, Node& container, int initialSize, const Ref<Container>& dependencyContainer,
                ElementFinder find, const List<Ref<Node>>& otherTemplates = {});

    /// The element stays at its place among its siblings.
    Ref<Component> Spawn();

private:
    Ref<Node> _template;
};

/// A stock of several templates, each under a type. It destroys the elements under the container, and starts empty.
class MultiTypeElementPool : public ElementStock {
public:
    MultiTypeElementPool(Map<std::string, Ref<Node>> templates, Node& container,
                         const Ref<Container>& dependencyContainer, ElementFinder find);

    /// Free copies of a template that this replaces are still handed out.
    void RegisterTemplate(const std::string& sceneObjectType, Node& original);

    /// Logs an error and answers nothing for a type without a template.
    Ref<Component> Spawn(const std::string& sceneObjectType);

    /// Also forgets the templates.
    void Dispose() override;

private:
    Map<std::string, Ref<Node>> _templates;
};

} // namespace game
