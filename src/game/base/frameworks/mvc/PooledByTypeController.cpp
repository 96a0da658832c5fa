/*
 * Picks a pooled controller by the name of a kind, and leaves showing and freeing to it.
 * Initialize and FreeAll expect each entry to have its Pool set, while Dispose allows for an empty
 * one.
 */
#include "game/base/frameworks/mvc/PooledByTypeController.h"

namespace game {

DESCRIBE(PoolByTypeNode) {
    FIELDS(Type, Pool);
}

void PoolByTypeNode::Dispose() {
    if (Pool) {
        Pool->Dispose();
    }
}

DESCRIBE(PooledByTypeController) {
    FIELDS(Pools);
}

void PooledByTypeController::Initialize() {
    if (std::exchange(_isInitialized, true)) {
        return;
    }
    for (const PoolByTypeNode& node : Pools) {
        node.Pool->Initialize();
    }
}

Ref<GenericPooledController> PooledByTypeController::FindPool(const std::string& type) const {
    // The first entry with the name wins. An unknown name yields a default entry, whose empty Pool
    // makes Show return nothing.
    return Pools.FindOrDefault([&](const PoolByTypeNode& node) { return node.Type == type; }).Pool;
}

Ref<IUpdatableView> PooledByTypeController::Show(const std::string& type, const Ref<IModel>& model) {
    Initialize();
    const Ref<GenericPooledController> pool = FindPool(type);
    return pool ? pool->Show(model) : nullptr;
}

void PooledByTypeController::FreeAll() {
    for (const PoolByTypeNode& node : Pools) {
        node.Pool->FreeAll();
    }
}

void PooledByTypeController::Dispose() {
    for (PoolByTypeNode& node : Pools) {
        node.Dispose();
    }
    // The next Show will initialise the pools again.
    _isInitialized = false;
}

} // namespace game
