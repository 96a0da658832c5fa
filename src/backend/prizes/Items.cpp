/*
 * Keeps the player's items as one record for each kind, which SetQuantity writes afresh on each
 * change. Items come in as prizes, through the keeper registered with GrantPrize, and go out
 * through UseItem. Both ways also count in the player's statistics.
 */
#include "backend/prizes/Items.h"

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
    // The stack's sum is capped, but the statistic below counts the prize's full amount.
    SetQuantity(player, prize.id, CappedSum(QuantityOf(player, prize.id), prize.amount));
    player.AddToStatistic("ITEMS_EARNED", prize.amount);
}

const PrizeKind Items({"ITEM", "ITEMS"}, KeepItem);

} // namespace

void UseItem(Request& request, const std::string& itemId, int amount) {
    Player& player = request.GetPlayer();
    // A used-up stack keeps its record, so it passes this check and is refused by the next one,
    // with ItemsNoQuantity. This code is for items that the player never had.
    Require(player.DynamicData()["items"].Has(itemId), Code::ItemsInvalidInstanceId, "the player has no such item");
    Require(amount <= QuantityOf(player, itemId), Code::ItemsNoQuantity, "the player has too few of it");
    SetQuantity(player, itemId, QuantityOf(player, itemId) - amount);
    player.AddToStatistic("ITEMS_USED", amount);
}

} // namespace backend
