#pragma once

#include "game/features/orders/IOrderBoosterSystem.h"

namespace game {

class MarketGameStaticModel;

/// The table of the boosters.
class IOrderBoostersRepository : public virtual Object {
public:
    /// An unknown id is logged, and gives nothing.
    virtual Ref<IOrderBoosterStaticModel> GetBoosterStaticModel(const std::string& id) const = 0;
    virtual List<Ref<IOrderBoosterStaticModel>> GetBoosterStaticModels() const = 0;
};

/// Reads it from the park's tables.
class OrderBoostersRepository : public IOrderBoostersRepository {
public:
    static void Describe(Type<OrderBoostersRepository>& type);

    Ref<IOrderBoosterStaticModel> GetBoosterStaticModel(const std::string& id) const override;
    List<Ref<IOrderBoosterStaticModel>> GetBoosterStaticModels() const override;

private:
    Inject<MarketGameStaticModel> _staticModel;
};

} // namespace game
