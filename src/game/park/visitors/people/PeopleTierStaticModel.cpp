/*
 * Lists the tier's fields for the engine's type description.
 */
#include "game/park/visitors/people/PeopleTierStaticModel.h"

namespace game {

DESCRIBE(PeopleTierStaticModel) {
    FIELDS(id, peopleInTier, generatorNeeded, minGeneratorLevel);
}

} // namespace game
