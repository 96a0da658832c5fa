// Whatever the player has earned is paid, and never twice, however the line and the game fail on the way.

#include "game/features/collections/ICollectionsSystem.h"
#include "game/features/daily_prizes/DailyPrize.h"
#include "game/features/daily_prizes/DailyPrizesSystem.h"
#include "game/features/managers/IGeneratorManagersSystem.h"
#include "game/features/offers/piggy_bank/IPiggyBankSystem.h"
#include "game/features/offers/piggy_bank/PiggyBankClaimService.h"
#include "game/features/offers/super_video/ui/SuperVideoOfferMenuUIService.h"
#include "game/features/orders/IOrderSystem.h"
#include "game/features/quests/MarketQuestSystem.h"
#include "game/features/rotating_events/RotatingEventsService.h"
#include "game/features/rotating_events/quests/IRotatingEventQuestGroupRewardService.h"
#include "game/features/roulette/IRouletteSystem.h"
#include "game/features/season_pass/ISeasonPassEventSystem.h"
#include "game/features/weekday_events/IWeekdayEventsSystem.h"
#include "game/features/weekday_events/WeekdayEventsUseCases.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "play/endurance/RandomPlayer.h"
#include "play/endurance/Scaled.h"
#include "support/SavedParkTest.h"

namespace game {
namespace {

using backend::IntOf;
using drive::ParkProbe;
using support::Scaled;

template <class T>
T& Park() {
    return *ParkProbe::ParkContainer().Resolve<T>();
}

/// Something that a player earns once, and asks for as often as the game lets him.
struct Earning {
    const char* name;
    const char* command; ///< The call that claims it.
    void (*earn)();
    void (*claim)();
    bool isPaidByPark = false; ///< It is then lost with the server's answer, if the game is killed as well.
};

constexpr const char* Quests = "INCREMENTAL_MAIN";
constexpr const char* Ducks = "DUCKS_EVENT";

RotatingEventBaseController& Event() {
    return *Park<RotatingEventsService>().eventController();
}

ISeasonPassEventController& Pass() {
    return *Park<ISeasonPassEventSystem>().GetCurrentSeasonPass();
}

void CompleteQuest() {
    const Ref<CurrentQuestModel> quest = Park<MarketQuestSystem>().GetActiveQuests(Quests).First();
    Park<MarketSystem>().SetStatistic(quest->statistic, quest->objective);
}

void ClaimQuest() {
    if (const std::string quest = Park<MarketQuestSystem>().GetFirstQuestToClaim(Quests); !quest.empty()) {
        Park<MarketQuestSystem>().Claim(quest, Quests);
    }
}

const Earning Earnings[] = {
    {"a quest", "Quests/Claim", CompleteQuest, ClaimQuest, /*isPaidByPark=*/true},
    {"the quests' chest", "Spin/Launch",
     [] {
         const auto track = Park<MarketQuestSystem>().ExtraRewards();
         while (!track->CanClaimAnyReward()) {
             track->AddProgress();
         }
     },
     [] { Park<MarketQuestSystem>().ExtraRewards()->ClaimReward(0); }},
    {"a prize of the pass", "SeasonPass/Claim", [] { Pass().AddPoints(10, "TEST"); },
     [] {
         if (Pass().CanClaimReward("PASS_FREE_1")) {
             Pass().ClaimReward("PASS_FREE_1", {}, {});
         }
     }},
    {"a track of the pass", "SeasonPass/ClaimRewards", [] { Pass().AddPoints(200, "TEST"); },
     [] { Pass().ClaimTierRewards("Free", {}, {}); }},
    {"a prize of the event", "RotatingEvents/ClaimRewards",
     [] { Event().Progress->SetProgress(Event().model->staticModel->rewardGoals.First()); },
     [] {
         for (const std::string& reward : Event().Rewards->GetUnclaimedRewardIds()) {
             Event().Rewards->ClaimReward(reward);
         }
     }},
    {"a set of the event's quests", "Spin/Launch",
     [] {
         const int goal = Park<IRotatingEventQuestGroupRewardService>().QuestGroupRewardGoal();
         Park<MarketSystem>().SetStatistic("EVENT_QUEST_CLAIMED", goal, /*ignoreEvent=*/true);
     },
     [] { Park<IRotatingEventQuestGroupRewardService>().ClaimQuestGroupReward({}); }},
    {"a day's prize", "Quests/Claim", [] {},
     [] {
         for (const Ref<IDailyPrize>& prize : Park<IDailyPrizesSystem>().GetPrizes()) {
             if (prize->CanBeClaimed()) {
                 Park<IDailyPrizesSystem>().ClaimPrize(prize->Id());
             }
         }
     }},
    {"a spin of the roulette", "User/GiveReward",
     [] {
         const Ref<RoulettePersistentModel> record = Park<IRouletteSystem>().GeneratePersistentModel();
         record->hasPaidSpin = true;
         Park<IRouletteSystem>().LoadPersistentModel(record);
     },
     [] {
         if (Park<IRouletteSystem>().HasPaidSpin()) {
             Park<IRouletteSystem>().TryLaunchSpin();
         }
     }},
    {"an order", "Spin/Launch",
     [] {
         IOrderSystem& orders = Park<IOrderSystem>();
         orders.ForceOrderToSlot("PRESTIGE", "PRESTIGE_SMALL");
         orders.FillStarsToFullCapacity();
         orders.StartOrderSlot("PRESTIGE");
         orders.FinishOrderSlot("PRESTIGE");
     },
     [] { Park<IOrderSystem>().ClaimOrderSlotRewards("PRESTIGE", {}, {}); }},
    {"a collection", "Spin/Launch",
     [] {
         for (const auto& figure : Park<ICollectionsSystem>().Collections().Last()->Collectibles()) {
             Park<ICollectionsSystem>().AddCollectible(figure->Id(), 1);
         }
     },
     [] {
         ICollectionsSystem& collections = Park<ICollectionsSystem>();
         collections.ClaimCollectionReward(collections.Collections().Last()->StaticId());
     }},
    {"a super video", "Spin/Launch",
     [] { Park<MarketSystem>().SetStatistic("SUPERVIDEO_SPINS_OWED", 1, /*ignoreEvent=*/true); },
     [] {
         ISuperVideoOfferMenuUIService& offer = Park<ISuperVideoOfferMenuUIService>();
         if (offer.GetMenuUIModel()->IsSpinOwed()) {
             offer.WatchVideo();
         }
     }},
    {"the piggy bank", "User/AddPremium", [] { Park<IPiggyBankSystem>().SetOwedGems(100); },
     [] { Park<PiggyBankClaimService>().RetryOwedGems(); }},
    {"a prize of a minigame", "ScheduledEvents/ClaimRewards",
     [] { Park<IWeekdayEventsSystem>().Find(Ducks)->AddProgress(1e4); },
     [] { Park<WeekdayEventsUseCases>().ClaimReward(Ducks, "DUCKS_1"); }},
};

/// What the player has of all that can be won. Money and what grows back by itself do not count.
struct Holdings {
    double onServer = 0;
    double inPark = 0;
};

class LedgerTest : public support::SavedParkTest {
protected:
    /// A level of a research or a manager outweighs the tokens that it has cost.
    static constexpr double LevelWeight = 10'000;

    /// On a Friday, when a minigame's event is on, in a park in which a rotating event and a pass run. A day has
    /// passed.
    void SetUp() override {
        constexpr double ThursdayNight = 1744932600;
        constexpr double SecondsUntilFirstEvent = 3700;
        options.steppedClockStart = ThursdayNight;
        options.variables = {"arcade_center_evolution=0"};
        Launch();
        Market().SetStatistic("REACH_EVOLUTION_MAIN", 3);
        Market().BuyEvolution(3, /*forceBuy=*/true);
        AwaitOtherPark();
        Relaunch(SecondsUntilFirstEvent);
        ReturnToPark();
    }

    void ReturnToPark() {
        support::RandomPlayer visitor(1);
        ASSERT_TRUE(visitor.ReturnToPark(*player)) << support::RandomPlayer::Obstacle(*player);
    }

    Holdings Count() const {
        Holdings sum;
        const Json state = PlayerOnServer().State();
        for (const JsonMember& resource : state["profile"]["resources"].Members()) {
            sum.onServer += IntOf(resource.value);
        }
        for (const char* table : {"items", "premiumResearches", "tokenEntities"}) {
            for (const JsonMember& record : state["dynamicData"][table].Members()) {
                sum.onServer += IntOf(record.value["quantity"]) + IntOf(record.value["tokens"]) +
                                LevelWeight * IntOf(record.value["level"]);
            }
        }
        for (const char* currency : {"discovery_points", "prestige_coins"}) {
            sum.inPark += Park<ICurrenciesSystem>().GetAmount(currency);
        }
        for (const auto& manager : Park<IGeneratorManagersSystem>().Managers()) {
            sum.inPark += manager->Model()->Fragments() + LevelWeight * manager->Model()->Level();
        }
        return sum;
    }

    /// Claims it, and ends the game before the answer has come, or at any moment around it.
    void ClaimAndCrash(const Earning& earning, bool isAnswerLost) {
        constexpr int TriesOfACall = 3;
        for (int tries = 0; isAnswerLost && tries < TriesOfACall; ++tries) {
            player->Server().LoseNextReply(earning.command);
        }
        earning.claim();
        player->Wait(isAnswerLost ? 1 : chance() % 90 / 60.0);
        EXPECT_TRUE(!isAnswerLost || player->Server().CountOf(earning.command) > 0);
        CrashFor(5);
        Launch();
        ReturnToPark();
    }

    void ExpectPaidOnce(const Earning& earning, bool isAnswerLost) {
        SCOPED_TRACE(earning.name);
        earning.earn();
        Saves().Save();
        const Holdings before = Count();
        ClaimAndCrash(earning, isAnswerLost);
        const Holdings then = Count();
        earning.claim();
        player->Wait(3);
        ReturnToPark();
        const Holdings now = Count();

        EXPECT_FALSE(before.onServer < then.onServer && then.onServer < now.onServer);
        EXPECT_FALSE(before.inPark < then.inPark && then.inPark < now.inPark);
        EXPECT_TRUE(earning.isPaidByPark || before.onServer < now.onServer || before.inPark < now.inPark);
    }

    std::mt19937 chance{1};
};

TEST_F(LedgerTest, WhatWasEarnedIsPaidOnce) {
    for (int round = 0; round < Scaled(1); ++round) {
        if (round > 0) {
            CrashFor(0);
            std::filesystem::remove_all(options.dataFolder);
            SetUp();
        }
        for (const Earning& earning : Earnings) {
            ExpectPaidOnce(earning, /*isAnswerLost=*/round % 2 == 0);
        }
    }
}

} // namespace
} // namespace game
