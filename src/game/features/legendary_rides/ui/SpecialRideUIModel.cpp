/*
 * Answers what the menus ask about one ride, found by its id. Names and pictures come from the
 * rotating event service, levels and tokens from the ride's token entity, which is looked up anew
 * on each call rather than kept.
 */
#include "game/features/legendary_rides/ui/SpecialRideUIModel.h"

#include "engine/render/sprites/Sprite.h"
#include "game/base/kernel/collections/ArrayUtils.h"
#include "game/features/legendary_rides/tokens/ITokenEntitySystem.h"
#include "game/features/rotating_events/ui/IQuestRelatedRotatingEventUIService.h"
#include "game/park/generators/model/GeneratorStaticModel.h"
#include "game/park/tables/MarketGameStaticModel.h"

namespace game {

DESCRIBE(SpecialRideUIModel) {
    INJECT(_rotatingEventUIService, _diContainer, _tokenEntitySystem, _staticModel);
}

std::string SpecialRideUIModel::RideName() const {
    return _rotatingEventUIService->GetRideName(_rideId);
}

std::string SpecialRideUIModel::RideDesc() const {
    return _rotatingEventUIService->GetRideDesc(_rideId);
}

Ref<Sprite> SpecialRideUIModel::RideIcon() const {
    return _rotatingEventUIService->GetEventRideSprite(_rideId);
}

Ref<Sprite> SpecialRideUIModel::TokenIcon() const {
    return _rotatingEventUIService->GetEventTokenSprite(_rideId);
}

int SpecialRideUIModel::Level() const {
    return TokenEntity().Model()->Level();
}

int SpecialRideUIModel::TotalLevels() const {
    return TokenEntity().Model()->StaticModel()->MaxLevel();
}

int SpecialRideUIModel::TokensCurrentLevel() const {
    return TokenEntity().Model()->Tokens();
}

ITokenEntityController& SpecialRideUIModel::TokenEntity() const {
    // The ride's record in the tables gives the token id, and that id gives the entity. Both
    // results are dereferenced at once, so the ride needs a record and its token an entity.
    return *_tokenEntitySystem->Get(_staticModel->generatorStaticModelsToken.GetOr(_rideId)->tokenId);
}

int SpecialRideUIModel::TokensToLeave(int level) const {
    // With 5 levels, level 2 reads entry 2, while level 5 is capped to entry 4, the cost of the
    // last step up.
    return ArrayUtils::SafeGet(TokenEntity().Model()->StaticModel()->LevelUpTokens(),
                               std::min(level, TotalLevels() - 1));
}

} // namespace game
