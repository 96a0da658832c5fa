#pragma once

#include "game/park/visitors/cars/CarModel.h"

namespace game {

class CarSystem;
class IMessageBus;
class MarketSystem;
class PeopleSystem;
class SceneObjectPool;

/// One car: it drives in, lets its visitors out one by one, waits for the first of them and drives home.
class CarController : public virtual Object {
public:
    using Factory = engine::Factory<CarController>;

    enum class eStatus { NONE, GOING_TO_PARKING, WAITING_TO_RETURN_PEOPLE, EXITTING };

    static void Describe(Type<CarController>& type);

    CarController(const Ref<CarModel>& model, const Ref<CarView>& view);

    /// Both are empty once it has been disposed.
    const Ref<CarModel>& Model() const { return _model; }
    const Ref<CarView>& View() const { return _view; }
    eStatus Status() const { return _status; }
    bool IsGoingToParking() const { return _status == eStatus::GOING_TO_PARKING; }
    bool IsCarParked() const { return _model->IsParked(); }

    /// A missing visitor is skipped.
    void AddPeople(const Ref<IPeopleController>& visitor);
    void StartParking();
    void Tick(float deltaTime);

    void AssociateWithParkingSlot(int index) { _model->parkingSlotIndex = index; }
    void BreakParkingSlotAssociation() { AssociateWithParkingSlot(CarModel::NO_PARKING_SLOT_INDEX); }

    /// Puts it where it is heading, at once.
    void ForcePark();

    /// The same, with its visitors standing beside it. Such a car waits for all of them.
    void ForceParked();

    void OnePeopleReturned();
    void ExitParking();
    void Dispose();

protected:
    virtual void StateExitting();
    virtual void StateGoingToParking();
    virtual void OnClickedEvent() {}

private:
    void OnParkInSlotFinished();
    Routine SpawnPeople();
    void SetOnlyReturnToCarFirstPeople();
    void LeaveWhenAllAreBack();
    void PrepareDeleteCarAndPeople();

    Inject<SceneObjectPool> gameplayerObjectPool;
    Inject<CarSystem> carSystem;
    Inject<PeopleSystem> peopleSystem;
    Inject<MarketSystem> marketSystem;
    Inject<IMessageBus> MessageBus;

    Ref<CarModel> _model;
    Ref<CarView> _view;
    eStatus _status = eStatus::NONE;
    bool hasParking = false; ///< It found a place, or one in the queue, when it came.
    RoutineHandle visitorRoutine;
};

} // namespace game
