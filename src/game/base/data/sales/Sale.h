/*
 * Joins two records into one offer: the sale's own, with its id and times, and that of the pack
 * being sold. AssociateWith sets the first; the warehouse's ResolveReferences then reads InAppId
 * from it, finds the pack and hands it over through SetInApp. That order matters, because InAppId
 * reads the sale's record, while Price and IsWarehouseFilled read the pack's.
 */
#pragma once

#include "game/base/data/sales/SaleDynamicModel.h"
#include "game/base/data/store/InAppStaticModel.h"
#include "game/base/data/warehouses/DataWarehouse.h"
#include "game/base/frameworks/mvc/IModel.h"

namespace game {

class IGameStaticModel;

/// A pack that is on offer between two times.
class ISale : public IModel {
public:
    // Comes before resolving, which needs the pack id from this record.
    virtual void AssociateWith(const Ref<SaleDynamicModel>& data) = 0;
    virtual Ref<SaleDynamicModel> Data() const = 0;

    /// Empty until the warehouse has resolved the sale.
    virtual Ref<InAppStaticModel> InApp() const = 0;
    virtual void SetInApp(const Ref<InAppStaticModel>& inApp) = 0;

    virtual std::string InAppId() const = 0;
    virtual int StartTime() const = 0;
    virtual int EndTime() const = 0;
    // Needs a resolved pack, as the price isn't part of the sale's own record.
    virtual float Price() const = 0;
    virtual bool IsWarehouseFilled(const std::string& resourceName) const = 0;
};

/// A sale's record, joined with that of its pack.
class Sale : public ISale {
public:
    // Leaves the pack untouched, so a record that names another pack has to be resolved again.
    void AssociateWith(const Ref<SaleDynamicModel>& data) override { _data = data; }
    Ref<SaleDynamicModel> Data() const override { return _data; }
    Ref<InAppStaticModel> InApp() const override { return _inApp; }
    void SetInApp(const Ref<InAppStaticModel>& inApp) override { _inApp = inApp; }

    std::string Id() const override { return _data->id; }
    void SetId(const std::string& id) override { _data->id = id; }
    std::string InAppId() const override { return _data->in_app; }
    int StartTime() const override { return _data->start_time; }
    int EndTime() const override { return _data->end_time; }
    float Price() const override { return static_cast<float>(_inApp->pseudoprice); }
    bool IsWarehouseFilled(const std::string& resourceName) const override {
        return _inApp->IsWarehouseFilled(resourceName);
    }

private:
    Ref<SaleDynamicModel> _data;
    Ref<InAppStaticModel> _inApp;
};

using SaleFactory = Factory<Sale>;

/// Gives each sale the record of its pack.
class SalesWarehouse : public DataWarehouse<ISale> {
public:
    static void Describe(Type<SalesWarehouse>& type);

    using DataWarehouse::ResolveReferences;
    // The using declaration above keeps the base class's other overloads visible, which this
    // override would otherwise hide.
    bool ResolveReferences(ISale& sale) override;

private:
    Inject<IGameStaticModel> _gameStaticModel;
};

} // namespace game
