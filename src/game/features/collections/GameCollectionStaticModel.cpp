/*
 * Describes a collection's id, figures and reward spin as fields.
 */
#include "game/features/collections/GameCollectionStaticModel.h"

namespace game {

DESCRIBE(GameCollectionStaticModel) {
    FIELDS(id, collectibles, reward_spin);
}

} // namespace game
