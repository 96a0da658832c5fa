#pragma once

#include "game/Game.h"

namespace game {

class IOrdersMenuUIModel;

/// What the buttons of the board do. Whatever costs gems is confirmed first.
class IOrdersMenuUIService : public virtual Object {
public:
    virtual Ref<IOrdersMenuUIModel> GetMenuUIModel() const = 0;
    /// Sends the customers away, which starts the cooldown.
    virtual void RefreshOrders() = 0;
    virtual void BuyCapacity() = 0;
    /// Answers whether it was started.
    virtual bool TakeOrder(const std::string& orderId) = 0;
    virtual void CompleteOrder(const std::string& orderId) = 0;
    virtual void ClaimOrder(const std::string& orderId) = 0;
    // These two end the cooldown.
    virtual void RefreshOrdersByVideo() = 0;
    virtual void BuyNewOrders() = 0;
    virtual void PurchaseBooster(const std::string& boosterId) = 0;
};

} // namespace game
