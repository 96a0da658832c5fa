/*
 * Models a ride whose level lives in a token entity, looked up by the record's token id on each
 * call, so the model holds no copy that could go stale.
 */
#include "game/park/generators/model/GeneratorModelToken.h"

#include "game/features/legendary_rides/tokens/ITokenEntitySystem.h"
#include "game/park/generators/bonuses/IGeneratorBonusesService.h"

namespace game {

DESCRIBE(GeneratorModelToken) {
    INJECT(_tokenEntitySystem);
}

GeneratorModelToken::GeneratorModelToken(const Ref<GeneratorStaticModelToken>& staticModel,
                                         const Ref<IslandModel>& island)
    : GeneratorModelCommon(staticModel, island), _tokenRecord(staticModel) {
    // Set here because the id comes from the record, not from a zone.
    id = staticModel->id;
}

int GeneratorModelToken::Level() const {
    const Ref<ITokenEntityController> entity = _tokenEntitySystem->Get(_tokenRecord->tokenId);
    // Without an entity the ride is at level 0.
    return entity ? entity->Model()->Level() : 0;
}

int GeneratorModelToken::MaxLevel() const {
    const Ref<ITokenEntityController> entity = _tokenEntitySystem->Get(_tokenRecord->tokenId);
    return entity ? entity->Model()->StaticModel()->MaxLevel() : 0;
}

std::string GeneratorModelToken::CurrentLevelTemplate() const {
    return std::to_string(Level());
}

int GeneratorModelToken::CurrentIndexTemplate() const {
    // With a maximum of 3, level 5 still shows 3.
    return Clamp(Level(), 0, _tokenRecord->max_visual_level);
}

void GeneratorModelToken::SetActiveState(bool isActive) {
    _isActive = isActive;
    if (isActive) {
        // Both branches use the service, so SetBonusesService has to come first.
        _bonusesService->RefreshBonuses();
    } else {
        _bonusesService->RemoveBonuses();
    }
}

} // namespace game
