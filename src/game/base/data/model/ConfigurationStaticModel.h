#pragma once

#include "game/Game.h"

namespace game {

/// The one record of the "config" table: values that concern the whole game.
class ConfigurationStaticModel : public virtual Object {
public:
    static void Describe(Type<ConfigurationStaticModel>& type);

    bool evolution_reset = false;
    bool video_ads_enabled = false;
    int max_daily_video_ads = 0;
    Array<std::string> video_ad_providers_order;
    float required_version = 0;
    int max_history_messages = 0;
    std::string clan_creation_resource;
    int clan_creation_resource_amount = 0;
    int clan_creation_min_level = 0;
    int clan_join_min_hours = 0;
    int clan_expel_min_hours = 0;
    int clan_max_members = 0;
    Array<std::string> gift_resources;
    Array<std::string> gift_values;
    int min_save_in_server_delay = 300; ///< Seconds between two server copies of the save.
    std::string survey_base_url;
    std::string survey_id;
    int survey_show_on_day = 0;
    Array<std::string> survey_show_in_countries;
    Array<std::string> survey_banners;
};

} // namespace game
