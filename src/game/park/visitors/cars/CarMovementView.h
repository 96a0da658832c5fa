#pragma once

#include "engine/tween/Tween.h"
#include "game/park/visitors/cars/CarModel.h"
#include "game/park/visitors/cars/CarVisuals.h"
#include "game/park/visitors/walking/UnitWalkController.h"

namespace engine {
class MeshRenderer;
}

namespace game {

class CarAnimatorBinder;
class CarTraffic;
class MarketSystem;
class ParkingController;
class SplineMovable;

/// Drives one car along the car park's paths and plays its parking. It keeps the car's phase, and takes and frees its
/// places at the right moments. A new drive replaces the one before it, and begins when the way is clear.
class CarMovementView : public Component, public IUnitWalkEvents {
public:
    using Phase = CarTravelPhase;
    using VisualSetup = CarVisualSetup;

    static constexpr const char* PARK_IN_RIGHT_ANIMATION_STATE = "A_Car@ParkInRight";
    static constexpr const char* PARK_IN_LEFT_ANIMATION_STATE = "A_Car@ParkInLeft";
    static constexpr const char* PARKED_IN_VIP_ANIATION_STATE = "A_Car@ParkedVIP";
    static constexpr int NO_QUEUE_SLOT_INDEX = CarModel::NO_QUEUE_SLOT_INDEX;

    static void Describe(Type<CarMovementView>& type);

    void Initialize(CarView& owner, const Ref<CarModel>& carModel);
    virtual void Dispose();
    void RandomizeVisuals();
    void SetVisuals(const VisualSetup& setup);

    std::string Id() const { return model->Id(); }
    Ref<CarView> Owner() const;
    Phase TravelPhase() const { return model->TravelPhase; }
    bool IsParked() const { return model->IsParked(); }
    bool IsWaitingToEnterParking() const;
    bool IsUnderGround() const { return TravelPhase() == Phase::ParkedUnderground; }
    Vec3 VisualWorldPoint() const;

    // Driving in.
    void GoToParkingSlot(ParkingSlot& slot, const Action<>& onFinished = {});
    void GoToParkingSlotFromQueue(ParkingSlot& slot, int queueIndex, const Action<>& onFinished = {});
    void GoToParkingQueueSlot(int queueSlotIndex, const Action<>& onFinished = {});

    /// False, and finished at once, when the place in front is taken.
    bool TryAdvanceInQueue(const Action<>& onFinished = {});
    void GoToUndergroundParking(const Action<>& onFinished = {});
    void GoToUndergroundParkingFromQueue(int queueSlotIndex, const Action<>& onFinished = {});
    void GoToVipParkingSlot(const Action<>& onFinished = {});
    void DriveBy(const Action<>& onFinished = {});

    // Driving out. The place is free at once, since whoever takes it will find the car gone.
    void LeaveParking(const Action<>& onFinished = {});
    void LeaveParkingFromUndergroundParking(const Action<>& onFinished = {});
    void LeaveParkingFromVipSlot(const Action<>& onFinished = {});

    // Placing it without a drive.
    void ParkInstantly(ParkingSlot& slot);
    void PlaceParkedInSlot(ParkingSlot& slot);
    void PlaceWaitingInQueue(int queueSlotIndex);
    void ParkUndergroundInstantly();
    void ParkInVipSlotInstantly();
    void PlaceOutsideParking();
    void Teleport(Vec3 position);
    void FinishCurrentTravelInstantly();
    void CancelTravel() { unitWalkController->ForceStopWalk(); }

    void OnSegmentCompleted(Vec3 newDirection) override;
    void OnPathCompleted() override;
    void OnPathError(const std::string& errorLog) override { OnPathCompleted(); }

    Action<> OnClicked;

private:
    ParkingController& Parking() const;
    void Drive(Phase phase, const List<Vec3>& path, const Action<>& onArrived);
    void DriveAfter(float waitSeconds, Phase phase, const List<Vec3>& path, const Action<>& onArrived);

    /// Answers how long the car must wait before it takes this way.
    float WaitFor(const List<UnitWalkSegment>& way, bool staysInTheWay = false);

    /// A drive at whose end the car is in another phase.
    void Drive(Phase phase, const List<Vec3>& path, Phase phaseAtEnd, const Action<>& onFinished);
    void TakeSlot(ParkingSlot& slot);
    void DriveToSlot(ParkingSlot& slot, const List<Vec3>& path, const Action<>& onFinished);
    void DriveUnderground(const List<Vec3>& path, const Action<>& onFinished);
    void LeaveQueue();

    /// 1 when the slot is on the car's right, -1 when on its left, and 0 when it stands on it.
    float SideOf(const ParkingSlot& slot) const;
    void FaceSide(bool isRight);
    void ParkIn();
    void OnParkInFinished();
    void ParkOut();
    void OnParkOutFinished();
    void OnUndergroundSlotReached();
    void ParkInVipSlot();
    void OnParkInVipFinished() { OnGoToVipSlotFinishedAction(); }
    void ParkOutVipSlot();
    void OnParkOutVipFinished();
    void OnClickedEvent() { OnClicked(); }

    Inject<MarketSystem> marketSystem;
    Inject<UnitWalkSystem> unitWalkSystem;
    Inject<CarTraffic> traffic;

    Ref<SplineMovable> movable;
    Ref<CarAnimatorBinder> animatorBinder;
    Ref<MeshRenderer> bodyMeshFilter;
    Ref<MeshRenderer> wheelsMeshFilter;
    Ref<UnitWalkController> unitWalkController;
    Array<VisualSetup> visuals;

    Ref<CarModel> model;
    Tween _departure;
    Action<> onCompletePathFunction;
    Action<> OnGoToParkingFinished;
    Action<> OnLeaveParkingFinished;
    Action<> OnGoToUndergroundParkingFinished;
    Action<> OnGoToVipSlotFinishedAction;
    Action<> OnLeaveParkingFromVipSlotAction;
};

} // namespace game
