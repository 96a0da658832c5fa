/*
 * Keeps one controller for each token entity and decides whether a level may be asked for.
 * Initialize fills the map from the table through the factory, and until then Get finds nothing.
 * LevelUp checks the tokens locally, sends the request through the remote service and, on success,
 * tells the events emitter before the caller. The controllers hold no levels themselves but read
 * them from their models, so they need no rebuilding when the player's data changes.
 */
#include "game/base/kernel/collections/ArrayUtils.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/features/legendary_rides/tokens/TokenEntitiesServicesInstaller.h"
#include "game/features/legendary_rides/tokens/TokenEntityModelFactory.h"
#include "game/features/legendary_rides/tokens/TokenEntityRemoteService.h"
#include "game/features/legendary_rides/tokens/TokenEntityStaticModelsRepository.h"
#include "game/features/legendary_rides/tokens/TokenEntitySystemEventsEmitter.h"
#include "game/features/rewards/ui/IResourcesCacheService.h"

namespace game {

/// The rules of one entity's levels.
class TokenEntityController : public ITokenEntityController {
public:
    explicit TokenEntityController(const Ref<ITokenEntityModel>& entity) : model(entity) {}

    Ref<ITokenEntityModel> Model() const override { return model; }
    // Compares tokens alone. At the top level the price of the next one is the int maximum, so the
    // answer there is no without a separate check.
    bool CanLevelUp() const override { return model->Tokens() >= model->TokensRequiredForLevel(model->Level() + 1); }

    // Works back from the present state to the one before some tokens came in, undoing levels for
    // as long as the amount is negative. At level 3 with 5 tokens, after receiving 30 and with
    // prices {10, 12, 15}, the amount starts at -25, becomes -10 at level 2 and 2 at level 1,
    // which is the result. At level 0 it stops, even if the amount is still below zero.
    void CalculatePreviousData(int tokensReceived, int& previousLevel, int& previousAmount) const override {
        previousLevel = model->Level();
        previousAmount = model->Tokens() - tokensReceived;
        while (previousAmount < 0 && previousLevel > 0) {
            --previousLevel;
            // The level is lowered first because the price of the step from n to n + 1 is stored
            // at n.
            previousAmount += ArrayUtils::SafeGet(model->StaticModel()->LevelUpTokens(), previousLevel);
        }
    }

private:
    Ref<ITokenEntityModel> model;
};

/// Makes the controllers of token entities.
class ITokenEntityFactory : public virtual Object {
public:
    virtual Ref<ITokenEntityController> Create(const std::string& staticId) = 0;
    virtual List<Ref<ITokenEntityController>> CreateAll() = 0;
};

/// Makes them in the order of their table.
class TokenEntityFactory : public ITokenEntityFactory {
public:
    static void Describe(Type<TokenEntityFactory>& type) { INJECT(_modelFactory, _repository); }

    Ref<ITokenEntityController> Create(const std::string& staticId) override {
        return New<TokenEntityController>(_modelFactory->Create(staticId));
    }

    List<Ref<ITokenEntityController>> CreateAll() override {
        return _repository->AllIds().Select([this](const std::string& id) { return Create(id); });
    }

private:
    Inject<ITokenEntityModelFactory> _modelFactory;
    Inject<ITokenEntityStaticModelsRepository> _repository;
};
REGISTER(TokenEntityFactory);

/// Holds a controller for each entity.
class TokenEntitySystem : public ITokenEntitySystem {
public:
    static void Describe(Type<TokenEntitySystem>& type) {
        INJECT(_remoteService, _eventsEmitter, _factory, _resourcesCache);
    }

    void Initialize() override {
        // Lets Initialize run again: the controllers are all replaced, and none is left for an id
        // that is no longer in the table.
        entities.Clear();
        for (const Ref<ITokenEntityController>& entity : _factory->CreateAll()) {
            entities.Set(entity->Model()->StaticModel()->Id(), entity);
        }
    }

    void Dispose() override { entities.Clear(); }
    Ref<ITokenEntityController> Get(const std::string& id) const override { return entities.GetOr(id); }

    List<Ref<ITokenEntityController>> Find(const Callback<bool(ITokenEntityController&)>& predicate) const override {
        // An empty predicate lets every entity through.
        return entities.Values().Where([&](const auto& entity) { return !predicate || predicate(*entity); });
    }

    void LevelUp(const std::string& id, const Action<std::string>& onSuccess,
                 const Action<std::string>& onError) override {
        const Ref<ITokenEntityController> entity = Get(id);
        // A refusal calls onError before LevelUp returns, and no request is sent.
        if (!entity || !entity->CanLevelUp()) {
            onError(id);
            return;
        }
        // Holds the controller by Ref, so it is still there when the reply comes, even if Dispose
        // or a new Initialize has emptied the map meanwhile.
        const auto onLevelled = [this, entity, id, onSuccess] {
            _eventsEmitter->OnEntityLevelUp(*entity);
            onSuccess(id);
        };
        _remoteService->LevelUp(id, {this, onLevelled}, onError);
    }

    // Copies the amounts as they are now, under keys made from the id, such as "abc_TOKENS" and
    // "abc_LEVEL" for the id "abc". Later changes need another call.
    void CacheTokenEntityValues() override {
        for (const auto& [id, entity] : entities) {
            _resourcesCache->SetAmount(id + "_TOKENS", entity->Model()->Tokens());
            _resourcesCache->SetAmount(id + "_LEVEL", entity->Model()->Level());
        }
    }

private:
    Map<std::string, Ref<ITokenEntityController>> entities;

    Inject<ITokenEntityRemoteService> _remoteService;
    Inject<ITokenEntitySystemEventsEmitter> _eventsEmitter;
    Inject<ITokenEntityFactory> _factory;
    Inject<IResourcesCacheService> _resourcesCache;
};
REGISTER(TokenEntitySystem);

/// The developer's handle on one entity.
class TokenEntitiesHacks : public Component {
public:
    static void Describe(Type<TokenEntitiesHacks>& type);

    void LevelUp() {
        // Fills the map first, since LevelUp would report an error for an entity that has no
        // controller yet.
        _tokenEntitySystem->Initialize();
        _tokenEntitySystem->LevelUp(id, {}, [](const std::string& failedId) {
            Debug::LogError("#Token Entity# Error leveling up token entity " + failedId);
        });
    }

private:
    Inject<ITokenEntitySystem> _tokenEntitySystem;
    std::string id;
};

DESCRIBE(TokenEntitiesHacks) {
    INJECT(_tokenEntitySystem);
    FIELDS(id);
    METHODS(LevelUp);
}

/// Binds the system and its factory.
struct TokenEntitiesDomainInstaller {
    static void InstallBindings(Container& container) {
        container.Bind<ITokenEntitySystem>().To<TokenEntitySystem>();
        // Only the system may be given the factory; other code gets its controllers from the
        // system.
        container.Bind<ITokenEntityFactory>().To<TokenEntityFactory>().OnlyInto<TokenEntitySystem>();
    }
};

// Installs the system without its services, so the model factory, repository, remote service and
// emitter have to be bound separately.
void TokenEntityModuleInstaller::InstallBindings(Container& container) {
    container.Install<TokenEntitiesDomainInstaller>();
}

void TokenEntitiesModuleInstaller::InstallBindings(Container& container) {
    container.Install<TokenEntitiesDomainInstaller>();
    container.Install<TokenEntitiesServicesInstaller>();
}

} // namespace game
