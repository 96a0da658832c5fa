#include "game/park/generators/model/PriceFormulas.h"

#include "game/base/kernel/format/NumberExtensions.h"

namespace game {

namespace {

constexpr int PriceFigures = 3;

} // namespace

double RoundPrice(double price) {
    // Bonuses can take more than the whole of a price; the generator's floor then decides what it costs.
    return price > 0 && std::isfinite(price) ? RoundToMostSignificantFigures(price, PriceFigures)
                                             : std::max(price, 0.0);
}

double GrownPrice(double firstPrice, double growth, int level, double multiplier) {
    return RoundPrice(firstPrice * std::pow(1 + growth, level - 1) * multiplier);
}

} // namespace game
