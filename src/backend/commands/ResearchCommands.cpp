// Premium researches: the player collects their tokens, and a research rises a level whenever it has enough.

#include "backend/events/EventResearches.h"
#include "backend/prizes/Prizes.h"

namespace backend {
namespace {

constexpr const char* Researches = "premiumResearches";

/// A research without a price list, such as one that a pack unlocks, takes one token a level.
int TokensNeeded(const Json& research, int level) {
    const List<Json>& prices = research["prices"].Items();
    if (prices.IsEmpty() || prices.First().Items().IsEmpty()) {
        return 1;
    }
    const List<Json>& tokens = prices.First().Items();
    return ToInt(tokens[std::min(level, tokens.Count() - 1)].AsDouble());
}

void SetProgress(Player& player, const std::string& id, int level, int tokens) {
    Json& record = player.EditRecord(Researches, id);
    record.Set("templateId", id);
    record.Set("level", level);
    record.Set("tokens", tokens);
}

/// Tokens beyond the last level are not kept: the park pays money for them.
void KeepTokens(Request& request, const Prize& prize) {
    const Json& research = request.tables.Row(Researches, prize.id);
    const Json& record = request.GetPlayer().DynamicData()[Researches][prize.id];
    const int maxLevel = IntOf(research["max_level"]);
    int level = IntOf(record["level"]);
    int tokens = CappedSum(IntOf(record["tokens"]), prize.amount);
    for (; level < maxLevel && tokens >= TokensNeeded(research, level); ++level) {
        tokens -= TokensNeeded(research, level);
    }
    SetProgress(request.GetPlayer(), prize.id, level, level < maxLevel ? tokens : 0);
    EventResearches::Stamp(request, prize.id);
}

/// The price that the player was shown comes along, and nothing is bought for any other.
void BuyTokens(Request& request) {
    const std::string id = request.Text("researchId");
    const std::string currency = request.Text("currencyType");
    const int amount = request.Count("researchAmount");
    const std::string tier = fmt::format("PREMIUM_RESEARCH_TIER_{}", IntOf(request.tables.Row(Researches, id)["tier"]));
    const int price = ConversionPrice(request.tables, currency, tier, amount);
    Require(request.Amount("currencyAmount") == price, Code::BadParameters, "the price is another");

    request.GetPlayer().Spend(currency, price);
    GrantPrize(request, {"RESEARCH", id, amount});
}

void ForceLevels(Request& request) {
    const Json levels = request.Object("dict");
    for (const auto& [id, level] : levels.Members()) {
        Require(level.GetKind() == Json::Kind::Integer, Code::BadParameters, "a level is a whole number");
        const int64_t maxLevel = IntOf(request.tables.Row(Researches, id)["max_level"]);
        SetProgress(request.GetPlayer(), id, static_cast<int>(std::clamp<int64_t>(level.AsInt64(), 0, maxLevel)), 0);
    }
}

const PrizeKind Tokens({"RESEARCH"}, KeepTokens);
const Commands Registered = {
    {"User/GetPremiumResearch", BuyTokens, Access::Claim},
    {"PremiumResearches/ForceLevelHack", ForceLevels, Access::Cheat},
};

} // namespace
} // namespace backend
