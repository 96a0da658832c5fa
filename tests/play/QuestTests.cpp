/*
 * Plays the park's quest boards against a local server and checks how quests are dealt, completed,
 * paid, replaced and kept through relaunches and expansions. The tests reach the running game
 * through its services and push statistics directly where real visitors would take too long, then
 * claim and compare points or money. Quests holds the shared helpers for claiming and for finding
 * an open slot. QuestChains builds on it with helpers that buy what a quest asks for, so that an
 * island's chain can be played to its end. Variables in options are set before Launch, and
 * Relaunch shows what survives a restart.
 */
#include "backend/LocalServer.h"
#include "engine/core/locale/Localization.h"
#include "engine/render/sprites/Sprite.h"
#include "game/features/boosters/drafts/DraftBoosterSystem.h"
#include "game/features/evolution/ui/EvolutionUIService.h"
#include "game/features/quests/MarketQuestStaticModel.h"
#include "game/features/quests/MarketQuestSystem.h"
#include "game/features/quests/MarketQuestSystemFormatter.h"
#include "game/features/quests/MarketQuestsHelper.h"
#include "game/features/quests/QuestConstants.h"
#include "game/park/construction/IConstructionTimeSystem.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/generators/model/GeneratorModelCommon.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "support/ManagerCaps.h"
#include "support/PlayTest.h"

namespace {

using namespace game;

constexpr const char* Chain = "INCREMENTAL_MAIN";
constexpr const char* Riders = "ATTENDEDCUSTOMERS_SHOOTING_GALLERY";

class Quests : public support::PlayTest {
protected:
    static MarketSystem& Market() { return *Service<MarketSystem>(); }
    static MarketQuestSystem& Board() { return *Service<MarketQuestSystem>(); }
    static double Points() { return Service<ICurrenciesSystem>()->GetAmount("discovery_points"); }

    // True only when the board ran the callback within the half second of waiting, so a refused,
    // failed or late claim all read as false.
    bool Claim(const std::string& questId) {
        bool isPaid = false;
        Board().Claim(questId, Chain, Unowned([&] { isPaid = true; }));
        player->Wait(0.5);
        return isPaid;
    }

    // Slots may be empty, hence the null check before the statistic is read. The result is empty
    // when no open quest counts this statistic, which the loops below use as their condition.
    static Ref<CurrentQuestModel> OpenQuestFor(const std::string& statistic) {
        return Board().GetActiveQuests(Chain).FindOrDefault(
            [&](const Ref<CurrentQuestModel>& slot) { return slot && slot->statistic == statistic; });
    }

    /// Whatever it asks for.
    bool CompleteAndClaimFirst() {
        // Reads the first slot without a null check, so it needs a quest there. Setting the
        // statistic straight to the objective finishes the quest without playing for it, and the
        // claim then makes room for the next quest.
        const Ref<CurrentQuestModel> quest = Board().GetActiveQuests(Chain).First();
        Market().SetStatistic(quest->statistic, quest->objective);
        return Claim(quest->currentQuestId);
    }
};

TEST_F(Quests, FillArePaidOnceAndAreReplaced) {
    Launch();
    EXPECT_EQ(Board().GetIslandQuestGroup(), Chain);
    EXPECT_FALSE(Board().HasQuestToClaim(Chain));
    const std::string first = Board().GetFirstQuestNotCompletedAndNavegable(Chain);
    // The ids are copied now because the slots change after the claim. Three are dealt and one is
    // claimed, so two of these must still be active at the end while three slots are filled again.
    const List<std::string> dealt =
        Board().GetActiveQuests(Chain).Select([](const auto& slot) { return slot->currentQuestId; });

    ASSERT_TRUE(Market().TryToLevelUpGenerator("SHOOTING_GALLERY"));
    // The spaces around the numbers belong to the text, so the comparison has to include the one
    // at the end.
    EXPECT_EQ(Board().FindQuestProgress(first)->visualProgress, "2 /2 ");
    Relaunch();
    ASSERT_EQ(Board().GetFirstQuestToClaim(Chain), first);
    const double reward = Board().GetQuestRewardAmount(first);

    // A claim that fails on the server must not pay, not even in the ten seconds after it.
    player->Server().FailNext("Quests/Claim");
    Claim(first);
    player->Wait(10);
    EXPECT_EQ(Points(), 0);
    Relaunch();
    // This time the server's reply is lost. The two claims follow each other with no wait between
    // them, and together they may pay the reward once.
    player->Server().LoseNextReply("Quests/Claim");
    Board().Claim(first, Chain);
    Board().Claim(first, Chain);
    player->Wait(10);

    Relaunch();
    // Without this check a reward of zero would let the next comparison pass although nothing was
    // paid.
    EXPECT_GT(reward, 0);
    EXPECT_EQ(Points(), reward);
    EXPECT_FALSE(Board().IsActive(first));
    EXPECT_EQ(Board().GetActiveQuests(Chain).CountIf([](const auto& slot) { return static_cast<bool>(slot); }), 3);
    EXPECT_EQ(dealt.CountIf([](const std::string& id) { return Board().IsActive(id); }), 2);
    EXPECT_GE(Board().GetCompletedQuestsAmount(Chain), 1) << "It also counts those that are kept back for now.";
}

TEST_F(Quests, CountFromWhereTheyCameUpAndAcrossDrops) {
    Launch();
    // Works through the chain until the wanted quest comes up. The assertion ends the loop if a
    // claim fails, which would otherwise repeat forever.
    while (!OpenQuestFor(Riders)) {
        ASSERT_TRUE(CompleteAndClaimFirst());
    }
    const Ref<CurrentQuestModel> quest = OpenQuestFor(Riders);
    // The quest asks for 10. Six counted riders give 0.6, the drop to 0 takes nothing away, and
    // the rise from 0 to 4 adds four more: 6 + 4 = 10, which is a progress of 1.
    Market().SetStatistic(Riders, 6);
    Market().SetStatistic(Riders, 0);
    EXPECT_DOUBLE_EQ(quest->progress, 0.6);
    Market().SetStatistic(Riders, 4);
    EXPECT_EQ(quest->progress, 1);

    // Its prize was fixed when it was completed.
    const double prize = quest->moneyPrize;
    ASSERT_TRUE(Market().TryToLevelUpGenerator("SHOOTING_GALLERY"));
    // Read after the level up, which costs money itself, so that the difference below holds the
    // prize and not the price of the level.
    const double earned = Market().GetAccumulatedMoney();
    EXPECT_TRUE(Claim(quest->currentQuestId));
    EXPECT_GT(prize, 0);
    EXPECT_NEAR(Market().GetAccumulatedMoney() - earned, prize, 0.01);
}

TEST_F(Quests, ThatPaidPointsWhenTheyWereFinishedDoNotPayThatFigureAsMoney) {
    constexpr double PointsBeforeTheUpdate = 10;
    Launch();
    while (!OpenQuestFor(Riders)) {
        ASSERT_TRUE(CompleteAndClaimFirst());
    }
    // Adds the ten riders that finish the quest. It has to be finished before its prize is
    // overwritten, as the test is about a quest that waits to be claimed.
    Market().AddToStatistic(Riders, 10);
    // Puts a points figure where the money prize is kept, as a saved game could hold it. Loading
    // has to replace it with a larger amount of money.
    OpenQuestFor(Riders)->moneyPrize = PointsBeforeTheUpdate;
    Relaunch();
    const double prize = OpenQuestFor(Riders)->moneyPrize;
    EXPECT_GT(prize, PointsBeforeTheUpdate);

    // The second launch happens with a lengthened booster. The prize was settled by the launch
    // before, so it must come out exactly the same.
    Service<DraftBoosterSystem>()->Lengthen(10, 60);
    Relaunch();
    EXPECT_EQ(OpenQuestFor(Riders)->moneyPrize, prize) << "It is fixed, whatever the park earns as it loads.";
}

TEST_F(Quests, ForRideLevelsAreCompleteOnceNoneIsLeftToBuy) {
    Launch();
    const std::string first = Board().GetActiveQuests(Chain).First()->currentQuestId;
    // A reference to the template that the board works from, so these edits turn the quest already
    // dealt into another one. The board takes notice at RefreshActiveQuestsProgress, which
    // therefore follows each change.
    MarketQuestStaticModel& quest = *Service<MarketQuestsHelper>()->GetTemplateOfQuest(first);
    quest.goal_parameter = {QuestConstants::LEVEL_UP_ANY_SHOP};
    quest.goal_context = {"QUEST"};
    quest.goal_value_float = {120};

    IslandModel& island = *Market().CurrentIslandModel();
    // With the island at its last expansion and its rides at their top level, the gallery alone
    // decides whether there is still a level to buy.
    island.evolution = island.MaxEvolutionLevel();
    for (const Ref<GeneratorModelBase>& ride : island.zones.Values()) {
        ride->SetLevel(ride->MaxLevel());
    }
    GeneratorModelBase& gallery = *Market().FindModel("SHOOTING_GALLERY");
    // One level is left here, so the quest for 120 stays open at 0. Once that level is gone too,
    // it counts as 120 of 120 although nobody bought that many.
    gallery.SetLevel(gallery.MaxLevel() - 1);
    Board().RefreshActiveQuestsProgress();
    EXPECT_EQ(Board().FindQuestProgress(first)->progress, 0);

    gallery.SetLevel(gallery.MaxLevel());
    Board().RefreshActiveQuestsProgress();
    EXPECT_EQ(Board().FindQuestProgress(first)->visualProgress, "120 /120 ");
    EXPECT_TRUE(Claim(first));
}

TEST_F(Quests, ForVaultsAreCompleteWhereThereAreNone) {
    // Has to be set before Launch. With vaults switched off nobody could collect the two that the
    // quest asks for, so it must show as full instead of blocking its slot.
    options.variables = {"generator_vault=false"};
    Launch();
    const std::string first = Board().GetActiveQuests(Chain).First()->currentQuestId;
    MarketQuestStaticModel& quest = *Service<MarketQuestsHelper>()->GetTemplateOfQuest(first);
    quest.goal_parameter = {QuestConstants::VAULTS_COLLECTED};
    quest.goal_context = {"QUEST"};
    quest.goal_value_float = {2};
    Board().RefreshActiveQuestsProgress();
    EXPECT_EQ(Board().FindQuestProgress(first)->visualProgress, "2 /2 ");
    EXPECT_TRUE(Claim(first));
}

TEST_F(Quests, EnoughClaimsOpenTheExtraReward) {
    // Looked up at each use, so that no track from before a relaunch is held on to.
    const auto track = [] { return Board().ExtraRewards(); };
    Launch();
    // Nothing may be claimable before each of these claims, which proves that the reward opens at
    // exactly the first milestone and not earlier.
    for (int claim = 0; claim < track()->Milestones().First(); ++claim) {
        EXPECT_FALSE(track()->CanClaimAnyReward());
        ASSERT_TRUE(CompleteAndClaimFirst());
    }
    Relaunch();
    ASSERT_EQ(track()->GetFirstIndexClaimable(), 0);

    const double points = Points();
    // Claimed twice in a row on purpose: one spin request may reach the server, and the next
    // milestone becomes index 1.
    track()->ClaimReward(0);
    track()->ClaimReward(0);
    player->Wait(3);
    EXPECT_EQ(player->Server().CountOf("Spin/Launch"), 1);
    Relaunch();
    EXPECT_GT(Points(), points);
    EXPECT_EQ(track()->GetNextMilestoneToClaimIndex(), 1);

    // Comes back just after the track has run out. Its reached reward was taken, so progress
    // starts again from zero.
    Relaunch(track()->RemainingTime() + 1);
    player->Wait(1);
    EXPECT_EQ(track()->Progress(), 0);
}

TEST_F(Quests, AnExtraRewardThatWasReachedWaitsForItsPlayer) {
    const auto track = [] { return Board().ExtraRewards(); };
    Launch();
    // Adds progress directly, without any quests, and leaves the reward unclaimed. Unlike in the
    // test before, the end of the track's time must not take it away.
    while (!track()->CanClaimAnyReward()) {
        track()->AddProgress();
    }
    Relaunch(track()->RemainingTime() + 1);
    player->Wait(1);
    EXPECT_EQ(track()->GetFirstIndexClaimable(), 0);
}

/// A player with all the money in the world, but only the discovery points that the quests pay.
class QuestChains : public Quests {
protected:
    // Tries a normal level up first and, when that is refused, treats the ride as not built yet
    // and constructs it at once. The assertion stops the loop when the ride can't be bought. It
    // leaves this function only, so callers that must stop as well have to check for a fatal
    // failure.
    static void Raise(const std::string& zone, int level) {
        support::LiftManagersCap(*Market().FindModel(zone), level);
        while (Market().GetGeneratorLevel(zone) < level) {
            if (!Market().TryToLevelUpGenerator(zone, true, false, 0, 1, /*refreshPathfinding=*/false)) {
                ASSERT_TRUE(Market().TryToPurchaseStartConstruction(zone)) << zone << " with " << Points() << " points";
                Service<IConstructionTimeSystem>()->CompleteConstruction(zone, false);
            }
        }
    }

    /// That can be bought before the next expansion.
    static int RideLevelsLeft() {
        // Adds up the gap to the top level over the rides that are open at this stage. Rides at 20
        // of 25 and 1 of 10 give 5 + 9 = 14.
        int levels = 0;
        for (const Ref<GeneratorModelBase>& ride : Market().CurrentIslandModel()->zones.Values()) {
            if (ride->IsAttractionRide() && !ride->IsLockedByEvolution()) {
                levels += ride->MaxLevel() - ride->Level();
            }
        }
        return levels;
    }

    /// An expansion is saved for, and meanwhile the player works on what stands beside it.
    static std::string ChooseQuest(const List<std::string>& open, int& claimedWhileSaving) {
        // While an expansion stands first, the second quest is chosen three times as the counter
        // goes from 0 to 3. The fourth call resets it to 0 and returns the expansion. The list
        // needs a second quest while saving.
        constexpr int ClaimsUntilItIsPaid = 3;
        const auto quest = Service<MarketQuestsHelper>()->GetTemplateOfQuest(open.First());
        const bool isSaving = quest->navigationType == "EVOLUTION" && claimedWhileSaving < ClaimsUntilItIsPaid;
        claimedWhileSaving = isSaving ? claimedWhileSaving + 1 : 0;
        return open[isSaving ? 1 : 0];
    }

    /// Buys what the quest asks for. What only visitors can bring is counted for it.
    void WorkOn(const MarketQuestStaticModel& quest) {
        constexpr int LevelForCabins = 30;
        const std::string statistic = quest.GetParameter(0);
        const int goal = ToInt(quest.GetTargetValueDouble(0));
        // The number of tries is limited to the goal, so a hire that is refused can't keep the
        // loop running.
        const auto hire = [&](const std::string& zone) {
            for (int tries = 0; tries < goal && Market().GetStatistic(statistic) < goal; ++tries) {
                Market().BuyEmployeeToGenerator(zone);
            }
        };
        if (quest.GetContext(0) == EQuestContext::QUEST) {
            // Reads as an implication: a quest for ride levels must not ask for more than can
            // still be bought before the next expansion, or a real player would be stuck on it.
            EXPECT_TRUE(statistic != QuestConstants::LEVEL_UP_ANY_SHOP || RideLevelsLeft() >= goal) << quest.id;
            Market().AddToStatistic(statistic, goal);
        } else if (quest.navigationType == "EVOLUTION") {
            Market().BuyEvolution(goal);
            player->Wait(15);
        } else if (statistic.starts_with("BUILD_CABIN_")) {
            Raise(quest.navigationId, LevelForCabins);
            hire(quest.navigationId);
        } else if (statistic.starts_with("MANAGER_")) {
            const GeneratorModelBase& ride = *Market().FindModel(quest.navigationId);
            support::LiftManagersCap(ride, ride.LevelLockedByManager() + 1);
        } else {
            // Everything else asks for a level. For parking the id comes from the island's own
            // model, not from the quest.
            Raise(quest.navigationType == "PARKING" ? Market().GetParkingModel()->id : quest.navigationId, goal);
        }
    }

    void PlayChain() {
        const std::string group = Board().GetIslandQuestGroup();
        const Ref<MarketQuestsHelper> tables = Service<MarketQuestsHelper>();
        // Fetched anew on every use, because each claim changes the list of open quests.
        const auto open = [&] { return tables->GetQuestGroupDynamicModel(group)->quests; };
        int claimedWhileSaving = 0;
        while (!open().IsEmpty()) {
            const std::string questId = ChooseQuest(open(), claimedWhileSaving);
            const Ref<MarketQuestStaticModel> quest = tables->GetTemplateOfQuest(questId);
            const std::string& id = quest->id;
            EXPECT_TRUE(Localization::Has(quest->description, "QUEST") && Sprite::Find(quest->icon)) << id;

            // Topped up before every quest, so that money never decides the outcome and a chain
            // that pays too few discovery points shows up.
            Service<ICurrenciesSystem>()->Add("money", 1e30, {});
            // A failed assertion in WorkOn or Raise returns from that function alone. This wrapper
            // is what stops the chain as well.
            ASSERT_NO_FATAL_FAILURE(WorkOn(*quest));
            ASSERT_TRUE(Board().IsQuestCompleted(questId)) << id;
            Board().Claim(questId, group);
            // The next round picks from the open quests again, so the claimed one has to be gone
            // first.
            ASSERT_TRUE(player->WaitUntil([&] { return !Board().IsActive(questId); }, 2)) << id;
        }
        EXPECT_EQ(Board().GetCompletedQuestsAmount(group), Board().GetTotalQuestsAmount(group));
    }
};

TEST_F(QuestChains, LeadFromTheFirstLevelUpThroughEveryIsland) {
    Launch();
    ASSERT_NO_FATAL_FAILURE(PlayChain());
    for (const char* island : {"water", "terror"}) {
        // The cost is paid before the move. PlayChain then asks for the group of the island it
        // finds itself on, so the same code serves all three.
        Market().PayIslandUnlockCost(island);
        Market().ChangeIsland(island);
        player->Wait(15);
        ASSERT_EQ(player->State()["island"], island);
        ASSERT_NO_FATAL_FAILURE(PlayChain());
    }
}

TEST_F(QuestChains, FollowTheParkThroughAnExpansion) {
    options.variables = {"construction_time=false"};
    Launch();
    const auto wheelQuest = [] {
        return Board().GetActiveQuests(Chain).FindOrDefault([](const Ref<CurrentQuestModel>& slot) {
            return slot && slot->statistic.starts_with("REACHLEVEL_FERRIS_WHEEL");
        });
    };
    while (!wheelQuest()) {
        ASSERT_TRUE(CompleteAndClaimFirst());
    }
    Market().AddMoneyAmount(1e9, "main", {});
    Raise("FERRIS_WHEEL", 7);
    Raise("SHOOTING_GALLERY", 23);
    const auto progress = [&] { return wheelQuest()->visualProgress; };
    EXPECT_EQ(progress(), "7 /10 ");

    // The wheel's quest is still unfinished at 7 of 10, so it follows the ride back to 0. A
    // finished quest behaves differently, as the next test shows.
    Market().BuyLastEvolution(/*forceBuy=*/true);
    player->Wait(15);
    EXPECT_EQ(progress(), "0 /10 ");
    EXPECT_FALSE(player->Shows("Level 23")) << "the track shows the gallery as it stands now";

    Market().AddMoneyAmount(1e9, "main", {});
    Raise("FERRIS_WHEEL", 10);
    Relaunch();
    EXPECT_TRUE(Board().IsQuestCompleted(wheelQuest()->currentQuestId));
}

TEST_F(QuestChains, KeepWhatIsFinishedThroughExpansionsUntilItIsClaimed) {
    options.variables = {"construction_time=false"};
    Launch();
    constexpr const char* CarPark = "REACHPARKING_LEVEL";
    constexpr const char* Wheel = "REACHLEVEL_FERRIS_WHEEL_MAIN_0";
    while (!OpenQuestFor(CarPark) || !OpenQuestFor(Wheel)) {
        // Picks a quest other than the two wanted ones, so that neither is claimed before both are
        // open together. It reads each slot without a null check, so the slots have to be filled.
        const auto other = Board().GetActiveQuests(Chain).FindOrDefault(
            [&](const auto& slot) { return slot->statistic != CarPark && slot->statistic != Wheel; });
        Market().SetStatistic(other->statistic, other->objective);
        ASSERT_TRUE(Claim(other->currentQuestId));
    }
    const std::string carPark = OpenQuestFor(CarPark)->currentQuestId;
    const std::string wheel = OpenQuestFor(Wheel)->currentQuestId;
    Market().AddMoneyAmount(1e9, "main", {});
    Raise(Market().GetParkingModel()->id, 3);
    Raise("FERRIS_WHEEL", 10);
    constexpr double PrizeOfAFullPark = 1e9;
    // An absurdly high prize on a finished quest. After the expansions and a relaunch it must lie
    // above 0 and below 1e9 / 1000, which is one million.
    Board().FindQuestProgress(wheel)->moneyPrize = PrizeOfAFullPark;

    // Both quests must still be complete after each expansion, although the expansion sets back
    // the levels they were finished with.
    for (int evolution : {1, 2}) {
        Market().BuyEvolution(evolution, /*forceBuy=*/true);
        player->Wait(15);
        EXPECT_TRUE(Board().IsQuestCompleted(carPark) && Board().IsQuestCompleted(wheel));
    }
    Relaunch();
    EXPECT_EQ(Board().FindQuestProgress(wheel)->visualProgress, "10 /10 ");

    const double prize = Board().FindQuestProgress(wheel)->moneyPrize;
    EXPECT_TRUE(prize > 0 && prize < PrizeOfAFullPark / 1000) << prize << " for a park that has just begun";
    EXPECT_TRUE(Claim(wheel));
    EXPECT_FALSE(Claim(wheel));
}

TEST_F(QuestChains, ShowTheFirstRideAsAnExpansionLeavesIt) {
    options.variables = {"construction_time=false"};
    Launch();
    const auto cardOf = [](const char* statistic) {
        return Board().GetActiveQuests(Chain).FindOrDefault(
            [&](const Ref<CurrentQuestModel>& slot) { return slot && slot->statistic.starts_with(statistic); });
    };
    while (!cardOf("BUILD_CABIN_SHOOTING_GALLERY")) {
        ASSERT_TRUE(CompleteAndClaimFirst());
    }
    Market().AddMoneyAmount(1e9, "main", {});
    Raise("SHOOTING_GALLERY", 23);
    Market().SetStatistic("BUILD_CABIN_SHOOTING_GALLERY", 5);

    Market().BuyEvolution(1, /*forceBuy=*/true);
    player->Wait(15);
    // The statistic was set to 5, but after the expansion the card has to follow the capacity that
    // the ride has now.
    EXPECT_EQ(cardOf("BUILD_CABIN_SHOOTING_GALLERY")->statisticValue,
              Market().FindModel("SHOOTING_GALLERY")->GetClientsCapacity());
    EXPECT_EQ(Service<IEvolutionUIService>()->GetCurrentRequirementProgressAmount(), 1);
}

TEST_F(Quests, NameTheRidesOfThePlayersIsland) {
    Launch();
    // Index 1 and index 0 become ride ids. A tag with no number, or with one too large for a
    // 32-bit integer, stays in the text as it was written.
    EXPECT_EQ(Service<MarketQuestSystemFormatter>()->FormatQuestField("A_<ride:1>_<ride:>_<ride:99999999999><ride:0>"),
              "A_FERRIS_WHEEL_<ride:>_<ride:99999999999>SHOOTING_GALLERY");
    const auto quest = Service<MarketQuestsHelper>()->GetQuestStaticModel("DAILY_FIRST_RIDE");
    // The ride is filled in for both fields: the id in capitals for navigation, and in lower case
    // inside the icon's name.
    EXPECT_EQ(quest->navigationId, "SHOOTING_GALLERY");
    EXPECT_EQ(quest->icon, "icon_shooting_gallery");
}

} // namespace
