/*
 * Drives the quest and token commands of a server through a client and checks which quests a group
 * opens next and what a claim pays. Each test begins with a new guest who has 50 gems. Claims go
 * in as commands, and the helpers then read the player back from the server's store, so the checks
 * cover stored state as well as error codes. Four groups are ordered lists with two quests open at
 * a time; DAILY rotates with one.
 */
#include "engine/core/Engine.h"
#include "engine/core/Time.h"
#include "platform/device/Device.h"
#include "support/SampleTables.h"
#include "support/ServerClient.h"

#include <gmock/gmock.h>

using namespace backend;
using testing::ElementsAre;

namespace {

constexpr int BadParameters = 11;

// This is a base of the fixture and not a member because bases are built before members: the
// tables must be there when the server and its client are made.
struct WithProgressionTables {
    WithProgressionTables() {
        support::UseSampleTables();
        // The one prize of TICKETS is forced to 35 tokens for RIDE, whose levels cost 10, 20 and
        // 30. The amounts in the token test follow from these numbers.
        Content::Provide("tables/progression_sample.json", R"({
            "questGroups": {
                "CHAIN": {"active_on_register": true, "active_quests": 2, "quests": ["A", "B", "C"]},
                "PARK": {"active_on_register": true, "active_quests": 2,
                         "quests": ["LEVEL_10", "EXPAND", "LEVEL_20", "BUILD", "RIDERS", "VISITORS"]},
                "STAFF": {"active_on_register": true, "active_quests": 2,
                          "quests": ["HIRE_ANN", "HIRE_BEN", "EXPAND_2", "HIRE_CLEO", "TRUCKS"]},
                "CARS": {"active_on_register": true, "active_quests": 2,
                         "quests": ["EXPAND_3", "TRUCKS_3", "LEVEL_30", "CARS_6"]},
                "DAILY": {"active_on_register": true, "active_quests": 1, "quests": ["X", "Y", "Z"],
                          "manager": "ROTATION", "manager_parameter": "60"}},
            "quests": {"A": {"reward_resource": ["gems", "money"], "reward_amount": [5, 9]},
                       "B": {"reward_gacha": "TICKETS"}, "C": {}, "X": {"reward_gacha": "TICKETS"}, "Y": {}, "Z": {},
                       "LEVEL_10": {"goal_context": ["GLOBAL"], "goal_parameter": ["LEVEL"]},
                       "LEVEL_20": {"goal_context": ["GLOBAL"], "goal_parameter": ["LEVEL"]},
                       "EXPAND": {"goal_context": ["GLOBAL"], "goal_parameter": ["STAGE"], "navigationType": "EVOLUTION"},
                       "BUILD": {"goal_context": ["GLOBAL"], "goal_parameter": ["BUILT"], "navigationType": "BUILD",
                                 "navigationId": "WHEEL"},
                       "RIDERS": {"goal_context": ["QUEST"], "goal_parameter": ["RIDERS"], "navigationId": "WHEEL"},
                       "VISITORS": {"goal_context": ["QUEST"], "goal_parameter": ["VISITORS"]},
                       "TRUCKS": {"goal_context": ["QUEST"], "goal_parameter": ["TRUCKS"]},
                       "EXPAND_2": {"goal_context": ["GLOBAL"], "goal_parameter": ["STAGE"], "navigationType": "EVOLUTION"},
                       "EXPAND_3": {"goal_context": ["GLOBAL"], "goal_parameter": ["STAGE"], "navigationType": "EVOLUTION"},
                       "TRUCKS_3": {"goal_context": ["QUEST"], "goal_parameter": ["TRUCKS"]},
                       "CARS_6": {"goal_context": ["GLOBAL"], "goal_parameter": ["REACHPARKING_LEVEL_CARS"]},
                       "LEVEL_30": {"goal_context": ["GLOBAL"], "goal_parameter": ["LEVEL"]},
                       "HIRE_ANN": {"goal_context": ["LOCAL"], "goal_parameter": ["MANAGER_ANN_REACH_LEVEL"]},
                       "HIRE_BEN": {"goal_context": ["LOCAL"], "goal_parameter": ["MANAGER_BEN_REACH_LEVEL"]},
                       "HIRE_CLEO": {"goal_context": ["LOCAL"], "goal_parameter": ["MANAGER_CLEO_REACH_LEVEL"]}},
            "tokenEntities": {"RIDE": {"autoLevelUp": true, "levelUpTokens": [10, 20, 30], "tokenToGems": 2,
                                       "leftoverTokensResource": "gems", "leftoverTokensResourceAmount": 2,
                                       "levelUpResources": [[], [], []], "levelUpResourcesAmounts": [[], [], []]}},
            "server": {
                "gachaCategories": {"TICKETS": [{"type": "tokenEntity", "json": "RIDE"}]},
                "gachas": {"TICKETS": [{"id": "A", "weight": 1, "force_total": 0,
                                        "prizes": [{"category": "TICKETS", "qty": 1, "force_qty": "35"}]}]}}})");
    }
};

class ProgressionCommands : public testing::Test, WithProgressionTables {
protected:
    // Gives the ids of the open quests in their stored order. A newly opened quest is expected at
    // the end, whatever its place in the group's list.
    List<std::string> Open(const char* group) const {
        const Player player = client.Stored();
        return player.DynamicData()["questGroups"][group]["quests"].Items().Select(TextOf);
    }

    int Claim(const char* group, const char* quest) {
        return client.ErrorOf("Quests/Claim", {{"quest_group", group}, {"quest_id", quest}});
    }
    Json Ride() const { return client.Stored().DynamicData()["tokenEntities"]["RIDE"]; }

    // The client refers to the server, so the server has to be declared first.
    GameServer server{platform::Device::DataFolder()};
    support::ServerClient client{server};
};

TEST_F(ProgressionCommands, AChainPaysEachQuestOnceAndInOrder) {
    EXPECT_THAT(Open("CHAIN"), ElementsAre("A-1", "B-1"));
    // C waits behind the two open quests, and A belongs to another group than DAILY: a claim needs
    // a quest that is open in the group it names.
    EXPECT_EQ(Claim("CHAIN", "C-1"), BadParameters);
    EXPECT_EQ(Claim("DAILY", "A-1"), BadParameters);
    EXPECT_EQ(client.ErrorOf("Quest/Purge", {{"groupId", "CHAIN"}, {"questId", "A-1"}}), BadParameters);

    EXPECT_EQ(Claim("CHAIN", "A-1"), 0);
    EXPECT_EQ(Claim("CHAIN", "A-1"), BadParameters);
    // A pays 5 gems on top of the first 50, and the refused second claim adds nothing.
    EXPECT_EQ(client.Gems(), 55);
    EXPECT_THAT(Open("CHAIN"), ElementsAre("B-1", "C-1"));

    // Open quests can be finished in either order. After C the list is used up, so B stays alone
    // and no third quest takes the free place.
    EXPECT_EQ(Claim("CHAIN", "C-1"), 0);
    const Json login = client.Send("User/Login", {{"id_user", client.id}, {"lang", "EN"}});
    EXPECT_THAT(Open("CHAIN"), ElementsAre("B-1"));
    EXPECT_FALSE(login["dynamicData"]["quests"].Has("A-1"));
    EXPECT_TRUE(login["dynamicData"]["quests"].Has("B-1"));
}

TEST_F(ProgressionCommands, AChainAsksForNothingThatItsParkDoesNotAllowYet) {
    const auto claim = [&](const char* quest) {
        EXPECT_EQ(Claim("PARK", quest), 0);
        return Open("PARK");
    };
    EXPECT_THAT(Open("PARK"), ElementsAre("LEVEL_10-1", "EXPAND-1"));
    // LEVEL_20, BUILD and RIDERS come earlier in the list but are passed over while EXPAND is
    // open, so VISITORS moves up.
    EXPECT_THAT(claim("LEVEL_10-1"), ElementsAre("EXPAND-1", "VISITORS-1"));
    // With the expansion done, the search starts at the front of the list again and finds
    // LEVEL_20.
    EXPECT_THAT(claim("EXPAND-1"), ElementsAre("VISITORS-1", "LEVEL_20-1"));
    EXPECT_THAT(claim("VISITORS-1"), ElementsAre("LEVEL_20-1", "BUILD-1"));
    // RIDERS names the same WHEEL that BUILD asks for, so it comes only once BUILD is claimed.
    EXPECT_THAT(claim("BUILD-1"), ElementsAre("LEVEL_20-1", "RIDERS-1"));
}

TEST_F(ProgressionCommands, AnExpansionIsFollowedByTheCarPark) {
    EXPECT_THAT(Open("CARS"), ElementsAre("EXPAND_3-1", "TRUCKS_3-1"));
    EXPECT_EQ(Claim("CARS", "EXPAND_3-1"), 0);
    // LEVEL_30 is next in the list, yet CARS_6 is expected to overtake it after an expansion.
    EXPECT_THAT(Open("CARS"), ElementsAre("TRUCKS_3-1", "CARS_6-1"));
}

TEST_F(ProgressionCommands, AChainAsksForOneManagerAtATimeWhileItHasOtherQuests) {
    const auto claim = [&](const char* quest) {
        EXPECT_EQ(Claim("STAFF", quest), 0);
        return Open("STAFF");
    };
    // HIRE_BEN is second in the list but waits, since HIRE_ANN already asks for a manager.
    EXPECT_THAT(Open("STAFF"), ElementsAre("HIRE_ANN-1", "EXPAND_2-1"));
    EXPECT_THAT(claim("HIRE_ANN-1"), ElementsAre("EXPAND_2-1", "HIRE_BEN-1"));
    // HIRE_CLEO is skipped for TRUCKS because HIRE_BEN is still open.
    EXPECT_THAT(claim("EXPAND_2-1"), ElementsAre("HIRE_BEN-1", "TRUCKS-1"));
    // Nothing but HIRE_CLEO is left, so two managers at once are better than an empty place.
    EXPECT_THAT(claim("TRUCKS-1"), ElementsAre("HIRE_BEN-1", "HIRE_CLEO-1"));
}

TEST_F(ProgressionCommands, ARotationReplacesWhatIsDroppedAndPaysWhatWasFinishedInTime) {
    const auto purge = [&](const char* wanted) {
        return client.ErrorOf("Quest/Purge", {{"groupId", "DAILY"}, {"questId", "X-1"}, {"forceQuestId", wanted}});
    };
    // The wanted quest must be one of the group's own; A is from CHAIN. The refusal leaves X-1
    // open for the next call.
    EXPECT_EQ(purge("A"), BadParameters);
    EXPECT_EQ(purge("Z"), 0);
    EXPECT_THAT(Open("DAILY"), ElementsAre("Z-1"));

    // This goes just past the manager_parameter of 60. The refresh must still keep Z-1 open, so
    // that its reward can be claimed late.
    Engine::Current().Run(63);
    client.Call("Quests/Refresh");
    EXPECT_THAT(Open("DAILY"), ElementsAre("Z-1"));
    EXPECT_EQ(Claim("DAILY", "Z-1"), 0);
    EXPECT_THAT(Open("DAILY"), ElementsAre("Y-1"));
    EXPECT_EQ(Claim("DAILY", "Y-1"), 0);
    // X was dropped and Z and Y are claimed, so all three have had their turn, and X returns with
    // the next number.
    EXPECT_THAT(Open("DAILY"), ElementsAre("X-2"));
}

TEST_F(ProgressionCommands, TokensLevelTheirEntityAndGemsBuyTheRest) {
    const Json reply = client.Call("Quests/Claim", {{"quest_group", "CHAIN"}, {"quest_id", "B-1"}});
    EXPECT_EQ(reply["questGachaReward"]["gacha"].Items().Count(), 1);
    // The 35 tokens pay for two levels, 10 + 20, and leave 5 towards the 30 of the third.
    EXPECT_EQ(Ride()["level"], 2);
    EXPECT_EQ(Ride()["tokens"], 5);

    EXPECT_EQ(client.ErrorOf("TokenEntity/LevelUp", {{"staticId", "OTHER"}}), 2401);
    EXPECT_EQ(client.ErrorOf("TokenEntity/LevelUp", {{"staticId", "RIDE"}}), 2404);
    // A price sent along has to agree with the server's own: 25 missing tokens at 2 gems each are
    // 50, not 1. Without a price the purchase goes through and takes all 50 gems.
    EXPECT_EQ(client.ErrorOf("TokenEntity/BuyLevelUp", {{"staticId", "RIDE"}, {"price", 1}}), BadParameters);
    EXPECT_EQ(client.ErrorOf("TokenEntity/BuyLevelUp", {{"staticId", "RIDE"}}), 0);
    EXPECT_EQ(client.Gems(), 0);
    EXPECT_EQ(Ride()["level"], 3);
    EXPECT_EQ(client.ErrorOf("TokenEntity/BuyLevelUp", {{"staticId", "RIDE"}}), 2403);

    EXPECT_EQ(Claim("DAILY", "X-1"), 0);
    // RIDE has reached its last level, so the 35 tokens of X-1 turn into 2 gems each.
    EXPECT_EQ(client.Gems(), 70) << "what a finished ride has no use for is paid in gems";
}

} // namespace
