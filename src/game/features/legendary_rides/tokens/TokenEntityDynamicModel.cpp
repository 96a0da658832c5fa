/*
 * Names the fields that make up a player's token record.
 */
#include "game/features/legendary_rides/tokens/TokenEntityDynamicModel.h"

namespace game {

DESCRIBE(TokenEntityDynamicModel) {
    FIELDS(templateId, level, tokens);
}

} // namespace game
