#pragma once

#include "game/Game.h"

namespace game {

class ConversorGameGeneratorGemLevelUpStaticModel;
class MarketGameStaticModel;
class MarketSystem;

/// The price in gems of several levels of a generator at once.
class IConversorsGeneratorLevelUpWithGemsService : public virtual Object {
public:
    virtual int CalculateGemsToLevelUpGenerator(const std::string& zoneId, int initialLevel, int finalLevel) const = 0;
};

/// Prices each level by the band that it lies in, and by the multiplier that the last one brings.
class ConversorsGeneratorLevelUpWithGemsService : public IConversorsGeneratorLevelUpWithGemsService {
public:
    static void Describe(Type<ConversorsGeneratorLevelUpWithGemsService>& type);

    int CalculateGemsToLevelUpGenerator(const std::string& zoneId, int initialLevel, int finalLevel) const override;

    /// The price for a ride with this gem factor, whose final level brings this multiplier.
    static int CalculateGems(const ConversorGameGeneratorGemLevelUpStaticModel& factors, float rideFactor,
                             float multiplier, int initialLevel, int finalLevel);

private:
    Inject<MarketGameStaticModel> _staticModel;
    Inject<MarketSystem> _marketSystem;
};

} // namespace game
