/*
 * Answers price questions for a pair of resource ids and for generator levels. A query on a pair
 * rests on the points that GetPoints draws from the pair's table. The class declares no prices of
 * its own, just the injected collaborators.
 */
#pragma once

#include "game/park/currencies/conversion/IConversorsService.h"

namespace game {

class IConversorsGeneratorLevelUpWithGemsService;
class IConversorsStaticModelsRepository;
class MarketSystem;

/// Reads prices off the conversion tables.
class ConversorsService : public IConversorsService {
public:
    static void Describe(Type<ConversorsService>& type);

    bool CanBeConverted(const std::string& sinkId, const std::string& earnId) const override;
    ConversionInterval GetLowestIntervals(const std::string& sinkId, const std::string& earnId) const override;
    ConversionInterval GetHighestIntervals(const std::string& sinkId, const std::string& earnId) const override;
    float GetAmountConverted(const std::string& sinkId, const std::string& earnId, int sinkAmount) const override;
    // Works the other way round from GetAmountConverted: the fractional side is the amount to get,
    // and the payment comes back as a whole number.
    int GetAmountNeededToConvert(const std::string& sinkId, const std::string& earnId, float earnAmount) const override;
    int GetGemsToLevelUpGenerator(const std::string& zoneId, int initialLevel, int finalLevel) const override;
    int GetGemsToLevelUpGeneratorToNextTier(const std::string& zoneId) const override;

private:
    /// Never empty: a pair without a table has the one point (0, 0).
    List<ConversionInterval> GetPoints(const std::string& sinkId, const std::string& earnId) const;

    // A lookup here can give an empty reference, so it has to be checked before its lists are
    // read.
    Inject<IConversorsStaticModelsRepository> _repository;
    Inject<IConversorsGeneratorLevelUpWithGemsService> _levelUpService;
    Inject<MarketSystem> _marketSystem;
};

} // namespace game
