// The tokens and levels of token entities, such as the token rides.

#include "backend/prizes/Prizes.h"

namespace backend {

namespace {

/// A player's record of one entity, while a call works on it.
class Entity {
public:
    Entity(Request& request, const std::string& id)
        : row(request.tables.Row("tokenEntities", id, Code::TokenEntityInvalidStaticId)),
          _player(request.GetPlayer()),
          _id(id) {
        const Json& record = _player.DynamicData()["tokenEntities"][id];
        level = IntOf(record["level"]);
        tokens = IntOf(record["tokens"]);
    }

    /// The shortest table ends the levels, and one that is left out counts as one free level, as in the game.
    bool IsAtMaxLevel() const {
        const auto levelsIn = [&](const char* table) { return std::max(row[table].Items().Count(), 1); };
        return level >=
               std::min({levelsIn("levelUpTokens"), levelsIn("levelUpResources"), levelsIn("levelUpResourcesAmounts")});
    }

    int TokensForNextLevel() const { return IntOf(AtLevel("levelUpTokens")); }

    void LevelUp() {
        tokens -= TokensForNextLevel();
        ++level;
    }

    /// Those of the next level's resources that the server holds.
    void PayResources() {
        const Json resources = AtLevel("levelUpResources");
        const Json amounts = AtLevel("levelUpResourcesAmounts");
        for (int index = 0; resources.Items().HasIndex(index) && amounts.Items().HasIndex(index); ++index) {
            if (const std::string resource = TextOf(resources.Items()[index]); _player.Holds(resource)) {
                _player.Spend(resource, IntOf(amounts.Items()[index]), Code::TokenEntityNotEnoughResources);
            }
        }
    }

    void Store() {
        _player.EditRecord("tokenEntities", _id) =
            Json::MakeObject({{"templateId", _id}, {"level", level}, {"tokens", tokens}});
    }

    const Json& row;
    int level = 0;
    int tokens = 0;

private:
    Json AtLevel(const char* table) const {
        return row[table].Items().HasIndex(level) ? row[table].Items()[level] : Json();
    }

    Player& _player;
    std::string _id;
};

/// A finished entity has no use for its tokens, and its row says what is paid for each. They stay on its record, since
/// the game counts back from there to show how they came in.
void PayForLeftovers(Request& request, const Json& row, int tokens) {
    const std::string resource = TextOf(row["leftoverTokensResource"]);
    if (!resource.empty() && tokens > 0) {
        const double amount = static_cast<double>(tokens) * IntOf(row["leftoverTokensResourceAmount"]);
        GrantPrize(request, {"RESOURCE", resource, ToInt(amount)});
    }
}

void KeepTokens(Request& request, const Prize& prize) {
    Entity entity(request, prize.id);
    const int paidFor = entity.IsAtMaxLevel() ? entity.tokens : 0;
    entity.tokens = CappedSum(entity.tokens, prize.amount);
    while (FlagOf(entity.row["autoLevelUp"]) && !entity.IsAtMaxLevel() &&
           entity.tokens >= entity.TokensForNextLevel()) {
        entity.LevelUp();
    }
    if (entity.IsAtMaxLevel()) {
        PayForLeftovers(request, entity.row, entity.tokens - paidFor);
    }
    entity.Store();
}

Entity EntityToLevelUp(Request& request) {
    Entity entity(request, request.Text("staticId"));
    Require(!entity.IsAtMaxLevel(), Code::TokenEntityMaxLevel, "it is at its last level");
    return entity;
}

void PayLevel(Entity& entity) {
    Require(entity.tokens >= entity.TokensForNextLevel(), Code::TokenEntityNotEnoughResources, "tokens are missing");
    entity.PayResources();
    entity.LevelUp();
    entity.Store();
}

void LevelUp(Request& request) {
    Entity entity = EntityToLevelUp(request);
    PayLevel(entity);
}

/// Without a price for its tokens, an entity's levels are not for sale.
void BuyLevelUp(Request& request) {
    Entity entity = EntityToLevelUp(request);
    const int missing = std::max(entity.TokensForNextLevel() - entity.tokens, 0);
    const int price = missing * IntOf(entity.row["tokenToGems"]);
    Require(missing == 0 || price > 0, Code::TokenEntityNotEnoughResources, "its tokens are not for sale");
    Require(!request.Has("price") || request.Amount("price") == price, Code::BadParameters, "the price has changed");
    request.GetPlayer().Spend(Player::Gems, price, Code::TokenEntityNotEnoughResources);
    entity.tokens += missing;
    PayLevel(entity);
}

const PrizeKind Tokens({"tokenEntity"}, KeepTokens);
const Commands Registered = {{"TokenEntity/LevelUp", LevelUp, Access::Claim},
                             {"TokenEntity/BuyLevelUp", BuyLevelUp, Access::Claim}};

} // namespace

} // namespace backend
