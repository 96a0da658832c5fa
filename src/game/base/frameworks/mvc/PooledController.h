/*
 * Serves views of one type from an object pool: showing a model takes a copy, and freeing its view
 * cleans the copy and returns it. ProvideView and Find initialise the pool on demand, while the
 * freeing methods use Pool directly and need it to be set by then.
 */
#pragma once

#include "game/base/frameworks/mvc/Controller.h"
#include "game/base/kernel/pools/ObjectPool.h"

namespace game {

/// A controller whose views are the copies of an `ObjectPool`. Freeing nothing counts as done.
template <class TModel, class TView>
class PooledController : public Controller<TModel, TView> {
public:
    static void Describe(Type<PooledController>& type) { OPTIONAL_FIELDS(Pool); }

    void Initialize() override {
        // Dispose lowers this flag but keeps Pool, so the pool may be initialised again while it
        // still has its copies.
        if (std::exchange(_isInitialized, true)) {
            return;
        }
        if (!Pool) {
            Pool = this->template GetComponent<ObjectPool>();
        }
        Pool->Initialize();
    }

    /// Among the views that are in use.
    Ref<TView> Find(const typename PooledController::Criteria& criteria) override {
        // The qualified name bypasses virtual dispatch, so a subclass's override of Initialize
        // does not run here.
        PooledController::Initialize();
        for (const PoolElement& element : Pool->Elements()) {
            const Ref<TView> view = ViewOf(element);
            // The view is tested before the criteria read its model, since a copy can lack a node
            // or a TView.
            if (element.IsUsed && view && criteria(view->Model)) {
                return view;
            }
        }
        return nullptr;
    }

    bool FreeView(const Ref<IModel>& model) override {
        // A model of another kind also ends here with true, so true does not prove that a view was
        // freed.
        if (!model.As<TModel>()) {
            return true;
        }
        for (const PoolElement& element : Pool->Elements()) {
            if (const Ref<TView> view = ViewOf(element); view && view->Model == model) {
                // The explicit type selects the overload for views.
                return FreeView(Ref<IUpdatableView>(view));
            }
        }
        return false;
    }
    bool FreeView(const Ref<IUpdatableView>& view) override {
        if (!view.As<TView>()) {
            return true;
        }
        // Cleaned before it goes back, because the pool may then hand the copy out for another
        // model.
        view->Clean();
        return Pool->Free(view->SceneObject());
    }
    // Leaves everything to the pool; Clean is not called on the views from here.
    void FreeAll() { Pool->FreeAll(); }

    /// The pool keeps its copies.
    void Dispose() override { _isInitialized = false; }

    /// By default, the one on the controller's own node.
    Ref<ObjectPool> Pool;

protected:
    Ref<TView> ProvideView() override {
        PooledController::Initialize();
        return Pool->Provide()->template GetComponent<TView>();
    }

    // Runs for views that went through RegisterView, when their Destroyed event fires. The base
    // class ends the subscription first, then the pool is told to drop the node.
    void OnViewDestroyed(View<TModel>& view) override {
        Controller<TModel, TView>::OnViewDestroyed(view);
        Pool->Unregister(view.GetNode());
    }

private:
    static Ref<TView> ViewOf(const PoolElement& element) {
        return element.SceneObject ? element.SceneObject->GetComponent<TView>() : nullptr;
    }

    bool _isInitialized = false;
    RegisteredTemplate<PooledController> _registered;
};

} // namespace game
