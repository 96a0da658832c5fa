/*
 * Supplies what the token entity system needs from outside itself: the table's row for an entity,
 * the player's record of it and the calls that raise its level. The repository wraps rows, the
 * model factory pairs a wrapped row with the player's dynamic model, and the resulting model works
 * out levels and prices from the two at read time. The remote service passes only the entity's id
 * to its callbacks, so a new level is seen by reading the model again. Two installers choose
 * between rows with and without a kind.
 */
#include "game/base/kernel/collections/ArrayUtils.h"
#include "game/base/server/CallBase.h"
#include "game/base/server/CallFactory.h"
#include "game/features/legendary_rides/tokens/GameTokenEntityStaticModel.h"
#include "game/features/legendary_rides/tokens/TokenEntitiesPorts.h"
#include "game/features/legendary_rides/tokens/TokenEntityDynamicModel.h"
#include "game/park/tables/MarketGameDynamicModel.h"
#include "game/park/tables/MarketGameStaticModel.h"

namespace game {

/// A row of the table of token entities.
class TokenEntityStaticModel : public ITokenEntityStaticModel {
public:
    explicit TokenEntityStaticModel(const Ref<GameTokenEntityStaticModel>& row) : _row(row) {
        // Done before a getter can read the row, as the getters hand out its fields unchanged. The
        // row must not be empty here; the repository checks that before it wraps one.
        _row->EnsureInitialized();
    }

    const std::string& Id() const override { return _row->id; }
    bool AutoLevelUp() const override { return _row->autoLevelUp; }
    // Entry n is the price of going from level n to n + 1, which is how TokenEntityModel adds them
    // up. The list therefore needs at least MaxLevel() entries.
    const List<int>& LevelUpTokens() const override { return _row->levelUpTokens; }
    const List<Array<std::string>>& LevelUpResources() const override { return _row->levelUpResources; }
    const List<Array<int>>& LevelUpResourcesAmounts() const override { return _row->levelUpResourcesAmounts; }
    const std::string& LeftoverTokensResource() const override { return _row->leftoverTokensResource; }
    int LeftoverTokensResourceAmount() const override { return _row->leftoverTokensResourceAmount; }
    int MaxLevel() const override { return _row->maxLevel; }
    int TokenToGems() const override { return _row->tokenToGems; }

protected:
    // Owns a share of the row, which keeps the references returned by the getters valid while this
    // object lives. Protected so that the subclass can read the kind from it.
    Ref<GameTokenEntityStaticModel> _row;
};

/// The same row with its kind.
class GalvoraTokenEntityStaticModel : public TokenEntityStaticModel, public IGalvoraTokenEntityStaticModel {
public:
    using TokenEntityStaticModel::TokenEntityStaticModel;

    const std::string& EntityType() const override { return _row->type; }
};

/// Reads the park's table.
class TokenEntityStaticModelsRepository : public ITokenEntityStaticModelsRepository {
public:
    static void Describe(Type<TokenEntityStaticModelsRepository>& type) { INJECT(_staticModel); }

    List<std::string> AllIds() const override { return _staticModel->tokenEntities.Keys(); }

    Ref<ITokenEntityStaticModel> Get(const std::string& id) const override {
        const Ref<GameTokenEntityStaticModel> row = _staticModel->GetTokenEntity(id);
        // An id without a row gives an empty Ref. Wrapping the empty row instead would fail in the
        // model's constructor, which dereferences it.
        return row ? Wrap(row) : nullptr;
    }

private:
    // The only step that a subclass replaces. The lookup and the check for an empty row stay in
    // Get, so an override can rely on having a row.
    virtual Ref<ITokenEntityStaticModel> Wrap(const Ref<GameTokenEntityStaticModel>& row) const {
        return New<TokenEntityStaticModel>(row);
    }

    Inject<MarketGameStaticModel> _staticModel;
};
REGISTER(TokenEntityStaticModelsRepository);

/// The same, with each row's kind.
class GalvoraTokenEntityStaticModelsRepository : public TokenEntityStaticModelsRepository {
private:
    Ref<ITokenEntityStaticModel> Wrap(const Ref<GameTokenEntityStaticModel>& row) const override {
        return New<GalvoraTokenEntityStaticModel>(row);
    }
};
REGISTER(GalvoraTokenEntityStaticModelsRepository);

/// Looks the player's record up at every read, because each reply of the server replaces it.
class TokenEntityModel : public ITokenEntityModel {
public:
    TokenEntityModel(const Ref<ITokenEntityStaticModel>& staticModel, const Ref<MarketGameDynamicModel>& dynamicModel)
        : _staticModel(staticModel), _dynamicModel(dynamicModel) {}

    Ref<ITokenEntityStaticModel> StaticModel() const override { return _staticModel; }
    // A player without a record is at level 0 with 0 tokens, so callers need no special case for
    // an entity that was never collected.
    int Level() const override { return Record() ? Record()->level : 0; }
    int Tokens() const override { return Record() ? Record()->tokens : 0; }
    bool IsAtMaxLevel() const override { return Level() >= _staticModel->MaxLevel(); }

    // The share of the next level's price that the player already holds. With a price of 20 and 15
    // tokens, 5 are missing and the result is 1 - 5 / 20 = 0.75. The top level counts as full, and
    // so does a price already met, which also keeps a price of 0 out of the division.
    float GetCurrentProgress() const override {
        const int missing = IsAtMaxLevel() ? 0 : TokensNeededToReach(Level() + 1);
        return missing == 0 ? 1 : 1 - static_cast<float>(missing) / TokensRequiredForLevel(Level() + 1);
    }

    // Sums the prices between the current level and the given one, leaving the tokens in hand out
    // of it. With prices {10, 20, 30}, going from level 1 to level 3 takes 20 + 30 = 50. A level
    // already reached gives the int minimum and one above the top the int maximum, so a plain
    // comparison with a token count still comes out right.
    int TokensRequiredForLevel(int level) const override {
        if (level <= Level()) {
            return std::numeric_limits<int>::min();
        }
        if (level > _staticModel->MaxLevel()) {
            return std::numeric_limits<int>::max();
        }
        int tokens = 0;
        for (int from = Level(); from < level; ++from) {
            tokens += _staticModel->LevelUpTokens()[from];
        }
        return tokens;
    }

    int TokensNeededToReach(int level) const override {
        const int required = TokensRequiredForLevel(level);
        // Only a real sum may have the tokens subtracted from it. The two int limits are returned
        // untouched, since subtracting from the minimum would overflow.
        const bool isAhead = level > Level() && level <= _staticModel->MaxLevel();
        return isAhead ? std::max(required - Tokens(), 0) : required;
    }

    List<std::string> GetResourcesRequiredForLevel(int level) const override {
        return ArrayUtils::SafeGet(_staticModel->LevelUpResources(), level);
    }
    List<int> GetResourcesAmountsRequiredForLevel(int level) const override {
        return ArrayUtils::SafeGet(_staticModel->LevelUpResourcesAmounts(), level);
    }

private:
    Ref<TokenEntityDynamicModel> Record() const { return _dynamicModel->TokenEntities.GetOr(_staticModel->Id()); }

    Ref<ITokenEntityStaticModel> _staticModel;
    Ref<MarketGameDynamicModel> _dynamicModel;
};

/// Joins an entity's row and the player's data.
class TokenEntityModelFactory : public ITokenEntityModelFactory {
public:
    static void Describe(Type<TokenEntityModelFactory>& type) { INJECT(_repository, _dynamicModel); }

    Ref<ITokenEntityModel> Create(const std::string& id) override {
        // The id has to be in the table, because the model uses its row without a check, even to
        // find the player's record.
        return New<TokenEntityModel>(_repository->Get(id), _dynamicModel);
    }

private:
    Inject<ITokenEntityStaticModelsRepository> _repository;
    Inject<MarketGameDynamicModel> _dynamicModel;
};
REGISTER(TokenEntityModelFactory);

/// Turns an entity's tokens into its next level.
class CallLevelUpTokenEntity : public CallBase {
public:
    enum ErrorCode { INVALID_STATIC_ID = 2401, MAX_LEVEL = 2403, NOT_ENOUGH_RESOURCES = 2404 };

    CallLevelUpTokenEntity() : CallBase("/TokenEntity/LevelUp", Session::WhenMade, FillsPlayerAndDynamicData) {}
};

/// The same, with gems for the tokens that are missing.
class CallBuyLevelUpTokenEntity : public CallBase {
public:
    CallBuyLevelUpTokenEntity() : CallBase("/TokenEntity/BuyLevelUp", Session::WhenMade, FillsPlayerAndDynamicData) {}

    /// The server then refuses to charge any other.
    void SetPrice(int price) { AddParameter("price", price); }
};

/// Sends those two calls.
class TokenEntityRemoteService : public ITokenEntityRemoteService {
public:
    static void Describe(Type<TokenEntityRemoteService>& type) { INJECT(_callFactory, _tokenEntitySystem); }

    void LevelUp(const std::string& id, Reply onSuccess, Reply onError) override {
        Send(*_callFactory->Create<CallLevelUpTokenEntity>(), id, onSuccess, onError);
    }

    // Checks only that the entity is known, not that its tokens suffice, since a shortage is what
    // this call is for. For an unknown id onError runs before the method returns and nothing is
    // sent.
    void PremiumLevelUp(const std::string& id, Reply onSuccess, Reply onError) override {
        if (!_tokenEntitySystem->Get(id)) {
            onError(id);
            return;
        }
        Send(*_callFactory->Create<CallBuyLevelUpTokenEntity>(), id, onSuccess, onError);
    }

private:
    void Send(CallBase& call, const std::string& id, Reply onSuccess, Reply onError) {
        // Parameters have to be in place before Call sends the request.
        call.AddParameter("staticId", id);
        // The id and the callback are captured by copy, because the reply can arrive after the
        // caller's references are gone.
        call.Call({this, [id, onSuccess] { onSuccess(id); }}, {this, [id, onError] { onError(id); }});
    }

    Inject<CallFactory> _callFactory;
    Inject<ITokenEntitySystem> _tokenEntitySystem;
};
REGISTER(TokenEntityRemoteService);

/// Nothing in the park waits for a level: its rides read theirs as they go.
class TokenEntitySystemEventsEmitter : public ITokenEntitySystemEventsEmitter {
public:
    void OnEntityLevelUp(ITokenEntityController& entity) override {}
};

void TokenEntityServicesInstaller::InstallBindings(Container& container) {
    container.Bind<ITokenEntityModelFactory>().To<TokenEntityModelFactory>();
    container.Bind<ITokenEntityRemoteService>().To<TokenEntityRemoteService>();
    container.Bind<ITokenEntitySystemEventsEmitter>().To<TokenEntitySystemEventsEmitter>();
    container.Bind<ITokenEntityStaticModelsRepository>().To<TokenEntityStaticModelsRepository>();
    BindCalls<CallLevelUpTokenEntity, CallBuyLevelUpTokenEntity>(container);
}

void TokenEntitiesServicesInstaller::InstallBindings(Container& container) {
    container.Install<TokenEntityServicesInstaller>();
    // Has to stand between the two: the install above binds the plain repository, and unbinding
    // after the new Bind would remove that one too.
    container.Unbind<ITokenEntityStaticModelsRepository>();
    container.Bind<ITokenEntityStaticModelsRepository>().To<GalvoraTokenEntityStaticModelsRepository>();
}

} // namespace game
