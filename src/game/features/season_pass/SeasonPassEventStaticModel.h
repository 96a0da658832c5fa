/*
 * Holds the fixed settings of a season pass, split into a general base and a derived record with
 * further conditions and offers. The model builds rewards from it, and the event system decides by
 * it whether a pass gets a controller. Members that the data do not set keep the defaults given
 * here.
 */
#pragma once

#include "game/Game.h"

namespace game {

/// A season pass: its calendar, quests, rewards and store packs.
class SeasonPassEventStaticModel : public virtual Object {
public:
    static void Describe(Type<SeasonPassEventStaticModel>& type);

    // Links the pass to the player's dynamic record, to its controller and to its saved progress.
    // If it changes, progress saved under the old id no longer finds its controller.
    std::string id;
    std::string repeatableType;
    std::string repeatableEvent;
    std::string questGroup;
    // Applies while the player's multiplier is active, so a pass that offers one needs a value
    // here: at the default of 0, 10 points would come out as 0.
    float premiumTicketsMultiplier = 0;
    // Reward controllers are made in this order.
    Array<std::string> rewards;
    std::string premiumInAppId;
    std::string multiplierInAppId;
    std::string packInAppId;
    std::string packPremiumPurchasedInAppId;
    std::string packMultiplierPurchasedInAppId;
    // Read when the event system initializes. A pass with this set gets no controller, so it
    // cannot become current and its saved progress is not applied.
    bool isForcedInactive = false;
    std::string finalRewardSpin;
    std::string finalRewardSpinIconName;
    std::string temporaryButtonIcon;
    std::string headerImageName;
    std::string headerSecondaryImageName;
};

/// A season pass with the park's conditions, quest slots and offers.
class GalvoraSeasonPassEventStaticModel : public SeasonPassEventStaticModel {
public:
    static void Describe(Type<GalvoraSeasonPassEventStaticModel>& type);

    int minimumIslandReached = 0;
    int secondsSinceFirstSession = 0;
    float cooldown = 0;
    Array<std::string> freeQuestSlots;
    Array<std::string> premiumQuestSlots;
    Array<std::string> eliteQuestSlots;
    std::string eliteInAppId;
    // Also the id by which the controller asks whether this offer is available.
    std::string engagedOfferInAppId;
    std::string engagedOfferReachReward;
    int engagedOfferDuration = 0;
    int engagedOfferCooldown = 0;
    float engagedOfferDiscount = 0;
    std::string engagedOfferIcon;
    std::string endSeasonOfferInAppId;
    int endSeasonOfferTime = 0;
    int endSeasonOfferDuration = 0;
    int endSeasonOfferCooldown = 0;
    float endSeasonOfferDiscount = 0;
    std::string endSeasonOfferIcon;
    Array<std::string> premiumInApps;
    Array<std::string> eliteInApps;
};

} // namespace game
