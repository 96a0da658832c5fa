#pragma once

#include "game/Game.h"

namespace game {

/// One point of a conversion table: getting `EarnValue` costs `SinkValue`.
struct ConversionInterval {
    /// Values that differ by next to nothing count as equal.
    bool operator==(const ConversionInterval& other) const;

    float SinkValue = 0;
    float EarnValue = 0;
};

/// The prices of one thing (the earn resource) in another (the sink). A price follows the line between two points of
/// the pair's table, and stays at the nearest end outside it. A pair without a table is logged and gives 0.
class IConversorsService : public virtual Object {
public:
    virtual bool CanBeConverted(const std::string& sinkId, const std::string& earnId) const = 0;
    virtual ConversionInterval GetLowestIntervals(const std::string& sinkId, const std::string& earnId) const = 0;
    virtual ConversionInterval GetHighestIntervals(const std::string& sinkId, const std::string& earnId) const = 0;

    /// What a payment buys, not rounded.
    virtual float GetAmountConverted(const std::string& sinkId, const std::string& earnId, int sinkAmount) const = 0;

    /// What an amount costs.
    virtual int GetAmountNeededToConvert(const std::string& sinkId, const std::string& earnId,
                                         float earnAmount) const = 0;

    // 0 for a zone without a generator, or with one that gems cannot level.
    virtual int GetGemsToLevelUpGenerator(const std::string& zoneId, int initialLevel, int finalLevel) const = 0;
    virtual int GetGemsToLevelUpGeneratorToNextTier(const std::string& zoneId) const = 0;
};

/// Binds the conversions.
struct ConversorsModuleInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
