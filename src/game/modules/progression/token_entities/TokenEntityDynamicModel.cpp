/*
 * Describes a token entity's state: its template, level and tokens.
 */
#include "game/modules/progression/token_entities/TokenEntityDynamicModel.h"

namespace game::modules {

DESCRIBE(TokenEntityDynamicModel) {
    FIELDS(templateId, level, tokens);
}

} // namespace game::modules
