/*
 * Puts a model interface over the record of a repeatable offer. A new sale starts without a
 * record; AssociateWith supplies it, and the getters then read straight from it, so a change to
 * the record shows at once without any copying back.
 */
#pragma once

#include "game/base/data/sales/IncrementalSaleDynamicModel.h"
#include "game/base/data/warehouses/DataWarehouse.h"
#include "game/base/frameworks/mvc/IModel.h"

namespace game {

/// An offer that can be bought again and again. The server raises its price each time.
class IIncrementalSale : public IModel {
public:
    // Has to come before the id and the getters below are used, since they all read through the
    // record.
    virtual void AssociateWith(const Ref<IncrementalSaleDynamicModel>& data) = 0;
    virtual Ref<IncrementalSaleDynamicModel> Data() const = 0;

    virtual std::string Prize() const = 0;
    virtual std::string Type() const = 0;
    virtual int Amount() const = 0;
    virtual int Limit() const = 0;
    virtual std::string Resource() const = 0;
    // The base price, the multiplier and the number of purchases are passed on as the record has
    // them; no current price is worked out here.
    virtual int BasePrice() const = 0;
    virtual int Multiplier() const = 0;
    virtual int TimesPurchased() const = 0;
    virtual int EndTime() const = 0;
};

/// An incremental sale that reads its record.
class IncrementalSale : public IIncrementalSale {
public:
    void AssociateWith(const Ref<IncrementalSaleDynamicModel>& data) override { _data = data; }
    // Empty until AssociateWith has been called.
    Ref<IncrementalSaleDynamicModel> Data() const override { return _data; }

    std::string Id() const override { return _data->id; }
    // Writes into the record itself, so others who hold that record see the new id.
    void SetId(const std::string& id) override { _data->id = id; }
    std::string Prize() const override { return _data->prize; }
    std::string Type() const override { return _data->type; }
    int Amount() const override { return _data->amount; }
    int Limit() const override { return _data->limit; }
    std::string Resource() const override { return _data->resource; }
    int BasePrice() const override { return _data->base_price; }
    int Multiplier() const override { return _data->by_purchase_multiplier; }
    int TimesPurchased() const override { return _data->times_purchased; }
    int EndTime() const override { return _data->end_time; }

private:
    Ref<IncrementalSaleDynamicModel> _data;
};

using IncrementalSaleFactory = Factory<IncrementalSale>;

// Typed on the interface, so that its users don't depend on the concrete sale class.
class IncrementalSalesWarehouse : public DataWarehouse<IIncrementalSale> {};

} // namespace game
