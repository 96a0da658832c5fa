#include "game/park/visitors/cars/PremiumCarStaticModel.h"

namespace game::park {

DESCRIBE(PremiumCarStaticModel) {
    FIELDS(id, weight);
}

} // namespace game::park
