/*
 * Edits the token rides' records and assigns rides to slots. The levels and tokens are written
 * straight into the dynamic model by ForceSetTokenEntity, which the level-up methods share, while
 * slots are changed through the slot system. The id lists come from the static tables and from the
 * system's controllers, and are empty while those are not injected.
 */
#include "game/features/developer_tools/shortcuts/TokenGeneratorSlotShortcuts.h"

#include "game/features/legendary_rides/slots/ITokenGeneratorSlotSystem.h"
#include "game/features/legendary_rides/tokens/TokenEntityDynamicModel.h"
#include "game/park/tables/MarketGameDynamicModel.h"
#include "game/park/tables/MarketGameStaticModel.h"

namespace game {

DESCRIBE(TokenGeneratorSlotShortcuts) {
    INJECT(_system, _gameDynamicModel, _marketGameStaticModel);
    FIELDS(_slotId, _generatorId, _tokenEntityId, _level, _tokens);
    METHODS(OnGeneratorIdSelected, SetTokenEntity, LevelUpGenerator, LevelUpAllGenerator, AssignGeneratorToSlot,
            RemoveGeneratorFromSlot);
}

List<std::string> TokenGeneratorSlotShortcuts::GetGeneratorIds() const {
    return _marketGameStaticModel ? _marketGameStaticModel->generatorStaticModelsToken.Keys() : List<std::string>();
}

List<std::string> TokenGeneratorSlotShortcuts::GetTokenEntityIds() const {
    return _marketGameStaticModel ? _marketGameStaticModel->tokenEntities.Keys() : List<std::string>();
}

List<std::string> TokenGeneratorSlotShortcuts::GetSlotsIds() const {
    if (!_system) {
        return {};
    }
    return _system->Controllers().Select([](const Ref<ITokenGeneratorSlotController>& slot) { return slot->Id(); });
}

// A ride without a record counts as level 0, so levelling it up for the first time gives level 1.
int TokenGeneratorSlotShortcuts::GetTokenEntityLevel(const std::string& generatorId) const {
    const Ref<TokenEntityDynamicModel> record = _gameDynamicModel->TokenEntities.GetOr(generatorId);
    return record ? record->level : 0;
}

void TokenGeneratorSlotShortcuts::ForceSetTokenEntity(const std::string& generatorId, const std::string& tokenEntityId,
                                                      int level, int tokens) {
    // An existing record is found by the ride alone, and `tokenEntityId` then plays no part.
    Ref<TokenEntityDynamicModel> record = _gameDynamicModel->TokenEntities.GetOr(generatorId);
    if (!record) {
        // The new record is stored under the entity's id. OnGeneratorIdSelected makes both ids
        // equal, so that lookup and insertion use the same key.
        record = _gameDynamicModel->TokenEntities.Set(tokenEntityId, New<TokenEntityDynamicModel>());
        record->templateId = tokenEntityId;
    }
    // Both values replace the old ones and are not added to them.
    record->level = level;
    record->tokens = tokens;
}

void TokenGeneratorSlotShortcuts::LevelUpGenerator() {
    // A ride at level 4 goes to 5, and its tokens start again from 0.
    ForceSetTokenEntity(_generatorId, _tokenEntityId, GetTokenEntityLevel(_generatorId) + 1, 0);
}

void TokenGeneratorSlotShortcuts::LevelUpAllGenerator() {
    for (const std::string& id : GetGeneratorIds()) {
        // The id serves as both ride and entity. The loop runs over ids from the static tables, so
        // adding records to the dynamic model does not disturb it.
        ForceSetTokenEntity(id, id, GetTokenEntityLevel(id) + 1, 0);
    }
}

void TokenGeneratorSlotShortcuts::AssignGeneratorToSlot() {
    _system->AssignGeneratorToSlot(_slotId, _generatorId);
}

void TokenGeneratorSlotShortcuts::RemoveGeneratorFromSlot() {
    _system->RemoveGeneratorFromSlot(_slotId);
}

} // namespace game
