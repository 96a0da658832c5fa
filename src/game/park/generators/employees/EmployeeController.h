#pragma once

#include "game/park/generators/employees/EmployeeModel.h"
#include "game/park/generators/employees/EmployeeView.h"
#include "game/park/generators/employees/ProgressThrottle.h"

namespace game {

class GeneratorModelBase;
class GeneratorView;
class IMessageBus;
class PeopleSystem;

/// One cabin of a ride with its worker. It seats a batch of visitors, counts the run down and lets them out again;
/// the ride's controller says when.
class EmployeeController : public virtual Object {
public:
    static void Describe(Type<EmployeeController>& type);

    EmployeeController(const Ref<EmployeeModel>& model, const Ref<GeneratorView>& generatorView,
                       const Ref<GeneratorModelBase>& generatorModel);

    const Ref<EmployeeModel>& Model() const { return _model; }
    virtual void Tick(float deltaTime);

    // Waiting for visitors.
    void SearchCustomers(float waitTime);
    void StateWaitingToSearch();
    bool IsWaitingCustomer() const;

    // Loading.
    void SetCustomerInSeat(List<Ref<IPeopleController>> visitors);
    /// For a cabin that got nobody.
    void SetAllCustomersAsSit() { _model->customersWaitingToSit = 0; }
    bool GetAllCustomersInSeat() const { return _model->customersWaitingToSit <= 0; }
    void ForceCustomersInSeat();
    void RefreshPeoplePoint();

    // Running.
    void StartProducing();
    void StateProducing(float deltaTime);
    bool IsProcessingClient() const { return _model->phase == EmployeeModel::ePhase::PRODUCING; }

    // Unloading: one visitor after another, or all at once.
    void EndProducing();
    void EndProducingNow();
    const List<Ref<IPeopleController>>& PeopleLeavingCabin() const { return _peopleLeavingCabin; }
    bool AllClientesLeftCabin() const { return _model->customersLeftToUnload <= 0; }
    void ForceTerminateLeaveCabin();

    // What visitors report.
    virtual void CustomerArrived() {}
    virtual void CustomerArrivedToSeat() { --_model->customersWaitingToSit; }
    void CustomerLeaveCabin() { --_model->customersLeftToUnload; }

    bool clientsAssigned = false; ///< A batch has been taken from the queue for it, and has not been let out yet.

protected:
    const Ref<EmployeeModel> _model;
    const Ref<GeneratorModelBase> _generatorModel;

private:
    void StopRun();
    void LetOut(IPeopleController& visitor, float delay);

    Inject<PeopleSystem> _peopleSystem;
    Inject<IMessageBus> _messageBus;

    const Ref<GeneratorView> _generatorView;
    EmployeeView _view;
    ProgressThrottle _nextUpdateWidget;
    List<Ref<IPeopleController>> _peopleLeavingCabin;
};

/// A stand that needs no orders: it starts as soon as its group sits, and stops by its own clock.
class EmployeeIndividual : public EmployeeController {
public:
    using EmployeeController::EmployeeController;

    void Tick(float deltaTime) override;
    void CustomerArrived() override;
    void CustomerArrivedToSeat() override;
};

} // namespace game
