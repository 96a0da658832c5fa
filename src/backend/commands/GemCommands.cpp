// Earning and spending gems, and the investor who brings some by helicopter.

#include "backend/Commands.h"
#include "engine/core/Time.h"

namespace backend {
namespace {

/// The park decides what a video or a quest is worth, so the server takes its word.
void AddPremium(Request& request) {
    request.GetPlayer().Earn(request.Text("currency"), request.Amount("amount"));
}

void UsePremium(Request& request) {
    request.GetPlayer().Spend(Player::Gems, request.Amount("amount"));
}

/// The investor's open offer, and how often the player has taken one today.
Json& InvestorNotes(Request& request) {
    Json& notes = request.GetPlayer().Notes("investor");
    if (notes["day"] != request.Today()) {
        notes.Set("day", request.Today());
        notes.Set("claims", 0);
    }
    return notes;
}

/// Once the day's gems are gone the offer is 0, and the park has the investor bring money instead.
void OfferInvestorGems(Request& request) {
    const Json& rules = request.tables.Row("rules", "investor");
    Json& notes = InvestorNotes(request);
    const bool hasGemsLeft = IntOf(notes["claims"]) < IntOf(rules["claims_per_day"]);
    const int gems = hasGemsLeft ? Random::Range(IntOf(rules["min_gems"]), IntOf(rules["max_gems"]) + 1) : 0;
    notes.Set("offer", gems);
    request.reply.Set("prizeGems", gems);
}

void ClaimInvestorGems(Request& request) {
    Json& notes = InvestorNotes(request);
    const int gems = IntOf(notes["offer"]);
    Require(gems > 0, Code::UserResourcePremiumNotFound, "the investor has offered no gems");
    notes.Set("offer", 0);
    notes.Set("claims", IntOf(notes["claims"]) + 1);
    request.GetPlayer().Earn(Player::Gems, gems);
}

const Commands Registered = {
    {"User/AddPremium", AddPremium, Access::Claim},
    {"User/UsePremium", UsePremium, Access::Claim},
    {"User/DroneKill", OfferInvestorGems},
    {"User/DroneClaim", ClaimInvestorGems, Access::Claim},
};

} // namespace
} // namespace backend
