/*
 * Registers the fields of a managers event's row under their own names.
 */
#include "game/features/managers_event/ManagersEventGameStaticModel.h"

namespace game {

DESCRIBE(ManagersEventGameStaticModel) {
    FIELDS(id, points_per_client_rarity, special_client_base_probability, double_gachapon_inapp, fast_tickets_inapp);
}

} // namespace game
