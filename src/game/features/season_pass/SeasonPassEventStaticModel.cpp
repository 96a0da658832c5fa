/*
 * Maps the data names of a season pass to the members of its static record. FIELDS takes a
 * member's own name as the data name, while FIELD_AS states one, so a member listed with FIELD_AS
 * can be renamed without touching the data. The derived class lists just what it adds to the base.
 */
#include "game/features/season_pass/SeasonPassEventStaticModel.h"

namespace game {

DESCRIBE(SeasonPassEventStaticModel) {
    FIELDS(id);
    FIELD_AS(repeatableType, "repeatable_type");
    FIELD_AS(repeatableEvent, "repeatable_event");
    FIELD_AS(questGroup, "quest_group");
    FIELD_AS(premiumTicketsMultiplier, "tickets_multiplier");
    // The data call this list prizes. It holds the ids of the rewards on offer, unlike prizes in
    // the dynamic model, which holds the ids already claimed.
    FIELD_AS(rewards, "prizes");
    FIELD_AS(premiumInAppId, "premium_in_app");
    FIELD_AS(multiplierInAppId, "multiplier_in_app");
    FIELD_AS(packInAppId, "pack_in_app");
    FIELD_AS(packPremiumPurchasedInAppId, "pack_premium_purchased_in_app");
    FIELD_AS(packMultiplierPurchasedInAppId, "pack_multiplier_purchased_in_app");
    FIELD_AS(isForcedInactive, "force_inactive");
    FIELD_AS(finalRewardSpin, "final_reward_spin");
    FIELD_AS(finalRewardSpinIconName, "final_reward_spin_icon_name");
    FIELD_AS(temporaryButtonIcon, "temporary_button_icon");
    FIELD_AS(headerImageName, "header_image_name");
    FIELD_AS(headerSecondaryImageName, "header_secondary_image_name");
}

// The base class's fields are described in the block above. A field added to either class needs an
// entry in that class's block, or it keeps the default from the header.
DESCRIBE(GalvoraSeasonPassEventStaticModel) {
    FIELD_AS(minimumIslandReached, "minimum_island_reached");
    FIELD_AS(secondsSinceFirstSession, "seconds_since_first_session");
    FIELDS(cooldown);
    FIELD_AS(freeQuestSlots, "free_quest_slots");
    FIELD_AS(premiumQuestSlots, "premium_quest_slots");
    FIELD_AS(eliteQuestSlots, "elite_quest_slots");
    FIELD_AS(eliteInAppId, "elite_in_app");
    FIELD_AS(engagedOfferInAppId, "engaged_offer_in_app");
    FIELD_AS(engagedOfferReachReward, "engaged_offer_reach_reward");
    FIELD_AS(engagedOfferDuration, "engaged_offer_duration");
    FIELD_AS(engagedOfferCooldown, "engaged_offer_cooldown");
    FIELD_AS(engagedOfferDiscount, "engaged_offer_discount");
    FIELD_AS(engagedOfferIcon, "engaged_offer_icon");
    FIELD_AS(endSeasonOfferInAppId, "end_season_offer_in_app");
    FIELD_AS(endSeasonOfferTime, "end_season_offer_time");
    FIELD_AS(endSeasonOfferDuration, "end_season_offer_duration");
    FIELD_AS(endSeasonOfferCooldown, "end_season_offer_cooldown");
    FIELD_AS(endSeasonOfferDiscount, "end_season_offer_discount");
    FIELD_AS(endSeasonOfferIcon, "end_season_offer_icon");
    // A list, and a different entry from the single id under premium_in_app; the two names differ
    // by one letter.
    FIELD_AS(premiumInApps, "premium_in_apps");
    FIELD_AS(eliteInApps, "elite_in_apps");
}

} // namespace game
