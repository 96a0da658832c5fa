/*
 * Maps a research's fields to its table row, with the bonuses under "levels", and turns
 * unrecognised type text into UNKNOWN.
 */
#include "game/features/researches/GameResearchStaticModel.h"

namespace game {

DESCRIBE(GameResearchStaticModel) {
    FIELDS(id, cost);
    FIELD_AS(bonus_per_level, "levels");
    FIELDS(icon, research_requirement, research_type);
}

eGameResearchType GameResearchStaticModel::ResearchType() const {
    return ParseEnum<eGameResearchType>(research_type).value_or(eGameResearchType::UNKNOWN);
}

} // namespace game
