#include "game/park/visitors/people/PeopleTierStaticModel.h"

namespace game::park {

DESCRIBE(PeopleTierStaticModel) {
    FIELDS(id, peopleInTier, generatorNeeded, minGeneratorLevel);
}

} // namespace game::park
