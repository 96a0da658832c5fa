// Articles, spins and the other ways to prizes. Prices and contents come from the server's own tables.

#include "backend/events/EventResearches.h"
#include "backend/prizes/Items.h"
#include "backend/prizes/Prizes.h"
#include "backend/prizes/SpinCredits.h"

namespace backend {
namespace {

/// Designers write a dash into a column that does not apply.
bool IsGiven(const Json& field) {
    return !TextOf(field).empty() && field != "-";
}

void Pay(Request& request, const Json& row, Code whenUncovered) {
    request.GetPlayer().Spend(TextOf(row["resource"]), IntOf(row["amount"]), whenUncovered);
}

/// A time warp is used as it is bought, so that one claim pays for it and brings its money.
void GrantItem(Request& request, const std::string& itemId, int amount) {
    GrantPrize(request, {"ITEM", itemId, amount});
    if (request.tables["items"][itemId]["type"] == "TimeWarp") {
        UseItem(request, itemId, 1);
    }
}

/// The game itself adds the article's "currencies".
void BuyArticle(Request& request) {
    const Json& article = request.tables.Row("inGames", request.Text("inGame"), Code::InGameNotFound);
    Pay(request, article, Code::InGameInsufficientResources);
    if (IsGiven(article["result_resource"]) && IntOf(article["amount_result"]) > 0) {
        GrantPrize(request, {"RESOURCE", TextOf(article["result_resource"]), IntOf(article["amount_result"])});
    }
    if (IsGiven(article["item"])) {
        GrantItem(request, TextOf(article["item"]), std::max(IntOf(article["item_amount"]), 1));
    }
    if (IsGiven(article["research"])) {
        EventResearches::BuyLevel(request, article);
    }
    if (IsGiven(article["gacha"])) {
        GrantGacha(request, TextOf(article["gacha"]));
    }
}

int LevelOf(Request& request, const Json& research) {
    return IntOf(request.GetPlayer().DynamicData()["premiumResearches"][TextOf(research["id"])]["level"]);
}

/// Each level of the orders' vault has a spin of its own, and only the next is for sale.
void RequireNextVaultLevel(Request& request, const Json& spin) {
    const Json* settings =
        request.tables.FindRow("orderSettings", [](const Json& row) { return row["id"] == "default"; });
    const Json* research = request.tables.FindRow("premiumResearches",
                                                  [](const Json& row) { return row["type"] == "ORDER_STAR_CAPACITY"; });
    if (!settings || !research) {
        return;
    }
    const int fromLevel = (*settings)["order_star_capacity_spins"].Items().FindIndex(
        [&](const Json& id) { return TextOf(id) == TextOf(spin["id"]); });
    const int level = LevelOf(request, *research);
    Require(fromLevel < 0 || fromLevel == level, Code::SpinNotActive, "the spin is not for the vault's next level");
}

/// The gachapon's spins pay more to a player who has bought its golden machine.
double PrizeMultiplier(Request& request, const Json& spin) {
    const bool isOfGachapon = request.tables.FindRow("gachapon", [&](const Json& machine) {
        return machine["gacha_id"] == spin["id"] || machine["forced_gacha_ids"].Items().Contains(spin["id"]);
    });
    const Json* research =
        request.tables.FindRow("premiumResearches", [](const Json& row) { return row["type"] == "DOUBLE_GACHAPON"; });
    if (!isOfGachapon || !research) {
        return 1;
    }
    return std::max((*research)["bonus_per_level"].AsDouble() * LevelOf(request, *research), 1.0);
}

void LaunchSpin(Request& request) {
    const Json& spin = request.tables.Row("spins", request.Text("spin"), Code::SpinNotFound);
    Require(FlagOf(spin["active"]), Code::SpinNotActive, "the spin is switched off");
    const bool isInSeason =
        request.now >= IntOf(spin["start_date"]) && spin.Has("end_date") && request.now < spin["end_date"].AsInt64();
    Require(isInSeason, Code::SpinInvalidDate, "the spin is not on offer now");
    RequireNextVaultLevel(request, spin);
    UseSpinCredit(request, TextOf(spin["id"]));
    Pay(request, spin, Code::SpinNotEnoughResources);
    GrantGacha(request, TextOf(spin["gacha"]), /*arena=*/0, PrizeMultiplier(request, spin));
}

void ClaimVideoGacha(Request& request) {
    Player& player = request.GetPlayer();
    const int waitSeconds = IntOf(request.tables.Row("config", "config")["video_wait_time"]);
    Require(request.now >= IntOf(player.Profile()["video_reward_time"]) + waitSeconds, Code::BadParameters,
            "the campaign's next prize is not due yet");
    player.EditProfile().Set("video_reward_time", request.now);
    GrantGacha(request, TextOf(request.tables.Row("rules", "videoCampaign")["gacha"]), request.Amount("arena"));
}

/// The device spins the roulette, but can only ask for what is on the wheel.
void GiveReward(Request& request) {
    const std::string type = request.Text("type");
    const std::string id = request.OptionalText("id");
    const int amount = request.Amount("amount");
    const Json* reward = request.tables.FindRow("rouletteRewards", [&](const Json& row) {
        return row["type"] == type && TextOf(row["internal_id"]) == id && RoundToInt(row["amount"].AsFloat()) == amount;
    });
    Require(reward, Code::BadParameters, "the roulette has no such reward");
    GrantReward(request, type, id, amount, request.Amount("variant"));
    request.reply.Set("rewardId", (*reward)["id"]);
}

/// This server schedules none.
void RefreshIncrementalSales(Request& request) {
    request.reply.Set("noIncrementalSales", true);
}

const Commands Registered = {
    {"Buy/InGame", BuyArticle, Access::Claim},
    {"Spin/Launch", LaunchSpin, Access::Claim},
    {"User/ClaimVideoGacha", ClaimVideoGacha, Access::Claim},
    {"User/GiveReward", GiveReward, Access::Claim},
    {"IncrementalSales/Refresh", RefreshIncrementalSales},
};

} // namespace
} // namespace backend
