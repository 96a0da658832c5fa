/*
 * Gives names to the whole numbers that tell the outcomes of calls apart. The numbers run in
 * blocks: general results lie below 200, many features start at a multiple of one hundred, and
 * nearly all codes of single games start at 10000 or above. Within a block the last two digits
 * often carry a shared meaning, such as 11 for an invalid template id. `ErrorCodes::IsNone`
 * separates a feature's "no error" values from its failures, and `ErrorCodesInverse` leads from a
 * number back to a name.
 */
#pragma once

#include "game/Game.h"

namespace game {

/// Why a call failed. The table is shared with the server, and with the other games that the server runs.
struct ErrorCodes {
    // Stands at 99 because 0 is taken by `ResultFatalError`. An int that was merely zeroed
    // therefore reads as a fatal error, not as the absence of one.
    static constexpr int None = 99;
    // The one negative code, which a range check from zero upwards would leave out.
    static constexpr int NotImplemented = -1;
    static constexpr int ResultFatalError = 0;
    // Success is exactly 1. Since 2 is already an error, a test such as `code > 0` would let
    // failures pass; compare with the constant.
    static constexpr int ResultOK = 1;
    static constexpr int ResultCallError = 2;
    static constexpr int UnexpectedException = 3;
    // These codes are not HTTP statuses and must not be mixed with them. `GenericDownloader`
    // reports a status, where 0 means that nobody answered, but 0 here is `ResultFatalError`, and
    // a status of 500 would read as `InventoryNone`.
    static constexpr int ConnectionError = 4;
    static constexpr int ErrorDownloadingGameData = 5;
    static constexpr int UserBanned = 6;
    static constexpr int ProxyError = 7;
    static constexpr int BadSign = 10;
    static constexpr int BadParameters = 11;
    static constexpr int ClientVersionRequireUpdate = 12;
    static constexpr int ServerUnderMaintenance = 13;

    // `None` at 99 falls between the codes above and these two, so it is no upper bound for the
    // general errors.
    static constexpr int ResultSessionNotFound = 100;
    static constexpr int ResultSessionAnotherDevice = 101;

    // A feature's own way to say that nothing is wrong. It equals neither `ResultOK` nor `None`,
    // so a caller that compares with those two alone would take 200 for a failure. `IsNone` is
    // there for values of this kind.
    static constexpr int BuildingsNone = 200;
    static constexpr int BuildingsNoResources = 201;
    static constexpr int BuildingsInvalidOperation = 202;
    static constexpr int BuildingsInvalidDefinition = 203;
    static constexpr int BuildingsMainBuildingMissing = 204;
    static constexpr int BuildingsInvalidMainBuildingLevel = 205;
    static constexpr int BuildingsMaxQuantityReached = 206;
    static constexpr int BuildingsMaxLevelReached = 207;
    // From here the endings agree with other blocks: an invalid template id is 211, 311, 511 or
    // 611, and an invalid instance id is 213, 313, 513 or 613. A new code with another meaning
    // should keep off these endings.
    static constexpr int BuildingsInvalidTemplateId = 211;
    static constexpr int BuildingsNoProduction = 212;
    static constexpr int BuildingsInvalidInstanceId = 213;
    static constexpr int BuildingsInvalidId = 214;
    static constexpr int BuildingUsedId = 215;
    static constexpr int BuildingStateInvalid = 216;
    static constexpr int BuildingsWorkerNotAvailable = 217;
    static constexpr int BuildingsMaxWorkersUsed = 218;
    // The ending 50 goes with an invalid time in many blocks, as in 350, 550, 650 and 1850.
    static constexpr int BuildingsInvalidTime = 250;

    static constexpr int ItemsNone = 300;
    static constexpr int ItemsNotStackable = 301;
    static constexpr int ItemsInvalidOperation = 302;
    static constexpr int ItemsNoQuantity = 304;
    static constexpr int ItemsUnknownError = 310;
    static constexpr int ItemsInvalidTemplateId = 311;
    static constexpr int ItemsInvalidInstanceId = 313;
    static constexpr int ItemsInvalidTime = 350;
    // The items go on past their invalid time at 350, so that code does not mark the end of the
    // block.
    static constexpr int ItemsCraftingInsufficientItems = 351;
    static constexpr int ItemsSourceItemNotFound = 352;
    static constexpr int ItemsCraftingNotEnoughResources = 353;
    static constexpr int ItemsNotUpgradable = 354;
    // Skills have no hundred of their own and sit among the items, from 355 to 358. Dividing by
    // 100 to find the feature fails for them: 357 / 100 is 3, just as 301 / 100 is.
    static constexpr int SkillsNone = 355;
    static constexpr int SkillsNotUpgradable = 356;
    static constexpr int SkillsSourceItemNotFound = 357;
    static constexpr int SkillResourceNoQuantity = 358;

    // A round number does not prove "no error": 400, 700, 900 and 1500 are failures, while 300 and
    // 500 are not. A test such as `code % 100 == 0` would hide those errors, and would also miss
    // `SkillsNone` at 355.
    static constexpr int UnableToLoadUser = 400;

    static constexpr int InventoryNone = 500;
    static constexpr int InventoryInvalidItem = 501;
    // Limits often end in 07, as in 207, 607, 20007 and 30107. It is a habit and not a rule to
    // compute with, since 1501, 1710 and 20701 report limits too.
    static constexpr int InventoryFull = 507;
    static constexpr int InventoryInvalidTemplateId = 511;
    static constexpr int InventoryInvalidSlot = 512;
    static constexpr int InventoryInvalidInstanceId = 513;
    static constexpr int InventoryInvalidTime = 550;

    static constexpr int CharacterNone = 600;
    static constexpr int CharacterNoResources = 601;
    static constexpr int CharacterNoFragments = 602;
    static constexpr int CharacterInvalidDefinition = 603;
    static constexpr int CharacterMaxLevelNeeded = 605;
    static constexpr int CharacterMaxRarityReached = 607;
    static constexpr int CharacterUnknownError = 610;
    static constexpr int CharacterInvalidTemplateId = 611;
    static constexpr int CharacterInvalidInstanceId = 613;
    static constexpr int CharacterInvalidTime = 650;

    // This block has no "none" value, so its first number is already a failure. Spins carry on the
    // count from 702, and only the constants tell the two features apart.
    static constexpr int GachaNotFound = 700;
    static constexpr int GachaConfigurationNotFound = 701;
    static constexpr int SpinsConfigurationNotFound = 702;
    static constexpr int SpinNotFound = 703;
    static constexpr int SpinNotEnoughResources = 704;
    static constexpr int SpinNotActive = 705;
    static constexpr int SpinInvalidDate = 706;

    // The count starts one past the round number, and 800 has no constant. The blocks at 1301,
    // 1401, 50001 and 60001 do the same.
    static constexpr int InGameNotFound = 801;
    static constexpr int InGameInsufficientResources = 802;

    // One code covers two causes, so a caller cannot tell the player which of them applies. Clan
    // names do keep the two apart, at 1701 and 1702.
    static constexpr int UsedOrInvalidNick = 900;
    static constexpr int UserAlreadyHasNick = 901;
    static constexpr int UserUnknownResource = 902;
    static constexpr int UserResourcePremiumNotFound = 903;
    static constexpr int UserFillWarehouseInsufficientPremium = 904;
    static constexpr int UserFillAlreadyMax = 905;

    static constexpr int ResultBIErrorCreatePlayerError = 1000;

    static constexpr int QuestsNotFound = 1100;
    static constexpr int QuestsNotComplete = 1101;
    static constexpr int QuestsUnableToClaimUnknown = 1102;
    static constexpr int QuestsAlreadyClaimed = 1103;

    // The "no error" value is called Ok here, as it is for `LattorBossesOk` and
    // `QuorvelAlchemistOk`. Whoever gathers such values by looking for names that end in None
    // would miss these three.
    static constexpr int InBoxOk = 1200;
    static constexpr int InBoxMessageNotFound = 1201;
    static constexpr int InBoxMessageHasNoRewards = 1202;

    // Sales are spread over several blocks: these, the incremental ones from 1401, the flash sales
    // from 2100, and one game's own incremental flash sales from 30301. Handling one block does
    // not cover the others.
    static constexpr int SaleTierNotFound = 1301;
    static constexpr int SaleNotFound = 1302;
    static constexpr int SaleIndexInvalid = 1303;

    static constexpr int IncrementalSaleNotFound = 1401;
    static constexpr int IncrementalSaleNotEnoughtResources = 1402;
    static constexpr int IncrementalSalePurchaseLimitReached = 1403;

    static constexpr int FriendsInvalidUser = 1500;
    static constexpr int FriendsMaxFriendsReached = 1501;
    static constexpr int FriendsUserAlreadyFriend = 1502;
    static constexpr int FriendsUserAlreadyPending = 1503;
    static constexpr int FriendsUserNotPending = 1504;
    // The other player's limit, kept apart from 1501 and from the daily limit at 1507, so that
    // each can have its own message.
    static constexpr int FriendsOtherMaxFriendsReached = 1505;
    static constexpr int FriendsNotFriends = 1506;
    static constexpr int FriendsTodayMaxFriendsReached = 1507;

    static constexpr int CombatLogNone = 1600;
    static constexpr int CombatLogInvalidRevengeId = 1601;
    static constexpr int CombatLogCombatCannotBeAvenged = 1602;
    static constexpr int CombatLogRevengeInvalidOpponent = 1603;

    // Clan codes are numbered in plain sequence, without the shared endings. 1707 is no limit here
    // but means that the player is in no clan; the member limit is 1710.
    static constexpr int ClanNone = 1700;
    static constexpr int ClanCreateInvalidName = 1701;
    static constexpr int ClanCreateNameAlreadyUsed = 1702;
    static constexpr int ClanCreateNotEnoughLevel = 1703;
    static constexpr int ClanCreateNotEnoughResources = 1704;
    static constexpr int ClanUserAlreadyBelongsToAClan = 1705;
    static constexpr int ClanUserMustWaitAfterJoinOrBeExpelled = 1706;
    static constexpr int ClanNotInClan = 1707;
    static constexpr int ClanNotEnoughtPermissions = 1708;
    static constexpr int ClanDoesNotExists = 1709;
    static constexpr int ClanJoinMemberLimitReached = 1710;

    // Follows the endings of the buildings: 1811, 1813, 1816 and 1850 match 211, 213, 216 and 250.
    static constexpr int ChestsNone = 1800;
    static constexpr int ChestsNotEnoughResources = 1801;
    static constexpr int ChestsInvalidTemplateId = 1811;
    static constexpr int ChestsInvalidInstanceId = 1813;
    static constexpr int ChestsInvalidState = 1816;
    static constexpr int ChestsInvalidTime = 1850;

    static constexpr int SocialNetworkLinkNone = 1900;
    static constexpr int SocialNetworkLinkAlreadyExists = 1901;
    static constexpr int SocialNetworkLinkDoesNotExist = 1902;

    // The ending 02 for an invalid operation recurs as well, in 202, 302, 2002 and 20002.
    static constexpr int SkinNone = 2000;
    static constexpr int SkinInvalidOperation = 2002;
    static constexpr int SkinInvalidTemplateId = 2011;
    static constexpr int SkinInvalidTime = 2050;

    static constexpr int FlashSalesNone = 2100;
    static constexpr int FlashSalesInvalidId = 2101;
    static constexpr int FlashSalesInvalidStaticId = 2102;

    // The other games' codes.
    static constexpr int NuvazoneInvalidCampaignId = 2201;

    // From here on the leading digits stand for a game and the hundreds for a feature within it.
    // 10107, for example, is code 7 of the block at 10100, in the game that starts at 10000.
    static constexpr int LattorLevelNotFound = 10000;
    static constexpr int LattorNotEnoughEnergy = 10001;
    static constexpr int LattorLevelNotStarted = 10002;
    static constexpr int LattorInvalidCharacterCount = 10003;

    static constexpr int LattorArenaTooManyCharacters = 10100;
    static constexpr int LattorArenaInvalidCharacter = 10101;
    static constexpr int LattorFatalMainCharacterNotFound = 10102;
    static constexpr int LattorArenaTooSoonToRefresh = 10103;
    static constexpr int LattorArenaRivalNotFound = 10104;
    static constexpr int LattorArenaRivalAlreadyDefeated = 10105;
    static constexpr int LattorArenaRivalVengeanceAlreadyDone = 10106;
    static constexpr int LattorArenaNotEnougTickets = 10107;
    static constexpr int LattorArenaNotPrepared = 10108;

    static constexpr int LattorMerchantAlreadyBought = 10200;
    static constexpr int LattorMerchantInsufficientResoruces = 10201;
    static constexpr int LattorMerchantNotFound = 10202;
    static constexpr int LattorDynamicMerchantNotFound = 10203;
    static constexpr int LattorMerchantItemNotFound = 10204;
    static constexpr int LattorUnableToProcessItemType = 10205;
    static constexpr int LattroItemTypeProcessorFailed = 10206;

    static constexpr int LattorBossesOk = 10300;
    static constexpr int LattorBossesInsufficentResources = 10301;
    static constexpr int LattorBossesInvalidBoss = 10302;
    static constexpr int LattorBossesAlreadyInvoked = 10303;

    static constexpr int LattorExplorerNone = 10400;
    static constexpr int LattorExplorerAlreadySended = 10401;
    static constexpr int LattorExplorerInsufficentResources = 10402;
    static constexpr int LattorExplorerInvalidTime = 10403;
    static constexpr int LattorExplorerInvalidWatchVideo = 10404;
    static constexpr int LattorExplorerMaxLevelReached = 10405;
    static constexpr int LattorExplorerMaxVideosReached = 10406;

    // The familiar endings return on a larger base: 20011, 20013 and 20050 correspond to 211, 213
    // and 250.
    static constexpr int QuenmirRoomNone = 20000;
    static constexpr int QuenmirRoomInvalidOperation = 20002;
    static constexpr int QuenmirRoomFull = 20007;
    static constexpr int QuenmirRoomInvalidTemplateId = 20011;
    static constexpr int QuenmirRoomInvalidSlot = 20012;
    static constexpr int QuenmirRoomInvalidInstanceId = 20013;
    // Layout errors take the five codes from 20017 to 20021. A range test for them must stop
    // there, because 20024 and 20025 concern the room's level and its building.
    static constexpr int QuenmirRoomInvalidLayoutNotPlaced = 20017;
    static constexpr int QuenmirRoomInvalidLayoutPlaceUsed = 20018;
    static constexpr int QuenmirRoomInvalidLayoutUnreachable = 20019;
    static constexpr int QuenmirRoomInvalidLayoutNeedsFoundations = 20020;
    static constexpr int QuenmirRoomInvalidLayoutOrchard = 20021;
    static constexpr int QuenmirRoomLevelNotDefined = 20024;
    static constexpr int QuenmirRoomIsBeingBuilt = 20025;
    static constexpr int QuenmirRoomInvalidTime = 20050;

    static constexpr int QuenmirImprovementNone = 20100;
    static constexpr int QuenmirImprovementInvalidTemplateId = 20111;
    static constexpr int QuenmirImprovementInvalidInstanceId = 20113;
    static constexpr int QuenmirImprovementInvalidRoom = 20117;
    static constexpr int QuenmirImprovementNotInitialized = 20118;
    static constexpr int QuenmirImprovementInvalidIndex = 20119;
    static constexpr int QuenmirImprovementDuplicatedIndex = 20120;
    static constexpr int QuenmirImprovementInvalidPosition = 20121;
    static constexpr int QuenmirImprovementWithoutRoom = 20122;
    static constexpr int QuenmirImprovementNotEnoughRoomLevel = 20123;
    // Ends in 24 like `QuenmirRoomLevelNotDefined`, one hundred higher.
    static constexpr int QuenmirImprovementLevelNotDefined = 20124;
    static constexpr int QuenmirImprovementNotEnoughResources = 20125;
    static constexpr int QuenmirImprovementInvalidLayoutPlaceUsed = 20126;
    static constexpr int QuenmirImprovementInvalidLayoutPosition = 20127;
    static constexpr int QuenmirImprovementInvalidTime = 20150;

    static constexpr int QuenmirBattleNone = 20200;
    static constexpr int QuenmirBattleInvalidRival = 20201;
    static constexpr int QuenmirBattleAttackingHimself = 20202;
    static constexpr int QuenmirBattleEmptyBaseCamp = 20203;
    static constexpr int QuenmirBattleInvalidWarehouse = 20204;
    static constexpr int QuenmirBattleTooManyWarehouses = 20205;
    static constexpr int QuenmirBattleEnoughResources = 20206;
    static constexpr int QuenmirBattleNoPlunderingRule = 20207;
    static constexpr int QuenmirBattleNonPlunderableResource = 20208;
    static constexpr int QuenmirBattleInvalidRoom = 20209;
    static constexpr int QuenmirBattleInvalidVictoryData = 20210;
    static constexpr int QuenmirBattleInvalidBattleToken = 20211;
    static constexpr int QuenmirBattleInvalidTime = 20250;

    static constexpr int QuenmirSquadNone = 20300;
    static constexpr int QuenmirSquadMaxReached = 20306;
    static constexpr int QuenmirSquadTooBig = 20307;

    static constexpr int QuenmirPVENone = 20400;
    static constexpr int QuenmirPVEChapterOrLevelNotDefined = 20401;
    static constexpr int QuenmirPVEWrongProgress = 20402;
    static constexpr int QuenmirPVEInvalidTime = 20450;

    static constexpr int QuenmirNotEnoughEnergy = 20501;
    static constexpr int QuenmirFreeBuilderAlreadyClaimed = 20502;

    static constexpr int QuenmirEventNone = 20600;
    static constexpr int QuenmirEventNotEnoughResources = 20601;
    static constexpr int QuenmirEventInvalidToken = 20602;
    static constexpr int QuenmirEventDoesNotExist = 20603;
    static constexpr int QuenmirEventInvalidScore = 20604;
    static constexpr int QuenmirEventNotEnoughLevel = 20605;
    static constexpr int QuenmirEventNotStarted = 20606;
    static constexpr int QuenmirEventNotFinished = 20607;
    static constexpr int QuenmirEventAlreadyFinished = 20608;

    static constexpr int QuenmirItemNone = 20700;
    static constexpr int QuenmirItemMaxLevelReached = 20701;
    static constexpr int QuenmirItemNoFragments = 20702;
    static constexpr int QuenmirItemNoResources = 20703;
    // Lies inside the items' hundred, set apart only by the gap after 20703. A range test from
    // 20700 to 20799 would count it as an item error.
    static constexpr int QuenmirTokenNotFound = 20720;

    static constexpr int DraveshCardsNone = 30100;
    static constexpr int DraveshCardsNotEnoughResources = 30101;
    static constexpr int DraveshCardsNotEnoughFragments = 30102;
    static constexpr int DraveshCardsMaxLevelReached = 30107;
    static constexpr int DraveshCardsUnknownError = 30110;
    static constexpr int DraveshCardsInvalidTemplateId = 30111;
    static constexpr int DraveshCardsInvalidInstanceId = 30113;
    static constexpr int DraveshCardsInvalidTime = 30150;

    // The names from here to 30302 start with a small letter, unlike those of the cards.
    // `ErrorCodesInverse` reports codes by constant name, so tidying the spelling could split one
    // error into two in analytics.
    static constexpr int draveshMatchmakingInvalidUserId = 30201;
    static constexpr int draveshMatchmakingInvalidBattleId = 30202;
    static constexpr int draveshMatchmakingInvalidTime = 30250;

    static constexpr int draveshIncrementalFlashSaleNotEnoughResources = 30301;
    static constexpr int draveshIncrementalFlashSaleNoAvailable = 30302;

    // The shared endings do not hold in this block: an invalid time is 40001, not 40050.
    static constexpr int GravenfallBattleNone = 40000;
    static constexpr int GravenfallBattleInvalidTime = 40001;
    static constexpr int GravenfallBattleInvalidEnemy = 40002;
    static constexpr int GravenfallBattleEnoughResources = 40003;
    static constexpr int GravenfallBattleInvalidToken = 40004;
    static constexpr int GravenfallBattleAttackingHimself = 40005;
    static constexpr int GravenfallBattleEndDataDoesNotMatch = 40006;
    static constexpr int GravenfallInvalidChapter = 40007;
    static constexpr int GravenfallInvalidLevel = 40008;
    static constexpr int GravenfallNotEnoughLives = 40009;

    static constexpr int GravenfallNotEnoughPotions = 40100;
    static constexpr int GravenfallNotEnoughGold = 40101;
    static constexpr int GravenfallMaxLevelReached = 40102;

    // Shares its leading 4 with the block before. 40009 / 10000 and 41001 / 10000 both give 4, so
    // the thousands are needed to tell the two games apart. 41000 itself is a failure, not a
    // "none".
    static constexpr int OmbreltUnknownNode = 41000;
    static constexpr int OmbreltAlreadyCompleted = 41001;
    static constexpr int OmbreltNotEnoughSouls = 41002;
    static constexpr int OmbreltNotEnoughEnergy = 41003;
    static constexpr int OmbreltLevelNotStarted = 41004;
    static constexpr int OmbreltRecruitersBadObjective = 41010;
    static constexpr int OmbreltRecruitersAlreadyCompleted = 41011;
    static constexpr int OmbreltRecruiterObjectiveNotReadyToClaim = 41012;
    static constexpr int OmbreltRecruiterNotEnoughPremium = 41013;
    static constexpr int OmbreltRecruiterNotFound = 41014;
    static constexpr int OmbreltRecruiterAlreadyInProgress = 41015;
    static constexpr int OmbreltRecruiterNotInProgress = 41015;
    static constexpr int OmbreltRecruiterNotEnoughResources = 41016;
    static constexpr int OmbreltLastLootNotFound = 41017;
    static constexpr int QuorvelAlchemistNotFound = 41030;
    static constexpr int QuorvelAlchemistAlreadyStarted = 41031;
    static constexpr int QuorvelAlchemistTooManyBoosts = 41032;
    static constexpr int QuorvelAlchemistClaimTooSoon = 41033;
    static constexpr int QuorvelAlchemistNotElaborating = 41034;
    // This "no error" value stands between failures, 41034 before it and 41036 after. Neither a
    // round number nor the lowest of the block finds it, and a range check from 41030 to 41036
    // would report success as an error.
    static constexpr int QuorvelAlchemistOk = 41035;
    static constexpr int QuorvelNotEnoughResources = 41036;

    // Each of the last two games has a single block that begins at 1 and has no "none" value.
    // Endings keep their meaning: 50011 and 60011 are invalid templates, 50050 and 60050 invalid
    // times, and 60016 an invalid state like 1816.
    static constexpr int FelmarchNotEnoughResources = 50001;
    static constexpr int FelmarchMaxLevelReached = 50007;
    static constexpr int FelmarchInvalidTemplateId = 50011;
    static constexpr int FelmarchInvalidTime = 50050;

    static constexpr int WyrmholdNotEnoughResources = 60001;
    static constexpr int WyrmholdInvalidTemplateId = 60011;
    static constexpr int WyrmholdInvalidState = 60016;
    static constexpr int WyrmholdInvalidTime = 60050;

    /// True for the codes by which a feature says "no error".
    static bool IsNone(int code);
};

/// The names under which error codes are reported to analytics.
struct ErrorCodesInverse {
    /// The name of the code's constant, or `defaultString` for a code that analytics has no name for.
    static std::string GetStringFromCode(int code, const std::string& defaultString);
};

} // namespace game
