// Using the player's items, and one-time gifts of them.

#include "backend/prizes/Items.h"
#include "backend/prizes/Prizes.h"

namespace backend {
namespace {

void ConsumeItem(Request& request) {
    UseItem(request, request.Text("item_id"), request.Count("amount"));
}

// Pays the gift that the table lists under the token, at most once for each player. The request
// must repeat the gift's exact contents, but what is granted is read from the table.
void GiveItemOnce(Request& request) {
    const std::string token = request.Text("token");
    const Json& gift = request.tables.Row("gifts", token);
    Require(request.Object("data") == gift, Code::BadParameters, "the gift holds other items");
    Require(!request.GetPlayer().Notes("gifts").Has(token), Code::ItemsInvalidOperation,
            "the player has had this gift");

    // Only the presence of the token is checked above; the time is its value.
    request.GetPlayer().Notes("gifts").Set(token, request.now);
    for (const auto& [itemId, amount] : gift.Members()) {
        GrantPrize(request, {"ITEM", itemId, amount.AsInt()});
    }
}

const Commands Registered = {{"Item/Consume", ConsumeItem, Access::Claim},
                             {"User/GiveItemOnce", GiveItemOnce, Access::Claim}};

} // namespace
} // namespace backend
