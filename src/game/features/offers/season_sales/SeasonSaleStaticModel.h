#pragma once

#include "game/Game.h"

namespace game {

/// A sale that opens once a year, for some hours: on the same day, or on that of a moving feast.
class SeasonSaleStaticModel : public virtual Object {
public:
    static void Describe(Type<SeasonSaleStaticModel>& type);

    std::string id;
    std::string visual_id;
    List<std::string> in_apps;
    bool repeatable = false;
    int sale_begin_day = 0;
    int sale_begin_month = 0;
    List<std::string> sale_begin_dates; ///< As "2027-02-04", for the years in which it opens on another day.
    int sale_duration = 0;
    List<std::string> exclude_parameters;
    float discount = 0;
    bool show_discount_on_main_menu_button = false;
};

/// A season sale with the park's effects and requirements.
class GalvoraSeasonSaleStaticModel : public SeasonSaleStaticModel {
public:
    static void Describe(Type<GalvoraSeasonSaleStaticModel>& type);

    int particle_index = 0;
    List<std::string> requirement_parameters;
    List<float> requirement_values;
};

} // namespace game
