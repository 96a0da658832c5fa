/*
 * Steers one visitor by joining its model, its view, its bonuses and one state object for the
 * current status. Calls such as ComeToEmployee write a target into the model and then enter a
 * status, and the new state works on that same model and view until the next change. Getting out
 * of a cabin interrupts this flow: from LeaveCabin until OnLeaveCabinComplete, status changes are
 * ignored. The ticket, ride and toilet steps hand over to each other through callbacks that the
 * view runs on arrival, with the model holding the ride or counter in question.
 */
#pragma once

#include "game/park/visitors/people/IPeopleController.h"
#include "game/park/visitors/people/PeopleModel.h"

namespace game {

class IBonusesSystem;
class ICurrenciesSystem;
class IPeopleBonusesService;
class IPeopleBonusesServiceFactory;
class IPeopleEventsEmitter;
class MarketSystem;
class PeopleStateBase;
class PeopleSystem;
class PeopleView;
class VIPSystem;

/// The brain of one visitor: its state, and what it does at each building (in PeopleControllerActions.cpp).
class PeopleController : public IPeopleController {
public:
    using eStatus = PeopleModel::eStatus;

    static void Describe(Type<PeopleController>& type);

    // Only stores the two; the bonuses service is still empty until Initialize.
    PeopleController(const Ref<PeopleModel>& model, const Ref<PeopleView>& view) : _model(model), _view(view) {}

    // Has to run before Dispose, ticket sales and GoToExit, which use the bonuses service without
    // checking for it.
    void Initialize() override;
    void Tick(float deltaTime) override;
    Ref<Node> Dispose() override;

    /// Every change of status goes through here. The status that it already has is left and entered again.
    void EnterStatus(eStatus status);

    int GetId() const override { return _model->id; }
    Ref<PeopleModel> GetModel() const override { return _model; }
    double GetValue() const override { return _model->accumulatedCash; }
    void AddValue(double value) override { _model->accumulatedCash += value; }
    int GetZonesVisited() const override { return _model->totalVisitedZones; }
    // Each zone has its own bit. With zones 1 and 4 visited the mask is 5, so asking for 4 gives
    // true and asking for 2 gives false.
    bool HasVisited(int zoneBit) const override { return (zoneBit & _model->visitedZonesORed) > 0; }
    void MarkHasVisited(int zoneBit) override { _model->MarkZoneAsVisited(zoneBit); }
    bool IsPurchasingInMarket() const override;

    /// A special client never becomes a fan.
    void BecomeFan(const GeneratorModelBase& tokenRide);
    void BeconeManagerEventSpecialClient();

    Ref<Node> VisualObject() const override;
    Vec3 WorldPosition() const override;
    void ForceVisual(const std::string& look) override;
    void ChangeManParentView() override;
    void SetPositionTarget(Vec3 position) override;

    // Leaves the visitor without a state object until the next status.
    void EnterParking() override { EnterStatus(eStatus::PARKING); }
    void EnablePerson(int parkingSlot, const Ref<CarController>& car) override;
    void StartFromCar(int parkingSlot, const Ref<CarController>& car) override;
    void StartFromBus(Vec3 point) override;
    void StartFromTutorial(Vec3 point) override;
    void SetCarNull() override { _model->car = nullptr; }

    void GoToCheckout() { EnterStatus(eStatus::WAY_TO_CHECKOUT); }
    void EnterCheckout(const Ref<CheckoutController>& checkout) override;
    void SetOnCheckout(Vec3 position) override;
    bool InCheckoutPosition() const override { return _model->targetReached; }
    // Only shows the payment; no money is added to the currencies here.
    void PayInCheckout(double amount) override;
    void ShowPayPartickes(double amount) override { PayInCheckout(amount); }
    void GoToCheckoutAngry() override;

    void GoToWaitingZone() override { EnterStatus(eStatus::WAITING); }
    void ExitFromZone() { GoToWaitingZone(); }
    void GoToWaitingWCZone() override { EnterStatus(eStatus::WAITING_WC); }
    // Only stores the time in the model; the status stays as it is.
    void SetExtraTimeInWaitingZone(float seconds) override { _model->extraTimeForNextWaitInZone = seconds; }
    void TeleportToWaitZone() override;
    void EnterNoneState() override { EnterStatus(eStatus::NONE); }

    void ComeToTicket(const Ref<GeneratorControllerBase>& generator, const Ref<GeneratorModelBase>& generatorModel,
                      Vec3 ticketPosition) override;

    /// The price of its next ticket, which this also books as bought.
    double CalculateTicketPrice(const GeneratorModelBase& generatorModel);
    void ComeToAttractionRide(const Ref<GeneratorControllerBase>& generator, Vec3 position) override;
    // Teleports to the position first and then goes on as ComeToAttractionRide does.
    void ComeToAttractionRideNow(const Ref<GeneratorControllerBase>& generator, Vec3 position) override;
    bool IsArrivedToAttractionRideQueue() const override;
    // Has to come before LeaveCabin, which uses the leave position stored here. The status does
    // not change.
    void SitOncabin(const Ref<EmployeeController>& employee, const Ref<Node>& seat, Vec3 leavePosition,
                    float waitTime) override;
    void ForceTerminateSitOnCabin(const Ref<Node>& seat) override;
    void LeaveCabin(float waitTime, bool goToWC, const Ref<EmployeeController>& employee) override;
    // Hands the view the same completion callback as LeaveCabin, since only that callback lets
    // status changes through again.
    void ForceTerminateLeaveCabin() override;

    void ComeToEmployee(const Ref<EmployeeController>& employee, Vec3 position) override;
    // Puts the visitor at the counter without a walk, then goes on as ComeToEmployee does.
    void SetOnEmployee(const Ref<EmployeeController>& employee, Vec3 position) override;

    void ComeToToilet(const Ref<GeneratorControllerBase>& toilet, Vec3 position) override;
    void ComeToToiletNow(const Ref<GeneratorControllerBase>& toilet, Vec3 position) override;
    void ComeToWC(const Ref<WCController>& wc, Vec3 position) override;
    void SetOnWC(const Ref<WCController>& wc, Vec3 position) override;

    // Leaving: first to the park's exit, and from there to its car or off the map.
    void GoToExit();
    void ExitMarketAngry();
    void ExitMarketSick() override;
    // Pays again on each call, as it resets nothing. GoToExit calls it once each time.
    void CheckSatisfiedClientsBonusReward();
    // The car in the model decides: with one the visitor goes to EXIT, without one to EXIT_BRIDGE.
    void ExitMarket() { EnterStatus(_model->car ? eStatus::EXIT : eStatus::EXIT_BRIDGE); }

private:
    /// Empty for one on its way in from the car park.
    Ref<PeopleStateBase> CreateState(eStatus status) const;
    // Given to the view as the callback for the walk in from car or bus, and called directly for
    // the tutorial.
    void OnEnteredMarket();

    // An empty callback is allowed, as SetPositionTarget passes one.
    void WalkTo(Vec3 position, const Action<>& onArrived);
    // Turns the visitor the way it would have walked, then teleports it.
    void PlaceFacing(Vec3 position);
    Vec3 GetEntryPosition(const GeneratorControllerBase& generator) const;
    void BuyTickets(const Ref<GeneratorControllerBase>& generator, const Ref<GeneratorModelBase>& generatorModel,
                    Vec3 ticketPosition);
    void PayTicket(GeneratorControllerBase& generator, const GeneratorModelBase& generatorModel);
    void GoToQueue(GeneratorControllerBase& generator, double price);
    void WatchAndLeaveRide(GeneratorControllerBase& generator, const GeneratorModelBase& generatorModel, double price);
    // The last step of a ride, also for a visitor that only watched and never sat in a cabin.
    void OnLeaveCabinComplete(bool goToWC);
    void GoToWcOrWaitingZone(bool goToWC);

    float GetLocalBonus(const std::string& bonusId) const;
    // Only draws the amount above the visitor; the caller has to add the money itself.
    void ShowMoney(double amount) const;

    Ref<PeopleStateBase> _lastStatus; ///< None on the way in from the car park. First, as every frame reads it.

    Inject<MarketSystem> _marketSystem;
    Inject<PeopleSystem> _peopleSystem;
    Inject<VIPSystem> _vipSystem;
    Inject<IPeopleBonusesServiceFactory> _bonusesServiceFactory;
    Inject<IBonusesSystem> _bonusesSystem;
    Inject<ICurrenciesSystem> _currenciesSystem;
    Inject<IPeopleEventsEmitter> _eventsEmitter;

    // Shared with the view, the bonuses service and the current state, so a change made here is
    // seen by all of them.
    Ref<PeopleModel> _model;
    // Dispose, VisualObject and LeaveCabin allow for an empty view.
    Ref<PeopleView> _view;
    Ref<IPeopleBonusesService> _bonusesService;
    // Written by SitOncabin and used by LeaveCabin, already with its random offset.
    Vec3 leaveCabinPosition{};
    // True from LeaveCabin to OnLeaveCabinComplete. If it were not cleared, EnterStatus would
    // ignore every later change.
    bool leavingCabin = false;
};

} // namespace game
