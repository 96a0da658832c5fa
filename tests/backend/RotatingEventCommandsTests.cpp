/*
 * Checks a calendar of two event templates that repeats for ever, and what its runs pay. Counted
 * from a player's first session, A is current for 10 hours and B for the next 5, each starting an
 * hour in, so a cycle takes 15 hours. Tests move the engine's clock, usually log in so that the
 * stored run follows it, then claim from a track or the ranking and count the gems.
 */
#include "engine/core/Engine.h"
#include "engine/core/Time.h"
#include "platform/device/Device.h"
#include "support/SampleTables.h"
#include "support/ServerClient.h"

#include <gmock/gmock.h>

using namespace backend;

namespace {

constexpr int BadParameters = 11;
constexpr int Hour = 3600;

struct WithEventTables {
    WithEventTables() {
        support::UseSampleTables();
        // Places count from 0: TOP is for the first place alone and REST for the five after it.
        // The prefix TOP lets the winner choose between TOP_RIDE and TOP_GEMS on top of the tier's
        // own reward.
        Content::Provide("tables/events_sample.json", R"({
            "rotatingEvents": {
                "A": {"hours_start": 1, "hours_end": 10, "rewards": ["ONE", "GAP"], "rewards_premium": ["TEN"],
                      "solo_ranking_reward_tiers": ["TOP", "REST"]},
                "B": {"hours_start": 1, "hours_end": 5, "rewards": ["ONE"]}},
            "rotatingEventsRewards": {
                "ONE": {"type": "Gems", "amount": 1}, "TEN": {"type": "Gems", "amount": 10}, "GAP": {"type": "NONE"},
                "TOP_RIDE": {"type": "Gems", "amount": 100}, "TOP_GEMS": {"type": "Gems", "amount": 1000}},
            "rotatingEventsSoloRewards": {
                "TOP": {"position_range": [0, 0], "rewards": ["TEN"], "selectable_reward_prefix": "TOP"},
                "REST": {"position_range": [1, 5], "rewards": ["ONE"]}},
            "premiumResearches": {"ROTATING_EVENT_PREMIUM_PASS": {"max_level": 2, "rotating_event": true}},
            "inGames": {
                "LEVEL_1": {"resource": "gems", "research": "ROTATING_EVENT_PREMIUM_PASS", "research_level": 1},
                "LEVEL_2": {"resource": "gems", "research": "ROTATING_EVENT_PREMIUM_PASS", "research_level": 2}}})");
    }
};

class RotatingEventCommands : public testing::Test, WithEventTables {
protected:
    Json CurrentRun() const { return client.Stored().DynamicData()["rotatingEvent"]; }
    std::string RunId() const { return TextOf(CurrentRun()["id"]); }
    // The passes in the sample tables carry no price, so buying one does not disturb this sum.
    int Earned() const { return client.Gems() - startingGems; }

    // The login brings the stored run up to date with the clock, and later calls go out with the
    // session it returns. Negative seconds turn the clock back.
    void LogInAfter(int seconds) {
        Engine::Current().SkipTime(seconds);
        client.session = client.Send("User/Login", {{"id_user", client.id}, {"lang", "en"}})["session"].AsText();
    }

    // The reward ids travel as JSON text, which lets a test send malformed lists. Position 0, the
    // default, is the first place.
    int Claim(const std::string& command, const std::string& run, const char* ids, int position = 0) {
        return client.ErrorOf("RotatingEvents/" + command,
                              {{"event_id", run}, {"reward_ids", ids}, {"position", position}});
    }

    /// For a player whose place wins nothing.
    int Settle(const std::string& run, const char* unclaimed) {
        // Place 99 lies outside both tiers, so whatever is paid comes from the unclaimed ids.
        return client.ErrorOf(
            "RotatingEvents/ClaimRankingRewardsClient",
            {{"event_id", run}, {"reward_ids", "[]"}, {"position", 99}, {"unclaimed_ids", unclaimed}});
    }

    int Buy(const char* article) { return client.ErrorOf("Buy/InGame", {{"inGame", article}}); }

    GameServer server{platform::Device::DataFolder()};
    support::ServerClient client{server};
    // This is read through the client, so it must be declared after it.
    int startingGems = client.Gems();
};

TEST_F(RotatingEventCommands, TheTemplatesFollowEachOtherForEver) {
    const int64_t origin = IntOf(client.Stored().Profile()["first_session"]);
    const std::string first = RunId();
    EXPECT_EQ(client.Stored().Profile()["nick"], "guest");
    EXPECT_EQ(CurrentRun()["startTimestamp"].AsInt64(), origin + Hour);

    // One second before hour 10 the first run is still current; the next second belongs to B.
    LogInAfter(10 * Hour - 1);
    EXPECT_EQ(RunId(), first);
    LogInAfter(1);
    EXPECT_EQ(CurrentRun()["template_id"], "B");

    // From hour 10 this leads to hour 16 of a cycle 1000 rounds later, which is hour 1 of cycle
    // 1001. A has just started there and ends at its hour 10.
    LogInAfter(1000 * 15 * Hour + 6 * Hour);
    EXPECT_EQ(CurrentRun()["template_id"], "A");
    EXPECT_EQ(CurrentRun()["finishTimestamp"].AsInt64(), origin + (1001 * 15 + 10) * Hour);
    EXPECT_NE(RunId(), first);
    EXPECT_EQ(client.Stored().Profile()["rotating_event_id"], RunId());

    const int left = IntOf(CurrentRun()["finishTimestamp"]) - ToInt(Time::UnixNow());
    LogInAfter(-96 * Hour);
    EXPECT_EQ(CurrentRun()["template_id"], "A");
    EXPECT_EQ(IntOf(CurrentRun()["finishTimestamp"]) - ToInt(Time::UnixNow()), left) << "the run moves with the clock";
}

TEST_F(RotatingEventCommands, ARewardIsPaidOnceARunAndFromItsOwnTrack) {
    LogInAfter(Hour);
    const std::string run = RunId();
    // In turn: a reward of the premium track, one named twice, an object, a number and broken
    // JSON. Each list is refused whole, so ONE can still be claimed below.
    for (const char* refused : {R"(["TEN"])", R"(["ONE", "ONE"])", R"({"ONE": 1})", "[1]", "["}) {
        EXPECT_EQ(Claim("ClaimRewards", run, refused), BadParameters) << refused;
    }
    EXPECT_EQ(Claim("ClaimRewards", "another", R"(["ONE"])"), BadParameters);
    EXPECT_EQ(Claim("ClaimRewards", run, R"(["ONE", "GAP"])"), 0);
    EXPECT_EQ(Claim("ClaimRewards", run, R"(["ONE"])"), BadParameters);
    // ONE pays 1 gem, and GAP, of type NONE, can be claimed but pays nothing.
    EXPECT_EQ(Earned(), 1);

    // A whole cycle later the template is A again but the run is a new one, so ONE is open once
    // more.
    LogInAfter(15 * Hour);
    EXPECT_EQ(Claim("ClaimRewards", RunId(), R"(["ONE"])"), 0);
}

TEST_F(RotatingEventCommands, ThePassAndItsLevelsLastForOneRun) {
    EXPECT_EQ(Buy("LEVEL_1"), BadParameters) << "it has not started";
    LogInAfter(Hour);
    EXPECT_EQ(Claim("ClaimPremiumPrize", RunId(), R"(["TEN"])"), BadParameters);
    // The levels of the pass have to be bought in order, and each only once a run.
    EXPECT_EQ(Buy("LEVEL_2"), BadParameters);
    EXPECT_EQ(Buy("LEVEL_1"), 0);
    EXPECT_EQ(Buy("LEVEL_1"), BadParameters);
    EXPECT_EQ(Claim("ClaimPremiumPrize", RunId(), R"(["TEN"])"), 0);

    LogInAfter(15 * Hour);
    EXPECT_EQ(Claim("ClaimPremiumPrize", RunId(), R"(["TEN"])"), BadParameters);
    EXPECT_EQ(Buy("LEVEL_1"), 0);
    EXPECT_EQ(Claim("ClaimPremiumPrize", RunId(), R"(["TEN"])"), 0);
}

TEST_F(RotatingEventCommands, ARankingIsPaidOnceAfterItsEndEvenWeeksLater) {
    const std::string run = RunId();
    // The run has not ended yet, so even an empty choice is refused.
    EXPECT_EQ(Claim("ClaimRankingRewardsClient", run, "[]"), BadParameters);

    LogInAfter(500 * Hour);
    EXPECT_EQ(Claim("ClaimRankingRewardsClient", "never", "[]"), BadParameters);
    // Place 1 falls into REST, which has no selectable rewards. In the next line the place is
    // right, but TEN lacks the prefix TOP.
    EXPECT_EQ(Claim("ClaimRankingRewardsClient", run, R"(["TOP_RIDE"])", 1), BadParameters);
    EXPECT_EQ(Claim("ClaimRankingRewardsClient", run, R"(["TEN"])"), BadParameters);
    EXPECT_EQ(Claim("ClaimRankingRewardsClient", run, R"(["TOP_RIDE"])"), 0);
    EXPECT_EQ(Claim("ClaimRankingRewardsClient", run, "[]"), BadParameters);
    // Both ranking commands share one record of payment: what one has paid, the other refuses.
    EXPECT_EQ(Claim("ClaimRankingRewards", run, "[]"), BadParameters);
    // The first place brings 10 for TEN and 100 for the chosen TOP_RIDE.
    EXPECT_EQ(Earned(), 110);
}

TEST_F(RotatingEventCommands, WhatWasLeftOnTheTracksIsPaidWithTheRanking) {
    LogInAfter(Hour);
    const std::string run = RunId();
    EXPECT_EQ(Buy("LEVEL_1"), 0);
    EXPECT_EQ(Claim("ClaimRewards", run, R"(["ONE"])"), 0);

    // Hour 101 is six cycles and 11 hours, the moment at which a run of B starts.
    LogInAfter(100 * Hour);
    const std::string next = RunId();
    // Ids that do not fit are passed over here instead of spoiling the list: ONE was claimed
    // before, the second TEN is a repeat and TOP_RIDE is on no track. Only 10 gems join the 1
    // already earned.
    EXPECT_EQ(Settle(run, R"(["ONE", "TEN", "TEN", "TOP_RIDE"])"), 0);
    EXPECT_EQ(Earned(), 11) << "each of its own is paid once";
    EXPECT_EQ(Settle(run, R"(["TEN"])"), BadParameters);

    // The clock moves without a login, so the claim itself has to find that the run is over.
    Engine::Current().SkipTime(15 * Hour);
    EXPECT_EQ(Settle(next, R"(["ONE", "TEN"])"), 0);
    EXPECT_EQ(Claim("ClaimRewards", next, R"(["ONE"])"), BadParameters);
    EXPECT_EQ(Earned(), 12) << "the pass was for the run before";
}

TEST_F(RotatingEventCommands, StoredScoresDecideThePlacesAndNoScoreWinsNothing) {
    support::ServerClient rival(server);
    support::ServerClient absent(server);
    const std::string run = RunId();
    rival.Call("RotatingEvents/UpdateRanking", {{"event_id", run}, {"score", 9}});
    client.Call("RotatingEvents/UpdateRanking", {{"event_id", run}, {"score", 10}});
    // The higher score comes first, so 9 against 10 is place 1.
    EXPECT_EQ(rival.Call("RotatingEvents/Refresh")["rankingData"]["rankings"]["rotating_event_solo_" + run]["position"],
              1);

    Engine::Current().SkipTime(10 * Hour);
    for (support::ServerClient* player : {&client, &rival, &absent}) {
        // No place is sent, so the server works it out from the scores. The absent player's claim
        // succeeds too, though it pays nothing.
        EXPECT_EQ(player->ErrorOf("RotatingEvents/ClaimRankingRewards", {{"event_id", run}}), 0);
    }
    // With no reward chosen, the winner gets TOP_GEMS: 10 + 1000.
    EXPECT_EQ(Earned(), 1010);
    EXPECT_EQ(rival.Gems(), startingGems + 1);
    // A place after the rival's would still be within REST and pay 1 gem, so this shows that a
    // player without a score gets no place.
    EXPECT_EQ(absent.Gems(), startingGems);
}

} // namespace
