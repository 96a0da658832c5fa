/*
 * Hides the level tables behind an interface, so that users of the levels depend only on
 * IPiratesStaticModel.
 */
#pragma once

#include "game/Game.h"

namespace game {

class IPiratesLevelGameStaticModel;
class IPiratesStaticModel;
class MarketGameStaticModel;

/// Reads the pirates' levels from the tables.
class IPiratesRepository : public virtual Object {
public:
    virtual Ref<IPiratesStaticModel> GetStaticModel() const = 0;
};

class PiratesRepository : public IPiratesRepository {
public:
    static void Describe(Type<PiratesRepository>& type);

    Ref<IPiratesStaticModel> GetStaticModel() const override;

private:
    // One model for each row, in the order in which the table gives them.
    List<Ref<IPiratesLevelGameStaticModel>> GetChestLevelStaticModels() const;

    Inject<MarketGameStaticModel> _staticModel;
};

} // namespace game
