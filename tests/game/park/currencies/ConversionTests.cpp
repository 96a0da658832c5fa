/*
 * Tests the exchange of gems for stars and the gem price of skipping ride levels. A conversion
 * table is a row of points joined by straight lines; the service reads it in both directions and
 * stops at its first and last point. The helper builds one such table, binds what the service
 * depends on and returns the service. Level prices are computed by a static function, so that test
 * needs no container.
 */
#include "game/park/currencies/conversion/ConversorGameGeneratorGemLevelUpStaticModel.h"
#include "game/park/currencies/conversion/ConversorGameStaticModel.h"
#include "game/park/currencies/conversion/ConversorsGeneratorLevelUpWithGemsService.h"
#include "game/park/currencies/conversion/ConversorsService.h"
#include "game/park/currencies/conversion/ConversorsStaticModelsRepository.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/tables/MarketGameStaticModel.h"

#include <gtest/gtest.h>

namespace {

using namespace game;

/// The prices of "stars" in gems, by one table.
Ref<IConversorsService> PricesOfStars(const List<int>& stars, const List<int>& gems) {
    // The sink is what the player pays and the earn is what the player gets. The two interval
    // lists are paired by index, so they need equal lengths.
    const auto record = New<ConversorGameStaticModel>();
    record->sink_resource_id = "gems";
    record->earn_resource_id = "stars";
    record->earn_amount_intervals = stars;
    record->sink_resource_per_amount_intervals = gems;
    const auto tables = New<MarketGameStaticModel>();
    tables->conversors.Set("stars", record);

    Container& app = Container::App();
    app.BindInstance(tables);
    app.BindInstance(New<MarketSystem>());
    app.Bind<IConversorsGeneratorLevelUpWithGemsService>().To<ConversorsGeneratorLevelUpWithGemsService>();
    // The repository is created on this very line, so whatever it asks of the container has to be
    // bound above.
    app.Bind<IConversorsStaticModelsRepository>().ToInstance(app.Create<ConversorsStaticModelsRepository>());
    return app.Create<ConversorsService>();
}

TEST(Conversion, FollowsTheLineBetweenPointsAndStopsAtTheEnds) {
    const auto prices = PricesOfStars({1, 10, 100}, {5, 20, 110});

    // 5.5 stars lie halfway between 1 and 10, so they cost 5 + 15 / 2 = 12.5 gems, which rounds to
    // the even 12; 11.5 stars cost 21.5, which rounds to 22.
    const std::pair<float, int> pricesByAmount[] = {{0.5f, 5},   {1, 5},   {5.5f, 12}, {10, 20},
                                                    {11.5f, 22}, {55, 65}, {1000, 110}};
    for (const auto& [stars, gems] : pricesByAmount) {
        EXPECT_EQ(prices->GetAmountNeededToConvert("gems", "stars", stars), gems) << stars;
    }
    // The way back uses the same lines: 10 gems are a third of the way from 5 to 20 and buy 1 + 9
    // / 3 = 4 stars. Paying less than the first point still yields its 1 star.
    const std::pair<int, float> amountsByPayment[] = {{3, 1}, {5, 1}, {10, 4}, {65, 55}, {500, 100}};
    for (const auto& [gems, stars] : amountsByPayment) {
        EXPECT_FLOAT_EQ(prices->GetAmountConverted("gems", "stars", gems), stars) << gems;
    }
    EXPECT_EQ(prices->GetLowestIntervals("gems", "stars"), (ConversionInterval{5, 1}));
    EXPECT_EQ(prices->GetHighestIntervals("gems", "stars"), (ConversionInterval{110, 100}));
}

TEST(Conversion, OnePointIsAFlatPriceAndNoTableIsNone) {
    const auto prices = PricesOfStars({3}, {1});

    EXPECT_EQ(prices->GetAmountConverted("gems", "stars", 1), 3);
    EXPECT_EQ(prices->GetAmountNeededToConvert("gems", "stars", 50), 1);
    // The table works one way. The opposite pair has no table, and its price of 0 means none, not
    // free, so CanBeConverted has to be asked first.
    EXPECT_FALSE(prices->CanBeConverted("stars", "gems"));
    EXPECT_EQ(prices->GetAmountNeededToConvert("stars", "gems", 50), 0);
}

TEST(Conversion, LevelsArePricedByTheirBandsAndTheCappedMultiplier) {
    const auto factors = New<ConversorGameGeneratorGemLevelUpStaticModel>();
    factors->threshold_tier = List<int>{25, 50};
    // There is one factor more than there are tiers, because the last factor covers the levels
    // beyond the last tier.
    factors->threshold_factor = List<float>{1, 2, 4};
    factors->factor_ride_base = 1;
    factors->factor_multiplier_base = 0.5f;
    factors->factor_multiplier_limit = 10;

    // In the first row 15 levels count 1 and 5 count 2, which makes 25; the multiplier adds 0.5 *
    // 3 for each of the 20 levels, and the ride factor doubles the sum: 2 * (25 + 30) = 110. In
    // the second row the 40 is capped at 10, giving 2 * (25 + 100) = 250. A price above zero is at
    // least 1 gem, and one too big for an int stops at the largest int.
    const struct {
        float rideFactor;
        float multiplier;
        int from;
        int to;
        int gems;
    } cases[] = {
        {2, 3, 10, 30, 110}, {2, 40, 10, 30, 250}, {1, 0, 40, 60, 60}, {2, 3, 30, 30, 0},
        {0, 3, 10, 30, 0},   {0.4f, 0, 1, 2, 1},   {2.5f, 0, 1, 2, 2}, {1e9f, 3, 10, 30, 2147483647},
    };
    for (const auto& row : cases) {
        EXPECT_EQ(ConversorsGeneratorLevelUpWithGemsService::CalculateGems(*factors, row.rideFactor, row.multiplier,
                                                                           row.from, row.to),
                  row.gems);
    }
}

} // namespace
