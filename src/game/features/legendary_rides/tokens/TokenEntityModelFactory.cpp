/*
 * Builds the model through which the rest of the game reads an entity's level, tokens and prices.
 * The factory fetches the row from the repository once, while the player's record is looked up
 * through the dynamic model at each read. The calculations build on one another: progress asks for
 * the missing tokens, and those come from the summed prices.
 */
#include "game/features/legendary_rides/tokens/TokenEntityModelFactory.h"

#include "game/base/kernel/collections/ArrayUtils.h"
#include "game/features/legendary_rides/tokens/TokenEntityDynamicModel.h"
#include "game/features/legendary_rides/tokens/TokenEntityStaticModelsRepository.h"
#include "game/park/tables/MarketGameDynamicModel.h"

namespace game {

/// Looks the player's record up at every read, because each reply of the server replaces it.
class TokenEntityModel : public ITokenEntityModel {
public:
    TokenEntityModel(const Ref<ITokenEntityStaticModel>& staticModel, const Ref<MarketGameDynamicModel>& dynamicModel)
        : _staticModel(staticModel), _dynamicModel(dynamicModel) {}

    Ref<ITokenEntityStaticModel> StaticModel() const override { return _staticModel; }
    int Level() const override { return Record() ? Record()->level : 0; }
    int Tokens() const override { return Record() ? Record()->tokens : 0; }
    bool IsAtMaxLevel() const override { return Level() >= _staticModel->MaxLevel(); }

    float GetCurrentProgress() const override {
        // The top level is handled first, as the level after it has no price, only the int
        // maximum.
        const int missing = IsAtMaxLevel() ? 0 : TokensNeededToReach(Level() + 1);
        return missing == 0 ? 1 : 1 - static_cast<float>(missing) / TokensRequiredForLevel(Level() + 1);
    }

    // LevelUpTokens()[n] pays for the step from n to n + 1, so the sum starts at the current
    // level's own entry and stops before the target's.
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
        const bool isAhead = level > Level() && level <= _staticModel->MaxLevel();
        // Tokens beyond the price count as nothing missing: 25 held against a price of 20 gives 0,
        // not -5.
        return isAhead ? std::max(required - Tokens(), 0) : required;
    }

    List<std::string> GetResourcesRequiredForLevel(int level) const override {
        return ArrayUtils::SafeGet(_staticModel->LevelUpResources(), level);
    }
    List<int> GetResourcesAmountsRequiredForLevel(int level) const override {
        return ArrayUtils::SafeGet(_staticModel->LevelUpResourcesAmounts(), level);
    }

private:
    // Empty when the player has no record under the row's id; Level and Tokens turn that into 0.
    Ref<TokenEntityDynamicModel> Record() const { return _dynamicModel->TokenEntities.GetOr(_staticModel->Id()); }

    Ref<ITokenEntityStaticModel> _staticModel;
    Ref<MarketGameDynamicModel> _dynamicModel;
};

DESCRIBE(TokenEntityModelFactory) {
    INJECT(_repository, _dynamicModel);
}

Ref<ITokenEntityModel> TokenEntityModelFactory::Create(const std::string& id) {
    return New<TokenEntityModel>(_repository->Get(id), _dynamicModel);
}

} // namespace game
