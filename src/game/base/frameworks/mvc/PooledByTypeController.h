#pragma once

#include "game/base/frameworks/mvc/GenericPooledController.h"

namespace game {

/// The pool of one kind of view.
struct PoolByTypeNode {
    static void Describe(engine::Type<PoolByTypeNode>& type);

    void Dispose();

    std::string Type;
    Ref<GenericPooledController> Pool;
};

/// Shows models in views of a kind that the caller names.
class PooledByTypeController : public Component, public IInitializable, public IDisposable {
public:
    static void Describe(Type<PooledByTypeController>& type);

    void Initialize() override;

    /// Both are empty for a kind that has no pool.
    Ref<GenericPooledController> FindPool(const std::string& type) const;
    Ref<IUpdatableView> Show(const std::string& type, const Ref<IModel>& model);

    /// Frees a view, or the view of a model: in the pool of one kind, or in the first pool that takes it.
    template <class ViewOrModel>
    bool FreeView(const std::string& type, const Ref<ViewOrModel>& shown) {
        const Ref<GenericPooledController> pool = FindPool(type);
        return pool && pool->FreeView(shown);
    }
    template <class ViewOrModel>
    bool FreeView(const Ref<ViewOrModel>& shown) {
        return Pools.Any([&](const PoolByTypeNode& node) { return node.Pool->FreeView(shown); });
    }
    void FreeAll();

    void Dispose() override;

private:
    Array<PoolByTypeNode> Pools;
    bool _isInitialized = false;
};

} // namespace game
