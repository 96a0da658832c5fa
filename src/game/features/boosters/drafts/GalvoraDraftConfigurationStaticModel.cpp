/*
 * Registers the fields of a draft's configuration with its type description.
 */
#include "game/features/boosters/drafts/GalvoraDraftConfigurationStaticModel.h"

namespace game {

DESCRIBE(GalvoraDraftConfigurationStaticModel) {
    FIELDS(id, draftAmount, draftRollEveryHours, reshufflePrice, reshuffleCurrency);
}

} // namespace game
