/*
 * Checks that a conversion of boosters is granted whole or not at all, and not a second time. The
 * stored items are compared as text before and after the calls.
 */
#include "platform/device/Device.h"
#include "support/ServerClient.h"

#include <gtest/gtest.h>

using namespace backend;

namespace {

TEST(BoosterCommands, AConversionGrantsOnlyBoostersAndOnlyOnce) {
    GameServer server{platform::Device::DataFolder()};
    support::ServerClient client{server};
    const auto convert = [&](const char* boosters) {
        return client.ErrorOf("User/ConvertBoosters", {{"data", boosters}});
    };
    const auto items = [&] { return client.Stored().DynamicData()["items"].ToString(); };

    const std::string none = items();
    // The first of these holds a valid booster too, which must not be granted on its own.
    for (const char* wrong : {R"({"BOOSTER_X2_LONG": 1, "TIME_WARP_MONEY_8H": 1})", R"({"BOOSTER_X2_LONG": -1})",
                              R"({"BOOSTER_X2_LONG": "many"})"}) {
        EXPECT_NE(convert(wrong), 0) << wrong;
        EXPECT_EQ(items(), none) << wrong;
    }

    EXPECT_EQ(convert(R"({"BOOSTER_X2_LONG": 3})"), 0);
    const std::string converted = items();
    EXPECT_NE(converted, none);
    // The repeat reports success as well, so only the unchanged items show that it granted
    // nothing.
    EXPECT_EQ(convert(R"({"BOOSTER_X2_LONG": 3})"), 0);
    EXPECT_EQ(items(), converted);
}

} // namespace
