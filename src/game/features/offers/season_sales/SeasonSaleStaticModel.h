#pragma once

#include "game/Game.h"

namespace game {

/// A sale that opens on the same day of every year, for some hours.
class SeasonSaleStaticModel : public virtual Object {
public:
    static void Describe(Type<SeasonSaleStaticModel>& type);

    std::string id;
    std::string visual_id;
    List<std::string> in_apps;
    bool repeatable = false;
    int sale_begin_day = 0;
    int sale_begin_month = 0;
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
