/*
 * Lists by name the fields of the play figures, the managers and the event record, and registers
 * the two records that go into the save. A field added to one of these structs in the header has
 * to be added to its list here as well to be part of the description.
 */
#include "game/park/progress_goals/ProgressGoalsExtraDataModel.h"

namespace game {

DESCRIBE(PlayFigures) {
    FIELDS(playtime, sessions, timeTravelUsed, draftBoostersUsed, commonGachaOpen, epicGachaOpen, rareGachaOpen,
           legendaryGachaOpen, noAdsTemp2h, noAdsTemp24h, ridesLevel, playtimeMode, premiumResearchLevel, videoRewardId,
           videoRewardIdEvent, itemId, tokenRidesLevel, tokenRidesTime, moneyEarnedId, premiumSpentId);
}

DESCRIBE(ManagerGoalsModel) {
    FIELDS(rarity, tier, level);
}

// Names only what this struct adds to PlayFigures, which has a list of its own.
DESCRIBE(ProgressGoalsExtraDataModel) {
    FIELDS(managers, managerFragments, ridesManagersAssigned);
}

DESCRIBE(ProgressGoalsEventsExtraDataModel) {
    FIELDS(startTimestamp, eventSeenTimestamp, enterTimestamp, eventNumberForPlayer, eventStarLevel, eventStarPremium,
           eventRewardPlayTime, moneyEarned, playtime, playtimeX2, eventType, eventVariant, premiumStart, premiumEnd,
           totalUsdStart, totalPurchasesStart, purchases, purchaseUsd, premiumEarned, premiumSpent, isPayer,
           payerConverted, isNoAds, noAdsConverted, prizeTokensStart, prizeTokensEnd, prizeLevelStart, prizeLevelEnd,
           tokensEarned, videoRewardIdEvent, currentIsland, currentEvolution, itemsUsed, ridesLevel, eventId, islandId);
}

REGISTER(ProgressGoalsExtraDataPersistentModel);
REGISTER(ProgressGoalsEventExtraDataPersistentModel);

} // namespace game
