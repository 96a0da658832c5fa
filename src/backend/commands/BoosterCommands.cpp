// The income boosters that old saves held outside the inventory.

#include "backend/Commands.h"
#include "backend/prizes/Prizes.h"

namespace backend {
namespace {

void ConvertBoosters(Request& request) {
    Player& player = request.GetPlayer();
    // Makes the conversion happen once. A repeated call succeeds but grants nothing more.
    if (FlagOf(player.Profile()["boosters_converted"])) {
        return;
    }
    const Json boosters = request.Object("data");
    for (const auto& [id, quantity] : boosters.Members()) {
        // The ids come from the caller, so only those in the booster table may become prizes.
        Require(request.tables["draftBoosters_b"].Has(id), Code::BadParameters, "that is no income booster");
        Require(quantity.GetKind() == Json::Kind::Integer && quantity.AsInt() >= 0, Code::BadParameters,
                "a quantity is a whole number that is not negative");
        if (quantity.AsInt() > 0) {
            GrantPrize(request, {"ITEM", id, quantity.AsInt()});
        }
    }
    // Set after the loop. A refusal halfway undoes the prizes already granted, and the call can be
    // made again.
    player.EditProfile().Set("boosters_converted", true);
}

const Commands Registered = {{"User/ConvertBoosters", ConvertBoosters, Access::Claim}};

} // namespace
} // namespace backend
