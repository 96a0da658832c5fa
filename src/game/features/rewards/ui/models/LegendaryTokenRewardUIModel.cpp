/*
 * Shows tokens of a ride filling its bar level by level. Injection finds the token's tables and
 * its ride, and reads from the display cache the level and tokens last shown.
 * ProgressBarLevelingModels plays the reward forward from there into a list of bars and remembers
 * the end state, which UpdateTokensCache then writes back. Until that write the cache keeps the
 * old state, so the bars can be built again with the same result.
 */
#include "game/features/rewards/ui/models/LegendaryTokenRewardUIModel.h"

#include "engine/core/locale/Localization.h"
#include "game/base/kernel/collections/ArrayUtils.h"
#include "game/base/services/assets/IAssetProvider.h"
#include "game/features/legendary_rides/tokens/ITokenEntitySystem.h"
#include "game/features/rewards/ui/IResourcesCacheService.h"
#include "game/features/rotating_events/ui/IQuestRelatedRotatingEventUIService.h"
#include "game/park/generators/model/GeneratorStaticModel.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

// Bar numbers are shown without decimals, since tokens are whole.
NumberToText TokenRewardProgressBarUIModel::NumberToTextMethod() const {
    return &NumberUtils::ToReadableValueNoDecimals;
}

DESCRIBE(LegendaryTokenRewardUIModel) {
    INJECT(_tokenEntitySystem, _staticModel, _container, _resourcesCache);
}

void LegendaryTokenRewardUIModel::OnInject() {
    if (const Ref<ITokenEntityController> entity = _tokenEntitySystem->Get(_id)) {
        _tokenEntity = entity->Model()->StaticModel();
    }
    // The ride is found through its token id, as the prize carries no ride id.
    const Ref<GeneratorStaticModelToken> ride = _staticModel->generatorStaticModelsToken.Values().FindOrDefault(
        [this](const Ref<GeneratorStaticModelToken>& candidate) { return candidate->tokenId == _id; });
    if (ride) {
        _rideId = ride->id;
        _name = Localization::Get(ToUpper(_rideId), "SHOPS");
        _icon = _assetProvider->ProvideResourceByName("diorama_" + ToLower(_rideId));
    }
    // Read before the update below, which would otherwise store level 0 and 0 tokens over what was
    // last shown.
    _tokenCache = ReadDisplayCache();
    UpdateTokensCache();
}

int LegendaryTokenRewardUIModel::MaxLevel() const {
    return _tokenEntity ? _tokenEntity->MaxLevel() : 0;
}

Ref<Sprite> LegendaryTokenRewardUIModel::TokenIcon() const {
    return _assetProvider->ProvideResourceByName("icon_token_" + ToLower(_rideId));
}

// Say level 1 takes 10 tokens and level 2 takes 20, with more levels above. Starting at level 1
// with 4 tokens, a reward of 15 gives 4/10, then 10/10 with 9 left over, then 9/20 at level 2.
List<Ref<ITokenRewardProgressBarUIModel>> LegendaryTokenRewardUIModel::ProgressBarLevelingModels() {
    TokenCache state = ReadDisplayCache();
    List<Ref<ITokenRewardProgressBarUIModel>> bars{BarAt(state)};

    int remaining = ToInt(_amount);
    while (remaining > 0 && state.Level < MaxLevel()) {
        const int needed = TokensNeededAt(state.Level);
        // Strictly less: a reward that exactly fills the bar still levels up, and ends on an empty
        // bar of the next level.
        if (remaining < needed - state.Tokens) {
            state.Tokens += remaining;
            break;
        }
        // A full bar for the level being left, so the widget can fill it before the next one
        // starts.
        bars.Add(BarAt({state.Level, needed}));
        remaining -= needed - state.Tokens;
        state = {state.Level + 1, 0};
    }
    // At the last level the bar is shown full, and tokens still remaining are not counted in it.
    if (state.Level >= MaxLevel()) {
        state.Tokens = TokensNeededAt(state.Level);
    }
    bars.Add(BarAt(state));
    // Kept only in this model until UpdateTokensCache is called. The level is capped, in case the
    // cache held one above the maximum.
    _tokenCache = {std::min(state.Level, MaxLevel()), state.Tokens};
    return bars;
}

List<Ref<ISpecialRideBonusUIModel>> LegendaryTokenRewardUIModel::GetBonusModels(int level, int tokenEntityLevel) const {
    // Turns a level counted from 1 into an index: level 3 gives 2, level 0 gives 0, and a level
    // above the maximum gives the last index.
    const int levelIndex = std::max(std::min(level, MaxLevel()) - 1, 0);
    return _container->Resolve<IQuestRelatedRotatingEventUIService>()->GetSpecialRideBonusUIModels(_rideId, levelIndex,
                                                                                                   tokenEntityLevel);
}

void LegendaryTokenRewardUIModel::UpdateTokensCache() {
    // Level and tokens lie under two keys made from the token id, and ReadDisplayCache must use
    // the same suffixes.
    _resourcesCache->SetAmount(_id + "_TOKENS", _tokenCache.Tokens);
    _resourcesCache->SetAmount(_id + "_LEVEL", _tokenCache.Level);
}

LegendaryTokenRewardUIModel::TokenCache LegendaryTokenRewardUIModel::ReadDisplayCache() const {
    return {.Level = ToInt(_resourcesCache->GetCachedAmount(_id + "_LEVEL")),
            .Tokens = ToInt(_resourcesCache->GetCachedAmount(_id + "_TOKENS"))};
}

int LegendaryTokenRewardUIModel::TokensNeededAt(int level) const {
    // Indexed by the current level itself, not by level minus one; 0 when the token has no table
    // entry.
    return _tokenEntity ? ArrayUtils::SafeGet(_tokenEntity->LevelUpTokens(), level) : 0;
}

Ref<ITokenRewardProgressBarUIModel> LegendaryTokenRewardUIModel::BarAt(TokenCache state) const {
    return New<TokenRewardProgressBarUIModel>(state.Tokens, TokensNeededAt(state.Level), state.Level);
}

} // namespace game
