/*
 * Answers what one resource is worth in another. The table of a pair becomes a list of points,
 * each with a sink and an earn value, and one interpolation reads it in either direction: from
 * sink to earn for what an amount brings, from earn to sink for what a wanted amount costs. The
 * list of points is never empty, and the lookups rely on that. Level-up prices in gems are left to
 * a separate service.
 */
#include "game/park/currencies/conversion/ConversorsService.h"

#include "game/park/currencies/conversion/ConversorsGeneratorLevelUpWithGemsService.h"
#include "game/park/currencies/conversion/ConversorsStaticModelsRepository.h"
#include "game/park/currencies/conversion/ConversorsUseCases.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/market/MarketSystem.h"

namespace game {

namespace {

constexpr float PointTolerance = 0.00001f;

using Axis = float ConversionInterval::*;

/// Reads a table on one axis, at an amount of the other.
float Interpolate(const List<ConversionInterval>& points, Axis given, Axis wanted, float amount) {
    // Takes the first point at or above the amount, so the points must rise along the given axis.
    const int upperIndex = points.FindIndex([&](const ConversionInterval& point) { return point.*given >= amount; });
    // Beyond the last point the result stays at that point's value; nothing is extrapolated.
    if (upperIndex < 0) {
        return points.Last().*wanted;
    }
    const ConversionInterval& upper = points[upperIndex];
    // The first point has no lower neighbour, so smaller amounts get its value unchanged.
    if (upperIndex == 0 || upper.*given == amount) {
        return upper.*wanted;
    }
    const ConversionInterval& lower = points[upperIndex - 1];
    // The divisor cannot be 0, since the lower point lies below the amount and the upper one above
    // it. With sink 10 for earn 100 and sink 20 for earn 300, a sink of 15 gives 100 + 5 * 200 /
    // 10 = 200.
    return lower.*wanted + (amount - lower.*given) * (upper.*wanted - lower.*wanted) / (upper.*given - lower.*given);
}

// Lets the two lists of a table differ in length: a missing value reads as 0.
float ValueAt(const List<int>& values, int index) {
    return values.HasIndex(index) ? static_cast<float>(values[index]) : 0;
}

/// Binds the prices.
struct ConversorsDomainInstaller {
    static void InstallBindings(Container& container) { container.Bind<IConversorsService>().To<ConversorsService>(); }
};

/// Binds where the prices come from.
struct ConversorsServicesInstaller {
    static void InstallBindings(Container& container) {
        container.Bind<IConversorsStaticModelsRepository>().To<ConversorsStaticModelsRepository>();
        container.Bind<IConversorsGeneratorLevelUpWithGemsService>().To<ConversorsGeneratorLevelUpWithGemsService>();
    }
};

} // namespace

bool ConversionInterval::operator==(const ConversionInterval& other) const {
    // The tolerance is absolute. Between values of 128 or more, neighbouring floats already lie
    // further apart than this, so only identical ones match there.
    return std::abs(SinkValue - other.SinkValue) < PointTolerance &&
           std::abs(EarnValue - other.EarnValue) < PointTolerance;
}

DESCRIBE(ConversorsService) {
    INJECT(_repository, _levelUpService, _marketSystem);
}

bool ConversorsService::CanBeConverted(const std::string& sinkId, const std::string& earnId) const {
    // Asks only whether the pair has a table; one without intervals passes too, and then converts
    // through the default point of GetPoints.
    return static_cast<bool>(_repository->GetStaticModel(sinkId, earnId));
}

ConversionInterval ConversorsService::GetLowestIntervals(const std::string& sinkId, const std::string& earnId) const {
    // Lowest and highest go by the order of the table's rows; the values are not compared.
    return GetPoints(sinkId, earnId).First();
}

ConversionInterval ConversorsService::GetHighestIntervals(const std::string& sinkId, const std::string& earnId) const {
    return GetPoints(sinkId, earnId).Last();
}

float ConversorsService::GetAmountConverted(const std::string& sinkId, const std::string& earnId,
                                            int sinkAmount) const {
    return Interpolate(GetPoints(sinkId, earnId), &ConversionInterval::SinkValue, &ConversionInterval::EarnValue,
                       static_cast<float>(sinkAmount));
}

int ConversorsService::GetAmountNeededToConvert(const std::string& sinkId, const std::string& earnId,
                                                float earnAmount) const {
    // The interpolated cost may be a fraction, and goes to the nearest whole number: 12.4 becomes
    // 12.
    return RoundToInt(Interpolate(GetPoints(sinkId, earnId), &ConversionInterval::EarnValue,
                                  &ConversionInterval::SinkValue, earnAmount));
}

int ConversorsService::GetGemsToLevelUpGenerator(const std::string& zoneId, int initialLevel, int finalLevel) const {
    return _levelUpService->CalculateGemsToLevelUpGenerator(zoneId, initialLevel, finalLevel);
}

int ConversorsService::GetGemsToLevelUpGeneratorToNextTier(const std::string& zoneId) const {
    const Ref<GeneratorModelBase> generator = _marketSystem->GetGeneratorModel(zoneId);
    // Prices the way from the current level to the next tier. A zone without a generator gives 0,
    // as in the level-up service.
    return generator ? GetGemsToLevelUpGenerator(zoneId, generator->Level(), generator->LevelForNextTier()) : 0;
}

List<ConversionInterval> ConversorsService::GetPoints(const std::string& sinkId, const std::string& earnId) const {
    const Ref<IConversorStaticModel> table = _repository->GetStaticModel(sinkId, earnId);
    if (!table || table->EarnAmountIntervals().IsEmpty()) {
        // A pair without a table, or with an empty one, still yields one point, so First and Last
        // have something to return and Interpolate gives the same value for every amount.
        return {ConversionInterval()};
    }
    List<ConversionInterval> points;
    // The earn list decides how many points there are. Sink values 10, 20 and 30 with earn values
    // 100 and 300 give the points 10 to 100 and 20 to 300, and the 30 is dropped.
    for (int index = 0; index < table->EarnAmountIntervals().Count(); ++index) {
        points.Add(
            {ValueAt(table->SinkResourcePerAmountIntervals(), index), ValueAt(table->EarnAmountIntervals(), index)});
    }
    return points;
}

void ConversorsModuleInstaller::InstallBindings(Container& container) {
    container.Install<ConversorsDomainInstaller>();
    container.Install<ConversorsServicesInstaller>();
    container.Install<ConversorsUseCasesInstaller>();
}

} // namespace game
