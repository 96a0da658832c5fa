/*
 * Lends out the managers' figures and takes them back for reuse. Initialize makes a node and a
 * pool for each manager in the settings, Spawn marks a figure with its manager's id, and Despawn
 * finds the right pool by that mark. SetPoolContainer has to run before InstallViewPools, which
 * binds the node stored at that moment as the parent of the pools.
 */
#include "engine/scene/Assets.h"
#include "game/base/frameworks/pools/InternalPool.h"
#include "game/features/managers/GeneratorManagerView.h"
#include "game/features/managers/GeneratorManagersServiceInstaller.h"
#include "game/features/managers/IGeneratorManagerViewPoolService.h"
#include "game/features/managers/IGeneratorManagersSystem.h"

namespace game {

/// The figure of one manager.
struct PoolSetup {
    static void Describe(Type<PoolSetup>& type) { FIELDS(managerId, figure, initialAmount); }

    std::string managerId;
    Ref<GeneratorManagerView> figure;
    int initialAmount = 0;
};
REGISTER(PoolSetup);

/// The figures of all managers.
class GeneratorManagerViewPoolSettings : public virtual Object {
public:
    static void Describe(Type<GeneratorManagerViewPoolSettings>& type) { FIELDS(poolsSetup); }

    List<PoolSetup> poolsSetup;
};
REGISTER(GeneratorManagerViewPoolSettings);

/// Binds the settings of the figures.
struct GeneratorManagerSettingsInstaller {
    static void InstallBindings(Container& container) {
        container.BindInstance(Assets::Settings<GeneratorManagerViewPoolSettings>());
    }
};

/// Keeps a pool for each manager, under one node of the park.
class GeneratorManagerViewPoolService : public IGeneratorManagerViewPoolService {
public:
    static void Describe(Type<GeneratorManagerViewPoolService>& type) { INJECT(_container, _settings, _poolContainer); }

    /// The pools of an earlier call stay.
    void Initialize() override {
        for (const PoolSetup& setup : _settings->poolsSetup) {
            // Also settles duplicates: if two rows share an id, the first makes the pool and the
            // second is ignored.
            if (!_pools.Contains(setup.managerId)) {
                // The manager "anna" would get a node called "anna_Pool".
                const Ref<Node> node = Node::Create(setup.managerId + "_Pool", _poolContainer);
                _pools.Add(setup.managerId, {node, New<Figures>(setup.figure, node, setup.initialAmount, _container)});
            }
        }
    }

    void Dispose() override {
        for (const auto& [managerId, pool] : _pools) {
            // The pool is disposed before the node it was given is destroyed.
            pool.figures->Dispose();
            // The node may have gone before the pools do, so it is tested first.
            if (pool.node) {
                Destroy(*pool.node);
            }
        }
        // Lets a later Initialize build the pools again; entries left here would make it skip
        // them.
        _pools.Clear();
    }

    Ref<GeneratorManagerView> Spawn(const std::string& managerId) override {
        const Pool* pool = _pools.Find(managerId);
        if (!pool) {
            // A manager missing from the settings has no figure. The controller accepts null and
            // shows nothing.
            return nullptr;
        }
        const Ref<GeneratorManagerView> view = pool->figures->Spawn();
        // The mark must be set before the figure is handed out, since Despawn gets no other hint
        // of its pool.
        view->SetId(managerId);
        return view;
    }

    void Despawn(const Ref<GeneratorManagerView>& view) override {
        // A null view is ignored, and so is a figure whose pool is no longer there.
        if (const Pool* pool = view ? _pools.Find(view->Id()) : nullptr) {
            pool->figures->Despawn(view);
        }
    }

private:
    using Figures = InternalPool<GeneratorManagerView>;

    struct Pool {
        Ref<Node> node;
        Ref<Figures> figures;
    };

    Map<std::string, Pool> _pools;

    Inject<Container> _container;
    Inject<GeneratorManagerViewPoolSettings> _settings;
    Inject<Node> _poolContainer;
};
REGISTER(GeneratorManagerViewPoolService);

namespace {

struct PoolContainer {
    // Weak, so that this record alone does not keep the node alive.
    Weak<Node> node;
};

} // namespace

void GeneratorManagersModuleInstaller::SetPoolContainer(const Ref<Node>& poolContainer) {
    PerRun<PoolContainer>().node = poolContainer;
}

void GeneratorManagersServiceInstaller::InstallViewPools(Container& container) {
    container.Install<GeneratorManagerSettingsInstaller>();
    // Limited to the pool service, because a general binding of Node would reach anything else
    // that asks for one.
    container.BindInstance(PerRun<PoolContainer>().node).OnlyInto<GeneratorManagerViewPoolService>();
    container.Bind<IGeneratorManagerViewPoolService>().To<GeneratorManagerViewPoolService>();
}

} // namespace game
