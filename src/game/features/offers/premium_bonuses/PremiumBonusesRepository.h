#pragma once

#include "game/Game.h"

namespace game {

class IPremiumBonusStaticModel;
class MarketGameStaticModel;

/// Lists the records of the premium bonuses.
class IPremiumBonusesRepository : public virtual Object {
public:
    virtual List<Ref<IPremiumBonusStaticModel>> GetPremiumBonusStaticModels() const = 0;
};

/// Reads the park's table.
class PremiumBonusesRepository : public IPremiumBonusesRepository {
public:
    static void Describe(Type<PremiumBonusesRepository>& type);

    List<Ref<IPremiumBonusStaticModel>> GetPremiumBonusStaticModels() const override;

private:
    Inject<MarketGameStaticModel> _staticModel;
};

} // namespace game
