/*
 * Lists claims that the game can make of its server, each with a command, a step that makes it
 * possible and a step that makes it, and counts what the park holds so that their effect can be
 * measured. Some go through the game's own services, others are bare calls built from JSON. Where
 * a claim yields nothing that ParkHoldings counts, its answer adds a mark instead. The steps look
 * up the park when they run, but making the list already reads the current rotating event, so a
 * park with such an event must be running by then.
 */
#include "play/endurance/ClaimExamples.h"

#include "drive/library/ParkProbe.h"
#include "engine/core/Time.h"
#include "game/base/data/user/UserModel.h"
#include "game/base/server/calls/CallWithPrizes.h"
#include "game/features/boosters/time_warps/TimeWarpService.h"
#include "game/features/collections/ICollectionsSystem.h"
#include "game/features/daily_prizes/DailyPrize.h"
#include "game/features/daily_prizes/DailyPrizesSystem.h"
#include "game/features/gachapon/GachaponUseCases.h"
#include "game/features/managers/GeneratorManagerStaticModel.h"
#include "game/features/managers/IGeneratorManagersSystem.h"
#include "game/features/offers/piggy_bank/IPiggyBankSystem.h"
#include "game/features/offers/piggy_bank/PiggyBankClaimService.h"
#include "game/features/offers/super_video/ui/SuperVideoOfferMenuUIService.h"
#include "game/features/orders/IOrderSystem.h"
#include "game/features/quests/MarketQuestSystem.h"
#include "game/features/quests/QuestConstants.h"
#include "game/features/rewards/spins/LocalGachaPrizeModelService.h"
#include "game/features/rotating_events/RotatingEventsService.h"
#include "game/features/rotating_events/quests/IRotatingEventQuestGroupRewardService.h"
#include "game/features/roulette/IRouletteSystem.h"
#include "game/features/season_pass/ISeasonPassEventSystem.h"
#include "game/features/season_pass/quests/SeasonPassQuestsService.h"
#include "game/features/season_pass/quests/SeasonPassQuestsUseCases.h"
#include "game/features/shop/IShopUIService.h"
#include "game/features/store/GalvoraInGameAdapter.h"
#include "game/features/store/GalvoraInGameStaticModel.h"
#include "game/features/store/IGalvoraInAppPurchaseAdapter.h"
#include "game/features/weekday_events/IWeekdayEventsSystem.h"
#include "game/features/weekday_events/WeekdayEventsUseCases.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/park/currencies/conversion/ConversorsUseCases.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/ui/waiting/GemSpendingService.h"

namespace support {

using namespace game;

namespace {

// A statistic that stands for a claim whose own effect is not counted. AddMark raises it by one
// when the answer comes, and ParkHoldings reads it like a currency.
constexpr const char* Mark = "CLAIM_MARK";
constexpr const char* Quests = "INCREMENTAL_MAIN";
constexpr const char* Ducks = "DUCKS_EVENT";
constexpr const char* Warp = "TIME_WARP_MONEY_30M";
const Holdings OneMark{{Mark, 1}};

// Resolves the service anew at each call. The steps in the list are kept and run later, and in
// this way they reach the park that is running then, not one that stood when the list was made.
template <class T>
T& Park() {
    return *drive::ParkProbe::ParkContainer().Resolve<T>();
}

void AddMark() {
    Park<MarketSystem>().AddToStatistic(Mark, 1, /*ignoreEvent=*/true);
}

// Needs a running event, since the controller is dereferenced without a check. The same holds for
// Pass and the current season pass.
RotatingEventBaseController& Event() {
    return *Park<RotatingEventsService>().eventController();
}

ISeasonPassEventController& Pass() {
    return *Park<ISeasonPassEventSystem>().GetCurrentSeasonPass();
}

// Lifts the statistic that the first active quest watches to its objective, so the quest can be
// claimed without any play. There must be at least one active quest in the group.
void CompleteQuest() {
    const Ref<CurrentQuestModel> quest = Park<MarketQuestSystem>().GetActiveQuests(Quests).First();
    Park<MarketSystem>().SetStatistic(quest->statistic, quest->objective);
}

/// The first one pays discovery points. Those after it pay money, which the park earns all the time.
void ClaimQuest() {
    const std::string quest = Park<MarketQuestSystem>().GetFirstQuestToClaim(Quests);
    // If another quest comes first, nothing is sent. Running the step again therefore cannot claim
    // one of the money quests, whose gain could not be told from the park's earnings.
    if (quest.starts_with("SHOOTING_GALLERY_LEVEL_2")) {
        Park<MarketQuestSystem>().Claim(quest, Quests);
    }
}

void BuyArticle(const std::string& id) {
    const auto article = Park<MarketGameStaticModel>().GetInGame(id).As<GalvoraInGameStaticModel>();
    Park<GalvoraInGameAdapter>().Purchase(article, {"TEST"}, {}, {});
}

/// By the game's own screens, or by what stands right behind them.
List<ClaimExample> PlayedExamples() {
    // Player data for the examples that spend something: 5000 gems for the purchases, and below it
    // nine time warps for the one that consumes an item.
    const std::string gems = R"({"profile": {"resources": {"gems": 5000}}})";
    const std::string warps = R"({"dynamicData": {"items": {"TIME_WARP_MONEY_30M":
        {"id": "TIME_WARP_MONEY_30M", "templateId": "TIME_WARP_MONEY_30M", "quantity": 9}}}})";
    // In each entry the command comes first, then the step that prepares it and the step that
    // claims. The holdings after them use the keys of ParkHoldings, so 15 discovery points are
    // written as that currency and 15. They are left out where the gain is not fixed here. The
    // entries marked as for sale are those that buy, spend or use something up.
    return {
        {"Quests/Claim", CompleteQuest, ClaimQuest, {{"discovery_points", 15}}},
        {"Quests/Claim", [] {},
         [] {
             // Claims whatever is open today. Prizes that cannot be claimed are passed over, so a
             // second run of the step sends nothing for those already taken.
             for (const Ref<IDailyPrize>& prize : Park<IDailyPrizesSystem>().GetPrizes()) {
                 if (prize->CanBeClaimed()) {
                     Park<IDailyPrizesSystem>().ClaimPrize(prize->Id());
                 }
             }
         }},
        {"Spin/Launch", // The quests' chest.
         [] {
             // Adds progress until the track has a reward to give, so the example does not depend
             // on how many steps the first reward takes.
             const auto track = Park<MarketQuestSystem>().ExtraRewards();
             while (!track->CanClaimAnyReward()) {
                 track->AddProgress();
             }
         },
         [] { Park<MarketQuestSystem>().ExtraRewards()->ClaimReward(0); }},
        {"Spin/Launch", // A set of the event's quests.
         [] {
             // The goal is asked of the service, so the example still holds if the size of a set
             // changes.
             const int goal = Park<IRotatingEventQuestGroupRewardService>().QuestGroupRewardGoal();
             Park<MarketSystem>().SetStatistic("EVENT_QUEST_CLAIMED", goal, /*ignoreEvent=*/true);
         },
         [] { Park<IRotatingEventQuestGroupRewardService>().ClaimQuestGroupReward({}); }},
        {"Spin/Launch",
         [] {
             // The order of these calls counts: the order must lie in its slot before it can be
             // started, and it must be started before it can be finished. Only a finished one has
             // rewards to claim.
             IOrderSystem& orders = Park<IOrderSystem>();
             orders.ForceOrderToSlot("PRESTIGE", "PRESTIGE_SMALL");
             orders.FillStarsToFullCapacity();
             orders.StartOrderSlot("PRESTIGE");
             orders.FinishOrderSlot("PRESTIGE");
         },
         [] { Park<IOrderSystem>().ClaimOrderSlotRewards("PRESTIGE", {}, {}); },
         {{"discovery_points", 10}}},
        {"Spin/Launch",
         [] {
             // One of each figure makes the last collection complete. The claim below picks the
             // same collection, also by Last, so the two must stay in step.
             for (const auto& figure : Park<ICollectionsSystem>().Collections().Last()->Collectibles()) {
                 Park<ICollectionsSystem>().AddCollectible(figure->Id(), 1);
             }
         },
         [] {
             ICollectionsSystem& collections = Park<ICollectionsSystem>();
             collections.ClaimCollectionReward(collections.Collections().Last()->StaticId());
         }},
        {"Spin/Launch", [] { Park<MarketSystem>().SetStatistic("SUPERVIDEO_SPINS_OWED", 1, /*ignoreEvent=*/true); },
         [] {
             // Watches only while a spin is owed. Once the debt is paid, running the step again
             // sends nothing.
             ISuperVideoOfferMenuUIService& offer = Park<ISuperVideoOfferMenuUIService>();
             if (offer.GetMenuUIModel()->IsSpinOwed()) {
                 offer.WatchVideo();
             }
         }},
        {"Spin/Launch", // The gachapon.
         [] { Park<ICurrenciesSystem>().SetAmount("gachapon_tickets", 1); },
         [] { Park<GachaponUseCases>().PurchaseGachaponSpin(); }},
        {"SeasonPass/Claim", [] { Pass().AddPoints(10, "TEST"); },
         [] {
             // Ten points were added for this first free reward. The check keeps a repeated step
             // from claiming a reward that has been taken already.
             if (Pass().CanClaimReward("PASS_FREE_1")) {
                 Pass().ClaimReward("PASS_FREE_1", {}, {});
             }
         }},
        {"SeasonPass/ClaimRewards", [] { Pass().AddPoints(200, "TEST"); },
         [] { Pass().ClaimTierRewards("Free", {}, {}); }},
        {"RotatingEvents/ClaimRewards",
         [] { Event().Progress->SetProgress(Event().model->staticModel->rewardGoals.First()); },
         [] {
             // Claims each reward by itself. The progress was set to the first goal only, so the
             // list holds what that goal has opened.
             for (const std::string& reward : Event().Rewards->GetUnclaimedRewardIds()) {
                 Event().Rewards->ClaimReward(reward);
             }
         }},
        {"User/GiveReward",
         [] {
             // The paid spin is put in by way of the saved record: the present state is written
             // out, the flag is set, and the record is loaded again. The rest of the roulette's
             // state stays as it was.
             const Ref<RoulettePersistentModel> record = Park<IRouletteSystem>().GeneratePersistentModel();
             record->hasPaidSpin = true;
             Park<IRouletteSystem>().LoadPersistentModel(record);
         },
         [] {
             if (Park<IRouletteSystem>().HasPaidSpin()) {
                 Park<IRouletteSystem>().TryLaunchSpin();
             }
         }},
        {"User/AddPremium", [] { Park<IPiggyBankSystem>().SetOwedGems(100); },
         [] { Park<PiggyBankClaimService>().RetryOwedGems(); }},
        {"ScheduledEvents/ClaimRewards", [] { Park<IWeekdayEventsSystem>().Find(Ducks)->AddProgress(1e4); },
         [] { Park<WeekdayEventsUseCases>().ClaimReward(Ducks, "DUCKS_1"); }},
        {"Quest/Purge", [] {},
         [] {
             // Replacing a quest changes nothing that is counted, so the mark stands for it. It is
             // added only if the answer says that the quest has really been replaced.
             const std::string quest = Park<ISeasonPassQuestsService>().QuestSlots().First()->QuestId();
             Park<SeasonPassQuestsUseCases>().Purge(quest, Unowned([](bool isReplaced) {
                                                        if (isReplaced) {
                                                            AddMark();
                                                        }
                                                    }));
         },
         OneMark,
         /*isForSale=*/true},
        {"User/UsePremium", [] {}, [] { Park<GemSpendingService>().Spend(5, {"TEST"}, Unowned([] { AddMark(); })); },
         OneMark,
         /*isForSale=*/true, gems},
        {"Buy/InGame",
         [] {},
         [] { BuyArticle("discovery_points_1"); },
         {{"discovery_points", 50}},
         /*isForSale=*/true,
         gems},
        {"Buy/InGame", // It is used as it is bought.
         [] {},
         [] { Park<IShopUIService>().PurchaseInGame(Warp); },
         {{QuestConstants::USED_TIME_WARPS, 1}},
         /*isForSale=*/true,
         gems},
        {"Item/Consume",
         [] {},
         [] { Park<TimeWarpService>().ConsumeTimeWarpItem(Warp, /*money=*/5); },
         {{QuestConstants::USED_TIME_WARPS, 1}},
         /*isForSale=*/true,
         warps},
        {"User/GetPremiumResearch",
         [] {},
         [] { Park<ConversorsUseCases>().ConvertPremiumResearch("FIGURE_QUICK_FOX", 1, {}); },
         {},
         /*isForSale=*/true,
         gems},
        {"Buy/InApp",
         [] {},
         [] { Park<IGalvoraInAppPurchaseAdapter>().Purchase("tokens_1", {"TEST"}, {}, {}, {}); },
         {},
         /*isForSale=*/true},
    };
}

/// A claim of the test's own.
class PlainClaim : public CallWithPrizes {
public:
    // Hands each member of the JSON object to the call as a parameter of its own, so one class
    // serves for any command. The parameters must be an object, not a list or a bare value.
    PlainClaim(const std::string& command, const Json& parameters)
        : CallWithPrizes(command, Session::WhenMade, FillsPlayerAndDynamicData) {
        for (const auto& [name, value] : parameters.Members()) {
            AddParameter(name, value);
        }
    }
};

// On the answer, the prizes are booked in the park first and the mark is added last. A mark
// therefore means that an answer has come and its prizes have been handled. The callback captures
// nothing, so it can outlive this function.
void SendPlain(const std::string& command, const std::string& parameters) {
    const auto onAnswer = [](CallBase& answer) {
        Park<LocalGachaPrizeModelService>().AddLocalPrizes(answer.As<PlainClaim>().prizes, {"TEST"});
        AddMark();
    };
    Json values = Json::Parse(parameters);
    // Set when the call is sent, not when the list is made, since a step may run much later. It is
    // the Unix time in whole seconds.
    values.Set("Time", FloorToInt(Time::UnixNow()));
    drive::ParkProbe::ParkContainer().Create<PlainClaim>(command, values)->Call(Unowned(onAnswer));
}

// There is nothing to prepare, because the player data in the last argument already makes the
// claim possible. The step copies both strings, as it runs long after this function has returned.
ClaimExample Plain(const std::string& command, const std::string& parameters, const std::string& given = "{}") {
    return {command, [] {}, [=] { SendPlain(command, parameters); }, OneMark, /*isForSale=*/true, given};
}

// The mill is given as JSON, and there are three cases. An empty string leaves the player without
// any buildings, as CreateMainBuilding needs it. The text null gives a main building but no mill,
// so that one can be created. Anything else is the mill itself, standing or under construction.
ClaimExample OfBuilding(const std::string& operation, const std::string& mill) {
    const std::string buildings =
        mill.empty()
            ? "null"
            : R"({"MAIN_BUILDING": {"id": "MAIN_BUILDING", "templateId": "MAIN_BUILDING"}, "MILL": )" + mill + "}";
    return Plain("BuildingService/" + operation, R"({"Id": "MILL", "templateId": "MILL"})",
                 R"({"notes": {"lastBuildingTime": 0}, "dynamicData": {"buildings": )" + buildings + "}}");
}

// The three operations share one set of parameters: one NUT of three, from slot 0 to slot 1 of the
// same bag. Slot 1 is not listed among the bag's slots, so it is empty, and the size of 2 in
// ClaimExampleTables makes it exist.
ClaimExample OfInventory(const std::string& operation) {
    return Plain("InventoryService/" + operation,
                 R"({"dynamicInventoryId": "bag", "targetInventoryId": "bag", "sourceSlotId": 0, "targetSlotId": 1,
                     "dynamicItemId": "NUT", "quantity": 1})",
                 R"({"dynamicData": {"items": {"NUT": {"id": "NUT", "templateId": "NUT", "quantity": 3}},
                     "inventories": {"bag": {"templateId": "BAG", "level": 0,
                                             "slots": [{"position": 0, "itemId": "NUT"}]}}}})");
}

/// For commands that no screen sends, or only at rare moments.
List<ClaimExample> PlainExamples() {
    // The times of 1 here and in the mill below lie far more than the tables' longest duration
    // before the Time that SendPlain adds, so production and building have had all the time they
    // need.
    const std::string standing =
        R"({"id": "MILL", "templateId": "MILL", "level": 0, "bIsBuilding": 0, "bIsBoosted": 0, "lastProductionTime": 1})";
    const std::string rising =
        R"({"id": "MILL", "templateId": "MILL", "level": 0, "bIsBuilding": 1, "startBuildTime": 1})";
    // Holds both gems and tokens, because the same data serves two commands: one that levels up
    // and one that buys the level.
    const std::string tokens = R"({"profile": {"resources": {"gems": 5000}}, "dynamicData": {"tokenEntities":
        {"BALLOON_RACE": {"templateId": "BALLOON_RACE", "level": 0, "tokens": 10}}}})";
    // Written into the strings while the list is made, so the examples belong to the event of that
    // moment. A list kept into the next event would claim for the old one.
    const std::string& event = Park<UserModel>().rotating_event_id;
    const std::string finished = R"({"notes": {"rotatingEventRuns": {"PAST": {"template": "CARNIVAL_STAR_CAROUSEL",
        "finish": 1, "isRankingClaimed": null}}}})";
    // Each example carries data in which its claim is still open, such as a null or false where
    // the server notes what has been given. In the texts that go through fmt::format, a doubled
    // brace stands for a single one. The reward ids are a string that itself holds a JSON list,
    // which is why their quotes are escaped.
    return {
        Plain("User/DroneClaim", "{}", R"({"notes": {"investor": {"offer": 3}}})"),
        Plain("User/GiveItemOnce", R"({"token": "jkxjh_hcpqxvpm", "data": {"NO_ADS_ITEM_2H": 1}})",
              R"({"notes": {"gifts": null}})"),
        Plain("User/ConvertBoosters", R"({"data": {"BOOSTER_X2_SHORT": 2}})",
              R"({"profile": {"boosters_converted": false}})"),
        Plain("User/ClaimVideoGacha", R"({"arena": 0})", R"({"profile": {"video_reward_time": 0}})"),
        Plain("TokenEntity/LevelUp", R"({"staticId": "BALLOON_RACE"})", tokens),
        Plain("TokenEntity/BuyLevelUp", R"({"staticId": "BALLOON_RACE"})", tokens),
        Plain(
            "RotatingEvents/ClaimPremiumPrize",
            fmt::format(R"({{"event_id": "{}", "reward_ids": "[\"{}\"]"}})", event,
                        Event().model->staticModel->rewardsPremium.First()),
            fmt::format(
                R"({{"profile": {{"rotating_events_claimed_premium_rewards": ""}}, "dynamicData": {{"premiumResearches": {{"ROTATING_EVENT_PREMIUM_PASS": {{
                  "templateId": "ROTATING_EVENT_PREMIUM_PASS", "level": 1, "tokens": 0, "eventID": "{}"}}}}}}}})",
                event)),
        Plain("RotatingEvents/ClaimRankingRewardsClient", R"({"event_id": "PAST", "position": 1, "reward_ids": "[]"})",
              finished),
        Plain("RotatingEvents/ClaimRankingRewards", R"({"event_id": "PAST"})", finished),
        OfBuilding("CreateMainBuilding", ""),
        OfBuilding("Create", "null"),
        OfBuilding("CreateInstantly", "null"),
        OfBuilding("LevelUp", standing),
        OfBuilding("LevelUpInstantly", standing),
        OfBuilding("CancelLevelUp", rising),
        OfBuilding("FinishLevelUp", rising),
        OfBuilding("FinishLevelUpInstantly", rising),
        OfBuilding("Produce", standing),
        OfBuilding("Collect", standing),
        OfBuilding("Boost", standing),
        OfInventory("Move"),
        OfInventory("Swap"),
        OfInventory("Remove"),
    };
}

} // namespace

// The ids must match those in OfBuilding and OfInventory: MAIN_BUILDING, MILL and BAG. The mill's
// costs and durations have two entries each, so that a mill of level 0 has a level to rise to. The
// limit of one mill fits the examples, which either create the only one or work on it.
const char* const ClaimExampleTables = R"({
    "resources": {"time": {"id": "time", "premium_conversion_range": [1], "premium_conversion_value": [3]}},
    "inventories": {"BAG": {"size": [2], "slot_groups": ["ALL"]}},
    "buildings": {
        "MAIN_BUILDING": {"id": "MAIN_BUILDING", "name": "Hall", "worker_required": "none",
                          "build_resource_1": ["none"], "build_cost_1": [0], "build_duration": [0]},
        "MILL": {"id": "MILL", "name": "Mill", "worker_required": "none", "max_per_main_building_level": [1],
                 "build_resource_1": ["gems", "gems"], "build_cost_1": [10, 20], "build_duration": [5, 60],
                 "resource_produced": ["gems"], "resource_production": [60], "resource_storage": [500],
                 "produce_when_full": true, "boost_cost": [7], "boost_duration": 600, "boost_factor": 2}}})";

// Call it only in a running park, since the plain examples read the player's event at once. The
// played ones come first, and their order is kept.
List<ClaimExample> ClaimExamples() {
    List<ClaimExample> examples = PlayedExamples();
    examples.AddRange(PlainExamples());
    return examples;
}

// Counts what a claim can add and the park does not earn by itself. Money is left out, because it
// grows all the time and would hide the effect of a claim. Compare two results, one from before
// and one from after a claim, to see what it gave.
Holdings ParkHoldings() {
    Holdings held;
    for (const char* currency : {"discovery_points", "platinum_points", "collectible_recycle_points"}) {
        held.Set(currency, Park<ICurrenciesSystem>().GetAmount(currency));
    }
    for (const char* mark : {Mark, QuestConstants::USED_TIME_WARPS}) {
        held.Set(mark, Park<MarketSystem>().GetStatistic(mark));
    }
    // Fragments and figures go into the same flat list as the currencies and marks, under their
    // own ids. An id that occurred twice would hide one of the two amounts, so ids must differ
    // across these systems.
    for (const auto& manager : Park<IGeneratorManagersSystem>().Managers()) {
        held.Set(manager->Model()->StaticModel()->Id(), manager->Model()->Fragments());
    }
    for (const auto& collection : Park<ICollectionsSystem>().Collections()) {
        for (const auto& figure : collection->Collectibles()) {
            held.Set(figure->Id(), figure->Amount());
        }
    }
    return held;
}

} // namespace support
