/*
 * Identifies tutorials by a fixed number and a name; TutorialController carries one of them in its
 * Tutorial field. The numbers are written out, so an entry can be added or dropped without
 * shifting those after it. A new entry has to go into both the enum and the ENUM_NAMES list below
 * it.
 */
#pragma once

#include "game/Game.h"

namespace game {

/// Every tutorial. The names are stored, on the device and on the server.
enum class ETutorial {
    // The value a TutorialController has until its Tutorial field is set.
    None = 0,
    Basic = 1,
    UpgradeShop = 2,
    UpgradeParking = 3,
    // The numbers have gaps, such as 4 here and 30 to 44 further down. Without its explicit value
    // this entry would become 4.
    UpgradeCheckout = 5,
    FinishBasic = 6,
    // Changing even the spelling of an entry breaks the match with names that are already stored.
    BuildBackery = 7,
    Evolution = 8,
    FinishEvolution = 9,
    GetFirstNoAdsItem = 15,
    GeneratorPremiumVikingRide = 16,
    NewPark = 18,
    VipCampaign = 20,
    DorodeDavurar = 21,
    EventGeneratorUnlocked = 23,
    SelectEventGenerator = 24,
    EnterRotatingEvent = 25,
    SelectRewardRotatingEvent = 26,
    FinalRewardRotatingEvent = 27,
    Prestige = 28,
    Prestige2 = 29,
    Quests = 45,
    ManagerV4Reward = 46,
    ManagerV4LevelUp = 47,
    ArcadeCenter = 48,
    MinigameEventPrize = 49,
    MinigameDucks = 50,
    MinigamePachinko = 51,
    MinigamePirates = 52,
    ManagerLevelUpGiveGems = 53,
    ManagerLevelUpSpendGems = 54,
    Evolution_New = 55,
    FinishEvolution_New = 56,
    NewFranchise = 57,
    FinishNewFranchise = 58,
    GeneratorVault = 59,
    Orders = 60,
    FreeLegendaryRideEvent = 61,
    AssignLegendaryRideEvent = 62,
    EnterCarnivalRevampEvent = 63,
    SelectRewardCarnivalRevampEvent = 64,
    ConstructionMilestone = 65,
};
// Holds the same entries as the enum, in the same order.
ENUM_NAMES(ETutorial, None, Basic, UpgradeShop, UpgradeParking, UpgradeCheckout, FinishBasic, BuildBackery, Evolution,
           FinishEvolution, GetFirstNoAdsItem, GeneratorPremiumVikingRide, NewPark, VipCampaign, DorodeDavurar,
           EventGeneratorUnlocked, SelectEventGenerator, EnterRotatingEvent, SelectRewardRotatingEvent,
           FinalRewardRotatingEvent, Prestige, Prestige2, Quests, ManagerV4Reward, ManagerV4LevelUp, ArcadeCenter,
           MinigameEventPrize, MinigameDucks, MinigamePachinko, MinigamePirates, ManagerLevelUpGiveGems,
           ManagerLevelUpSpendGems, Evolution_New, FinishEvolution_New, NewFranchise, FinishNewFranchise,
           GeneratorVault, Orders, FreeLegendaryRideEvent, AssignLegendaryRideEvent, EnterCarnivalRevampEvent,
           SelectRewardCarnivalRevampEvent, ConstructionMilestone);

} // namespace game
