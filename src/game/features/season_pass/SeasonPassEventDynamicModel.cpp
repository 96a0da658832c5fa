#include "game/features/season_pass/SeasonPassEventDynamicModel.h"

namespace game {

DESCRIBE(SeasonPassEventDynamicModel) {
    FIELDS(id, staticId, prizes, premium, elite);
}

} // namespace game
