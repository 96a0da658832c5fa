// The player's items. All of one kind lie on one stack, whose id is that of the kind.

#include "backend/prizes/Prizes.h"

namespace backend {
namespace {

int QuantityOf(const Player& player, const std::string& itemId) {
    return IntOf(player.DynamicData()["items"][itemId]["quantity"]);
}

/// An empty stack stays, because a reply cannot remove a record.
void SetQuantity(Player& player, const std::string& itemId, int quantity) {
    player.EditRecord("items", itemId) = Json::MakeObject({{"id", itemId},
                                                           {"templateId", itemId},
                                                           {"level", 0},
                                                           {"quantity", quantity},
                                                           {"stats_modified", Json::MakeArray()},
                                                           {"stats_modified_values", Json::MakeArray()}});
}

void KeepItem(Request& request, const Prize& prize) {
    Require(request.tables["items"].Has(prize.id), Code::ItemsInvalidTemplateId, "there is no such item");
    Player& player = request.GetPlayer();
    SetQuantity(player, prize.id, CheckedSum(QuantityOf(player, prize.id), prize.amount));
    player.AddToStatistic("ITEMS_EARNED", prize.amount);
}

void ConsumeItem(Request& request) {
    Player& player = request.GetPlayer();
    const std::string itemId = request.Text("item_id");
    const int amount = request.Count("amount");
    Require(player.DynamicData()["items"].Has(itemId), Code::ItemsInvalidInstanceId, "the player has no such item");
    Require(amount <= QuantityOf(player, itemId), Code::ItemsNoQuantity, "the player has too few of it");
    SetQuantity(player, itemId, QuantityOf(player, itemId) - amount);
    player.AddToStatistic("ITEMS_USED", amount);
}

void GiveItemOnce(Request& request) {
    const std::string token = request.Text("token");
    const Json& gift = request.tables.Row("gifts", token);
    Require(request.Object("data") == gift, Code::BadParameters, "the gift holds other items");
    Require(!request.GetPlayer().Notes("gifts").Has(token), Code::ItemsInvalidOperation,
            "the player has had this gift");

    request.GetPlayer().Notes("gifts").Set(token, request.now);
    for (const auto& [itemId, amount] : gift.Members()) {
        GrantPrize(request, {"ITEM", itemId, amount.AsInt()});
    }
}

const PrizeKind Items({"ITEM", "ITEMS"}, KeepItem);
const Commands Registered = {{"Item/Consume", ConsumeItem, Access::Claim},
                             {"User/GiveItemOnce", GiveItemOnce, Access::Claim}};

} // namespace
} // namespace backend
