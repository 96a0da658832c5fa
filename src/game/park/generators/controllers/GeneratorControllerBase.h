#pragma once

#include "game/Game.h"

namespace game {

class BoostersSystem;
class EmployeeController;
class EmployeeModel;
class GeneratorModelBase;
class GeneratorView;
class GeneratorViewBase;
class IGeneratorEventsEmitter;
class IGeneratorManagerSubController;
class IGeneratorManagerSubControllerFactory;
class IMessageBus;
class IPeopleController;
class MarketSystem;

/// Drives one building frame by frame. It holds what all kinds share: the ticket office and the queue, the cabins, the
/// boost, and the change of looks after a purchase. The market takes it from the pool, calls `Init`, ticks it, and
/// calls `Reset` before it goes back.
class GeneratorControllerBase : public Component {
public:
    enum class eGeneratorStatus { WAIT_LOAD_PEOPLE, LOADING_PEOPLE, RUNNING, UNLOADING_PEOPLE };

    // In seconds.
    static constexpr float RIDE_FINISH_DELAY = 1.5f;
    static constexpr float RIDE_QUEUE_DELAY = 0.5f;
    static constexpr float MAX_LEVEL_UP_PARTICLE_TIME = 0.2f;

    static void Describe(Type<GeneratorControllerBase>& type);

    // Its life.
    virtual void Init(const Ref<GeneratorModelBase>& model, const Ref<GeneratorViewBase>& view);
    virtual void SetView(const Ref<GeneratorViewBase>& view, bool force);
    virtual void Tick(float deltaTime);
    virtual void Reset();

    const std::string& GetId() const;
    const Ref<GeneratorModelBase>& Model() const { return _model; }
    const Ref<GeneratorViewBase>& View() const { return _view; }
    const Ref<IGeneratorManagerSubController>& Manager() const { return _manager; }
    eGeneratorStatus Status() const { return _currentStatus; }

    // Purchases. What returns a flag tells whether the looks changed.
    virtual bool BuildOrLevelUp(bool changeVisuals);
    /// The action runs just before the view swaps its template.
    virtual bool RefreshVisuals(bool changeVisuals = true, const Action<>& beforeRefreshVisuals = {});
    /// Staffs the cabins that are new, and starts calling visitors.
    virtual void RefreshGenerator();
    virtual void OnConstructionStateChanged(bool inProgress) {}

    void StartBoost(float duration);
    void FinishBoost();

    int GetClientsCapacity() const;
    int GetCabinClientsCapacity(int cabinIndex) const;
    float GetRideDuration(bool withQueueDelay) const;

    // Visitors.
    /// Puts a visitor at the end of the queue without a ticket or a walk.
    void GoToAttractionRideNow(const Ref<IPeopleController>& visitor);
    /// The visitor has paid, and joins the queue a moment later.
    void ComeToQueueFromTicket(const Ref<IPeopleController>& visitor, double amount);
    /// The visitor has paid, but will not ride.
    void WatchAndLeave(const Ref<IPeopleController>& visitor);
    /// Where the visitor with so many others before them stands.
    Vec3 QueuePosition(int queueOrder) const;

protected:
    /// How long a ride that runs without visitors rests.
    static constexpr float SecondsBetweenShowRuns = 1;

    virtual void OnBoostStarted() {}
    virtual void OnBoostFinished() {}
    virtual Ref<EmployeeController> CreateNewEmployee(const Ref<EmployeeModel>& employeeModel,
                                                      const Ref<GeneratorView>& generatorView,
                                                      const Ref<GeneratorModelBase>& generatorModel);
    virtual void RefreshEmployees();
    /// Moves up those who wait in the queue.
    virtual void RefreshPeopleInQueue();

    void RefreshBoost(float deltaTime);
    void RebuildLevelBonus();
    void CreateNewEmployees();

    void StartCustomersQueueRoutine();
    void StopCustomersQueueRoutine();
    void ComeToTicket(const Ref<IPeopleController>& visitor);
    void RemoveClientFromTicket(const Ref<IPeopleController>& visitor);
    void AddClientToQueue(const Ref<IPeopleController>& visitor);
    void ComeToQueue(int queueOrder);
    /// The first who has arrived in the queue, if anybody has.
    Ref<IPeopleController> GetFirstCustomerInQueue() const;

    /// Starts a run: the ride moves after a moment, and the model learns how long the run takes.
    void PlayAmusementAnimation();
    void StartAllEmployees();
    /// Empties every cabin at once.
    void ForceEndProducingNow(bool shouldSearchCustomers);
    void ForceEndProducingEmployee(EmployeeController& employee);

    bool IsAttractionClosedByConstruction() const;
    void EnsureConstructionState();
    void EnsureClosedByConstruction();
    void EnsureOpenAfterConstruction();
    /// Sends away those at the ticket office and in the queue.
    void SendQueuedPeopleToWaitingZone();

    Inject<IMessageBus> _messageBus;
    Inject<MarketSystem> _marketSystem;
    Inject<Container> _container;

    Ref<GeneratorModelBase> _model;
    Ref<GeneratorViewBase> _view;
    Ref<GeneratorView> _generatorView; ///< The view, if it is of that class.
    List<Ref<EmployeeController>> _employees;
    eGeneratorStatus _currentStatus = eGeneratorStatus::WAIT_LOAD_PEOPLE;

private:
    Routine GetCustomersToQueue();
    Routine WaitAndGoToAttractionRide(Ref<IPeopleController> visitor, double amount);
    Routine WaitAndStartAnimation(float waitTime);
    bool HasRoomInQueue() const;

    Inject<IGeneratorManagerSubControllerFactory> _generatorManagerSubControllerFactory;
    Inject<IGeneratorEventsEmitter> _emitter;
    Inject<BoostersSystem> _boostersSystem;

    Ref<IGeneratorManagerSubController> _manager;
    RoutineHandle _customersToQueue;
    RoutineHandle _animationStart;
    double _timeLevelUpParticle = 0;
    bool _isClosedByConstruction = false;
};

} // namespace game
