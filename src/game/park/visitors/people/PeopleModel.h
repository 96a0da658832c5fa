#pragma once

#include "game/Game.h"

namespace game {

class CarController;
class CheckoutController;
class EmployeeController;
class GeneratorControllerBase;
class GeneratorModelBase;
class IGeneratorManagerController;
class IPeopleBonusesService;
class WCController;

/// How a visitor leaves the park.
enum class ePersonExitState { NORMAL, ANGRY, SICK };

/// How many rides in a row a visitor has been on whose managers are of one rarity.
struct ManagersConsecutivesData {
    /// A ride without a manager ends the run.
    void AddCounter(const Ref<IGeneratorManagerController>& manager);

    std::string ManagerRarity;
    int Counter = 0;
};

/// The state of one visitor. None of it is saved.
class PeopleModel : public virtual Object {
public:
    enum class eStatus {
        PARKING,
        WAITING,
        WAY_TO_SHOP_QUEUE,
        WAY_TO_EMPLOYEE,
        WAY_TO_CHECKOUT,
        CHECKOUT,
        WAY_TO_PARKING,
        EXIT,
        EXIT_BRIDGE,
        VIP_PATH,
        WAY_TO_BUY_TICKETS,
        BUYING_TICKETS,
        WAY_TO_WC,
        WAITING_WC,
        NONE
    };

    /// What an investor brings.
    enum class RewardType { None, Money, Gems, MoneyFromMissingGems };

    explicit PeopleModel(int id = 0) : id(id) {}

    // Its car.
    int parkingSlot() const;
    bool IsCarParkedUnderground() const;
    bool HasCarParkingSlotAssigned() const;

    // Its bonuses.
    void SetBonusService(const Ref<IPeopleBonusesService>& service) { _peopleBonusesService = service; }
    float GetBonusesTicketPriceMultiplier() const;
    float GetBonusesSpeedMultiplier() const;

    /// Also spends one use of each limited bonus.
    void MarkZoneAsVisited(int zoneBit);

    /// The first time, it takes on the bonuses that the ride gives its fans.
    void BecomeFan(const GeneratorModelBase& tokenRide);
    const List<std::string>& FanGenerators() const { return _fanGenerators; }
    bool IsFan() const { return !_fanGenerators.IsEmpty(); }
    bool IsFan(const std::string& rideId) const { return _fanGenerators.Contains(rideId); }

    void BeconeManagerEventSpecialClient() { _isManagerEventSpecialClient = true; }
    bool IsManagerEventSpecialClient() const { return _isManagerEventSpecialClient; }

    int id = 0; // From here to `hasArrivedToZone` lies what the states read in every frame.
    eStatus status = eStatus::PARKING;
    float extraTimeForNextWaitInZone = 0; ///< Seconds.
    bool targetReached = false;
    bool walkingOut = false;       ///< Its last walk, to its car or off the map, has begun.
    bool hasArrivedToZone = false; ///< That walk has ended.

    double accumulatedCash = 0;            ///< Paid at the entrance. What is added after that is never paid.
    double accumulatedRideTicketPrice = 0; ///< The sum of its tickets' base prices.
    double lastRideTicketPriceBought = 0;

    RewardType reward = RewardType::None;
    bool isVIP = false;
    double vipRewardAmount = 0;
    float rewardVIPMoneyMultiplier = 0;

    int visitedZonesORed = 0;
    int totalVisitedZones = 0;

    // Where it was last sent.
    Weak<EmployeeController> targetEmployee;
    Weak<WCController> targetWc;
    Vec3 targetPosition{};
    Weak<GeneratorControllerBase> targetZone;
    ManagersConsecutivesData managersConsecutivesData;
    Weak<CheckoutController> checkoutController;

    Weak<CarController> car; ///< Empty for one who will leave on foot.

private:
    List<std::string> _fanGenerators;
    Weak<IPeopleBonusesService> _peopleBonusesService;
    bool _isManagerEventSpecialClient = false;
};
ENUM_NAMES(PeopleModel::eStatus, PARKING, WAITING, WAY_TO_SHOP_QUEUE, WAY_TO_EMPLOYEE, WAY_TO_CHECKOUT, CHECKOUT,
           WAY_TO_PARKING, EXIT, EXIT_BRIDGE, VIP_PATH, WAY_TO_BUY_TICKETS, BUYING_TICKETS, WAY_TO_WC, WAITING_WC,
           NONE);

} // namespace game
