/*
 * Defines the kinds of booster and the configured record that describes one, with its delays,
 * values, texts and free uses.
 */
#pragma once

#include "game/Game.h"

namespace game {

enum class BoosterType { None, Visitors, Attractions, Entrances, X2 };
// Repeats the values above, so a new type has to be added to both lists.
ENUM_NAMES(BoosterType, None, Visitors, Attractions, Entrances, X2);

/// A boost that is offered for a video. Times are in seconds.
class BoosterStaticModel : public virtual Object {
public:
    static void Describe(Type<BoosterStaticModel>& type);

    std::string id;
    BoosterType type = BoosterType::None;
    int min_delay = 0;
    int max_delay = 0;
    int min_value = 0;
    int max_value = 0;
    int show_time = 0;
    float appear_probability = 0;
    std::string title_key;
    std::string description_key;
    std::string bonus_description_key;
    std::string icon;
    std::string bonus_icon;
    List<std::string> goal_parameter;
    List<float> goal_value;
    // Uses granted without a video: with 3 here and 1 already counted, 2 are left.
    int initial_free_amount = 0;
};

} // namespace game
