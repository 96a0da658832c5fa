#pragma once

#include "game/Game.h"

namespace game {

class CarController;
class CheckoutController;
class EmployeeController;
class GeneratorControllerBase;
class GeneratorModelBase;
class PeopleModel;
class WCController;

/// One visitor, as the rest of the park directs it. What ends in "Now", or begins with "SetOn", puts the visitor in
/// its place without a walk.
class IPeopleController : public virtual Object {
public:
    virtual void Initialize() = 0;
    virtual void Tick(float deltaTime) = 0;

    /// Answers its view's node, for the pool.
    virtual Ref<Node> Dispose() = 0;

    // What it is and where it has been. A zone is known by its bit.
    virtual int GetId() const = 0;
    virtual Ref<PeopleModel> GetModel() const = 0;
    virtual double GetValue() const = 0;
    virtual void AddValue(double value) = 0;
    virtual int GetZonesVisited() const = 0;
    virtual bool HasVisited(int zoneBit) const = 0;

    /// Once for each zone: a second mark would take the first one back.
    virtual void MarkHasVisited(int zoneBit) = 0;
    virtual bool IsPurchasingInMarket() const = 0;

    // Its figure.
    virtual Ref<Node> VisualObject() const = 0;
    virtual Vec3 WorldPosition() const = 0;
    virtual void ForceVisual(const std::string& look) = 0;

    /// Takes the figure off whatever seat it hangs on.
    virtual void ChangeManParentView() = 0;
    virtual void SetPositionTarget(Vec3 position) = 0;

    // Arriving.
    virtual void EnterParking() = 0;

    /// Stands beside the car.
    virtual void EnablePerson(int parkingSlot, const Ref<CarController>& car) = 0;
    virtual void StartFromCar(int parkingSlot, const Ref<CarController>& car) = 0;
    virtual void StartFromBus(Vec3 point) = 0;
    virtual void StartFromTutorial(Vec3 point) = 0;
    virtual void SetCarNull() = 0;

    // At the entrance.
    virtual void EnterCheckout(const Ref<CheckoutController>& checkout) = 0;
    virtual void SetOnCheckout(Vec3 position) = 0;
    virtual bool InCheckoutPosition() const = 0;
    virtual void PayInCheckout(double amount) = 0;
    virtual void ShowPayPartickes(double amount) = 0;
    virtual void GoToCheckoutAngry() = 0;

    // Waiting. These only make it wander: `PeopleSystem` also puts it on the list from which it is called.
    virtual void GoToWaitingZone() = 0;
    virtual void GoToWaitingWCZone() = 0;
    virtual void SetExtraTimeInWaitingZone(float seconds) = 0;
    virtual void TeleportToWaitZone() = 0;
    virtual void EnterNoneState() = 0;

    // At a ride.
    virtual void ComeToTicket(const Ref<GeneratorControllerBase>& generator,
                              const Ref<GeneratorModelBase>& generatorModel, Vec3 ticketPosition) = 0;
    virtual void ComeToAttractionRide(const Ref<GeneratorControllerBase>& generator, Vec3 position) = 0;
    virtual void ComeToAttractionRideNow(const Ref<GeneratorControllerBase>& generator, Vec3 position) = 0;
    virtual bool IsArrivedToAttractionRideQueue() const = 0;

    /// Without a seat it rides out of sight. The employee hears when it sits.
    virtual void SitOncabin(const Ref<EmployeeController>& employee, const Ref<Node>& seat, Vec3 leavePosition,
                            float waitTime) = 0;
    virtual void ForceTerminateSitOnCabin(const Ref<Node>& seat) = 0;

    /// Its status cannot change until it has stepped out.
    virtual void LeaveCabin(float waitTime, bool goToWC, const Ref<EmployeeController>& employee) = 0;
    virtual void ForceTerminateLeaveCabin() = 0;

    // At a counter.
    virtual void ComeToEmployee(const Ref<EmployeeController>& employee, Vec3 position) = 0;
    virtual void SetOnEmployee(const Ref<EmployeeController>& employee, Vec3 position) = 0;

    // At the toilets.
    virtual void ComeToToilet(const Ref<GeneratorControllerBase>& toilet, Vec3 position) = 0;
    virtual void ComeToToiletNow(const Ref<GeneratorControllerBase>& toilet, Vec3 position) = 0;
    virtual void ComeToWC(const Ref<WCController>& wc, Vec3 position) = 0;
    virtual void SetOnWC(const Ref<WCController>& wc, Vec3 position) = 0;
    virtual void ExitMarketSick() = 0;

    /// For the generators, while they choose whom to seat.
    bool selectedToEnterCabin = false;
};

} // namespace game
