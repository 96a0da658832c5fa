/*
 * Maps the machine's data record onto its fields by name.
 */
#include "game/features/gachapon/GachaponGameStaticModel.h"

namespace game {

DESCRIBE(GachaponGameStaticModel) {
    FIELDS(id, cost);
    // The data calls this field gacha_id, so the key is given explicitly.
    FIELD_AS(spinId, "gacha_id");
    FIELDS(index_forced_gacha_ids, forced_gacha_ids, gachapon_tickets_amount_generated,
           gachapon_tickets_generation_interval_seconds, max_gachapon_tickets_amount);
}

} // namespace game
