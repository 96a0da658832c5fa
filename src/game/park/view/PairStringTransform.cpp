#include "game/park/view/PairStringTransform.h"

namespace game {

DESCRIBE(PairStringTransform) {
    FIELDS(Key, Value);
}

} // namespace game
