/*
 * Works out the few parts of a visitor's state that need more than a plain field. Questions about
 * parking go through the car, and price and speed go through the visitor's own bonus service,
 * which must be set before any of those methods runs. Visiting a zone and becoming a fan also
 * change that service.
 */
#include "game/park/visitors/people/PeopleModel.h"

#include "game/features/managers/IGeneratorManagersSystem.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/visitors/cars/CarController.h"
#include "game/park/visitors/people/PeopleBonusesService.h"

namespace game {

void ManagersConsecutivesData::AddCounter(const Ref<IGeneratorManagerController>& manager) {
    if (!manager) {
        *this = {};
        return;
    }
    const std::string rarity = manager->GetForcedRarity();
    // Rides with managers of rarities A, A, B give 1, 2, 1: a change of rarity starts a new run
    // that includes this ride.
    Counter = rarity == ManagerRarity ? Counter + 1 : 1;
    ManagerRarity = rarity;
}

int PeopleModel::parkingSlot() const {
    // A visitor on foot, a car that is gone and a car without a model all count as having no slot.
    return car && car->Model() ? car->Model()->parkingSlotIndex : CarModel::NO_PARKING_SLOT_INDEX;
}

bool PeopleModel::IsCarParkedUnderground() const {
    return parkingSlot() == CarModel::PARKING_SLOT_UNDERGROUND;
}

bool PeopleModel::HasCarParkingSlotAssigned() const {
    return parkingSlot() != CarModel::NO_PARKING_SLOT_INDEX;
}

float PeopleModel::GetBonusesTicketPriceMultiplier() const {
    // The bonus is a fraction on top of the full price: 0.25 gives 1.25, and 0 leaves the price as
    // it is.
    return 1 + _peopleBonusesService->GetTicketPriceBonus();
}

float PeopleModel::GetBonusesSpeedMultiplier() const {
    return 1 + _peopleBonusesService->GetMovementSpeedBonus();
}

void PeopleModel::MarkZoneAsVisited(int zoneBit) {
    visitedZonesORed ^= zoneBit;
    ++totalVisitedZones;
    _peopleBonusesService->RemoveUseFromLimitedBonuses();
}

void PeopleModel::BecomeFan(const GeneratorModelBase& tokenRide) {
    if (IsFan(tokenRide.id)) {
        return;
    }
    _fanGenerators.Add(tokenRide.id);
    _peopleBonusesService->AddBonusesFromGenerator(tokenRide);
}

} // namespace game
