/*
 * Shows one model after another in a single view that is reused, not replaced. ProvideView creates
 * it from the template on first need, unless Initialize has already adopted InitialView. Freeing
 * parks the view but View keeps holding it, until Dispose destroys its node.
 */
#pragma once

#include "game/base/frameworks/mvc/Controller.h"

namespace game {

/// A controller that owns at most one view, and shows every model in it.
template <class TModel, class TView>
class MonoController : public Controller<TModel, TView> {
public:
    static void Describe(Type<MonoController>& type) {
        INJECT(_container);
        FIELDS(_pooledPosition);
        OPTIONAL_FIELDS(ViewTemplate, ViewParent, InitialView);
    }

    void Initialize() override {
        if (InitialView) {
            View = InitialView;
        }
    }

    /// The one view, whatever the criteria say.
    Ref<TView> Find(const typename MonoController::Criteria& criteria) override { return View; }

    /// Parks the view for the next model.
    bool FreeView() { return FreeView(Ref<IUpdatableView>(View)); }
    // The checks run from left to right, so the view is parked only if it shows this very model;
    // otherwise it stays untouched and the result is false.
    bool FreeView(const Ref<IModel>& model) override { return View && View->Model == model && FreeView(); }
    bool FreeView(const Ref<IUpdatableView>& view) override {
        if (view) {
            // Cleaned first, while the node is still active and under its parent.
            view->Clean();
            view->SceneObject().SetParent(nullptr);
            view->SceneObject().SetActive(false);
            view->SceneObject().SetPosition(_pooledPosition);
        }
        return true;
    }

    void Dispose() override {
        if (View) {
            Destroy(View->GetNode());
        }
        View = nullptr;
    }

    Ref<TView> View;

protected:
    Ref<TView> ProvideView() override {
        // After Dispose has emptied View, the next model gets a fresh copy here.
        if (!View) {
            View = Instantiate(ViewTemplate, ViewParent, _container);
            View->GetNode().SetPosition(_pooledPosition);
            View->GetNode().SetActive(true);
        }
        return View;
    }

    Inject<Container> _container;
    Ref<TView> ViewTemplate;
    // Held weakly, so the controller does not keep the parent alive.
    Weak<Node> ViewParent;
    Ref<TView> InitialView;
    Vec3 _pooledPosition{};

private:
    RegisteredTemplate<MonoController> _registered;
};

} // namespace game
