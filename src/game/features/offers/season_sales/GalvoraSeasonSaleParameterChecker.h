#pragma once

#include "game/Game.h"
#include "game/park/tables/MarketGameDynamicModel.h"

namespace game {

class MarketGameStaticModel;
class MarketSystem;
class NoAdsSaleController;
class SeasonSaleStaticModel;

/// Says whether this player may have a season sale.
class IGameSeasonSaleParametersChecker : public virtual Object {
public:
    virtual bool IsSaleAvailableForUser(const std::string& saleId) const = 0;
};

/// Keeps a sale from players who have not come far enough, or who own what it sells.
class GalvoraSeasonSaleParameterChecker : public IGameSeasonSaleParametersChecker {
public:
    static void Describe(Type<GalvoraSeasonSaleParameterChecker>& type);

    bool IsSaleAvailableForUser(const std::string& saleId) const override;

private:
    bool IsSaleExcluded(const SeasonSaleStaticModel& sale) const;
    bool Owns(const std::string& researchId) const;

    Inject<MarketGameStaticModel> _staticModel;
    Inject<MarketGameDynamicModel> _dynamicModel;
    Inject<MarketSystem> _marketSystem;
    Inject<NoAdsSaleController> _noAdsSale;
};

} // namespace game
