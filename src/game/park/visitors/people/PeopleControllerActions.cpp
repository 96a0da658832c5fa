// What a visitor does at entrances, rides, counters and toilets.

#include "game/base/kernel/diagnostics/Debug.h"
#include "game/features/quests/QuestConstants.h"
#include "game/park/bonuses/BonusesConstants.h"
#include "game/park/bonuses/IBonusesSystem.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/park/generators/employees/EmployeeController.h"
#include "game/park/generators/manager/GeneratorManagerSubController.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/generators/toilets/WCController.h"
#include "game/park/generators/views/GeneratorViewBase.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/view/MarketView.h"
#include "game/park/view/MarketVisualFeedbackSystem.h"
#include "game/park/visitors/checkouts/CheckoutController.h"
#include "game/park/visitors/people/PeopleBonusesService.h"
#include "game/park/visitors/people/PeopleController.h"
#include "game/park/visitors/people/PeopleEventsEmitter.h"
#include "game/park/visitors/people/PeopleStates.h"
#include "game/park/visitors/people/PeopleSystem.h"
#include "game/park/visitors/people/PeopleView.h"
#include "game/park/visitors/walking/Paths.h"
namespace game {
namespace {

/// How far from the ride's exit a visitor may step out, so that a cabin's riders do not stand in each other.
constexpr float LeaveCabinScatter = 0.3f;
constexpr float MoneyFeedbackRise = 3;

// True for a ride that visitors enter and leave by teleport, between an entry outside and an exit
// point inside.
bool NeedsTeleport(const GeneratorControllerBase& generator) {
    return generator.View()->NeedsTeleport();
}

Vec3 GetExitPosition(const GeneratorControllerBase& generator) {
    return generator.View()->GetExitPoint()->Position();
}

} // namespace

void PeopleController::EnterCheckout(const Ref<CheckoutController>& checkout) {
    // Stored before the status changes, so that the checkout state finds its checkout when it
    // enters.
    _model->checkoutController = checkout;
    EnterStatus(eStatus::CHECKOUT);
}

void PeopleController::SetOnCheckout(Vec3 position) {
    _view->TeleportToPosition(position);
    // The target is where the visitor already stands, which keeps the model's target in step with
    // the teleport.
    SetPositionTarget(position);
}

void PeopleController::PayInCheckout(double amount) {
    _view->ShowPayInCheckoutFeedback(amount);
}

void PeopleController::GoToCheckoutAngry() {
    _view->ShowGoToCheckoutAngry();
}

void PeopleController::ComeToTicket(const Ref<GeneratorControllerBase>& generator,
                                    const Ref<GeneratorModelBase>& generatorModel, Vec3 ticketPosition) {
    // Entered before any walk begins, so the old state has already left when the visitor gets its
    // new target.
    EnterStatus(eStatus::WAY_TO_BUY_TICKETS);
    if (!NeedsTeleport(*generator)) {
        BuyTickets(generator, generatorModel, ticketPosition);
        return;
    }

    // Second half of the way in: from the entry the visitor jumps to the exit point inside and
    // walks to the ticket place from there. OnLeaveCabinComplete goes the same way in reverse.
    const auto comeOutInside = [this, generator, generatorModel, ticketPosition] {
        // Asked again on arrival, as the answer may have changed during the walk. If no teleport
        // is needed any more, the visitor simply walks on.
        if (NeedsTeleport(*generator)) {
            _view->TeleportToPosition(GetExitPosition(*generator));
        }
        BuyTickets(generator, generatorModel, ticketPosition);
    };
    WalkTo(GetEntryPosition(*generator), {this, comeOutInside});
}

// A ride without an entry point of its own uses the market's common teleport position.
Vec3 PeopleController::GetEntryPosition(const GeneratorControllerBase& generator) const {
    const Ref<Node> entry = generator.View()->GetEntryPoint();
    return entry ? entry->Position() : _marketSystem->View()->GetGeneratorTeleportPosition();
}

void PeopleController::BuyTickets(const Ref<GeneratorControllerBase>& generator,
                                  const Ref<GeneratorModelBase>& generatorModel, Vec3 ticketPosition) {
    // OnLeaveCabinComplete reads the ride from here, even for a visitor that never joins the
    // queue, so it has to be set before the ticket is paid.
    _model->targetZone = generator;
    WalkTo(ticketPosition, {this, [this, generator, generatorModel] { PayTicket(*generator, *generatorModel); }});
}

// The ticket is paid before the ride, and the money is added at once. A visitor with the related
// customer bonus then only watches and leaves, while another joins the queue. Both count in the
// statistics and raise the ticket event.
void PeopleController::PayTicket(GeneratorControllerBase& generator, const GeneratorModelBase& generatorModel) {
    // Has to be called just once for each ticket, because it also adds to the visitor's running
    // total.
    const double price = CalculateTicketPrice(generatorModel);
    _currenciesSystem->Add(CurrencyIds::Money, price, {generatorModel.id, "BUY_TICKET"}, {}, false, generatorModel.id);
    _view->PlayPaySound();

    if (GetLocalBonus(BonusesConstants::RELATED_CUSTOMER_MULTIPLIER_ID) > 0) {
        WatchAndLeaveRide(generator, generatorModel, price);
    } else {
        GoToQueue(generator, price);
    }

    _marketSystem->AddToStatistic(QuestConstants::GetAttendedCustomerStatistic(generatorModel.id), 1);
    _marketSystem->AddToStatistic(QuestConstants::ATTENDED_CUSTOMERS_TOTAL, 1);
    _eventsEmitter->OnTicketsBuyed(*this, generator);
}

// Say earlier base prices sum to 100, this base price is 50, one zone is visited, and the bonuses
// are committed 0.1, enthusiastic 0.05 and related 1. The price starts at 100 * 0.1 + 50 = 60,
// grows by 0.05 * 2 * 60 to 66, and then doubles to 132. Each step builds on the one before, so
// their order matters.
double PeopleController::CalculateTicketPrice(const GeneratorModelBase& generatorModel) {
    // A negative bonus counts as 0, so these three can raise the price but never lower it.
    const double committed = std::max(GetLocalBonus(BonusesConstants::COMMITTED_CUSTOMERS_MULTIPLIER_ID), 0.0f);
    const double enthusiastic =
        std::max(_bonusesSystem->GetGlobalBonus(BonusesConstants::ENTHUSIASTIC_CUSTOMERS_MULTIPLIER_ID), 0.0f);
    const double related = std::max(GetLocalBonus(BonusesConstants::RELATED_CUSTOMER_MULTIPLIER_ID), 0.0f);

    const double basePrice = generatorModel.GetCurrentProduction() * _model->GetBonusesTicketPriceMultiplier();
    double price = _model->accumulatedRideTicketPrice * committed + basePrice;
    // The 1 stands for the ride being paid now, so the bonus already works with no zone visited.
    price += enthusiastic * (_model->totalVisitedZones + 1) * price;
    price += related * price;

    // Only the base price is added, 50 in the example, so that the extras do not feed into the
    // committed bonus of later tickets. The full price is kept apart for the reward on leaving.
    _model->accumulatedRideTicketPrice += basePrice;
    _model->lastRideTicketPriceBought = price;
    return price;
}

void PeopleController::GoToQueue(GeneratorControllerBase& generator, double price) {
    // An inactive ride cannot take the visitor into its queue, so it goes back to waiting. The
    // ticket is already paid by then.
    if (!generator.GetNode().IsActiveInHierarchy()) {
        GoToWaitingZone();
        return;
    }
    // Entered before the ride is told, so that a status the ride sets during its call is not
    // overwritten.
    EnterStatus(eStatus::BUYING_TICKETS);
    generator.ComeToQueueFromTicket(this, price);
}

void PeopleController::WatchAndLeaveRide(GeneratorControllerBase& generator, const GeneratorModelBase& generatorModel,
                                         double price) {
    // This visitor skips the cabin, so the visit, the fan status and the money display are all
    // handled here.
    MarkHasVisited(generatorModel.BitId());
    if (generatorModel.IsGeneratorToken()) {
        BecomeFan(generatorModel);
    }
    generator.WatchAndLeave(this);
    ShowMoney(price);
    // Joins the normal end of a ride, with a random draw against the ride's toilet chance.
    OnLeaveCabinComplete(Random::Value() < generatorModel.WcChance());
}

void PeopleController::ComeToAttractionRide(const Ref<GeneratorControllerBase>& generator, Vec3 position) {
    // The target is stored before the status changes, because the new state enters within that
    // call and works from the model.
    _model->targetPosition = position;
    _model->targetZone = generator;
    EnterStatus(eStatus::WAY_TO_SHOP_QUEUE);
}

void PeopleController::ComeToAttractionRideNow(const Ref<GeneratorControllerBase>& generator, Vec3 position) {
    _view->TeleportToPosition(position);
    ComeToAttractionRide(generator, position);
}

// The status is checked first, since the cast fits only while the queue state is the current one.
// Toilet queues use the same status, so this answers for them too.
bool PeopleController::IsArrivedToAttractionRideQueue() const {
    return _model->status == eStatus::WAY_TO_SHOP_QUEUE && _lastStatus.Cast<PeopleStateWayToShop>()->informedZone;
}

void PeopleController::SitOncabin(const Ref<EmployeeController>& employee, const Ref<Node>& seat, Vec3 leavePosition,
                                  float waitTime) {
    _model->targetEmployee = employee;
    // Without a seat the target lies very far away.
    _model->targetPosition = seat ? seat->Position() : PeopleView::VeryFarPosition;
    _view->JumpToPosition(seat, {}, waitTime);

    // An exit at x 10 and z 5 gives a place between 9.7 and 10.3 in x and between 4.7 and 5.3 in
    // z. The height stays the same.
    const float scatterX = Random::Range(-LeaveCabinScatter, LeaveCabinScatter);
    const float scatterZ = Random::Range(-LeaveCabinScatter, LeaveCabinScatter);
    leaveCabinPosition = leavePosition + Vec3(scatterX, 0, scatterZ);
}

void PeopleController::ForceTerminateSitOnCabin(const Ref<Node>& seat) {
    _view->ForceTerminateJumpToPosition(seat, {});
}

void PeopleController::LeaveCabin(float waitTime, bool goToWC, const Ref<EmployeeController>& employee) {
    if (!_view) {
        Debug::LogError("People view is null when try to leave the cabin");
        return;
    }

    _model->targetEmployee = employee;
    // With no wait the figure goes back to its own parent at once, before the view starts the
    // exit.
    if (waitTime == 0) {
        ChangeManParentView();
    }
    // Also kept in the model because ForceTerminateLeaveCabin takes the place from there.
    _model->targetPosition = leaveCabinPosition;
    // Set before the view is called. If the view finished within that call, setting it afterwards
    // would leave the visitor ignoring each later status.
    leavingCabin = true;
    _view->LeaveCabin(waitTime, leaveCabinPosition, {this, &PeopleController::OnLeaveCabinComplete}, goToWC);
}

void PeopleController::ForceTerminateLeaveCabin() {
    _view->ForceTerminateLeaveCabin(_model->targetPosition, {this, &PeopleController::OnLeaveCabinComplete});
}

void PeopleController::OnLeaveCabinComplete(bool goToWC) {
    // Held in a local for the callback below, so that the walk out still belongs to this ride if
    // the model's target zone changes meanwhile.
    const Ref<GeneratorControllerBase> generator = _model->targetZone;
    // A ride without a manager is counted too, as null.
    _model->managersConsecutivesData.AddCounter(generator->Manager() ? generator->Manager()->ManagerController()
                                                                     : nullptr);
    if (_model->targetEmployee) {
        _model->targetEmployee->CustomerLeaveCabin();
    }
    // Has to be cleared before the visitor is sent on, or the next status would be dropped.
    leavingCabin = false;

    if (!NeedsTeleport(*generator)) {
        GoToWcOrWaitingZone(goToWC);
        return;
    }

    // The walk ends at the exit point inside, and the teleport then puts the visitor at the entry
    // outside. Only after that is it sent to the toilet or to wait.
    const auto comeOutOutside = [this, generator, goToWC] {
        _view->TeleportToPosition(GetEntryPosition(*generator));
        GoToWcOrWaitingZone(goToWC);
    };
    WalkTo(GetExitPosition(*generator), {this, comeOutOutside});
}

void PeopleController::GoToWcOrWaitingZone(bool goToWC) {
    // Raised before the visitor is sent on, so listeners hear of the exit before its next status
    // is set.
    _eventsEmitter->OnPeopleExitRide(*this);
    if (goToWC) {
        _peopleSystem->GoToWaitingWCZone(GetId());
    } else {
        _marketSystem->EnterWaitZone(GetId());
    }
}

void PeopleController::ComeToEmployee(const Ref<EmployeeController>& employee, Vec3 position) {
    _model->targetEmployee = employee;
    _model->targetPosition = position;
    EnterStatus(eStatus::WAY_TO_EMPLOYEE);
}

void PeopleController::SetOnEmployee(const Ref<EmployeeController>& employee, Vec3 position) {
    // The visitor already stands at the counter when the status begins, so nothing is left to
    // walk.
    PlaceFacing(position);
    ComeToEmployee(employee, position);
}

void PeopleController::PlaceFacing(Vec3 position) {
    // Has to be worked out before the teleport; after it the visitor would stand at the position
    // and there would be no direction left.
    const Vec3 direction = Normalized(Paths::Flattened(position - WorldPosition()));
    _view->CancelPersonAnimation();
    VisualObject()->SetRotation(LookRotation(direction));
    _view->TeleportToPosition(position);
}

// Shares the queue status with rides but leaves the model's target zone as it was.
void PeopleController::ComeToToilet(const Ref<GeneratorControllerBase>& toilet, Vec3 position) {
    _model->targetPosition = position;
    EnterStatus(eStatus::WAY_TO_SHOP_QUEUE);
}

void PeopleController::ComeToToiletNow(const Ref<GeneratorControllerBase>& toilet, Vec3 position) {
    _view->TeleportToPosition(position);
    ComeToToilet(toilet, position);
}

void PeopleController::ComeToWC(const Ref<WCController>& wc, Vec3 position) {
    _model->targetWc = wc;
    _model->targetPosition = position;
    EnterStatus(eStatus::WAY_TO_WC);
    // Raised after the status is set, so listeners find the visitor already on its way. SetOnWC,
    // which skips the walk, does not raise it.
    _eventsEmitter->OnPeopleComeToWC(*this, wc);
}

void PeopleController::SetOnWC(const Ref<WCController>& wc, Vec3 position) {
    _model->targetWc = wc;
    _model->targetPosition = position;
    PlaceFacing(position);
    EnterStatus(eStatus::WAY_TO_WC);
}

// Pays a share of the last ticket for each visited zone. A last price of 132, a bonus of 0.1 and 3
// zones give 39.6.
void PeopleController::CheckSatisfiedClientsBonusReward() {
    const float satisfaction = GetLocalBonus(BonusesConstants::SATISFIED_CUSTOMERS_MULTIPLIER_ID);
    // Without the bonus, or without a paid ticket, nothing is added and no sound is played.
    if (satisfaction <= 0 || _model->lastRideTicketPriceBought <= 0) {
        return;
    }

    const double amount = _model->lastRideTicketPriceBought * satisfaction * _model->totalVisitedZones;
    _currenciesSystem->Add(CurrencyIds::Money, amount, {"CLIENT_EXIT_BONUS"}, {}, false,
                           BonusesConstants::SATISFIED_CUSTOMERS_MULTIPLIER_ID);
    ShowMoney(amount);
    _view->PlayPaySound();
}

float PeopleController::GetLocalBonus(const std::string& bonusId) const {
    // The owner id has to be the one under which the bonuses service stores its entries, or the
    // visitor's bonuses would not be found.
    return _bonusesSystem->GetLocalBonus(_bonusesService->UniqueID(), bonusId);
}

void PeopleController::ShowMoney(double amount) const {
    _marketSystem->VisualFeedback()->ShowCurrentMoneyFeedback(amount, WorldPosition(), MoneyFeedbackRise, 0, false,
                                                              false);
}

} // namespace game
