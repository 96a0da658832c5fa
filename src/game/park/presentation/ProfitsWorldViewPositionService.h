#pragma once

#include "game/Game.h"

namespace game {

class GeneratorControllerBase;
class ITokenGeneratorSlotSystem;
class MarketSystem;

/// A ride of the current island, or a legendary ride that stands in it.
Ref<GeneratorControllerBase> FindRide(const std::string& shopId, const MarketSystem& market,
                                      const ITokenGeneratorSlotSystem& tokenSlots);

/// Knows where a ride's income label belongs.
class IProfitsWorldViewPositionService : public virtual Object {
public:
    /// None for a ride whose template has no place for one.
    virtual std::optional<Vec3> GetPositionForProfitsWorldView(const std::string& shopId) const = 0;
};

/// A label belongs where its ride shows its progress.
class ProfitsWorldViewPositionService : public IProfitsWorldViewPositionService {
public:
    static void Describe(Type<ProfitsWorldViewPositionService>& type);

    std::optional<Vec3> GetPositionForProfitsWorldView(const std::string& shopId) const override;

private:
    Inject<MarketSystem> _marketSystem;
    Inject<ITokenGeneratorSlotSystem> _tokenSlots;
};

} // namespace game
