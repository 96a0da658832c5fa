/*
 * Names the fields that are read by name into the configuration record; a member left out of this
 * list keeps the default from its declaration.
 */
#include "game/base/data/model/ConfigurationStaticModel.h"

namespace game {

DESCRIBE(ConfigurationStaticModel) {
    FIELDS(evolution_reset, video_ads_enabled, max_daily_video_ads, video_ad_providers_order, required_version,
           max_history_messages, clan_creation_resource, clan_creation_resource_amount, clan_creation_min_level,
           clan_join_min_hours, clan_expel_min_hours, clan_max_members, gift_resources, gift_values,
           min_save_in_server_delay, survey_base_url, survey_id, survey_show_on_day, survey_show_in_countries,
           survey_banners);
}

} // namespace game
