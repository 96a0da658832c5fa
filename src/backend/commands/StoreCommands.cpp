// What is bought with the store's receipts, and the sales that the server runs.
#include "backend/events/Seasons.h"
#include "backend/events/WeekdayEvents.h"
#include "backend/prizes/Prizes.h"
#include "backend/prizes/SpinCredits.h"
#include "backend/sales/SaleDealer.h"
#include "platform/kits/StoreKit.h"

namespace backend {
namespace {

constexpr int RewardSlots = 3;

/// What is bought is not earned.
void NoteBought(Player& player, const std::string& resource, int amount) {
    player.AddToStatistic("BOUGHT_" + resource, amount);
    player.AddToStatistic("EARNED_" + resource, -amount);
}

/// The slots change the balances, but are no prizes.
void GrantRewardSlots(Player& player, const Json& pack) {
    for (int slot = 1; slot <= RewardSlots; ++slot) {
        const std::string resource = TextOf(pack[fmt::format("resource{}", slot)]);
        const int amount = IntOf(pack[fmt::format("amount{}", slot)]);
        if (player.Holds(resource)) {
            player.Earn(resource, amount);
            NoteBought(player, resource, amount);
        }
    }
}

void GrantPack(Request& request, const Json& pack) {
    Player& player = request.GetPlayer();
    GrantRewardSlots(player, pack);
    OpenSeasonTracks(request, TextOf(pack["id"]));
    WeekdayEvents::GrantPremium(request, TextOf(pack["id"]));
    const bool isCredited = GrantSpinCredit(request, TextOf(pack["id"]));
    if (const std::string gacha = TextOf(pack["gacha"]); !isCredited && !gacha.empty() && gacha != "-") {
        GrantGacha(request, gacha);
    }
    for (const Json& prize : request.reply["prizes"].Items()) {
        if (prize["json"] == Player::Gems) {
            NoteBought(player, Player::Gems, IntOf(prize["value"]));
        }
    }

    player.AddToStatistic("TOTAL_PURCHASES", 1);
    player.AddToStatistic("TOTAL_USD", IntOf(pack["pseudoprice"]));
    Json& spent = player.EditRecord("statistics", "TOTAL_USD");
    spent.Set("float_value", spent["int_value"].AsDouble());
}

/// A sale that ran out while the player was paying is still honoured.
void EndSale(Request& request, const std::string& saleId, const std::string& packId) {
    const Json& sale = request.tables.Row("sales", saleId);
    Require(sale["in_app"] == packId || sale["in_apps"].Items().Contains(Json(packId)), Code::BadParameters,
            "the sale does not offer that pack");
    SaleDealer::EndBought(request, saleId);
}

/// The request's receipt, which must be this player's and for this pack.
platform::Receipt CheckedReceipt(Request& request, const Json& pack) {
    const std::optional<platform::Receipt> receipt = platform::Receipt::Parse(request.Text("receipt"));
    Require(receipt.has_value(), Code::BadParameters, "that is no receipt");
    Require(pack["sku"] == receipt->sku, Code::BadParameters, "the receipt is for another product");
    Require(receipt->account == platform::Receipt::AccountOf(request.GetPlayer().Id()), Code::BadParameters,
            "the receipt is another player's");
    return *receipt;
}

/// A receipt grants once. Sent again, it is answered with what it brought the first time.
void BuyPack(Request& request) {
    Player& player = request.GetPlayer();
    const std::string packId = request.Text("inApp");
    const Json& pack = request.tables.Row("inApps", packId);
    const std::string order = CheckedReceipt(request, pack).order;

    if (const Json earlier = player.Notes("receipts")[order]; !earlier.IsNull()) {
        Require(earlier["inApp"] == packId, Code::BadParameters, "the receipt has bought another pack");
        request.reply.Set("prizes", earlier["prizes"]);
        request.reply.Set("dynamicData", player.DynamicData());
        return;
    }

    request.reply.Set("prizes", Json::MakeArray());
    GrantPack(request, pack);
    if (request.Has("sale")) {
        EndSale(request, request.Text("sale"), packId);
    }
    player.Notes("receipts").Set(order, Json::MakeObject({{"inApp", packId}, {"prizes", request.reply["prizes"]}}));
}

const Commands Registered = {{"Buy/InApp", BuyPack, Access::Receipt}, {"Sales/Refresh", SaleDealer::Deal}};

} // namespace

} // namespace backend
