#pragma once

#include "engine/tween/Tween.h"
#include "game/features/boosters/BoosterStaticModel.h"

namespace game {

class AudioSystem;
class BusBoosterView;
class IBusBoosterSystem;
class IBusBoosterViewFactory;
class PeopleModel;

/// A bus and the number of its passengers.
struct BusBoosterModel {
    const std::string& Id() const { return StaticModel->id; }
    void SetOccupation(int people) { PeopleInsideCount = people; }

    Ref<BoosterStaticModel> StaticModel;
    int PeopleInsideCount = 0;
};

/// One trip of a bus: it drives up, lets its passengers out as fast as the entrances take them in, and drives away.
class BusBoosterController : public virtual Object {
public:
    static constexpr const char* BUS_BOOSTER_ID_TRIM_TEMPLATE = "BUS_BOOSTER_";

    static void Describe(Type<BusBoosterController>& type);

    explicit BusBoosterController(BusBoosterModel model);

    /// Takes a bus from the pool and fills it. It fails when the pool has none of its kind.
    void Initialize();
    bool IsInitialized() const { return static_cast<bool>(_view); }
    void SetOccupation(int people) { _model.SetOccupation(people); }
    void GoToMarket();
    /// Ends the trip wherever it is.
    void Dispose();

    const BusBoosterModel& Model() const { return _model; }
    const Ref<BusBoosterView>& View() const { return _view; }

    Action<> OnLeavesMap;

private:
    void OnBusReachesMarket();
    void LetNextOut();
    void SpawnClient();
    void LeaveMarket();
    void OnLeaveMarketFinished();

    Inject<IBusBoosterSystem> _busSystem;
    Inject<IBusBoosterViewFactory> _viewFactory;
    Inject<AudioSystem> _audioSystem;

    BusBoosterModel _model;
    Ref<BusBoosterView> _view;
    float _heldSeconds = 0;           ///< Since the last one got out.
    List<Ref<PeopleModel>> _onTheWay; ///< Those who have got out, up to the entrance.
    Sequence _spawnSequence;
};

/// Makes empty buses.
class IBusBoosterModelFactory : public virtual Object {
public:
    virtual BusBoosterModel Create(const Ref<BoosterStaticModel>& record) = 0;
};

class BusBoosterModelFactory : public IBusBoosterModelFactory {
public:
    BusBoosterModel Create(const Ref<BoosterStaticModel>& record) override { return {record}; }
};

/// Makes trips, which have yet to be initialised.
class IBusBoosterControllerFactory : public virtual Object {
public:
    virtual Ref<BusBoosterController> Create(const BusBoosterModel& model) = 0;
};

class BusBoosterControllerFactory : public IBusBoosterControllerFactory {
public:
    static void Describe(Type<BusBoosterControllerFactory>& type);

    Ref<BusBoosterController> Create(const BusBoosterModel& model) override;

private:
    Inject<Container> _container;
};

} // namespace game
