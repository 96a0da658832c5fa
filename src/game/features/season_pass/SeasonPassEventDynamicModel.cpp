/*
 * Lists the fields of the player's pass record under their own names and prints its ids and
 * premium flag as text.
 */
#include "game/features/season_pass/SeasonPassEventDynamicModel.h"

namespace game {

DESCRIBE(SeasonPassEventDynamicModel) {
    FIELDS(id, staticId, prizes, premium, elite);
}

std::string SeasonPassEventDynamicModel::ToString() const {
    return fmt::format("SeasonPassEventDynamicModel\nstaticId: {0}\ndynamicId: {1}\nisPremium: {2}", staticId, id,
                       premium);
}

} // namespace game
