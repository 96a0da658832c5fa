/*
 * Writes the island's incomes, visitors, queues and parking into labels, and colours the
 * backgrounds of the crowd figures. Each Refresh reads everything anew from the market system and
 * keeps nothing between calls. The current island and its parking controller must both exist when
 * it is called.
 */
#include "game/park/ui/office/OfficeManagerStatsSummary.h"

#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/kernel/format/ExtensionsUtil.h"
#include "game/base/kernel/format/NumberExtensions.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/ui/statistics/ParkFigures.h"
#include "game/park/visitors/parking/ParkingController.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

namespace {

// The most visitors who may wait at each entrance.
constexpr float NormalQueueLength = 3;
// Up to and including this many per entrance gives the warning colour, and more gives the critical
// one.
constexpr float WarningQueueLength = 8;

// The shares of the parking places in use from which these colours show.
constexpr float WarningOccupancy = 0.75f;
// From this share on, the critical colour replaces the warning one.
constexpr float CriticalOccupancy = 0.85f;

} // namespace

DESCRIBE(OfficeManagerStatsSummary) {
    INJECT(_marketSystem, _uiSystem);
    FIELDS(_ridesIncomeLabel, _entranceIncomeLabel, _parkingIncomeLabel, _moneyIcons, _visitorsLabel,
           _rideCapacityLabel, _entranceQueueLabel, _freePlacesLabel);
    FIELDS(_rideCapacityBackground, _entranceQueueBackground, _freePlacesBackground, normalBackground,
           warningBackground, criticalBackground);
}

void OfficeManagerStatsSummary::Refresh() {
    RefreshIncomes();
    _rideCapacityLabel->SetText(ToDotSeparated(ParkFigures::RideCapacity(*_marketSystem)));
    _rideCapacityBackground->SetColor(warningBackground);
    RefreshEntranceQueue();
    RefreshParking();
}

void OfficeManagerStatsSummary::RefreshIncomes() const {
    const IslandModel& island = *_marketSystem->CurrentIslandModel();
    _ridesIncomeLabel->SetText(ParkFigures::PerMinute(ToShortUnitWithUnits(island.CalculateRidesProfits())));
    _entranceIncomeLabel->SetText(ParkFigures::PerMinute(ToShortUnitWithUnits(island.CalculateEntryProfits())));
    _parkingIncomeLabel->SetText(ParkFigures::PerMinute(ToShortUnitWithUnits(island.CalculateParkingProfits())));
    for (const Ref<Image>& icon : _moneyIcons) {
        // Set on every refresh, so the icons follow a change of the current money.
        icon->SetSprite(_uiSystem->GetCurrentMoneySprite());
    }
}

void OfficeManagerStatsSummary::RefreshEntranceQueue() const {
    const IslandModel& island = *_marketSystem->CurrentIslandModel();
    const int waiting = ParkFigures::VisitorsAtEntrances(island);
    _entranceQueueLabel->SetText(std::to_string(waiting));

    const int entrances = ParkFigures::BuiltEntrances(island).Count();
    // The limits grow with the number of entrances. With two, up to 6 waiting is normal, 7 to 16 a
    // warning and 17 or more critical. No entrance at all is critical even when nobody waits,
    // which the comparison alone would miss, as 0 is not above 0.
    if (entrances == 0 || waiting > WarningQueueLength * entrances) {
        _entranceQueueBackground->SetColor(criticalBackground);
    } else {
        _entranceQueueBackground->SetColor(waiting > NormalQueueLength * entrances ? warningBackground
                                                                                   : normalBackground);
    }
}

void OfficeManagerStatsSummary::RefreshParking() const {
    // Read without a check, so the caller has to make sure that there is a controller.
    const ParkingController& parking = *_marketSystem->parkingController();
    _visitorsLabel->SetText(ParkFigures::PerMinute(ToDotSeparated(parking.GetHumansMeanAmount(), "N0")));
    _freePlacesLabel->SetText(std::to_string(parking.AvailableSlotsCount()));

    const float occupancy = parking.OccupancyRate();
    // The lower bounds belong to the worse colour: 0.74 is normal, 0.75 and 0.8 are warnings, and
    // 0.85 is critical.
    if (occupancy < WarningOccupancy) {
        _freePlacesBackground->SetColor(normalBackground);
    } else {
        _freePlacesBackground->SetColor(occupancy < CriticalOccupancy ? warningBackground : criticalBackground);
    }
}

} // namespace game
