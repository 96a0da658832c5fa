#pragma once

#include "game/base/server/CallBase.h"

#include <typeindex>

namespace game {

/// Makes calls of one class.
class ICallCreator : public virtual Object {
public:
    /// A new call, injected by the container.
    virtual Ref<CallBase> CreateCall(Container& container) = 0;
};

/// Hands out a fresh call for each use. An installer says which calls there are, with `BindCalls`.
class CallFactory : public virtual Object {
public:
    static void Describe(Type<CallFactory>& type);

    /// Empty for a class that no installer has bound.
    template <class T>
    Ref<T> Create() {
        const Ref<CallBase> call = Create(typeid(T));
        return call ? call.Cast<T>() : nullptr;
    }

    /// One of each class that is bound.
    List<Ref<CallBase>> CreateAll();

    /// The later creator of a class wins. Its calls are injected by `owner` while that lasts, then by the factory's.
    void Add(const std::type_info& callType, Ref<ICallCreator> creator, Weak<Container> owner = nullptr);

    /// Has `creator` added once the container is built.
    static void Bind(Container& container, const std::type_info& callType, Ref<ICallCreator> creator);

private:
    struct Entry {
        Ref<ICallCreator> creator;
        Weak<Container> owner;
    };

    Ref<CallBase> Create(const std::type_info& callType);
    Ref<CallBase> Make(const Entry& entry) const;

    Inject<Container> _container;
    Map<std::type_index, Entry> factories;
};

/// The plain creator of a call class.
template <class T>
class CallCreator : public ICallCreator {
public:
    Ref<CallBase> CreateCall(Container& container) override { return container.Create<T>(); }
};

/// Makes call classes known to the factory: `BindCalls<CallBuyKart, CallSellKart>(container);`.
template <class... Calls>
void BindCalls(Container& container) {
    (CallFactory::Bind(container, typeid(Calls), New<CallCreator<Calls>>()), ...);
}

/// A creator that answers the requests for one call with a subclass of it, which must be bound too.
template <class ORIGINAL_CALL, std::derived_from<ORIGINAL_CALL> NEW_CALL>
class CallFactoryOverwrite : public ICallCreator {
public:
    static void InstallBindings(Container& container) {
        CallFactory::Bind(container, typeid(ORIGINAL_CALL), New<CallFactoryOverwrite>());
    }

    Ref<CallBase> CreateCall(Container& container) override {
        return container.Resolve<CallFactory>()->Create<NEW_CALL>();
    }
};

} // namespace game
