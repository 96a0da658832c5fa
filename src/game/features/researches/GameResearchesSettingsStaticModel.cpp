/*
 * Maps the settings row, whose two goal lists have different names in the data.
 */
#include "game/features/researches/GameResearchesSettingsStaticModel.h"

namespace game {

DESCRIBE(GameResearchesSettingsStaticModel) {
    FIELDS(id);
    FIELD_AS(goal_parameters, "goal_parameterlist");
    FIELD_AS(goal_values, "goal_value");
}

} // namespace game
