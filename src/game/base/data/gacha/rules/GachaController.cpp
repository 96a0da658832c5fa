/*
 * Loads weighted prize tables from JSON and rolls them. `SetDefinition` has to fill the categories
 * and gachas first; `Launch` then has `Roll` pick one chest by weight and run its slots in order.
 * The slots add to one shared list, because each new prize is compared with those already drawn.
 * If the chest forces a total, quantities in chosen slots are shifted towards it before the list
 * is written out as a JSON array.
 */
#include "game/base/data/gacha/rules/GachaController.h"

#include "engine/core/Text.h"
#include "engine/core/Time.h"

namespace game::gacha_rules {

using namespace engine;

namespace {

constexpr int ProbabilityScale = 10000;
// Includes the first draw, so at most 14 redraws follow it.
constexpr int AttemptsAtNewPrize = 15;

std::string TextOf(const Json& json) {
    return json.IsNull() ? std::string() : json.AsText();
}

int IntOf(const Json& json) {
    return json.IsNull() ? 0 : json.AsInt();
}

PrizeCategory ReadPrize(const Json& json) {
    return {.type = TextOf(json["type"]), .json = TextOf(json["json"])};
}

// A slot without a probability gets 1 and so passes each draw, while a missing quantity counts as
// 0 and yields nothing.
PrizeChest ReadSlot(const Json& json) {
    return {
        .category = TextOf(json["category"]),
        .qty = IntOf(json["qty"]),
        .force_qty = TextOf(json["force_qty"]),
        .probability = json["probability"].IsNull() ? 1 : json["probability"].AsDouble(),
        .highlight = !json["hightlight"].IsNull() && json["hightlight"].AsBool(),
    };
}

Chest ReadChest(const Json& json) {
    return {
        .id = TextOf(json["id"]),
        .weight = IntOf(json["weight"]),
        .force_total = IntOf(json["force_total"]),
        .prizes = json["prizes"].Items().Select(ReadSlot),
        .force_qty_columns = json["force_total_columns"].Items().Select(IntOf),
    };
}

Json WriteResult(const PrizeResult& result) {
    return Json::MakeObject({{"min", result.min},
                             {"max", result.max},
                             {"json", result.json},
                             {"highlight", result.highlight},
                             {"value", result.value},
                             {"type", result.type}});
}

PrizeResult DrawPrize(const PrizeChest& slot, const Category& category) {
    const PrizeCategory& prize = category.GetRandomPrize();
    std::string json = prize.json;
    // A leading percent sign marks a list of choices: `%a,b,c` becomes `a`, `b` or `c`, while
    // other text is kept as it is.
    if (json.starts_with('%')) {
        const List<std::string> choices = Split(json.substr(1), ',');
        json = choices[Random::Range(0, choices.Count())];
    }
    return {.type = prize.type,
            .value = slot.GetFinalQuantity(),
            .highlight = slot.highlight,
            .json = json,
            .max = slot.GetMax(),
            .min = slot.GetMin()};
}

// The quantity plays no part, so 5 and 10 of the same thing count as a repeat.
bool IsRepeat(const PrizeResult& prize, const List<PrizeResult>& results) {
    return results.Any([&](const PrizeResult& other) { return other.type == prize.type && other.json == prize.json; });
}

/// Moves the quantities, one after the other and each within its bounds, towards the total.
void CorrectTotal(int total, const List<int>& indexes, List<PrizeResult>& results) {
    int64_t missing = total;
    for (int index : indexes) {
        missing -= results[index].value;
    }
    // With a total of 10 and values 3 and 4, both at most 5, 3 are missing: the first rises to 5,
    // which leaves 1, and the second rises to 5. What the bounds cannot absorb stays missing, so
    // the total may not be met.
    for (int index : indexes) {
        if (missing == 0) {
            return;
        }
        PrizeResult& result = results[index];
        const int64_t wanted = result.value + missing;
        const int64_t corrected =
            missing > 0 ? std::min<int64_t>(wanted, result.max) : std::max<int64_t>(wanted, result.min);
        missing -= corrected - result.value;
        result.value = static_cast<int>(corrected);
    }
}

} // namespace

// The category must have at least one prize, since the index is drawn below its count.
const PrizeCategory& Category::GetRandomPrize() const {
    return prizes[Random::Range(0, prizes.Count())];
}

void Category::RemoveJsonFromPrizes(const std::string& json) {
    // Compares the stored text as a whole, so removing `a` leaves an entry `%a,b` in place.
    prizes.RemoveAll([&](const PrizeCategory& prize) { return prize.json == json; });
}

int PrizeChest::GetMin() const {
    // In `5-10` the first part is the minimum and the last the maximum; a lone `5` is both. A part
    // that is not a number counts as 0.
    return ParseInt(Split(force_qty, '-').First()).value_or(0);
}

int PrizeChest::GetMax() const {
    return ParseInt(Split(force_qty, '-').Last()).value_or(0);
}

int PrizeChest::GetFinalQuantity() const {
    // The added 1 brings the maximum within reach: `5-10` draws an offset from 0 to 5. Being a
    // double, it also keeps the width from overflowing an int.
    return GetMin() + Random::Range(0, ToInt(1.0 + GetMax() - GetMin()));
}

void GachaController::SetDefinition(const std::string& text) {
    // Fills a separate controller that replaces this one at the end, so an exception on the way
    // leaves the old tables intact, and no old names linger after a successful load.
    GachaController loaded;
    loaded.definition = Json::Parse(text, "gacha definition");
    for (const auto& [name, prizes] : loaded.definition["categories"].Members()) {
        loaded.categories.Set(name, {prizes.Items().Select(ReadPrize)});
    }
    for (const auto& [name, chests] : loaded.definition["gachas"].Members()) {
        loaded.gachas.Set(name, chests.Items().Select(ReadChest));
    }
    *this = std::move(loaded);
}

std::optional<std::string> GachaController::Launch(const std::string& gachaName) const {
    const std::optional<List<PrizeResult>> results = Roll(gachaName);
    if (!results) {
        return std::nullopt;
    }
    return Json::MakeArray(results->Select(WriteResult)).ToString();
}

// An empty list is a valid outcome, when no slot yields a prize; no value means that no chest
// could be picked.
std::optional<List<PrizeResult>> GachaController::Roll(const std::string& gachaName) const {
    const Chest* chest = GetRandomChest(gachaName);
    if (!chest) {
        return std::nullopt;
    }
    List<PrizeResult> results;
    const List<List<int>> columns =
        chest->prizes.Select([&](const PrizeChest& slot) { return RollSlot(slot, results); });
    if (chest->force_total > 0) {
        List<int> forced;
        for (int slotNumber : chest->force_qty_columns) {
            // The definition numbers its columns from 1, so 1 stands for the first slot. Numbers
            // without a slot are skipped.
            if (columns.HasIndex(slotNumber - 1)) {
                forced.AddRange(columns[slotNumber - 1]);
            }
        }
        CorrectTotal(chest->force_total, forced, results);
    }
    return results;
}

List<int> GachaController::RollSlot(const PrizeChest& slot, List<PrizeResult>& results) const {
    List<int> newPrizes;
    // The first miss ends the slot instead of skipping one prize: at probability 0.5 draws below
    // 5000 pass, so a quantity of 3 is reached in full one time in eight.
    for (int left = slot.qty; left > 0 && Random::Range(0, ProbabilityScale) < slot.probability * ProbabilityScale;
         --left) {
        const Category& category = categories.At(slot.category);
        PrizeResult prize = DrawPrize(slot, category);
        for (int attempt = 1; attempt < AttemptsAtNewPrize && IsRepeat(prize, results); ++attempt) {
            prize = DrawPrize(slot, category);
        }
        // A prize that is still a repeat after the last attempt is kept, but its index is left
        // out, so `CorrectTotal` does not change its quantity.
        if (!IsRepeat(prize, results)) {
            // The count before the prize is added is the index it will get. Inserting at the front
            // makes the correction begin with the slot's latest prize.
            newPrizes.Insert(0, results.Count());
        }
        results.Add(prize);
    }
    return newPrizes;
}

// The result points into `gachas`, so it must not be kept across a call of `SetDefinition`.
const Chest* GachaController::GetRandomChest(const std::string& gachaName) const {
    const List<Chest>* chests = gachas.Find(gachaName);
    if (!chests) {
        return nullptr;
    }
    int64_t totalWeight = 0;
    for (const Chest& chest : *chests) {
        totalWeight += chest.weight;
    }
    if (totalWeight < 1) {
        return nullptr;
    }
    int64_t draw = Random::Range(0, ToInt(static_cast<double>(totalWeight)));
    // With weights 10, 30 and 60, a draw of 35 drops to 25 and then to -5, which picks the second
    // chest. A chest of weight 0 cannot be picked.
    for (const Chest& chest : *chests) {
        draw -= chest.weight;
        if (draw < 0) {
            return &chest;
        }
    }
    return nullptr;
}

// Leaves `definition` as it was, so loading the same text again brings the removed prizes back.
void GachaController::RemoveJsonFromCategoriesPrizes(const std::string& json) {
    for (auto& [name, category] : categories) {
        category.RemoveJsonFromPrizes(json);
    }
}

} // namespace game::gacha_rules
