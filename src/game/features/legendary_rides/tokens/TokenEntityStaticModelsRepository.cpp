/*
 * Gives access to the park's table of token entities through interfaces, so that callers don't
 * depend on the row type. Get looks a row up and passes it to the virtual Wrap, where the derived
 * repository chooses a wrapper that also tells the row's kind.
 */
#include "game/features/legendary_rides/tokens/TokenEntityStaticModelsRepository.h"

#include "game/features/legendary_rides/tokens/GameTokenEntityStaticModel.h"
#include "game/park/tables/MarketGameStaticModel.h"

namespace game {

/// A row of the table of token entities.
class TokenEntityStaticModel : public ITokenEntityStaticModel {
public:
    explicit TokenEntityStaticModel(const Ref<GameTokenEntityStaticModel>& row) : _row(row) {
        // The constructor dereferences the row at once, so it can't be given an empty one.
        _row->EnsureInitialized();
    }

    // This and the other getters that return references point into the shared row, so a caller who
    // keeps one must keep this object too.
    const std::string& Id() const override { return _row->id; }
    bool AutoLevelUp() const override { return _row->autoLevelUp; }
    const List<int>& LevelUpTokens() const override { return _row->levelUpTokens; }
    const List<Array<std::string>>& LevelUpResources() const override { return _row->levelUpResources; }
    const List<Array<int>>& LevelUpResourcesAmounts() const override { return _row->levelUpResourcesAmounts; }
    const std::string& LeftoverTokensResource() const override { return _row->leftoverTokensResource; }
    int LeftoverTokensResourceAmount() const override { return _row->leftoverTokensResourceAmount; }
    int MaxLevel() const override { return _row->maxLevel; }
    int TokenToGems() const override { return _row->tokenToGems; }

protected:
    Ref<GameTokenEntityStaticModel> _row;
};

/// The same row with its kind.
class GalvoraTokenEntityStaticModel : public TokenEntityStaticModel, public IGalvoraTokenEntityStaticModel {
public:
    using TokenEntityStaticModel::TokenEntityStaticModel;

    // Comes from the second interface, as Get returns the wrapper under the plain one.
    const std::string& EntityType() const override { return _row->type; }
};

DESCRIBE(TokenEntityStaticModelsRepository) {
    INJECT(_staticModel);
}

List<std::string> TokenEntityStaticModelsRepository::AllIds() const {
    return _staticModel->tokenEntities.Keys();
}

// Makes a new wrapper at each call, so two results for one id are different objects over the same
// row. An id without a row gives an empty Ref and never reaches Wrap.
Ref<ITokenEntityStaticModel> TokenEntityStaticModelsRepository::Get(const std::string& id) const {
    const Ref<GameTokenEntityStaticModel> row = _staticModel->GetTokenEntity(id);
    return row ? Wrap(row) : nullptr;
}

Ref<ITokenEntityStaticModel> TokenEntityStaticModelsRepository::Wrap(const Ref<GameTokenEntityStaticModel>& row) const {
    return New<TokenEntityStaticModel>(row);
}

Ref<ITokenEntityStaticModel>
GalvoraTokenEntityStaticModelsRepository::Wrap(const Ref<GameTokenEntityStaticModel>& row) const {
    return New<GalvoraTokenEntityStaticModel>(row);
}

REGISTER(GalvoraTokenEntityStaticModelsRepository);

} // namespace game
