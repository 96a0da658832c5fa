// Employees, queue levels, speed levels and the car park's extras.

#include "game/base/kernel/bus/IMessageBus.h"
#include "game/features/quests/QuestConstants.h"
#include "game/park/common/GlobalConstants.h"
#include "game/park/common/ParkEvents.h"
#include "game/park/generators/controllers/GeneratorControllerBase.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/generators/model/GeneratorModelCommon.h"
#include "game/park/generators/views/GeneratorViewBase.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/visitors/parking/ParkingController.h"

namespace game {

// The zone must name an existing controller, because the lookup result is dereferenced straight
// away. A balance exactly equal to the price is enough to buy.
void MarketSystem::BuyEmployeeToGenerator(const std::string& zone) {
    GeneratorControllerBase& controller = *FindController(zone);
    GeneratorModelBase& generator = *controller.Model();

    // The car park's employees come with its levels, which have been paid for.
    const double price = generator.IsParking() ? 0 : generator.GetCostNextEmployee();
    if (price <= GetMoney()) {
        // The count goes up first, so the visuals, the particles and the cabin statistic below are
        // all worked out after the hire.
        ++generator.employeesBought;
        Pay(price, {generator.id, "EMPLOYEE_LEVEL"});
        controller.RefreshVisuals(true);
        // The total is read after the increment and shifted to count from zero: with 3 employees
        // the particles play for number 2.
        controller.View()->PlayCabinBuiltParticles(generator.TotalEmployees() - 1);
        CountCabins(controller);
    }
    SendMessagesBus(controller);
}

void MarketSystem::BuyEmployeeToGeneratorByAds(const std::string& zone) {
    GeneratorControllerBase& controller = *FindController(zone);
    // Nothing is charged on this path, so CanBuyEmployees is the gate here instead of the balance.
    if (controller.Model()->CanBuyEmployees()) {
        ++controller.Model()->employeesBought;
        controller.View()->RefreshEmployees(false);
        CountCabins(controller);
    }
    SendMessagesBus(controller);
}

void MarketSystem::CountCabins(const GeneratorControllerBase& controller) {
    if (!controller.Model()->IsParking()) {
        // Passes the whole current capacity rather than an increment, which is why both callers
        // raise employeesBought before calling.
        SetStatistic(QuestConstants::GetBuildCabinStatistic(controller.Model()->id), controller.GetClientsCapacity());
    }
}

void MarketSystem::SendMessagesBus(GeneratorControllerBase& controller) {
    // A hire event carries its controller. The car park takes the other branch, with an event that
    // has no payload and a statistic kept per island.
    if (!controller.Model()->IsParking()) {
        _messageBus->Notify(HireEmployeeEvent{controller});
        return;
    }
    _messageBus->Notify(ParkingUpgradedEvent{});
    SetStatistic(QuestConstants::GetReachParkingLevelStatistic(_model->currentIslandId),
                 controller.Model()->TotalEmployees());
}

bool MarketSystem::LevelUpResearch(const std::string& zone, bool refreshPathfinding) {
    GeneratorModelBase& generator = *FindModel(zone);
    const double price = generator.NextLevelQueueCost();
    // The balance is checked first; ExpandQueue then applies the level cap and takes the payment.
    // False can therefore mean either too little money or a queue already at its maximum.
    return price <= GetMoney() && ExpandQueue(generator, price, refreshPathfinding);
}

bool MarketSystem::LevelUpResearchByAds(const std::string& zone, bool refreshPathfinding) {
    // A price of 0 skips the balance check but keeps the level cap and the queue event.
    return ExpandQueue(*FindModel(zone), 0, refreshPathfinding);
}

bool MarketSystem::ExpandQueue(GeneratorModelBase& generator, double price, bool refreshPathfinding) {
    // Checked before anything changes, so a refused upgrade costs nothing and sends no event.
    if (generator.queueLevel >= generator.MaxQueueLevel()) {
        return false;
    }
    ++generator.queueLevel;
    Pay(price, {generator.id, "QUEUE_LEVEL"});
    _messageBus->Notify(QueueExpandedEvent{FindController(generator.id)});
    RequestPathfinding(refreshPathfinding);
    return true;
}

bool MarketSystem::LevelUpSpeed(const std::string& zone) {
    GeneratorModelBase& ride = *FindModel(zone);
    // The lower of the two limits wins: with a maximum of 10 and a manager lock at 5, a ride at
    // level 5 is refused and one at level 4 may still go up.
    if (!ride.IsAttractionRide() ||
        ride.SpeedLevel() >= std::min(ride.MaxSpeedLevel(), ride.SpeedLevelLockedByManager())) {
        return false;
    }
    // Read before the level changes, so the amount compared with the balance is also the amount
    // paid.
    const double price = ride.GetSpeedLevelUpPrice();
    if (price > GetMoney()) {
        return false;
    }
    ride.SetSpeedLevel(ride.SpeedLevel() + 1);
    Pay(price, {ride.id, "SPEED_LEVEL"});
    _messageBus->Notify(SpeedLevelUpEvent{FindController(zone)});
    return true;
}

bool MarketSystem::BuyParkingCameras() {
    GeneratorModelCommon& parking = *GetParkingModel();
    if (!BuyParkingExtra(parking.camerasBought, parking.GetCamerasPrice(), "CAMERAS")) {
        return false;
    }
    _messageBus->Notify(ParkingCamerasBought{});
    return true;
}

bool MarketSystem::BuyParkingSecurity() {
    GeneratorModelCommon& parking = *GetParkingModel();
    if (!BuyParkingExtra(parking.securityBought, parking.GetSecurityPrice(), "SECURITY")) {
        return false;
    }
    _messageBus->Notify(ParkingSecurityBought{});
    return true;
}

// The flag is a reference into the parking model, so setting it here records the purchase for the
// caller. Any value above 0 counts as owned, which stops a second payment.
bool MarketSystem::BuyParkingExtra(int& isBought, double price, const char* context) {
    if (isBought > 0 || price > GetMoney()) {
        return false;
    }
    isBought = 1;
    Pay(price, {GetParkingModel()->id, context});
    // Runs for cameras as well as security, after the flag is set. The callers send their own
    // event once this returns true.
    parkingController()->RefreshSecurityVisual();
    parkingController()->View()->PlayLevelUpParticles();
    return true;
}

} // namespace game
