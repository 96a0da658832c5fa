/*
 * Describes the settings' id and their final reward as fields.
 */
#include "game/features/collections/GameCollectionSettingsStaticModel.h"

namespace game {

DESCRIBE(GameCollectionSettingsStaticModel) {
    FIELDS(id, final_reward);
}

} // namespace game
