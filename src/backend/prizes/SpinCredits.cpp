/*
 * Keeps a count of unused credits for each spin in the player's notes, raised by one when the
 * spin's pack is granted and lowered by one when the spin is used. Both ways lead through
 * AddCredits, which changes note and statistic by the same amount, so that the two stay in step.
 */
#include "backend/prizes/SpinCredits.h"

namespace backend {

namespace {

constexpr const char* Table = "spinCredits";

void AddCredits(Player& player, const std::string& spinId, int amount) {
    Json& credits = player.Notes(Table);
    credits.Set(spinId, IntOf(credits[spinId]) + amount);
    player.AddToStatistic("SPIN_CREDITS_" + spinId, amount);
}

} // namespace

bool GrantSpinCredit(Request& request, const std::string& packId) {
    const Json* spin = request.tables.FindRow(Table, [&](const Json& row) { return row["inApp"] == packId; });
    if (spin) {
        AddCredits(request.GetPlayer(), TextOf((*spin)["id"]), 1);
    }
    return spin != nullptr;
}

void UseSpinCredit(Request& request, const std::string& spinId) {
    // A spin without a row in the table costs no credit and passes.
    if (!request.tables[Table].Has(spinId)) {
        return;
    }
    Player& player = request.GetPlayer();
    // Comes before the deduction, so that a count of 0 never turns into -1.
    Require(IntOf(player.Notes(Table)[spinId]) > 0, Code::SpinNotEnoughResources,
            "the spin's pack has not been bought");
    AddCredits(player, spinId, -1);
}

} // namespace backend
