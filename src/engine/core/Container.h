#pragma once

#include "engine/core/Type.h"

#include <memory>

namespace engine {

class Container;
class Node;

// A service that is bound under one of these three is called by its container: once when it has been built, on every
// frame, and when it ends.
class IInitializable : public virtual Object {
public:
    virtual void Initialize() = 0;
};

class ITickable : public virtual Object {
public:
    virtual void Tick() = 0;
};

class IDisposable : public virtual Object {
public:
    virtual void Dispose() = 0;
};

/// One rule of a container: the classes that may be asked for, and where their object comes from.
/// Unless told otherwise it makes a single object, the first time that one is needed.
class Binding {
public:
    template <class T>
    Binding& To() {
        return MadeBy(typeid(T), &Make<T>);
    }

    /// An object that exists already. The container neither injects nor ends it.
    Binding& ToInstance(const Ref<Object>& instance);

    /// An object that a function makes; it is injected afterwards.
    Binding& ToResultOf(std::function<Ref<Object>(Container&)> make);

    /// Made when the container is built.
    Binding& Eager();

    /// A new object for everyone who asks.
    Binding& Transient();
    Binding& WithId(std::string id);

    /// Serves only members of this class and its subclasses, and for them goes before a general binding.
    template <class T>
    Binding& OnlyInto() {
        _onlyInto = &typeid(T);
        return *this;
    }

private:
    friend class Container;

    template <class T>
    static Ref<Object> Make() {
        return New<T>();
    }
    Binding& MadeBy(const std::type_info& type, Ref<Object> (*make)());

    Container* _owner = nullptr;
    const std::type_info* _class = nullptr;
    const std::type_info* _onlyInto = nullptr;
    std::function<Ref<Object>(Container&)> _make;
    Ref<Object> _instance;
    std::string _id;
    bool _isEager = false;
    bool _isTransient = false;
};

/// Makes services and hands them to the members that ask for them. What it lacks it asks of its parent.
///
/// Objects are constructed, then filled, and then told by `OnInject`, so they may refer to each other in cycles.
/// The single objects that a container made end with it. `Inject<Container>` gives the container itself.
class Container final : public Object {
public:
    explicit Container(Ref<Container> parent = nullptr);
    ~Container() override;

    /// The container of the whole run, and the parent of every scene's.
    static Container& App();

    /// `Bind<MarketAnalytics>()`, `Bind<IClock>().To<ServerClock>()`, `Bind<IReader, IWriter>().To<Store>()`.
    template <class T, class... More>
    Binding& Bind() {
        Binding& binding = Add({&typeid(T), &typeid(More)...});
        if constexpr (__is_constructible(T)) {
            binding.To<T>();
        }
        return binding;
    }

    /// Binds a class under itself and every interface (a base named like `IName`) that it has.
    template <class T>
    Binding& BindWithInterfaces() {
        Binding& binding = AddWithInterfaces(typeid(T));
        if constexpr (__is_constructible(T)) {
            binding.To<T>();
        }
        return binding;
    }

    template <class T, Hold hold>
    Binding& BindInstance(const Reference<T, hold>& instance) {
        return Add({&typeid(T)}).ToInstance(instance);
    }

    /// Removes this container's bindings of a class, so that it can be bound anew.
    template <class T>
    void Unbind() {
        Remove(typeid(T));
    }

    /// Runs an installer: a class with a `static void InstallBindings(Container&)`.
    template <class Installer>
    void Install() {
        Installer::InstallBindings(*this);
    }

    /// Reports every missing binding as a fault, injects `residents` (a scene's components) together with the eager
    /// services, and initialises those that ask for it.
    void Build(const List<Ref<Object>>& residents = {});

    /// Throws when nothing is bound.
    template <class T>
    Ref<T> Resolve(const std::string& id = {}) {
        return Resolve(typeid(T), id, false).template Cast<T>();
    }
    template <class T>
    Ref<T> TryResolve(const std::string& id = {}) {
        return Resolve(typeid(T), id, true).template As<T>();
    }
    template <class T>
    bool HasBinding() const {
        return HasBinding(typeid(T));
    }

    /// Makes and injects an object that needs no binding of its own, such as a UI model.
    template <class T, class... Args>
    Ref<T> Create(Args&&... args) {
        Ref<T> object = New<T>(std::forward<Args>(args)...);
        InjectInto(*object);
        return object;
    }

    /// Fills a live object's members and calls its `OnInject`. A missing binding is a fault, and leaves its member
    /// empty.
    void InjectInto(Object& object);
    void InjectInto(const List<Ref<Object>>& objects);

    void Tick();

    /// Disposes the services that ask for it, last first, and ends the objects that this container made.
    void Dispose();

    Ref<Object> Resolve(const std::type_info& type, const std::string& id, bool isOptional);

private:
    struct State;
    struct Match;

    Binding& Add(std::initializer_list<const std::type_info*> contracts);
    Binding& AddWithInterfaces(const std::type_info& type);
    void Remove(const std::type_info& type);
    bool HasBinding(const std::type_info& type) const;
    Match* FindMatch(const std::type_info& type, const std::string& id, const TypeInfo* into) const;
    Ref<Object> Produce(Binding& binding);
    List<Ref<Object>> ProduceOwn(const std::type_info& type);
    void Fill(Object& object);
    void FillMember(const TypeInfo& owner, const Injection& injection, void* member);
    void ReportMissing(const TypeInfo& owner, const Injection& injection);
    void ReportMissingBindings();

    Ref<Container> _parent;
    std::unique_ptr<State> _state;
};

/// Makes injected objects from arguments. Bind it like any service: `Bind<Factory<CarController>>()`.
template <class T>
class Factory : public virtual Object {
public:
    static void Describe(Type<Factory>& type) { INJECT(_container); }

    template <class... Args>
    Ref<T> Create(Args&&... args) {
        return _container->Create<T>(std::forward<Args>(args)...);
    }

private:
    Inject<Container> _container;
    RegisteredTemplate<Factory> _registered;
};

} // namespace engine
