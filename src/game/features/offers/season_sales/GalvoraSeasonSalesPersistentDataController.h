#pragma once

#include "game/features/offers/season_sales/SeasonSaleModel.h"

namespace game {

class IJsonSystem;

/// The season sales that were ever bought, by their ids.
using PersistentSeasonSales = Map<std::string, SeasonSalePersistentModel>;

/// Where the game keeps them.
class IGameSeasonSalePersistentDataController : public virtual Object {
public:
    virtual PersistentSeasonSales GetPersistentSeasonSales() const = 0;
    virtual void SavePersistentSeasonSales(const PersistentSeasonSales& sales) = 0;
};

/// Keeps them with the preferences. A damaged text counts as none.
class GalvoraSeasonSalesPersistentDataController : public IGameSeasonSalePersistentDataController {
public:
    static constexpr const char* Key = "PersistentSales";

    static void Describe(Type<GalvoraSeasonSalesPersistentDataController>& type);

    PersistentSeasonSales GetPersistentSeasonSales() const override;
    void SavePersistentSeasonSales(const PersistentSeasonSales& sales) override;

private:
    Inject<IJsonSystem> _jsonSystem;
};

} // namespace game
