// What a tutorial's graph can do to the park itself. Only graphs name these classes.

#include "engine/core/Time.h"
#include "engine/scene/Scene.h"
#include "game/features/legendary_rides/slots/ITokenGeneratorSlotSystem.h"
#include "game/features/legendary_rides/slots/TokenGeneratorSlotView.h"
#include "game/features/orders/IOrderSystem.h"
#include "game/features/orders/ui/IOrdersUIService.h"
#include "game/features/tutorials/TutorialController.h"
#include "game/features/tutorials/actions/TutorialAction.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/park/generators/views/GeneratorViewBase.h"
#include "game/park/model/IslandModel.h"
#include "game/park/visitors/cars/CarController.h"
#include "game/park/visitors/cars/CarModel.h"
#include "game/park/visitors/cars/CarView.h"
#include "game/park/visitors/people/PeopleController.h"
#include "game/park/visitors/people/PeopleSystem.h"
#include "game/park/visitors/vans/MoneyVanSystem.h"
#include "game/park/visitors/vans/MoneyVanView.h"

namespace game::actions {

// Tops the balance up to `Money` and does not take anything away. With `Money` at 500 and a
// balance of 320, 180 is added; with a balance of 500 or more, `missing` is zero or negative and
// nothing is granted.
class EnsureMinimumMoney : public InstantTutorialAction {
public:
    static void Describe(Type<EnsureMinimumMoney>& type) {
        INJECT(_currenciesSystem);
        FIELDS(Money);
    }

private:
    void Run() override {
        // The difference is kept as a double, so a shortfall smaller than one still counts as
        // missing and is granted as it is.
        if (const double missing = Money.Value() - _marketSystem->GetMoney(); missing > 0) {
            _currenciesSystem->Add(CurrencyIds::Money, missing, {"TUTORIAL", "ADD_MISSING_RESOUCE"}, {}, false,
                                   "TUTORIAL");
        }
    }

    Inject<ICurrenciesSystem> _currenciesSystem;
    GraphInt Money;
};
REGISTER(EnsureMinimumMoney);

class ForceOrderID : public InstantTutorialAction {
public:
    static void Describe(Type<ForceOrderID>& type) {
        INJECT(_orderSystem);
        FIELDS(slotOrderId, orderId);
    }

private:
    // The slot goes first and the order second. Both are plain texts, so swapping them would still
    // compile.
    void Run() override { _orderSystem->ForceOrderToSlot(slotOrderId.Value(), orderId.Value()); }

    Inject<IOrderSystem> _orderSystem;
    GraphText slotOrderId;
    GraphText orderId;
};
REGISTER(ForceOrderID);

// Has no fields to fill, because `DeactivateCooldown` takes no slot or order: a graph cannot
// choose here which cooldown is meant.
class ForceDeactivateOrderCooldown : public InstantTutorialAction {
public:
    static void Describe(Type<ForceDeactivateOrderCooldown>& type) { INJECT(_orderSystem); }

private:
    void Run() override { _orderSystem->DeactivateCooldown(); }

    Inject<IOrderSystem> _orderSystem;
};
REGISTER(ForceDeactivateOrderCooldown);

// Finding things.

/// For after a building has changed its looks.
class RefreshVariables : public InstantTutorialAction {
    // Passes the machine that runs this action, so it is this graph's variables that are set anew.
    void Run() override { TutorialSystem->Controller()->SetVariables(Machine()); }
};
REGISTER(RefreshVariables);

// Takes the node from the slot system's own list of controllers. An empty list, or a first
// controller without a view, leaves `generatorTokenSlot` as it was, so a graph that needs the slot
// has to check the variable itself.
class FindFirstGeneratorTokenSlot : public InstantTutorialAction {
public:
    static void Describe(Type<FindFirstGeneratorTokenSlot>& type) {
        INJECT(_slotsSystem);
        FIELDS(generatorTokenSlot);
    }

private:
    void Run() override {
        const List<Ref<ITokenGeneratorSlotController>> slots = _slotsSystem->Controllers();
        // `First()` is asked only of a list that has something in it. The view is turned into a
        // `Component` because the node is reached through that type.
        if (const auto view = slots.IsEmpty() ? nullptr : slots.First()->View().As<Component>()) {
            generatorTokenSlot.SetValue(view->GetNode());
        }
    }

    Inject<ITokenGeneratorSlotSystem> _slotsSystem;
    GraphNode generatorTokenSlot;
};
REGISTER(FindFirstGeneratorTokenSlot);

// Searches the scene for a slot's view instead of asking the slot system, so it needs no injection
// and does not depend on the order of controllers. When no view is found the variable keeps its
// value.
class FindGeneratorTokenSlot : public InstantTutorialAction {
public:
    static void Describe(Type<FindGeneratorTokenSlot>& type) { FIELDS(generatorTokenSlot); }

private:
    void Run() override {
        if (const auto view = Scenes::FindComponent<TokenGeneratorSlotView>()) {
            generatorTokenSlot.SetValue(view->GetNode());
        }
    }

    GraphNode generatorTokenSlot;
};
REGISTER(FindGeneratorTokenSlot);

/// The first cabin of some ride.
class FindGeneratorBuild : public InstantTutorialAction {
public:
    static void Describe(Type<FindGeneratorBuild>& type) { FIELDS(generatorBuild); }

private:
    // A ride fits when its node has a `SelectController` of type ZONE in its children and it has
    // an employee object at index 0. The loop does not stop at a match: if the second and the
    // fourth view fit, the object of the fourth is what stays in `generatorBuild`.
    void Run() override {
        for (const Ref<GeneratorViewBase>& view : Scenes::FindComponents<GeneratorViewBase>()) {
            const auto selectable = view->GetNode().GetComponentInChildren<SelectController>();
            if (selectable && selectable->type == SelectController::eType::ZONE && view->GetEmployeeSceneObject(0)) {
                generatorBuild.SetValue(view->GetEmployeeSceneObject(0));
            }
        }
    }

    GraphNode generatorBuild;
};
REGISTER(FindGeneratorBuild);

// Vehicles and visitors. At the limit of visitors nobody comes, and the graph goes on.

class SpawnCar : public InstantTutorialAction {
public:
    // The variable is written only when a car was given. Otherwise it keeps its earlier value, and
    // later steps of the graph must allow for that.
    static void Describe(Type<SpawnCar>& type) { FIELDS(SpawnedCar); }

private:
    void Run() override {
        if (const Ref<CarController> car = TutorialSystem->GetCarGoingToParking()) {
            SpawnedCar.SetValue(car->View()->VisualObject());
        }
    }

    GraphNode SpawnedCar;
};
REGISTER(SpawnCar);

// Asks for a car with as many people as there are looks, which is two, then dresses them in seat
// order: `client1Visual` for seat 0 and `client2Visual` for seat 1.
class ForceSpawnClientPair : public InstantTutorialAction {
public:
    static void Describe(Type<ForceSpawnClientPair>& type) { FIELDS(client1Visual, client2Visual); }

private:
    void Run() override {
        const List<std::string> looks{client1Visual.Value(), client2Visual.Value()};
        const Ref<CarController> car = _marketSystem->CreateNormalCarWithPeople(looks.Count());
        // The test of `car` belongs to the loop's condition, so without a car there are no rounds
        // at all. Seats are counted from the people really inside, so a car with one visitor uses
        // the first look only. The index also reads `looks`, so the car must not hold more people
        // than were asked for.
        for (int seat = 0; car && seat < car->Model()->peopleInside.Count(); ++seat) {
            car->Model()->peopleInside[seat]->ForceVisual(looks[seat]);
        }
    }

    GraphText client1Visual;
    GraphText client2Visual;
};
REGISTER(ForceSpawnClientPair);

// Brings a van that is already at its parking slot, so the graph need not wait for the drive. If
// `SpawnVan` gives none, the output is not touched.
class SpawnMoneyVanParked : public InstantTutorialAction {
public:
    static void Describe(Type<SpawnMoneyVanParked>& type) {
        INJECT(_moneyVanSystem);
        FIELDS(VanReferenceOutput);
    }

private:
    void Run() override {
        if (const Ref<MoneyVanView> van = _moneyVanSystem->SpawnVan()) {
            // The jump comes before the output is set, so whatever reads the variable finds the
            // van at its slot and not on its way.
            van->FinishTravelToParkingSlotInstantly();
            VanReferenceOutput.SetValue(van->VisualElement());
        }
    }

    Inject<MoneyVanSystem> _moneyVanSystem;
    GraphNode VanReferenceOutput;
};
REGISTER(SpawnMoneyVanParked);

/// An action that puts visitors straight into the park.
class MarketAction : public TutorialAction {
public:
    static void Describe(Type<MarketAction>& type) { INJECT(_peopleSystem); }

protected:
    /// Answers the last of them, if any came.
    Ref<IPeopleController> CreateVisitors(int quantity, Vec3 origin, const Action<IPeopleController&>& prepare) {
        Ref<IPeopleController> last;
        for (int count = 0; count < quantity; ++count) {
            // A visitor who is not created costs only that round. With `quantity` 3 and two
            // visitors created, `prepare` runs twice and the second of them is returned; with
            // `quantity` 0 the result is null.
            if (const Ref<IPeopleController> visitor = _peopleSystem->CreateNormalClient()) {
                visitor->StartFromTutorial(origin);
                // Runs after `StartFromTutorial`, so `prepare` has the last word on the visitor's
                // state. `CreatePeopleWithStar` counts on this when it calls `EnterNoneState`.
                prepare(*visitor);
                last = visitor;
            }
        }
        return last;
    }

    Inject<PeopleSystem> _peopleSystem;
};
REGISTER(MarketAction);

// Does all its work on entering. `peopleCreated` is written again for each visitor, so after a
// `quantity` of 3 it holds the last one who came.
class CreatePeople : public MarketAction {
public:
    static void Describe(Type<CreatePeople>& type) { FIELDS(quantity, originPoint, peopleCreated); }

private:
    void OnEnter() override {
        const auto note = [this](IPeopleController& visitor) { peopleCreated.SetValue(visitor.VisualObject()); };
        CreateVisitors(quantity.Value(), originPoint.Value(), {this, note});
        Finish();
    }

    GraphInt quantity;
    GraphVec3 originPoint;
    GraphNode peopleCreated;
};
REGISTER(CreatePeople);

/// A visitor steps off the island's first ride, and a moment later leaves stars for the orders.
class CreatePeopleWithStar : public MarketAction {
public:
    static void Describe(Type<CreatePeopleWithStar>& type) {
        INJECT(_orderSystem, _ordersUIService);
        FIELDS(quantity, stars, peopleCreated);
    }

private:
    // Expects the current island to list at least one generator and that generator's view to be
    // found, since the visitors start at the place where its cabin is left.
    void OnEnter() override {
        const std::string& firstRide = _marketSystem->CurrentIslandModel()->staticModel->generators.First();
        const auto prepare = [this](IPeopleController& visitor) {
            peopleCreated.SetValue(visitor.VisualObject());
            visitor.VisualObject()->SetName("TutorialPeople");
            // Holds the visitor back during the pause; `GoToWaitingZone` in `OnUpdate` sets the
            // last one moving again.
            visitor.EnterNoneState();
        };
        _people = CreateVisitors(quantity.Value(), _marketSystem->FindView(firstRide)->GetLeaveCabinPosition(),
                                 {this, prepare});
    }

    // Adds up the time of each frame until it is greater than `PauseSeconds`. With frames of 0.2
    // seconds the sum goes 0.2, 0.4, 0.6, so the third update gives the stars and finishes.
    void OnUpdate() override {
        _waitTime += Time::DeltaTime();
        if (_waitTime <= PauseSeconds) {
            return;
        }
        // The stars are added before the visitor is looked at, so the orders get them even when
        // nobody came or the visitor has gone since.
        _orderSystem->AddStars(stars.Value());
        if (_people) {
            _people->GoToWaitingZone();
            _ordersUIService->ShowStarOnPeople(*_people, stars.Value());
        }
        Finish();
    }

    static constexpr float PauseSeconds = 0.5f;

    float _waitTime = 0;
    // Weak, because the visitor may be gone before the pause is over; it has to be tested before
    // each use.
    Weak<IPeopleController> _people;

    Inject<IOrderSystem> _orderSystem;
    Inject<IOrdersUIService> _ordersUIService;
    GraphInt quantity;
    GraphInt stars;
    GraphNode peopleCreated;
};
REGISTER(CreatePeopleWithStar);

/// Brings the special visitor of the managers' event.
class SpawnSpecialManagersClientAction : public MarketAction {
    // Asks for a single visitor at a random waiting position. When none comes, `prepare` does not
    // run and "SpecialClient" is not set, but the action still finishes.
    void OnEnter() override {
        const auto prepare = [this](IPeopleController& visitor) {
            // `CreateVisitors` hands out the interface, while the special role is asked of the
            // concrete `PeopleController`, hence the cast.
            Ref<IPeopleController>(visitor).Cast<PeopleController>()->BeconeManagerEventSpecialClient();
            _peopleSystem->SetInWaitingZone(visitor.GetId());
            TutorialSystem->Controller()->SetSceneObjectReference("SpecialClient", visitor.VisualObject());
        };
        CreateVisitors(1, _marketSystem->GetRandomWaitingPosition(), {this, prepare});
        Finish();
    }
};
REGISTER(SpawnSpecialManagersClientAction);

} // namespace game::actions
