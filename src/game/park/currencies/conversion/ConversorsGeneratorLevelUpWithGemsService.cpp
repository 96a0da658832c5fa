/*
 * Prices several generator levels in gems. The levels are summed by band and averaged, a share of
 * the final level's multiplier is added, and the result is scaled by the ride's factor and the
 * number of levels. The price is then rounded and kept between 1 and the largest int, while 0 is
 * left for the cases that have no price.
 */
#include "game/park/currencies/conversion/ConversorsGeneratorLevelUpWithGemsService.h"

#include "game/base/kernel/diagnostics/Debug.h"
#include "game/park/currencies/conversion/ConversorGameGeneratorGemLevelUpStaticModel.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/tables/MarketGameStaticModel.h"

#include <limits>

namespace game {

namespace {

constexpr const char* FactorsId = "DEFAULT";
constexpr int UnaffordablePrice = std::numeric_limits<int>::max();

// Sums the factor of each level by its band. With thresholds 10 and 20, factors 1, 2 and 3, and
// levels 5 to 25, the bands hold 5, 10 and 5 levels, which gives 5 + 20 + 15 = 40.
double CalculateLevelsCost(const ConversorGameGeneratorGemLevelUpStaticModel& factors, int initialLevel,
                           int finalLevel) {
    const List<int>& thresholds = factors.threshold_tier;
    double cost = 0;
    for (int index = 0; index < factors.threshold_factor.Count(); ++index) {
        const int band = std::min(index, thresholds.Count());
        const int bandStart = band == 0 ? 1 : thresholds[band - 1];
        // The band after the last threshold has no upper end, so it runs to the final level.
        const int bandEnd = thresholds.HasIndex(band) ? thresholds[band] : finalLevel;
        // A band wholly outside the requested levels gives a negative difference, which must count
        // as 0 levels and not lower the cost.
        const int levels = std::max(0, std::min(finalLevel, bandEnd) - std::max(initialLevel, bandStart));
        cost += static_cast<float>(levels) * factors.threshold_factor[index];
    }
    return cost;
}

int ToPrice(double gems) {
    // The range is tested before the conversion to int. A NaN fails both comparisons, so it too
    // ends as the unaffordable price.
    const bool fits = gems >= std::numeric_limits<int>::min() && gems <= UnaffordablePrice;
    if (!fits) {
        Debug::LogErrorFormat("Couldnt convert value {0} due to {1}", gems, "it does not fit a whole number");
        return UnaffordablePrice;
    }
    // A price that rounds to 0 still costs one gem.
    return std::max(ToInt(gems), 1);
}

} // namespace

DESCRIBE(ConversorsGeneratorLevelUpWithGemsService) {
    INJECT(_staticModel, _marketSystem);
}

int ConversorsGeneratorLevelUpWithGemsService::CalculateGemsToLevelUpGenerator(const std::string& zoneId,
                                                                               int initialLevel, int finalLevel) const {
    const Ref<GeneratorModelBase> generator = _marketSystem->GetGeneratorModel(zoneId);
    if (!generator) {
        return 0;
    }
    const float multiplier = generator->GetBonusParameter(generator->GetBonusIndexForLevel(finalLevel));
    return CalculateGems(*_staticModel->conversorsGeneratorGemLevelUp.At(FactorsId),
                         generator->StaticModel()->gem_level_up_factor, multiplier, initialLevel, finalLevel);
}

int ConversorsGeneratorLevelUpWithGemsService::CalculateGems(const ConversorGameGeneratorGemLevelUpStaticModel& factors,
                                                             float rideFactor, float multiplier, int initialLevel,
                                                             int finalLevel) {
    // Equal levels must leave here, because their difference is a divisor below. A ride without a
    // positive factor also gets 0 here, before ToPrice could raise it to 1.
    if (initialLevel == finalLevel || rideFactor <= 0) {
        return 0;
    }
    const int levels = finalLevel - initialLevel;
    const double levelsCost = CalculateLevelsCost(factors, initialLevel, finalLevel);
    const float multiplierCost = std::min(multiplier, factors.factor_multiplier_limit) * factors.factor_multiplier_base;
    const float scale = rideFactor * factors.factor_ride_base;
    // With a levels cost of 40 over 20 levels the average is 2. A multiplier of 8 capped at 5,
    // times a base of 0.2, adds 1, and a scale of 0.5 makes the price 3 * 0.5 * 20 = 30.
    return ToPrice(Round((levelsCost / levels + multiplierCost) * scale * levels));
}

} // namespace game
