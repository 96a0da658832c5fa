#include "game/features/season_pass/SeasonPassEventStaticModel.h"

namespace game {

DESCRIBE(SeasonPassEventStaticModel) {
    FIELDS(id, repeatableType, repeatableEvent, questGroup, premiumTicketsMultiplier, rewards, premiumInAppId,
           multiplierInAppId, packInAppId, packPremiumPurchasedInAppId, packMultiplierPurchasedInAppId,
           isForcedInactive, finalRewardSpin, finalRewardSpinIconName, temporaryButtonIcon, headerImageName,
           headerSecondaryImageName);
}

DESCRIBE(GalvoraSeasonPassEventStaticModel) {
    FIELDS(minimumIslandReached, secondsSinceFirstSession, cooldown, freeQuestSlots, premiumQuestSlots, eliteQuestSlots,
           eliteInAppId, engagedOfferInAppId, engagedOfferReachReward, engagedOfferDuration, engagedOfferCooldown,
           engagedOfferDiscount, engagedOfferIcon, endSeasonOfferInAppId, endSeasonOfferTime, endSeasonOfferDuration,
           endSeasonOfferCooldown, endSeasonOfferDiscount, endSeasonOfferIcon, premiumInApps, eliteInApps);
}

} // namespace game
