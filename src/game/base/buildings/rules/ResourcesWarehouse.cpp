/*
 * Keeps a balance for each resource and prices amounts in the premium one. `Init` parses the JSON
 * and hands the definitions to `InitWithArray`, which fills the two maps that the other methods
 * read. `CalculateConversionToPremium` picks steps or a line by the definition's flag, and the
 * helpers find the bounds around an amount and the price between them. Definitions must be loaded
 * before prices are asked for.
 */
#include "game/base/buildings/rules/ResourcesWarehouse.h"

#include "game/base/buildings/rules/RecordsFromJson.h"

namespace game {

namespace {

constexpr int NoIndex = -1;

struct PricePoint {
    int bound = 0;
    int price = 0;
};

/// Of the greatest bound that is not above the amount, and among equal ones the last.
int IndexAtOrBelow(int amount, const List<int>& ranges, int leftOut = NoIndex) {
    // The first bound is also the answer when none qualifies, so callers deal with empty lists and
    // with amounts below it beforehand.
    int chosen = 0;
    for (int index = 0; index < ranges.Count(); ++index) {
        if (index != leftOut && ranges[index] <= amount && ranges[index] >= ranges[chosen]) {
            chosen = index;
        }
    }
    return chosen;
}

/// Of the least bound above the amount, or else of the last one.
int IndexAbove(int amount, const List<int>& ranges) {
    int chosen = ranges.Count() - 1;
    for (int index = 0; index < ranges.Count(); ++index) {
        if (ranges[index] > amount && ranges[index] < ranges[chosen]) {
            chosen = index;
        }
    }
    return chosen;
}

int PriceOnLine(int amount, PricePoint lower, PricePoint upper) {
    // Equal bounds would make the share below a division by zero.
    if (lower.bound == upper.bound) {
        return 0;
    }
    const double share = static_cast<double>(amount - lower.bound) / (upper.bound - lower.bound);
    // With price 1 at 10 and 3 at 20, an amount of 15 has the share 0.5 and costs 2. Past 20 the
    // share exceeds 1 and the line goes on: 30 costs 2 * 3 - 1 = 5.
    return CeilToInt(share * upper.price + lower.price * (1 - share));
}

} // namespace

void ResourcesWarehouse::Init(const std::string& json) {
    InitWithArray(RecordsFromJson<ResourceStaticModel>(json));
}

void ResourcesWarehouse::InitWithArray(const List<Ref<ResourceStaticModel>>& resourcesDefinitions) {
    for (const Ref<ResourceStaticModel>& definition : resourcesDefinitions) {
        definitions.Set(definition->id, definition);
        // Loading a definition again puts its balance back to the initial amount.
        resources.Set(definition->id, definition->initial);
    }
}

void ResourcesWarehouse::Set(const std::string& resource, int amount) {
    resources.Set(resource, amount);
}

int ResourcesWarehouse::Get(const std::string& resource) const {
    return resources.GetOr(resource);
}

Ref<ResourceStaticModel> ResourcesWarehouse::GetDefinition(const std::string& resource) const {
    return definitions.GetOr(resource);
}

bool ResourcesWarehouse::Spend(const std::string& resource, int amount) {
    // A negative amount would pass the balance test and then raise the balance.
    if (amount < 0 || Get(resource) < amount) {
        return false;
    }
    Set(resource, Get(resource) - amount);
    return true;
}

bool ResourcesWarehouse::Store(const std::string& resource, int amount) {
    if (amount < 0) {
        return false;
    }
    // Added as doubles, since the sum of two ints could overflow before `ToInt` sees it.
    Set(resource, ToInt(static_cast<double>(Get(resource)) + amount));
    return true;
}

int ResourcesWarehouse::GetPremium() const {
    return Get(GetPremiumId());
}

std::string ResourcesWarehouse::GetPremiumId() const {
    std::string premiumId;
    for (const auto& [id, definition] : definitions) {
        if (definition->premium) {
            premiumId = definition->id;
        }
    }
    return premiumId;
}

int ResourcesWarehouse::CalculateConversionToPremium(const std::string& resource, int amount) const {
    // Comes before the lookup, so that "none" needs no definition.
    if (amount < 0 || resource == NoResource) {
        return 0;
    }
    const Ref<ResourceStaticModel> definition = GetDefinition(resource);
    if (!definition) {
        throw Error("The resource \"{}\" has no definition, and so no premium price", resource);
    }
    const List<int>& ranges = definition->premium_conversion_range;
    const List<int>& values = definition->premium_conversion_value;
    return definition->interpolate_conversion ? InterpolatedValueByRange(amount, ranges, values)
                                              : ValueByRange(amount, ranges, values);
}

int ResourcesWarehouse::ValueByRange(int amount, const List<int>& ranges, const List<int>& values) const {
    if (ranges.IsEmpty() || values.IsEmpty() || amount < ranges.First()) {
        return 0;
    }
    // The index of the bound also selects the price, so `values` needs an entry for each bound.
    // With bounds 10 and 20, an amount of 19 still has the price of 10.
    return values[IndexAtOrBelow(amount, ranges)];
}

int ResourcesWarehouse::InterpolatedValueByRange(int amount, const List<int>& ranges, const List<int>& values) const {
    if (ranges.IsEmpty() || values.IsEmpty()) {
        return 0;
    }
    if (amount < ranges.First()) {
        return PriceOnLine(amount, {0, 0}, {ranges.First(), values.First()});
    }
    const int upper = IndexAbove(amount, ranges);
    // Past the last bound, `upper` is that bound itself. Leaving it out makes `lower` the one
    // before, so that the line runs through the last two.
    const int lower = IndexAtOrBelow(amount, ranges, upper);
    return PriceOnLine(amount, {ranges[lower], values[lower]}, {ranges[upper], values[upper]});
}

int RefundThatFits(int refund, int held, int capacity) {
    // With 80 of 100 held, a refund of 50 is cut to 20. With 120 held the room is -20, and the
    // result is 0.
    return std::max(0, std::min(refund, ToInt(static_cast<double>(capacity) - held)));
}

} // namespace game
