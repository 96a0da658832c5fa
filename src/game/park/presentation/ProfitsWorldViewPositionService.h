#pragma once

#include "game/Game.h"

namespace game {

class ITokenGeneratorSlotSystem;
class MarketSystem;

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
