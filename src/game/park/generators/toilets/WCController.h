#pragma once

#include "game/park/generators/employees/EmployeeView.h"
#include "game/park/generators/employees/ProgressThrottle.h"
#include "game/park/generators/toilets/WCModel.h"

namespace game {

class GeneratorModelCommon;
class GeneratorView;
class MarketSystem;

/// A stall is animated just like a ride's worker.
using WCView = EmployeeView;

/// One stall of a toilet block. It serves a visitor at a time, who is charged on leaving.
class WCController : public virtual Object {
public:
    static void Describe(Type<WCController>& type);

    WCController(const Ref<WCModel>& model, const Ref<GeneratorView>& generatorView,
                 const Ref<GeneratorModelCommon>& generatorModel);

    const Ref<WCModel>& Model() const { return _model; }
    bool IsReady() const { return _model->phase == WCModel::ePhase::READY; }
    bool IsInUse() const { return _model->phase == WCModel::ePhase::PRODUCING; }
    void Tick(float deltaTime);

    // In the order of a visit.
    void SearchCustomers();
    void SetCustomer(const Ref<IPeopleController>& visitor);
    void CustomerArrived();
    void EndProducing();

    /// Tells its visitor where the stall stands now.
    void RefreshPeoplePoint();

private:
    void StateWaitingToSearch();
    void StartProducing();
    void StateProducing(float deltaTime);

    Inject<MarketSystem> _marketSystem;

    const Ref<WCModel> _model;
    const Ref<GeneratorModelCommon> _generatorModel;
    const Ref<GeneratorView> _generatorView;
    WCView _view;
    ProgressThrottle _nextUpdateWidget;
};

} // namespace game
