#include "game/park/generators/views/LevelTrim.h"

namespace game {

DESCRIBE(LevelTrim) {
    FIELDS(_fromLevel);
}

} // namespace game
