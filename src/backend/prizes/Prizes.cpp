/*
 * Turns rewards, gacha draws and single prizes into changes of the player and entries in the
 * reply. GrantReward and GrantGacha both end in GrantPrize, which looks up the keeper registered
 * for the prize's kind. Keepers are registered by constructing a PrizeKind, which has to happen
 * before the first grant of that kind. ConversionPrice stands apart and only reads a table.
 */
#include "backend/prizes/Prizes.h"

#include "engine/core/Map.h"
#include "engine/core/Text.h"
#include "game/base/data/gacha/rules/GachaController.h"

namespace backend {
namespace {

// The map is made on first use, because PrizeKind objects in other source files may be constructed
// before this file's own globals.
Map<std::string, PrizeKind::Keeper>& Keepers() {
    static Map<std::string, PrizeKind::Keeper> keepers;
    return keepers;
}

void KeepResource(Request& request, const Prize& prize) {
    if (request.GetPlayer().Holds(prize.id)) {
        request.GetPlayer().Earn(prize.id, prize.amount);
    }
}

const PrizeKind Resources({"RESOURCE", "RESOURCES"}, KeepResource);
// These keepers do nothing, but without them GrantPrize would refuse the kinds. The prize is still
// listed in the reply.
const PrizeKind KeptByTheGame({"GENERATOR_MANAGER", "COLLECTIBLE"}, [](Request&, const Prize&) {});

List<game::gacha_rules::PrizeResult> Draw(const Tables& tables, const std::string& gacha) {
    // The controller gets only the gacha to be drawn, with the whole table of categories.
    const Json gachas = Json::MakeObject({{gacha, tables.Row("gachas", gacha, Code::GachaNotFound)}});
    game::gacha_rules::GachaController rules;
    rules.SetDefinition(Json::MakeObject({{"categories", tables["gachaCategories"]}, {"gachas", gachas}}).ToString());
    const auto results = rules.Roll(gacha);
    Require(results.has_value(), Code::GachaNotFound, "the gacha has no chest to draw");
    return *results;
}

} // namespace

PrizeKind::PrizeKind(std::initializer_list<const char*> names, Keeper keep) {
    for (const char* name : names) {
        Keepers().Set(ToUpper(name), keep);
    }
}

void GrantPrize(Request& request, const Prize& prize) {
    const PrizeKind::Keeper keep = Keepers().GetOr(ToUpper(prize.type));
    Require(keep, Code::NotImplemented, "the server cannot grant a prize of the kind " + prize.type);
    Require(prize.amount >= 0, Code::BadParameters, "the prize's amount is negative");
    keep(request, prize);
    request.reply.GetOrAdd("prizes").Add(Json::MakeObject(
        {{"type", prize.type}, {"json", prize.id}, {"value", prize.amount}, {"highlight", prize.isHighlighted}}));
}

void GrantGacha(Request& request, const std::string& gacha, int arena, double multiplier) {
    const std::string ofArena = fmt::format("{}_{}", gacha, arena);
    // Without a row for the arena, the draw falls back to the common gacha. Arena 0 means none.
    const bool hasOwnGacha = arena > 0 && request.tables["gachas"].Has(ofArena);
    for (const auto& result : Draw(request.tables, hasOwnGacha ? ofArena : gacha)) {
        GrantPrize(request, {result.type, result.json, RoundToInt(result.value * multiplier), result.highlight});
    }
}

void GrantReward(Request& request, const std::string& type, const std::string& id, int amount, int arena) {
    // The keys are in upper case because they are compared with the raised type. The value's
    // spelling is what the reply shows.
    static const Map<std::string, std::string> PrizeKindsByRewardType = {{"PREMIUMRESEARCH", "RESEARCH"},
                                                                         {"TOKEN_ENTITY", "tokenEntity"}};
    const std::string kind = ToUpper(type);
    if (kind == "GACHA") {
        // An amount of 0 or less still draws once.
        for (int draw = 0; draw < std::max(amount, 1); ++draw) {
            GrantGacha(request, id, arena);
        }
    } else if (kind == "GEMS") {
        GrantPrize(request, {"RESOURCE", Player::Gems, amount});
    } else {
        GrantPrize(request, {PrizeKindsByRewardType.GetOr(kind, kind), id, amount});
    }
}

int ConversionPrice(const Tables& tables, const std::string& paidWith, const std::string& bought, int amount) {
    const Json* table = tables.FindRow("conversors", [&](const Json& row) {
        return row["sink_resource_id"] == paidWith && row["earn_resource_id"] == bought;
    });
    Require(table, Code::BadParameters, "that cannot be bought with this currency");

    const List<float> amounts = (*table)["earn_amount_intervals"].Items().Select(std::mem_fn(&Json::AsFloat));
    const List<float> prices =
        (*table)["sink_resource_per_amount_intervals"].Items().Select(std::mem_fn(&Json::AsFloat));
    const float wanted = static_cast<float>(amount);
    const int upper = amounts.FindIndex([&](float point) { return point >= wanted; });
    // Index 0 means at or below the first point, and a negative one means above the last. Both
    // take the nearest price, without extrapolating.
    if (upper <= 0) {
        return ToInt(upper == 0 ? prices.First() : prices.Last());
    }
    const int lower = upper - 1;
    // Interpolates between two points: with amounts 10 and 100 at prices 1 and 8, buying 40 gives
    // 1 + 30 * 7 / 90 = 3.33, so 3.
    return RoundToInt(prices[lower] +
                      (wanted - amounts[lower]) * (prices[upper] - prices[lower]) / (amounts[upper] - amounts[lower]));
}

} // namespace backend
