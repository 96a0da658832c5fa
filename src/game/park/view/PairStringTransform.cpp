#include "game/park/view/PairStringTransform.h"

namespace game::park {

DESCRIBE(PairStringTransform) {
    FIELDS(Key, Value);
}

} // namespace game::park
