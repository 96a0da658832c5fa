#pragma once

#include "game/park/visitors/people/PeopleModel.h"

// What a visitor does in each of its statuses.
namespace game {

class ICurrenciesSystem;
class MarketSystem;
class PeopleSystem;
class PeopleView;
class VIPSystem;

/// A state that does nothing, and the base of the others.
class PeopleStateBase : public virtual Object {
public:
    void Attach(const Ref<MarketSystem>& marketSystem, const Ref<PeopleModel>& model, const Ref<PeopleView>& view);

    virtual void Enter() {}
    virtual void Tick(float deltaTime) {}
    virtual void Exit() {}

protected:
    void WalkTo(Vec3 position);

    Ref<MarketSystem> _marketSystem;
    Ref<PeopleModel> _model;
    Ref<PeopleView> _view;
};

/// Wanders about the waiting zones until a ride calls, or its patience runs out.
class PeopleStateWaiting : public PeopleStateBase {
public:
    void Enter() override;
    void Tick(float deltaTime) override;
    void Exit() override;

protected:
    /// In seconds.
    virtual float MaxWaitingTime() const;
    virtual void GiveUp();

private:
    float waitingTime = 0;
    float _patience = 0; ///< The longest wait of this stay.
};

/// The same until the toilets call.
class PeopleStateWaitingWC : public PeopleStateWaiting {
protected:
    float MaxWaitingTime() const override;
    void GiveUp() override;
};

/// Walks to a target, and acts once when it is there.
class PeopleStateWalking : public PeopleStateBase {
public:
    void Enter() override;
    void Tick(float deltaTime) override;

    bool informedZone = false;

protected:
    void Inform();
    virtual void OnArrived() {}
};

/// On its way to a place in a queue, standing there, or on the ride.
class PeopleStateWayToShop : public PeopleStateWalking {};

/// On its way to a ticket office.
class PeopleStateWayToBuyTickets : public PeopleStateWalking {};

/// Stands at a ticket office.
class PeopleStateBuyingTickets : public PeopleStateWalking {
public:
    void Enter() override;
};

/// On its way to a counter, or being served.
class PeopleStateWayToEmployee : public PeopleStateWalking {
public:
    void Enter() override;

protected:
    void OnArrived() override;
};

/// On its way to a stall, or in it.
class PeopleStateWayToWc : public PeopleStateWayToEmployee {
protected:
    void OnArrived() override;
};

/// A walk that lasts at least a second, however short it is.
class PeopleStateSlowWalk : public PeopleStateWalking {
public:
    void Enter() override;
    void Tick(float deltaTime) override;

protected:
    virtual Vec3 ChooseTarget() const = 0;

private:
    float timeToWait = 0;
};

/// On its way to the forecourt, where it asks for an entrance.
class PeopleStateWayToCheckout : public PeopleStateSlowWalk {
protected:
    Vec3 ChooseTarget() const override;
    void OnArrived() override;
};

/// In the queue of an entrance.
class PeopleStateCheckout : public PeopleStateBase {
public:
    void Enter() override;
};

/// On its way to the park's exit.
class PeopleStateWayToParking : public PeopleStateSlowWalk {
protected:
    Vec3 ChooseTarget() const override;
    void OnArrived() override;
};

/// Walks off the map, and is deleted there.
class PeopleStateExitBridge : public PeopleStateBase {
public:
    explicit PeopleStateExitBridge(const Ref<PeopleSystem>& peopleSystem) : _peopleSystem(peopleSystem) {}

    void Enter() override;
    void Tick(float deltaTime) override;

protected:
    virtual void WalkOut();
    virtual void OnArrived() {}

private:
    Ref<PeopleSystem> _peopleSystem;
    bool readyToDelete = false;
};

/// The same to its car.
class PeopleStateExit : public PeopleStateExitBridge {
public:
    using PeopleStateExitBridge::PeopleStateExitBridge;

protected:
    void WalkOut() override;
    void OnArrived() override;
};

/// An investor on its way to the first point of its tour.
class PeopleStateMoveVIP : public PeopleStateBase {
public:
    PeopleStateMoveVIP(const Ref<VIPSystem>& vipSystem, const Ref<ICurrenciesSystem>& currenciesSystem)
        : _vipSystem(vipSystem), _currenciesSystem(currenciesSystem) {}

    void Enter() override;
    void Exit() override;

private:
    void GoToNextPoint();

    Ref<VIPSystem> _vipSystem;
    Ref<ICurrenciesSystem> _currenciesSystem;
    List<Ref<Node>> points;
    int actualPoint = 0;
};

} // namespace game
