#pragma once

#include "game/Game.h"

namespace game {

class SeasonSaleStaticModel;

/// Gives the season sales their records.
class IGameSeasonSaleStaticDataReader : public virtual Object {
public:
    virtual Map<std::string, Ref<SeasonSaleStaticModel>> GetStaticSeasonSales() const = 0;
};

/// Tells the season sales which store packs exist.
class IGameSeasonSaleInAppStaticDataReader : public virtual Object {
public:
    virtual List<std::string> GetInApps() const = 0;
};

} // namespace game
