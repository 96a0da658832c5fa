/*
 * Runs a car park: Tick counts down to the next arrival, has the market create a normal or premium
 * car, and pays out gold for the places in use. The state of the surface, underground and queue
 * places sits in the view and its layout, and the methods for reserving, using and freeing them
 * pass through to it. Cars report their own progress through the OnCar methods, which move a
 * surface bay from reserved to used to free. When places open up, the queue methods ask waiting
 * cars to try entering again, and each car chooses its own target.
 */
#include "game/park/visitors/parking/ParkingController.h"

#include "game/base/kernel/bus/IMessageBus.h"
#include "game/base/kernel/time/TimeUtils.h"
#include "game/base/server/ServerTimeController.h"
#include "game/features/boosters/drafts/DraftBoosterSystem.h"
#include "game/features/figures/PremiumResearchSystem.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/park/generators/model/GeneratorModelCommon.h"
#include "game/park/generators/model/ShopRatingSystem.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/park/visitors/cars/CarMovementView.h"
#include "game/park/visitors/cars/CarView.h"
#include "game/park/visitors/cars/PremiumCarStaticModel.h"
#include "game/park/visitors/parking/ParkingView.h"

namespace game {
namespace {

constexpr float PayoutSeconds = 1;

/// Draws up to this one bring a normal car; the premium cars' weights lie above it.
constexpr int LastNormalCarDraw = 100;

// A bonus of 0.25 becomes "25%".
std::string ToPercentLabel(float bonus) {
    return std::to_string(ToInt(bonus * 100)) + "%";
}

} // namespace

DESCRIBE(ParkingController) {
    INJECT(draftBoosterSystem, premiumResearchSystem, gameStaticModel, currenciesSystem);
}

void ParkingController::Init(const Ref<GeneratorModelBase>& generatorModel, const Ref<GeneratorViewBase>& view) {
    _model = generatorModel;
    // Set before CreateNewParking, which resets the model's clock and reads the production rate to
    // draw the first wait.
    model = generatorModel.Cast<GeneratorModelCommon>();
    accumulatedMoneyPerSec = 0;
    SetView(view, true);
    CreateNewParking();
    SubscribeToEvents();
}

void ParkingController::SetView(const Ref<GeneratorViewBase>& view, bool force) {
    _parkingView = view.Cast<game::ParkingView>();
    GeneratorControllerBase::SetView(view, force);
}

void ParkingController::Reset() {
    // Undoes the subscription made in Init before the base class resets.
    UnSubscribeToEvents();
    GeneratorControllerBase::Reset();
}

void ParkingController::SubscribeToEvents() {
    // Dropping an earlier subscription first means that a repeated Init does not leave the handler
    // registered twice.
    UnSubscribeToEvents();
    _messageBus->Subscribe<ServerTimeController::SecondElapsedEvent>({this, &ParkingController::OnSecondElapsed});
    isSubscribedToEvents = true;
}

void ParkingController::UnSubscribeToEvents() {
    // Clearing the flag while testing it makes a second call do nothing.
    if (std::exchange(isSubscribedToEvents, false)) {
        _messageBus->UnSubscribe<ServerTimeController::SecondElapsedEvent>({this, &ParkingController::OnSecondElapsed});
    }
}

const ParkingVisualModel& ParkingController::Layout() const {
    return *_parkingView->ParkingVisualModel();
}

void ParkingController::CreateNewParking() {
    model->elapsedTime = 0;
    // The first wait is a random part of the full interval, so a car park with a 10 second
    // interval gets its first car somewhere within those 10 seconds.
    timeToProduce = Random::Range(0.0f, static_cast<float>(GetNextTimeToProduce()));
}

void ParkingController::Tick(float deltaTime) {
    // With car spawning off, the whole tick is skipped, so no gold is earned either.
    if (!_marketSystem->IsCarSpawnEnabled()) {
        return;
    }

    model->elapsedTime += deltaTime;
    if (model->elapsedTime > timeToProduce) {
        // The old wait is subtracted and the new one stored in one step. The overshoot is kept:
        // 10.4 seconds elapsed against a wait of 10 leaves 0.4 towards the next car. The rate is
        // read only here, so a changed rate takes effect from the next wait on. At most one car is
        // made in a tick.
        model->elapsedTime -= std::exchange(timeToProduce, GetNextTimeToProduce());
        CreateCar();
    }
    GenerateGoldPerSec(deltaTime);
}

double ParkingController::GetProduction() const {
    // In cars per minute, as GetNextTimeToProduce reads it.
    return model->CurrentQueueLevelBonus() *
           premiumResearchSystem->GetCurrentLevelResearchMultiplier(eResearchType::EVENT_QUALITY_SEAL);
}

double ParkingController::GetNextTimeToProduce() const {
    // At 12 cars per minute the wait is 5 seconds.
    return TimeUtils::SECONDS_IN_MINUTE / GetProduction();
}

void ParkingController::CreateCar() {
    const List<Ref<PremiumResearchController>> unlockedCars = GetUnlockedPremiumCars();
    if (unlockedCars.IsEmpty()) {
        CreateNormalCar();
        return;
    }

    // Holds running totals and not the single weights: cars weighing 20 and 30 are stored as 20
    // and 50. A car without a static record gets no entry and adds nothing to the total.
    Map<std::string, int> carsWeight;
    int totalWeight = 0;
    for (const Ref<PremiumResearchController>& car : unlockedCars) {
        if (const Ref<PremiumCarStaticModel> record = gameStaticModel->GetPremiumCarStaticModel(car->TemplateId())) {
            totalWeight += record->weight;
            carsWeight.Add(car->TemplateId(), totalWeight);
        }
    }

    // A draw of 100 or less brings a normal car. With totals of 20 and 50, a draw of 115 is passed
    // on as 15 and picks the first premium car, while 130 is passed on as 30 and picks the second.
    // More unlocked weight therefore makes normal cars rarer.
    const int draw = Random::Range(0, totalWeight + LastNormalCarDraw + 1);
    if (draw <= LastNormalCarDraw) {
        CreateNormalCar();
    } else {
        CreatePremiumCar(draw - LastNormalCarDraw, carsWeight, unlockedCars);
    }
}

void ParkingController::CreateNormalCar() {
    _marketSystem->CreateNormalCarWithPeople(CalculateRandomPeopleAmount());
}

void ParkingController::CreatePremiumCar(int randomNum, const Map<std::string, int>& carsWeight,
                                         const List<Ref<PremiumResearchController>>& unlockedCars) {
    // Must walk the cars in the order in which CreateCar summed them, since the first running
    // total to reach randomNum wins. A car of weight 0 is not picked: its total is either 0, below
    // the smallest randomNum of 1, or equal to that of a car before it.
    for (const Ref<PremiumResearchController>& car : unlockedCars) {
        if (carsWeight.GetOr(car->TemplateId()) >= randomNum) {
            // The bonus at the car's current level, rounded, is the number of people it brings.
            _marketSystem->CreatePremiumCarWithPeople(car->TemplateId(),
                                                      RoundToInt(car->GetBonusInLevel(car->CurrentLevel())));
            return;
        }
    }
}

List<Ref<PremiumResearchController>> ParkingController::GetUnlockedPremiumCars() const {
    const Ref<ResearchTypeController> cars =
        premiumResearchSystem->GetResearchTypeController(eResearchType::PREMIUM_CAR);
    // With no controller for premium cars the list is empty, and CreateCar then makes normal cars
    // only.
    if (!cars) {
        return {};
    }
    return cars->ResearchControllers().Values().Where(
        [](const Ref<PremiumResearchController>& car) { return car->IsActive(); });
}

double ParkingController::GetFamilyMultiplier(bool simulateNextLevel) const {
    return premiumResearchSystem->GetResearchMultiplier(eResearchType::FAMILY_MULT, model->id, simulateNextLevel);
}

int ParkingController::CalculateRandomPeopleAmount() const {
    const auto multiplier = static_cast<float>(GetFamilyMultiplier(false));
    const float draw = Random::Value();
    // The multiplier sets the odds of one more person. At 0.4, draws up to 0.4 give 3 people and
    // the others 2; at 1.25, draws up to 0.25 give 4 and the others 3.
    if (multiplier >= 1) {
        return draw <= multiplier - 1 ? 4 : 3;
    }
    return draw <= multiplier ? 3 : 2;
}

double ParkingController::GetHumansMeanAmount(bool simulateNextMultiplier) const {
    const double multiplier = GetFamilyMultiplier(simulateNextMultiplier);
    return GetProduction() * (multiplier + 2 + multiplier * multiplier);
}

double ParkingController::GetGoldPerSec(int cars, const GeneratorProductionMultipliersConfig& config) const {
    // The two bonuses are added to each other before multiplying: 0.2 for guards and 0.1 for
    // cameras give 1.3. Each counts only once it has been bought.
    const float safety =
        1 + (HasSecurity() ? model->GetSecurityBonus() : 0) + (HashCameras() ? model->GetCamerasBonus() : 0);

    // The car park's tiers go by the island's evolution, where other buildings' go by their level.
    const double tierBonus = model->GetBonusWithLevel(model->island->evolution);
    // Linear in the number of cars: a tier bonus of 2, 10 cars, a bonification of 1.5 and a safety
    // of 1.3 give 39 a second.
    return tierBonus * cars * model->GetProductionBonification(config) * safety;
}

double ParkingController::GetGoldPerSec(const GeneratorProductionMultipliersConfig& config) const {
    const double gold = GetGoldPerSec(UsedSlots(), config);
    // The draft boosters' total multiplier is applied here and not in the overload that takes a
    // number of cars.
    return config.draftBoosters ? gold * draftBoosterSystem->GetTotalBoosterMultiplier() : gold;
}

double ParkingController::GetParkingPrice() const {
    // The price is what one car earns in a second under the default multipliers.
    return GetGoldPerSec(1, GeneratorModelBase::defaultProductionMultipliersConfig);
}

void ParkingController::GenerateGoldPerSec(float deltaTime) {
    // Gold builds up by frame time at the rate of that moment, so cars coming or going between
    // payouts are counted for the time they were there.
    accumulatedMoneyPerSec += GetGoldPerSec(perSecGenerationConfig) * deltaTime;
    accumulatedMoneyTimer += deltaTime;
    if (accumulatedMoneyTimer < PayoutSeconds) {
        return;
    }
    // The timer keeps its overshoot, 1.03 leaving 0.03, while the gold is paid out in full and
    // starts again from 0.
    accumulatedMoneyTimer -= PayoutSeconds;
    currenciesSystem->Add(CurrencyIds::Money, std::exchange(accumulatedMoneyPerSec, 0),
                          {"PARKING", "GENERATION_PER_SEC"}, {}, false, "PARKING");
}

float ParkingController::GetParkingRating() const {
    // The cameras count as a second employee, and the guards as the one salaries level.
    constexpr int MaxEmployees = 2;
    constexpr int MaxSalariesLevel = 1;
    const int pointsForMaxRating = model->GetPointsForMaxRating();
    // Without cameras the car park scores 1 employee of 2, and with one camera purchase 2 of 2.
    // The employees are passed where the level goes, against the car park's top level.
    return ShopRatingSystem::CalculateRating(model->TotalEmployees(), model->camerasBought + 1, model->securityBought,
                                             GetMaxLevelParking(), MaxEmployees, MaxSalariesLevel, pointsForMaxRating);
}

bool ParkingController::CanLevelUp() const {
    return model->CanLevelUpParking();
}

int ParkingController::GetMaxLevelParking() const {
    return model->ParkingMaxLevel();
}

float ParkingController::GetLevelProgressValue() const {
    return model->ParkingProgress();
}

int ParkingController::GetParkingVisualLevel() const {
    return model->Level();
}

double ParkingController::GetCostNextEmployee() const {
    return model->GetCostNextEmployee();
}

double ParkingController::GetCostCameras() const {
    return model->GetCamerasPrice();
}

double ParkingController::GetCostSecurity() const {
    return model->GetSecurityPrice();
}

bool ParkingController::HashCameras() const {
    return model->camerasBought > 0;
}

bool ParkingController::HasSecurity() const {
    return model->securityBought > 0;
}

std::string ParkingController::GetCamerasBonusLabel() const {
    return ToPercentLabel(model->GetCamerasBonus());
}

std::string ParkingController::GetGuardsBonusLabel() const {
    return ToPercentLabel(model->GetSecurityBonus());
}

void ParkingController::RefreshSecurityVisual() {
    _parkingView->RefreshSecurity(*model);
}

int ParkingController::SurfaceAvailableSlotsCount() const {
    return _parkingView->AvailableSurfaceSlotsCount();
}

int ParkingController::SurfaceTotalSlotsCount() const {
    return _parkingView->TotalSurfaceSlotsCount();
}

int ParkingController::UndergroundAvailableSlotsCount() const {
    return _parkingView->UndergroundAvailableSlots();
}

int ParkingController::UndergroundTotalSlotsCount() const {
    return Layout().TotalUndergroundSlotsCount();
}

int ParkingController::AvailableSlotsCount() const {
    return Layout().TotalAvailableSlots();
}

int ParkingController::TotalSlotsCount() const {
    return Layout().TotalSlots();
}

int ParkingController::UsedSlots() const {
    // Counts from the visually available places, where AvailableSlotsCount asks for the total
    // available ones, so the two need not add up to the total. The gold per second rests on this
    // count.
    return TotalSlotsCount() - Layout().VisuallyAvailableSlots();
}

float ParkingController::OccupancyRate() const {
    // With 10 of 40 places available the rate is 0.75. The casts keep the division from being done
    // in whole numbers. Expects at least one place.
    return 1 - static_cast<float>(AvailableSlotsCount()) / static_cast<float>(TotalSlotsCount());
}

Ref<ParkingSlot> ParkingController::GetSlot(int globalIndex) const {
    return _parkingView->GetSlot(globalIndex);
}

Ref<ParkingLane> ParkingController::FindParentParkingLane(const Ref<ParkingSlot>& slot) const {
    return _parkingView->FindParentLane(slot);
}

Ref<ParkingLane> ParkingController::GetRandomAvailableParkingLane() {
    return _parkingView->GetRandomAvailableLane();
}

Ref<ParkingSlot> ParkingController::GetRandomAvailableParkingSlot() {
    return _parkingView->GetRandomAvailableSlot();
}

bool ParkingController::ReserveSurfaceSlot(const Ref<ParkingSlot>& slot) {
    return _parkingView->ReserveSlot(slot);
}

bool ParkingController::UseSurfaceSlot(const Ref<ParkingSlot>& slot) {
    return _parkingView->UseSlot(slot);
}

bool ParkingController::FreeSurfaceSlot(const Ref<ParkingSlot>& slot) {
    return _parkingView->FreeSlot(slot);
}

void ParkingController::OnCarStarstGoingToSurfaceSlot(const CarModel& car) {
    // The bay may have been reserved already when it was chosen, and is then not reserved a second
    // time. The car must have its UsedSlot set by now, as in the two methods that follow.
    if (!car.UsedSlot->IsReserved) {
        ReserveSurfaceSlot(car.UsedSlot);
    }
}

void ParkingController::OnCarParkInSurfaceSlotFinished(const CarModel& car) {
    UseSurfaceSlot(car.UsedSlot);
}

void ParkingController::OnCarStartsParkingOutOfSurfaceSlot(const CarModel& car) {
    FreeSurfaceSlot(car.UsedSlot);
}

int ParkingController::GetRandomAvailableUndergroundParkingSlot() const {
    const Ref<ParkingUndergroundLane> lane = _parkingView->UndergroundLane();
    // Callers get -1 when the car park has no underground lane.
    return lane ? lane->SelectAvailableSlotIndex() : -1;
}

bool ParkingController::ReserveUndergroundSlot(int index) {
    return _parkingView->ReserveUndergroundSlot(index);
}

bool ParkingController::UseUndergroundSlot(int index) {
    return _parkingView->UseUndergroundSlot(index);
}

bool ParkingController::FreeUndergroundSlot(int index) {
    return _parkingView->FreeUndergroundSlot(index);
}

bool ParkingController::HasCarsInQueue() const {
    // True as soon as one queue place is taken.
    return Layout().AvailableQueueSlotsCount() < Layout().QueueSlotsCount();
}

Ref<ParkingQueueSlot> ParkingController::GetQueueSlot(int index) const {
    return _parkingView->GetQueueSlot(index);
}

int ParkingController::GetAvailableQueueSlotIndex() const {
    return _parkingView->GetFirstAvailableQueueSlotIndex();
}

int ParkingController::GetNextAvailableQueueSlotIndex(int index) const {
    // Walks towards the front, index 0, and stops behind the first taken place, so a car cannot
    // jump over another: from 5, with 4 and 3 free and 2 taken, the result is 3. With no free
    // place ahead the index comes back unchanged. The walk relies on index -1 being reported as
    // not available.
    while (IsQueueSlotAvailable(index - 1)) {
        --index;
    }
    return index;
}

bool ParkingController::IsQueueSlotAvailable(int index) const {
    return _parkingView->IsQueueSlotAvailable(index);
}

bool ParkingController::UseQueueSlot(int index, CarMovementView& car) {
    return _parkingView->UseQueueSlot(index, car);
}

bool ParkingController::FreeQueueSlot(int index) {
    return _parkingView->FreeQueueSlot(index);
}

void ParkingController::TryAdvanceQueue() {
    if (!_parkingView || !_parkingView->ParkingVisualModel()) {
        return;
    }
    // Goes through the queue in slot order from index 0, so that a place left by one car can be
    // taken by the next in the same pass. A car that cannot move does not end the pass.
    for (const Ref<ParkingQueueSlot>& queueSlot : Layout().QueueSlots) {
        if (queueSlot->Car && queueSlot->Car->TravelPhase() == CarTravelPhase::TravelingToParkingQueue) {
            return; // Whoever stands behind it could only leave through it.
        }
        OfferPlaceTo(queueSlot);
    }
}

bool ParkingController::TryFirstInQueueEnterParking() {
    // Only the car at the front is offered the free place; once it has gone in, the rest get their
    // chance to move up.
    if (!HasAvailableSlot() || !OfferPlaceTo(GetQueueSlot(0))) {
        return false;
    }
    TryAdvanceQueue();
    return true;
}

bool ParkingController::OfferPlaceTo(const Ref<ParkingQueueSlot>& queueSlot) {
    // An empty place, or a car in any phase other than waiting, is not offered anything, so a car
    // on the move does not get a second target.
    if (!queueSlot || !queueSlot->Car || queueSlot->Car->TravelPhase() != CarTravelPhase::WaitingOnParkingQueue) {
        return false;
    }
    // The car picks between a bay, the underground and a place further up, and its answer tells
    // whether it found one.
    return queueSlot->Car->Owner()->EnterParking();
}

} // namespace game
