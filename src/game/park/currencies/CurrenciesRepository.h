#pragma once

#include "game/park/currencies/GalvoraCurrencyController.h"

namespace game {

class IGameStaticModel;

/// The currencies that the game has.
class ICurrenciesRepository : public virtual Object {
public:
    virtual List<Ref<IResourceStaticModel>> GetResourceStaticModels() const = 0;
};

/// One currency for each row of the table of resources.
class CurrenciesRepository : public ICurrenciesRepository {
public:
    static void Describe(Type<CurrenciesRepository>& type);

    List<Ref<IResourceStaticModel>> GetResourceStaticModels() const override;

private:
    Inject<IGameStaticModel> _staticModel;
};

} // namespace game
