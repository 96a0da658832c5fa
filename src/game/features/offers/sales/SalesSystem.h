#pragma once

#include "game/Game.h"

namespace game {

class OfferTakingResult;

/// The sales that the server offers to the user.
class ISalesSystem : public virtual Object {
public:
    virtual void Purchase(const std::string& id, const Action<const OfferTakingResult&>& onSuccess,
                          const Action<>& onFailure) = 0;
    virtual void Refresh(const Action<>& onSuccess, const Action<>& onFailure) = 0;

    /// Builds the warehouse of sales anew from the dynamic model.
    virtual void RefreshWarehouses() = 0;
};

/// Keeps the sales in their warehouse, and takes their offers.
class SalesSystem : public ISalesSystem {
public:
    void Purchase(const std::string& id, const Action<const OfferTakingResult&>& onSuccess,
                  const Action<>& onFailure) override;
    void Refresh(const Action<>& onSuccess, const Action<>& onFailure) override;
    void RefreshWarehouses() override;
};

} // namespace game
