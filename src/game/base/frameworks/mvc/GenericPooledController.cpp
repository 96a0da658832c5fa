/*
 * Shows models in views borrowed from an object pool, and returns the copies when they are freed.
 * Freeing by model searches the pool for the view that holds it, then goes on as freeing by view
 * does: clean, then hand back the node. Show and FreeAll set the pool up on demand, while the
 * other searches and frees need that to have happened already.
 */
#include "game/base/frameworks/mvc/GenericPooledController.h"

namespace game {

namespace {

Ref<IUpdatableView> ViewOf(const PoolElement& element) {
    return element.SceneObject ? element.SceneObject->GetComponent<IUpdatableView>() : nullptr;
}

} // namespace

DESCRIBE(GenericPooledController) {
    OPTIONAL_FIELDS(Pool);
}

void GenericPooledController::Initialize() {
    if (!std::exchange(_isInitialized, true)) {
        Pool = GetComponent<ObjectPool>();
        Pool->Initialize();
    }
}

Ref<IUpdatableView> GenericPooledController::Show(const Ref<IModel>& model) {
    Initialize();
    const Ref<IUpdatableView> view = Pool->Provide()->GetComponent<IUpdatableView>();
    view->UpdateView(model);
    return view;
}

Ref<Node> GenericPooledController::Find(const std::function<bool(Node&)>& predicate) const {
    const auto matches = [&](const PoolElement& element) {
        return element.IsUsed && element.SceneObject && predicate(*element.SceneObject);
    };
    // With no match, the default element supplies the empty result.
    return Pool->Elements().FindOrDefault(matches).SceneObject;
}

bool GenericPooledController::FreeView(const Ref<IModel>& model) {
    if (!model) {
        return true;
    }
    for (const PoolElement& element : Pool->Elements()) {
        // An element without a node or a view is passed over.
        if (const Ref<IUpdatableView> view = ViewOf(element); view && view->BaseModel() == model) {
            return FreeView(view);
        }
    }
    return false;
}

bool GenericPooledController::FreeView(const Ref<IUpdatableView>& view) {
    if (!view) {
        return true;
    }
    view->Clean();
    return Pool->Free(view->SceneObject());
}

void GenericPooledController::FreeAll() {
    Initialize();
    for (const PoolElement& element : Pool->Elements().Where([](const PoolElement& copy) { return copy.IsUsed; })) {
        FreeView(ViewOf(element));
    }
}

void GenericPooledController::Dispose() {
    if (Pool) {
        Pool->Dispose();
    }
    // Lets the next Show look up the pool and initialise it again.
    _isInitialized = false;
}

} // namespace game
