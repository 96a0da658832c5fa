#pragma once

#include "game/Game.h"

namespace game {

class IPeopleController;
class OrderStarPeopleWidget;

/// Shows in the park the stars that visitors leave.
class IOrdersUIService : public virtual Object {
public:
    /// Floats the stars over a visitor's head, and flies them to the vault. Call it just before adding them.
    virtual void ShowStarOnPeople(IPeopleController& visitor, int stars) = 0;
    /// From the park's pool, hidden and ready to be shown.
    virtual Ref<OrderStarPeopleWidget> GetStarWidget() = 0;
    virtual void ShowStarsVaultFullNotification() = 0;
};

} // namespace game
