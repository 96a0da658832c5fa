#pragma once

#include "engine/core/Json.h"
#include "engine/core/Map.h"

#include <optional>
#include <string>

// The rules by which a gacha is rolled. The server rolls with them too, so they know nothing but the engine.
namespace game::gacha_rules {

/// One thing that can be won.
struct PrizeCategory {
    std::string type;
    std::string json; ///< What it is. "%a,b,c" stands for one of a, b and c.
};

/// Prizes that are all equally likely.
struct Category {
    /// Throws when the category is empty.
    const PrizeCategory& GetRandomPrize() const;
    void RemoveJsonFromPrizes(const std::string& json);

    engine::List<PrizeCategory> prizes;
};

/// A slot of a chest: it gives prizes of one category for as long as its luck lasts.
struct PrizeChest {
    // The bounds of `force_qty`, and a random quantity between them.
    int GetMin() const;
    int GetMax() const;
    int GetFinalQuantity() const;

    std::string category;
    int qty = 0;           ///< The most prizes that it gives.
    std::string force_qty; ///< The quantity of each, as "3" or "2-5".
    double probability = 1;
    bool highlight = false;
};

/// One outcome of a gacha.
struct Chest {
    std::string id;
    int weight = 0;
    int force_total = 0; ///< Above 0, what the quantities of the `force_qty_columns` should add up to.
    engine::List<PrizeChest> prizes;
    engine::List<int> force_qty_columns; ///< Slot numbers, from 1.
};

/// A prize that a launch has given.
struct PrizeResult {
    std::string type;
    int value = 0;
    bool highlight = false;
    std::string json;
    int max = 0;
    int min = 0;
};

/// Launches the gachas of one definition:
///
///     {"categories": {"GEMS": [{"type": "RESOURCES", "json": "gems"}]},
///      "gachas": {"DAILY": [{"id": "A", "weight": 1, "force_total": 0,
///                            "prizes": [{"category": "GEMS", "qty": 1, "force_qty": "2-5"}]}]}}
class GachaController {
public:
    /// Throws a `JsonError`, and keeps the definition that it had, when the text is malformed.
    void SetDefinition(const std::string& text);

    /// The prizes as a JSON array. Nothing for an unknown gacha, or for one whose chests have no weight.
    std::optional<std::string> Launch(const std::string& gachaName) const;

    /// The same prizes as records.
    std::optional<engine::List<PrizeResult>> Roll(const std::string& gachaName) const;

    /// Picks by weight; null when there is nothing to pick.
    const Chest* GetRandomChest(const std::string& gachaName) const;

    void RemoveJsonFromCategoriesPrizes(const std::string& json);

    engine::Json definition;
    engine::Map<std::string, Category> categories;
    engine::Map<std::string, engine::List<Chest>> gachas;

private:
    /// Appends a slot's prizes, and answers the indexes of those that repeat no other, the latest first.
    engine::List<int> RollSlot(const PrizeChest& slot, engine::List<PrizeResult>& results) const;
};

} // namespace game::gacha_rules
