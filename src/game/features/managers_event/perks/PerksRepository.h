/*
 * Offers the perk table as a list of IPerkStaticModel, which spares its readers the record type
 * and the place where the records are kept.
 */
#pragma once

#include "game/Game.h"

namespace game {

class IPerkStaticModel;
class MarketGameStaticModel;

/// The table of perks.
class IPerksRepository : public virtual Object {
public:
    virtual List<Ref<IPerkStaticModel>> GetPerksStaticModels() const = 0;
};

class PerksRepository : public IPerksRepository {
public:
    static void Describe(Type<PerksRepository>& type);

    List<Ref<IPerkStaticModel>> GetPerksStaticModels() const override;

private:
    Inject<MarketGameStaticModel> _staticModel;
};

} // namespace game
