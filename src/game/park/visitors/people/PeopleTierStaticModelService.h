#pragma once

#include "game/park/visitors/people/PeopleTierStaticModel.h"

namespace game {

class MarketGameStaticModel;

/// The table of the visitors' tiers.
class IPeopleTierStaticModelService : public virtual Object {
public:
    /// Empty when there is none of that number.
    virtual Ref<PeopleTierStaticModel> GetTier(int tier) const = 0;
    virtual List<Ref<PeopleTierStaticModel>> GetTiers() const = 0;
};

/// Reads it from the game's static data.
class PeopleTierStaticModelService : public IPeopleTierStaticModelService {
public:
    static void Describe(Type<PeopleTierStaticModelService>& type);

    Ref<PeopleTierStaticModel> GetTier(int tier) const override;
    List<Ref<PeopleTierStaticModel>> GetTiers() const override;

private:
    Inject<MarketGameStaticModel> _staticModel;
};

} // namespace game
