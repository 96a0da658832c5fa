/*
 * Describes the draft's size, its roll interval in hours and the reshuffle price.
 */
#include "game/modules/shared/drafts/GalvoraDraftConfigurationStaticModel.h"

namespace game::modules {

DESCRIBE(GalvoraDraftConfigurationStaticModel) {
    FIELDS(id, draftAmount, draftRollEveryHours, reshufflePrice, reshuffleCurrency);
}

} // namespace game::modules
