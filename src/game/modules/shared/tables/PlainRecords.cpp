// The JSON forms of the records in this folder that have no code of their own.

#include "game/modules/shared/tables/ConversorGameGeneratorGemLevelUpStaticModel.h"
#include "game/modules/shared/tables/ConversorGameStaticModel.h"
#include "game/modules/shared/tables/DucksMinigameGameStaticModel.h"
#include "game/modules/shared/tables/FakeRankingBotGameStaticModel.h"
#include "game/modules/shared/tables/GachaponGameStaticModel.h"
#include "game/modules/shared/tables/GalvoraItemStaticModel.h"
#include "game/modules/shared/tables/GalvoraSpinStaticModel.h"
#include "game/modules/shared/tables/GameCollectibleRarityStaticModel.h"
#include "game/modules/shared/tables/GameCollectibleStaticModel.h"
#include "game/modules/shared/tables/GameCollectionSettingsStaticModel.h"
#include "game/modules/shared/tables/GameCollectionStaticModel.h"
#include "game/modules/shared/tables/GameEvolutionCostsMultiplierStaticModel.h"
#include "game/modules/shared/tables/GameResearchesSettingsStaticModel.h"
#include "game/modules/shared/tables/GameRouletteRewardStaticModel.h"
#include "game/modules/shared/tables/GameRouletteTierStaticModel.h"
#include "game/modules/shared/tables/GameVipCampaignRewardStaticModel.h"
#include "game/modules/shared/tables/ManagersEventGameStaticModel.h"
#include "game/modules/shared/tables/MinigameGameStaticModel.h"
#include "game/modules/shared/tables/MinigameTicketsGameStaticModel.h"
#include "game/modules/shared/tables/OrderBoosterGameStaticModel.h"
#include "game/modules/shared/tables/OrderGameStaticModel.h"
#include "game/modules/shared/tables/OrderSettingsGameStaticModel.h"
#include "game/modules/shared/tables/OrderSlotGameStaticModel.h"
#include "game/modules/shared/tables/PerkGameStaticModel.h"
#include "game/modules/shared/tables/PiggyBankStaticModel.h"
#include "game/modules/shared/tables/PiratesMinigameGameStaticModel.h"
#include "game/modules/shared/tables/PremiumBonusGameStaticModel.h"
#include "game/modules/shared/tables/PurchaseTierGameStaticModel.h"
#include "game/modules/shared/tables/WeekdayEventGameDynamicModel.h"
#include "game/modules/shared/tables/WeekdayEventGameStaticModel.h"
#include "game/modules/shared/tables/WeekdayEventRewardGameStaticModel.h"
#include "game/modules/shared/tables/WeekdayEventScheduleGameStaticModel.h"

namespace game::modules {

// FIELDS takes the member names as the JSON keys, which is why these members are in snake_case;
// renaming one changes the data format.
DESCRIBE(WeekdayEventGameStaticModel) {
    FIELDS(id, type, minigame, premium_pass_inapp, rewards);
}

// One reward of an event: the goal to reach, what it gives, and whether it belongs to the premium
// side.
DESCRIBE(WeekdayEventRewardGameStaticModel) {
    FIELDS(id, is_premium, goal, type, reward, amount);
}

// Countdown and duration are separate, both in hours.
DESCRIBE(WeekdayEventScheduleGameStaticModel) {
    FIELDS(id, start, start_time, repeat, countdown_hours, duration_hours, offset, events);
}

// State of a running event rather than authored data: it keeps claimed rewards and absolute
// timestamps, where the schedule above has durations. These keys are in camelCase.
DESCRIBE(WeekdayEventGameDynamicModel) {
    FIELDS(id, premiums, claimedRewards, startTimestamp, countdownEndTimestamp, endTimestamp, closed);
}

DESCRIBE(GameVipCampaignRewardStaticModel) {
    FIELDS(id, type, reward, amount, icon);
}

// Besides the reward and its weight, the record carries the three colors of its slice.
DESCRIBE(GameRouletteRewardStaticModel) {
    FIELDS(id, type, internal_id, amount, weight, base_color, gradient_color, frame_color);
}

// Refers to its rewards by id; the activation cost is a resource name and an amount.
DESCRIBE(GameRouletteTierStaticModel) {
    FIELDS(id, rewards_ids, resource_name_activation_cost, resource_amount_activation_cost);
}

DESCRIBE(GameResearchesSettingsStaticModel) {
    FIELDS(id);
    // Both goal members are mapped by hand because their keys differ from the member names; this
    // one is goal_parameterlist.
    FIELD_AS(goal_parameters, "goal_parameterlist");
    // The key is singular although the member is plural.
    FIELD_AS(goal_values, "goal_value");
}

// The limits form a list, while decrement and duration are single entries for the tier.
DESCRIBE(PurchaseTierGameStaticModel) {
    FIELDS(id, tier_limits, decrement, duration);
}

DESCRIBE(PremiumBonusGameStaticModel) {
    FIELDS(id, generator_id, bonus_id, bonus_value, price);
}

// Amounts are bounded by a minimum and a maximum, and validity and cooldown are both in hours.
DESCRIBE(PiggyBankStaticModel) {
    FIELDS(id, minimum_amount, maximum_amount, extra_by_level, validity_hours, cooldown_hours, multipliers, inapps,
           prize_per_video, goal_parameter, goal_value);
}

// Holds how a perk looks and is formatted as well as its value, so a display change can be made in
// the data.
DESCRIBE(PerkGameStaticModel) {
    FIELDS(id, controller_type, rarity, affinity, value, max_amount, blockers, tier, icon, number_format);
}

DESCRIBE(OrderBoosterGameStaticModel) {
    FIELDS(id, duration, cost, type, value, block_value);
}

// The reward is split into type, id and amount, apart from the order's own time and cost.
DESCRIBE(OrderGameStaticModel) {
    FIELDS(id, time, cost, reward_type, reward_id, reward_amount, weight);
}

// Lists no id, unlike the order and slot records around it: these settings apply to the order
// system as a whole.
DESCRIBE(OrderSettingsGameStaticModel) {
    FIELDS(client_star_chance, client_star_amount, evolution_start_index, order_system_cooldown, order_start_stars,
           order_base_star_capacity, order_star_capacity_spins);
}

// A slot lists its orders, while the order record has no field pointing back to a slot.
DESCRIBE(OrderSlotGameStaticModel) {
    FIELDS(id, orders, character_prefix, type);
}

// Tickets have two separate caps here, max_tickets and max_generation_cap; keep them apart when
// changing either.
DESCRIBE(MinigameTicketsGameStaticModel) {
    FIELDS(max_tickets, initial_tickets, new_ticket_time, generation_amount, max_generation_cap);
}

DESCRIBE(DucksMinigameGameStaticModel) {
    FIELDS(points_per_slot_success);
}

// Ticket events are spread over three fields, for the events, their goals and their amounts; check
// all three when adding one.
DESCRIBE(MinigameGameStaticModel) {
    FIELDS(id, prefab_name, difficulty_progress, difficulty_game_points_amount, resource_cost_type, ticket_cost_per_try,
           ticket_events, ticket_events_goals, ticket_events_amounts, power_up_gems_cost);
}

DESCRIBE(PiratesMinigameGameStaticModel) {
    // The key contains a hyphen, which a C++ member name cannot, so it needs an explicit mapping.
    FIELD_AS(id, "key-id");
    FIELDS(level, chests_amount, skulls_amount, min_points, max_points, goal_check, chest_visual, shuffle_cycles,
           shuffle_cycle_duration, shuffle_animations, shuffle_center_animations);
}

// Refers to two in-apps, one for the double gachapon and one for fast tickets.
DESCRIBE(ManagersEventGameStaticModel) {
    FIELDS(id, points_per_client_rarity, special_client_base_probability, double_gachapon_inapp, fast_tickets_inapp);
}

DESCRIBE(GachaponGameStaticModel) {
    FIELDS(id, cost);
    // The code calls this a spin but the data calls it gacha_id, so search for both names.
    FIELD_AS(spinId, "gacha_id");
    // The forced gachas have one field for indices and one for ids; the ticket interval is in
    // seconds.
    FIELDS(index_forced_gacha_ids, forced_gacha_ids, gachapon_tickets_amount_generated,
           gachapon_tickets_generation_interval_seconds, max_gachapon_tickets_amount);
}

// Score multipliers and delays are given as minimum and maximum pairs around one average final
// score.
DESCRIBE(FakeRankingBotGameStaticModel) {
    FIELDS(min_range_multiplier, max_range_multiplier, average_final_score, min_range_delay, max_range_delay);
}

DESCRIBE(GameEvolutionCostsMultiplierStaticModel) {
    FIELDS(id, evolution_ids, evolution_factor, type);
}

// Lists no id; it holds the thresholds and factors, with a base and a limit for the multiplier.
DESCRIBE(ConversorGameGeneratorGemLevelUpStaticModel) {
    FIELDS(threshold_tier, threshold_factor, factor_ride_base, factor_multiplier_base, factor_multiplier_limit);
}

// The earn and sink sides have an interval field each, so a conversion need not use one flat rate.
DESCRIBE(ConversorGameStaticModel) {
    FIELDS(id, sink_resource_id, earn_resource_id, earn_amount_intervals, sink_resource_per_amount_intervals);
}

DESCRIBE(GameCollectibleRarityStaticModel) {
    FIELDS(id, recycle_value, purchase_value);
}

DESCRIBE(GameCollectibleStaticModel) {
    FIELDS(id, rarity, icon);
}

DESCRIBE(GameCollectionSettingsStaticModel) {
    FIELDS(id, final_reward);
}

DESCRIBE(GameCollectionStaticModel) {
    FIELDS(id, collectibles, reward_spin);
}

// Only spin fields are mapped here, with no id among them.
DESCRIBE(GalvoraSpinStaticModel) {
    FIELDS(associated_free_spin, max_free_spins, requirement_parameters, requirement_values);
}

DESCRIBE(GalvoraItemStaticModel) {
    // The key is spelled consummation_value, unlike the member; it has to match the data, so do
    // not align the two on one side only.
    FIELD_AS(consumptionValue, "consummation_value");
    FIELD_AS(iconName, "icon_name");
    FIELD_AS(smallIconName, "small_icon_name");
    FIELD_AS(timeAmount, "time_amount");
}

} // namespace game::modules
