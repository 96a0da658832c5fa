/*
 * Sends season pass commands to a game server and looks at the error code, the gems and the stored
 * record that come back. The fixture gives each test its own server and client, and the calls
 * within one test build on the same player's state. A season is started by an id that carries its
 * start time, after which its rewards can be claimed. An error code of 0 stands for success.
 */
#include "engine/core/Time.h"
#include "platform/device/Device.h"
#include "support/ServerClient.h"
#include "support/TableEdits.h"

#include <gtest/gtest.h>

namespace {

using namespace engine;

constexpr const char* Pass = "SEASON_SPLASH";
constexpr int Day = 86400;

class SeasonPassCommandsTest : public testing::Test {
protected:
    // The id ends in a Unix time in seconds, so Start(40) names a season that began 40 days before
    // `now`, and Start(-1) one that begins tomorrow.
    int Start(int daysAgo) {
        return client.ErrorOf("SeasonPass/Initialize",
                              {{"staticId", Pass}, {"id", fmt::format("{}_{}", Pass, now - daysAgo * Day)}});
    }
    int Claim(const char* reward) {
        return client.ErrorOf("SeasonPass/Claim", {{"staticId", Pass}, {"rewardId", reward}});
    }

    int now = ToInt(Time::UnixNow());
    backend::GameServer server{platform::Device::DataFolder()};
    support::ServerClient client{server};
};

TEST_F(SeasonPassCommandsTest, RefusesSeasonsThatCannotBe) {
    EXPECT_NE(client.ErrorOf("SeasonPass/Initialize", {{"staticId", "NONE"}, {"id", "NONE_5"}}), 0);
    for (const char* id :
         {"SEASON_SPLASH", "SEASON_SPLASH_", "SEASON_SPLASH_12x", "SEASON_SPLASH_-3", "SEASON_SPOOKY_12"}) {
        EXPECT_NE(client.ErrorOf("SeasonPass/Initialize", {{"staticId", Pass}, {"id", id}}), 0) << id;
    }
    EXPECT_NE(Start(-1), 0);
    EXPECT_NE(Claim("PASS_FREE_1"), 0);
}

TEST_F(SeasonPassCommandsTest, PaysEachRewardOnceInASeason) {
    const int gems = client.Gems();
    ASSERT_EQ(Start(40), 0);
    EXPECT_EQ(Claim("PASS_FREE_1"), 0);
    for (const char* refused : {"PASS_FREE_1", "PASS_PREMIUM_2", "PASS_ELITE_3", "UNKNOWN"}) {
        EXPECT_NE(Claim(refused), 0) << refused;
    }
    const Json twice = Json::MakeArray({"PASS_FREE_5", "PASS_FREE_5"});
    // The same reward twice in one call is refused. The rise of 10 gems expected below comes from
    // the one claim that succeeded.
    EXPECT_NE(client.ErrorOf("SeasonPass/ClaimRewards", {{"staticId", Pass}, {"rewards", twice}}), 0);
    EXPECT_EQ(client.Gems(), gems + 10);

    // A start moved by five days still counts as the season already running, so the claim is
    // remembered. A start of today opens a new season, and the same reward pays again.
    ASSERT_EQ(Start(35), 0);
    EXPECT_NE(Claim("PASS_FREE_1"), 0) << "a new id within the season must not pay again";
    ASSERT_EQ(Start(0), 0);
    EXPECT_EQ(Claim("PASS_FREE_1"), 0);
}

TEST_F(SeasonPassCommandsTest, PaysNoRewardInPlaceOfAClaimedOne) {
    ASSERT_EQ(Start(5), 0);
    ASSERT_EQ(Claim("PASS_SPLASH_FREE_25"), 0);
    const Json prizes = Json::MakeArray({"PASS_FREE_24", "PASS_FREE_25", "PASS_PREMIUM_25"});
    support::EditTable("tables/season_pass/passes.json", "seasonPasses", Pass, "prizes", prizes);

    // This server is built after the table has been edited, and the same player logs in to it. The
    // record then lists the claimed prize and PASS_FREE_25, but neither PASS_FREE_24 nor
    // PASS_PREMIUM_25.
    backend::GameServer updated{platform::Device::DataFolder()};
    support::ServerClient{updated}.Send("User/Login", {{"id_user", client.id}, {"lang", "EN"}});
    EXPECT_EQ(client.Stored().DynamicData()["seasonPasses"][Pass]["prizes"],
              Json::MakeArray({"PASS_SPLASH_FREE_25", "PASS_FREE_25"}));
}

} // namespace
