/*
 * Registers a season pass's prizes and its premium and elite state.
 */
#include "game/events/season_pass/SeasonPassEventDynamicModel.h"

namespace game::events {

DESCRIBE(SeasonPassEventDynamicModel) {
    FIELDS(id, staticId, prizes, premium, elite);
}

} // namespace game::events
