#pragma once

#include "game/park/visitors/people/IPeopleController.h"
#include "game/park/visitors/people/PeopleModel.h"

namespace game {

class IManagerEventPeopleService;
class IPeopleEventsEmitter;
class MarketGameDynamicModel;
class MarketSystem;
class PeopleController;
class SceneObjectPool;
class ToiletSystem;
class VIPSystem;

/// Owns the island's visitors, and routes them between the park's queues. An id that is not active is ignored.
class PeopleSystem : public virtual Object {
public:
    static constexpr int MAX_SIMULATENOUS_PEOPLE = 1500;

    static void Describe(Type<PeopleSystem>& type);

    void Init();
    void Tick(float deltaTime);

    /// Empty at the limit of visitors. Whoever asked puts the visitor somewhere.
    Ref<IPeopleController> CreateNormalClient();
    Ref<IPeopleController> CreateVIPClient();

    /// The visitor stays active until `ProcessDeletedPeople`, and its id may linger in the island's queues.
    void DeletePeople(int id);
    void ProcessDeletedPeople();
    void DeleteAll();

    Ref<IPeopleController> GetControllerFor(int id) const;
    List<Ref<IPeopleController>> ActivePeople() const;
    int ActivePeopleCount() const { return _activePeople.Count(); }
    int PeoplePurchasingCount() const;
    Vec3 GetWorldPosition(int id) const;

    /// -1 for an id that is not active.
    int GetVisitedZonesCount(int id) const;

    // The road through the park.
    void GoToCheckout(int id);
    void PayInCheckout(int id);

    /// To the waiting zone, or home when it has been on as many rides as there are.
    void SetInWaitingZone(int id);
    void GoToWaitingZone(int id);
    void GoToWaitingWCZone(int id);
    void ForceExitWaiting(int id);
    void ForceExitWaitingWC(int id);
    void GoToExit(int id, ePersonExitState exitState);
    void ExitMarket(int id);

    // The money that visitors carry.
    void AddValueTo(int id, double value);
    double GetValueFor(int id) const;
    double GetTotalAccumulatedValue() const;

    /// A fan counts once for each ride, until it starts to leave or is deleted.
    void BecomeFan(int id, const Ref<GeneratorModelBase>& tokenRide);
    const Map<std::string, int>& FansInPark() const { return _fansInPark; }

    int IdCounter = 0;

private:
    Ref<PeopleController> CreateController(const Ref<PeopleModel>& model);
    void TryToBecomeSpecialClient(PeopleController& visitor);
    void TryToBecomeFan(int id);
    void ReleaseFan(int id);
    void ForgetVIP(int id);

    Inject<Container> _container;
    Inject<SceneObjectPool> _gameplayPool;
    Inject<MarketSystem> _marketSystem;
    Inject<ToiletSystem> _toiletSystem;
    Inject<VIPSystem> _vipSystem;
    Inject<IManagerEventPeopleService> _managerEventPeopleService;
    Inject<MarketGameDynamicModel> _gameDynamicModel;
    Inject<IPeopleEventsEmitter> _eventsEmitter;

    Map<int, Ref<PeopleController>> _activePeople;
    List<int> _peopleToDelete;
    Map<std::string, int> _fansInPark;
    Map<int, List<std::string>> _countedFans; ///< The rides for which each visitor is in `_fansInPark`.
};

} // namespace game
