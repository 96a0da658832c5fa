/*
 * Splits what the park reports about its visitors from what is earned by it. Callers need only the
 * interface, while the implementation holds the injected services and passes each reward on to
 * them, keeping no totals of its own. Forward declarations are enough here, since the services
 * appear only as template arguments and the other types only by reference.
 */
#pragma once

#include "game/Game.h"

namespace game {

class GeneratorControllerBase;
class IBonusesSystem;
class IManagersEventsService;
class IOrderSystem;
class IOrdersUIService;
class IPeopleController;
class IPerksSystem;
class WCController;
struct ManagerEventPointsData;

/// Hears what visitors do.
class IPeopleEventsEmitter : public virtual Object {
public:
    virtual void OnTicketsBuyed(IPeopleController& visitor, GeneratorControllerBase& generator) = 0;
    virtual void OnPeopleComeToWC(IPeopleController& visitor, const Ref<WCController>& wc) = 0;
    virtual void OnPeopleExitRide(IPeopleController& visitor) = 0;
    virtual void OnPeoplePayCheckout(int id) = 0;
};

/// Turns it into points for the managers event and stars for the orders.
class PeopleEventsEmitter : public IPeopleEventsEmitter {
public:
    static void Describe(Type<PeopleEventsEmitter>& type);

    void OnTicketsBuyed(IPeopleController& visitor, GeneratorControllerBase& generator) override;
    void OnPeopleComeToWC(IPeopleController& visitor, const Ref<WCController>& wc) override;
    void OnPeopleExitRide(IPeopleController& visitor) override;
    // Paying at an entrance earns neither points nor stars, but the interface requires an answer
    // to it.
    void OnPeoplePayCheckout(int id) override {}

private:
    bool EarnsEventPoints(const IPeopleController& visitor) const;
    // Call only while an event is active.
    void AddEventPoints(const ManagerEventPointsData& points);

    Inject<IManagersEventsService> _managersEventsService;
    Inject<IPerksSystem> _perksSystem;
    Inject<IOrderSystem> _orderSystem;
    Inject<IOrdersUIService> _ordersUIService;
    Inject<IBonusesSystem> _bonusesSystem;
};

} // namespace game
