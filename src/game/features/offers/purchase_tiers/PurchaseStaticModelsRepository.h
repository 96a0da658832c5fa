#pragma once

#include "game/Game.h"

namespace game {

class MarketGameStaticModel;

/// The limits of spending that sort players into the steps of one tier.
class IPurchaseTierStaticModel : public virtual Object {
public:
    virtual std::string Id() const = 0;
    /// Rising.
    virtual const List<float>& TierLimits() const = 0;
    /// The most steps by which it falls at a time.
    virtual int Decrement() const = 0;
    /// The seconds of spending that count.
    virtual int Duration() const = 0;
};

/// Finds the tiers' records.
class IPurchaseStaticModelsRepository : public virtual Object {
public:
    /// One that is missing is logged, and answers nothing.
    virtual Ref<IPurchaseTierStaticModel> GetStaticModel(const std::string& id) const = 0;
    virtual List<std::string> GetStaticModelIds() const = 0;
};

/// Reads the park's table.
class PurchaseStaticModelsRepository : public IPurchaseStaticModelsRepository {
public:
    static void Describe(Type<PurchaseStaticModelsRepository>& type);

    Ref<IPurchaseTierStaticModel> GetStaticModel(const std::string& id) const override;
    List<std::string> GetStaticModelIds() const override;

private:
    Inject<MarketGameStaticModel> _staticModel;
};

} // namespace game
