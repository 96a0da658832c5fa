/*
 * Lists the fields of season sale records, with the park's additions in a type that extends the
 * general one.
 */
#include "game/features/offers/season_sales/SeasonSaleStaticModel.h"

namespace game {

DESCRIBE(SeasonSaleStaticModel) {
    FIELDS(id, visual_id, in_apps, repeatable, sale_begin_day, sale_begin_month, sale_begin_dates, sale_duration,
           exclude_parameters, discount, show_discount_on_main_menu_button);
}

DESCRIBE(GalvoraSeasonSaleStaticModel) {
    FIELDS(particle_index, requirement_parameters, requirement_values);
}

} // namespace game
