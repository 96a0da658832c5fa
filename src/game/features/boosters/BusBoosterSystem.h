#pragma once

#include "game/features/boosters/TimedBooster.h"

namespace game {

class BusBoosterController;
class IBusBoosterControllerFactory;
class IBusBoosterModelFactory;
class IBusBoosterRepository;
class IPeopleController;
class MarketGameStaticModel;
class PeopleSystem;

/// Sends buses of extra visitors, one at a time. The next one is drawn in advance, so that its offer can show it.
class IBusBoosterSystem : public virtual IBooster {
public:
    virtual void Dispose() = 0;

    virtual Ref<BusBoosterController> NextBus() const = 0;
    virtual int NextBusOccupation() const = 0;
    virtual bool NextBusIsPremium() const = 0;
    virtual int NextBusPremiumPrice() const = 0;

    float DelayBetweenBuses() const { return DelayBetweenBoosts(); }
    float ElapsedTimeSinceLastSpawn() const { return ElapsedTimeSinceLastBoost(); }
    float TimeForNextBus() const { return TimeForNextBooster(); }

    /// A bus that is named need not wait for its time.
    virtual bool CanSpawnBus(const std::string& busId = {}) const = 0;
    /// Sends the bus that was offered.
    virtual void SpawnBus() = 0;
    /// Sends a bus from the inventory, and leaves the offer as it is.
    virtual void ForceBus(const std::string& busId) = 0;

    // For the buses.
    /// How many more the queues of the entrances should take.
    virtual int RoomAtEntrances() const = 0;
    virtual Vec3 PeopleSpawnPoint() const = 0;
    /// Empty when the park is full.
    virtual Ref<IPeopleController> CreateClient() = 0;
    virtual List<Vec3> CreatePathForBusEntry() const = 0;
    virtual List<Vec3> CreatePathForBusExit() const = 0;
};

class BusBoosterSystem : public IBusBoosterSystem, public TimedBooster {
public:
    static void Describe(Type<BusBoosterSystem>& type);

    void Initialize() override;
    void Dispose() override;

    game::BoosterType BoosterType() const override { return BoosterType::Visitors; }
    Ref<game::BoosterStaticModel> BoosterStaticModel() const override;
    bool CanBoost() const override { return _nextBus && !_isActive && CanSpawnBus(); }
    void Dismiss() override;
    void Boost() override { SpawnBus(); }
    bool IsBoosterActive() const override { return _isActive; }

    Ref<BusBoosterController> NextBus() const override { return _nextBus; }
    int NextBusOccupation() const override;
    bool NextBusIsPremium() const override;
    int NextBusPremiumPrice() const override;
    bool CanSpawnBus(const std::string& busId = {}) const override;
    void SpawnBus() override;
    void ForceBus(const std::string& busId) override;

    int RoomAtEntrances() const override;
    Vec3 PeopleSpawnPoint() const override;
    Ref<IPeopleController> CreateClient() override;
    List<Vec3> CreatePathForBusEntry() const override;
    List<Vec3> CreatePathForBusExit() const override;

protected:
    void PrepareForNextBoost() override;

private:
    Ref<game::BoosterStaticModel> GetRandomBus() const;
    Ref<BusBoosterController> CreateBus(const Ref<game::BoosterStaticModel>& record);
    void BringBackPassengers();
    std::string PassengersStatistic() const;
    void RememberPassengers();
    void Enqueue(const Ref<BusBoosterController>& bus);
    void SendFirstBus();
    void OnBusLeavesMap();

    Inject<IBusBoosterRepository> _repository;
    Inject<IBusBoosterModelFactory> _modelFactory;
    Inject<IBusBoosterControllerFactory> _controllerFactory;
    Inject<MarketGameStaticModel> _gameStaticModel;
    Inject<PeopleSystem> _peopleSystem;

    List<Ref<game::BoosterStaticModel>> _records;
    Ref<BusBoosterController> _nextBus;
    List<Ref<BusBoosterController>> _busQueue; ///< The first is on the map.
    bool _isActive = false;
};

/// Binds the booster of extra visitors.
struct BusBoosterInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
