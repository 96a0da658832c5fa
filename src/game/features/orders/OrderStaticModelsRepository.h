#pragma once

#include "game/features/orders/IOrderStaticModel.h"

namespace game {

class MarketGameStaticModel;
class OrderGameStaticModel;

/// The tables of the orders.
class IOrderStaticModelsRepository : public virtual Object {
public:
    virtual List<Ref<IOrderSlotStaticModel>> GetOrderSlotStaticModels() const = 0;
    /// An order that the table has lost runs like its first row, and pays nothing.
    virtual Ref<IOrderStaticModel> GetOrderStaticModel(const std::string& orderId) const = 0;
    /// Empty when the tables have none.
    virtual Ref<IOrderSettingsStaticModel> GetOrderSettingsStaticModel() const = 0;
};

/// Reads them from the park's tables.
class OrderStaticModelsRepository : public IOrderStaticModelsRepository {
public:
    static void Describe(Type<OrderStaticModelsRepository>& type);

    List<Ref<IOrderSlotStaticModel>> GetOrderSlotStaticModels() const override;
    Ref<IOrderStaticModel> GetOrderStaticModel(const std::string& orderId) const override;
    Ref<IOrderSettingsStaticModel> GetOrderSettingsStaticModel() const override;

private:
    OrderRewards CreateRewards(const Ref<OrderGameStaticModel>& row) const;

    Inject<Container> _container;
    Inject<MarketGameStaticModel> _staticModel;
};

} // namespace game
