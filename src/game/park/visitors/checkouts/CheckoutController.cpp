/*
 * Serves an entrance's queue by switching between two phases. While idle, Tick waits for the first
 * visitor to stand at the counter and then starts a countdown; when that runs out, or a boost
 * begins, the visitor is taken from the queue, charged and reported to the market, and the others
 * are told to enter again. The queue is kept in the model, and its order decides both who is
 * served and where each visitor stands. Ticket prices and the cost of several levels at once are
 * worked out on request.
 */
#include "game/park/visitors/checkouts/CheckoutController.h"

#include "engine/audio/AudioPlayer.h"
#include "game/base/kernel/bus/IMessageBus.h"
#include "game/base/services/audio/AudioSystem.h"
#include "game/features/quests/QuestConstants.h"
#include "game/features/tutorials/TutorialSystem.h"
#include "game/park/bonuses/BonusesConstants.h"
#include "game/park/bonuses/IBonusesSystem.h"
#include "game/park/common/ParkEvents.h"
#include "game/park/generators/model/GeneratorModelCommon.h"
#include "game/park/generators/views/GeneratorView.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/visitors/people/IPeopleController.h"
#include "game/park/visitors/people/PeopleView.h"

namespace game {
namespace {

/// An entrance has one employee, and so one counter and one progress widget.
constexpr int Cashier = 0;

constexpr float TutorialProcessingSeconds = 2;
constexpr float FirstWidgetRefreshSeconds = 0.05f;
constexpr float WidgetRefreshSeconds = 0.1f;

} // namespace

DESCRIBE(CheckoutController) {
    INJECT(_audioSystem, _bonusesSystem, _tutorialSystem);
    FIELDS(displacementQueue);
}

void CheckoutController::Init(const Ref<GeneratorModelBase>& model, const Ref<GeneratorViewBase>& view) {
    _commonModel = model.As<GeneratorModelCommon>();
    GeneratorControllerBase::Init(model, view);
    _phase = Phase::IDLE;
    _audio = GetNode().GetComponentInChildren<AudioPlayer>();
}

void CheckoutController::Tick(float deltaTime) {
    GeneratorControllerBase::Tick(deltaTime);
    // A tick either advances the current visitor or starts a new one, so the next service begins a
    // tick after the last one ended at the earliest.
    if (_phase == Phase::PROCESSING) {
        TickProcessing(deltaTime);
    } else if (GetQueueSize() > 0 && _commonModel->entranceQueue.First()->InCheckoutPosition()) {
        StartProcessing();
    }
}

void CheckoutController::OnBoostStarted() {
    // The duration is fixed when processing starts, so without this the visitor at the counter
    // would wait out the unboosted time.
    if (_phase == Phase::PROCESSING) {
        EndProcessing();
    }
}

bool CheckoutController::CanPlaceNew() const {
    return _commonModel->IsBuilt() && GetQueueSize() < _commonModel->MaxQueue();
}

int CheckoutController::GetQueueSize() const {
    return _commonModel->entranceQueue.Count();
}

void CheckoutController::Place(const Ref<IPeopleController>& visitor) {
    // Queued before being told to enter, because GetPositionInQueue finds a place by looking the
    // visitor up in the queue.
    _commonModel->entranceQueue.Add(visitor);
    visitor->EnterCheckout(this);
}

void CheckoutController::SetPeopleOnQueue(const Ref<IPeopleController>& visitor) {
    Place(visitor);
    visitor->SetOnCheckout(GetPositionInQueue(visitor->GetId()));
    if (GetQueueSize() == 1) {
        RefreshQueue();
    }
}

void CheckoutController::RefreshQueue() {
    for (const Ref<IPeopleController>& visitor : _commonModel->entranceQueue) {
        visitor->EnterCheckout(this);
    }
}

Vec3 CheckoutController::GetPositionInQueue(int peopleId) const {
    const int place = _commonModel->entranceQueue.FindIndex(
        [&](const Ref<IPeopleController>& visitor) { return visitor->GetId() == peopleId; });
    // The first stands at the counter itself, and the one at index 3 stands three displacements
    // from it.
    return place < 0 ? Vec3(0) : _view->GetCostumerPosition(Cashier) + displacementQueue * static_cast<float>(place);
}

void CheckoutController::StartProcessing() {
    _phase = Phase::PROCESSING;
    processingTimeLeft = _processingDuration = CalculateProcessingDuration();
    _generatorView->StartProduction(Cashier);
    _timeToRefreshWidget = FirstWidgetRefreshSeconds;
    _messageBus->Notify(PeopleCheckoutStartedEvent{});
}

float CheckoutController::CalculateProcessingDuration() const {
    // The tutorial is checked first, so its fixed duration holds even under a boost. A boosted
    // duration of 0 ends the service on the next tick.
    if (_tutorialSystem->IsBasicTutorialPlaying()) {
        return TutorialProcessingSeconds;
    }
    return _commonModel->IsBoosted() ? 0 : _commonModel->CalculateEntranceDuration();
}

void CheckoutController::TickProcessing(float deltaTime) {
    processingTimeLeft -= deltaTime;
    // Leaving here also keeps a duration of 0 from reaching the division below.
    if (processingTimeLeft <= 0) {
        EndProcessing();
        return;
    }

    _timeToRefreshWidget -= deltaTime;
    if (_timeToRefreshWidget <= 0) {
        _generatorView->UpdateProductionStatus(Cashier, processingTimeLeft / _processingDuration);
        // Adding the interval instead of assigning it carries the overshoot: a timer at -0.02 is
        // due again after 0.08 seconds.
        _timeToRefreshWidget += WidgetRefreshSeconds;
    }
}

void CheckoutController::EndProcessing() {
    // Taken out before RefreshQueue, so that the next visitor is already at index 0 when the rest
    // are told to enter. The local reference is still needed for the events at the end.
    const Ref<IPeopleController> visitor = _commonModel->entranceQueue.TakeAt(0);
    _phase = Phase::IDLE;
    visitor->AddValue(GetEntranceTicketPrice());
    _marketSystem->Checkout(visitor->GetId(), GetId());
    _marketSystem->AddToStatistic(QuestConstants::CUSTOMER_ENTERED, 1);

    RefreshQueue();
    _generatorView->EndProduction(Cashier);
    PlayPaySound();
    _messageBus->Notify(PeopleCheckoutFinishedEvent{});
    _messageBus->Notify(PeoplePayInCheckoutEvent{.People = visitor, .Checkout = this});
}

void CheckoutController::PlayPaySound() {
    // The view's node is searched only when Init found no player on the controller's own node.
    const Ref<AudioPlayer> player = _audio ? _audio : _view->GetNode().GetComponentInChildren<AudioPlayer>();
    const Ref<AudioClip> clip = PeopleView::PickPaySound(*_audioSystem);
    if (player && clip) {
        PeopleView::RingTill(*player, clip);
    }
}

double CheckoutController::GetTicketCost() const {
    return _commonModel->GetTicketCost(_marketSystem->GetAvaiableZones(), {.draftBoosters = false});
}

double CheckoutController::GetEntranceTicketBonusPrice() const {
    const float bonus = _bonusesSystem->GetGlobalBonus(BonusesConstants::ENTRANCE_TICKET_PRICE_BONUS_ID);
    if (bonus == 0) {
        return 0;
    }

    // The bonus is a share of the best production among the built rides: 0.1 with rides at 200 and
    // 500 adds 50. With none built it adds 0.
    double dearestTicket = 0;
    for (const Ref<GeneratorModelBase>& ride : _marketSystem->CurrentIslandModel()->shops) {
        if (ride->IsBuilt()) {
            dearestTicket = std::max(dearestTicket, ride->GetCurrentProduction());
        }
    }
    return bonus * dearestTicket;
}

CheckoutController::LevelsAndCost CheckoutController::GetLevelsAndCostForLevelingUp(int levels) const {
    const int level = _commonModel->Level();
    // Summed as a double so that a huge request cannot overflow an int before the clamp. At level
    // 8 of 10, a request for 5 gives a target of 10 and so 2 levels.
    const int target = ToInt(Clamp(static_cast<double>(level) + levels, 0, _commonModel->MaxLevel()));

    LevelsAndCost purchase{.levels = target - level};
    // Each step is priced by the level it starts from: going from 8 to 10 adds the prices for 8
    // and 9.
    for (int from = level; from < target; ++from) {
        purchase.cost += _commonModel->GetLevelUpPriceForLevel(from);
    }
    return purchase;
}

} // namespace game
