#pragma once

#include "backend/Commands.h"

namespace backend {

/// Something that a player gets. Its type is one of the game's prize kinds: "RESOURCE", "ITEM", "RESEARCH"...
struct Prize {
    std::string type;
    std::string id;
    int amount = 0;
    bool isHighlighted = false;
};

/// Lists a prize in the reply's "prizes", and adds it to the player if it is of a kind that the server keeps.
/// The game adds the others (money, managers, collectibles) to its save.
void GrantPrize(Request& request, const Prize& prize);

/// Draws and grants the prizes of a gacha, from the server's tables "gachas" and "gachaCategories".
/// An arena can have a gacha of its own, named like "VIDEO_GACHA_3".
void GrantGacha(Request& request, const std::string& gacha, int arena = 0, double multiplier = 1);

/// Grants a reward as the tables of events and of the roulette give it: its type is "Gacha", "Gems",
/// "PremiumResearch", "Item", "TOKEN_ENTITY" or a prize kind.
void GrantReward(Request& request, const std::string& type, const std::string& id, int amount, int arena = 0);

/// Makes the server keep a kind of prize, from the file of the feature that owns it:
///
///     const PrizeKind Karts({"KART", "KARTS"}, AddKart);
struct PrizeKind {
    using Keeper = void (*)(Request& request, const Prize& prize);

    /// The names match in any case.
    PrizeKind(std::initializer_list<const char*> names, Keeper keep);
};

/// The price of an amount of something by the table "conversors", exactly as the game shows it.
int ConversionPrice(const Tables& tables, const std::string& paidWith, const std::string& bought, int amount);

} // namespace backend
