#pragma once

#include "game/Game.h"

namespace game {

/// A `oneshot` sale runs once, a `weekly` one from midnight of its weekdays, and a `onetime` one until it was shown.
enum class ClientSaleType { none, oneshot, weekly, onetime };
ENUM_NAMES(ClientSaleType, none, oneshot, weekly, onetime);

/// A sale of store packs, and when it may run. One with a negative duration never ends.
class SaleStaticModel : public virtual Object {
public:
    static void Describe(engine::Type<SaleStaticModel>& type);

    /// One of an unknown kind never runs.
    ClientSaleType Type() const { return ParseEnum<ClientSaleType>(offer_type).value_or(ClientSaleType::none); }

    std::string id;
    std::string in_app;
    Array<std::string> in_apps;
    std::string date_start;
    std::string date_end;
    std::string sale_description;
    std::string offer_type;
    int duration = 0;
    List<int> week_days;
    Array<std::string> goal_parameter;
    Array<double> goal_value;
    Array<std::string> exclude_if_premium_research;
    Array<std::string> include_if_premium_research;
    int tier = 0;
    float vip_videos = 0;
    std::string island;
    int evolution = 0;
    std::string tutorial;
    bool tier_exclusive = false;
    std::string purchase_tier_id;
};

} // namespace game
