#pragma once

#include "game/base/frameworks/mvc/Controller.h"
#include "game/base/kernel/pools/ObjectPool.h"

namespace game {

/// A controller over the `ObjectPool` on its node, whose copies carry any kind of view.
class GenericPooledController : public Component, public IController, public IInitializable, public IDisposable {
public:
    static void Describe(Type<GenericPooledController>& type);

    void Initialize() override;

    Ref<IUpdatableView> Show(const Ref<IModel>& model);
    Ref<IUpdatableView> ShowModel(const Ref<IModel>& model) override { return Show(model); }

    /// Both search the copies that are in use.
    Ref<Node> Find(const std::function<bool(Node&)>& predicate) const;
    template <class TModel, class TView>
    Ref<TView> Find(const std::function<bool(const Ref<TModel>&)>& predicate) const {
        const Ref<Node> found = Find([&](Node& copy) {
            const Ref<TView> view = copy.GetComponent<TView>();
            return view && predicate(view->Model);
        });
        return found ? found->GetComponent<TView>() : nullptr;
    }

    /// Freeing nothing counts as done.
    bool FreeView(const Ref<IModel>& model) override;
    bool FreeView(const Ref<IUpdatableView>& view) override;
    void FreeAll();

    /// Destroys the pool's copies.
    void Dispose() override;

    Ref<ObjectPool> Pool;

private:
    bool _isInitialized = false;
};

} // namespace game
