/*
 * Ties the state of the car park to the visual that shows it at present. The flags for reserved
 * and used places are kept here by index, apart from the slot objects, so that they outlast a
 * change of visual. OnAfterVisualRefresh takes over the new visual, numbers its bays and copies
 * the flags back into it. Reserving, using and freeing a place therefore change both the flag and
 * the slot. A random bay is found in two draws, first the lane and then a bay in it.
 */
#include "game/park/visitors/parking/ParkingView.h"

#include "engine/render/particles/ParticleSystem.h"
#include "game/base/kernel/utils/RandomUtils.h"
#include "game/features/figures/PremiumResearchesBackup.h"
#include "game/features/tutorials/TutorialSystem.h"
#include "game/park/generators/model/GeneratorModelCommon.h"
#include "game/park/visitors/cars/CarSystem.h"
#include "game/park/visitors/parking/ParkingUsageDisplayer.h"
#include "game/park/visitors/vip/VIPSystem.h"
#include "game/park/visitors/walking/Paths.h"

namespace game {

DESCRIBE(ParkingView) {
    INJECT(carSystem, _vipSystem, _tutorials, researchesBackup);
}

void ParkingView::Init(const Ref<GeneratorModelBase>& model) {
    GeneratorViewBase::Init(model);
    RefreshUsage();
}

void ParkingView::RefreshUsage() {
    // Called both on Init and when a visual has loaded; the work needs the model as well as the
    // visual.
    if (!_model || !parkingVisualModel) {
        return;
    }
    if (UndergroundLane()) {
        // Only employees beyond LastSurfaceLevel add places below ground: two beyond it give 2 *
        // SLOTS_PER_LEVEL. At or below that level the difference is held at 0, so the capacity
        // can't be negative.
        UndergroundLane()->Resize(std::max(_model->TotalEmployees() - LastSurfaceLevel, 0) * SLOTS_PER_LEVEL);
    }
    RefreshSign();
}

void ParkingView::RefreshSign() {
    // Set before Show, so that the sign has the present value when it chooses its color.
    parkingVisualModel->UsageDisplayer->canGrow = _model.Cast<GeneratorModelCommon>()->CanLevelUpParking();
    parkingVisualModel->UsageDisplayer->Show(parkingVisualModel);
}

void ParkingView::PlayLevelUpParticles() {
    if (parkingVisualModel && parkingVisualModel->updateVisualParticle) {
        parkingVisualModel->updateVisualParticle->Play();
    }
}

void ParkingView::RefreshSecurity(const GeneratorModelCommon& model) {
    // Cameras and guards are optional in a visual, hence the checks; a single purchase is enough
    // to show them.
    if (parkingVisualModel->SecurityCameras) {
        parkingVisualModel->SecurityCameras->SetActive(model.camerasBought > 0);
    }
    if (parkingVisualModel->SecurityGuards) {
        parkingVisualModel->SecurityGuards->SetActive(model.securityBought > 0);
    }
}

void ParkingView::OnAfterVisualRefresh(const Ref<Node>& visualObject, bool firstLoad) {
    parkingVisualModel = visualObject->GetComponent<game::ParkingVisualModel>();
    if (!parkingVisualModel) {
        Debug::LogError("parking " + visualObject->Name() + " has no ParkingVisualModel object!");
        return;
    }

    parkingVisualModel->Initialize();
    InitializeLanes();
    // The flags have room for the largest car park, whatever the present layout holds, so every
    // global index of a later one fits too.
    for (List<bool>* flags : {&usedPositions, &reservedPositions, &undergroundReserved, &undergroundUsed}) {
        flags->Resize(MAX_PARKING_SLOTS);
    }

    // The places below ground must have their number before they get their cars back.
    RefreshUsage();
    RestoreSurface();
    RestoreUnderground();
    // The sign was last refreshed before the cars were back, so it has to count again.
    RefreshSign();
    // The bag holds indexes of the previous visual's lanes. One beyond the end of the new list
    // would be read out of range at the next draw.
    availableIndexes.Clear();

    RefreshSecurity(*_model.Cast<GeneratorModelCommon>());
    // The figures are refreshed from this snapshot, so it has to be taken first.
    researchesBackup->TakeSnapshot();
    parkingVisualModel->RefreshFigures(*researchesBackup);

    // The cars come after the lanes, their numbering and the restored flags, which tell where
    // places are taken.
    carSystem->ParkAllCars();
    _vipSystem->ForceParkVIPCars();
}

void ParkingView::InitializeLanes() {
    int firstSlotGlobalIndex = 0;
    for (const Ref<ParkingLane>& lane : parkingVisualModel->Lanes) {
        lane->Initialize(firstSlotGlobalIndex);
        // Lanes of 6, 6 and 4 bays start at 0, 6 and 12.
        firstSlotGlobalIndex += lane->SlotsCount();
    }
}

void ParkingView::RestoreSurface() {
    for (const Ref<ParkingLane>& lane : parkingVisualModel->Lanes) {
        for (const Ref<ParkingSlot>& slot : lane->Slots()) {
            slot->IsCarParked = usedPositions[slot->GlobalIndex];
            // A bay with a car in it counts as reserved as well, whatever its own flag says. The
            // global index must stay below MAX_PARKING_SLOTS.
            slot->IsReserved = slot->IsCarParked || reservedPositions[slot->GlobalIndex];
        }
    }
}

void ParkingView::RestoreUnderground() {
    const Ref<ParkingUndergroundLane> lane = UndergroundLane();
    // Goes through all the flags, not just the present capacity, as the lane ignores indexes
    // beyond it. Without an underground lane the loop ends at once.
    for (int index = 0; lane && index < MAX_PARKING_SLOTS; ++index) {
        if (undergroundReserved[index]) {
            lane->ReserveSlot(index);
        }
        if (undergroundUsed[index]) {
            lane->UseSlot(index);
        }
    }
}

void ParkingView::Reset() {
    GeneratorViewBase::Reset();
    usedPositions.Clear();
    reservedPositions.Clear();
}

Vec3 ParkingView::CarSpawnPoint() const {
    const bool isBasicTutorial = _tutorials->Controller() && _tutorials->Controller()->IsPlaying(ETutorial::Basic);
    // During the basic tutorial cars appear at the start of the entry path instead of the usual
    // spawn point.
    return (isBasicTutorial ? parkingVisualModel->EntryPath.First() : parkingVisualModel->CarSpawnPoint)->Position();
}

Vec3 ParkingView::UndergroundAccessPoint() const {
    const Ref<ParkingUndergroundLane> lane = UndergroundLane();
    // The origin stands in when the layout has no underground lane or its walkway has no points.
    return lane && !lane->Walkway.IsEmpty() ? lane->Walkway.First()->Position() : Vec3(0);
}

Ref<ParkingLane> ParkingView::GetLane(int index) const {
    // Also turns the -1 of an empty draw into null.
    return parkingVisualModel->Lanes.HasIndex(index) ? parkingVisualModel->Lanes[index] : nullptr;
}

Ref<ParkingSlot> ParkingView::GetSlot(int globalIndex) const {
    for (const Ref<ParkingLane>& lane : parkingVisualModel->Lanes) {
        for (const Ref<ParkingSlot>& slot : lane->Slots()) {
            if (slot->GlobalIndex == globalIndex) {
                return slot;
            }
        }
    }
    Debug::LogErrorFormat("#Parking# There is no slot {}.", globalIndex);
    return nullptr;
}

Ref<ParkingLane> ParkingView::FindParentLane(const Ref<ParkingSlot>& slot) const {
    // Null for a slot that is in no lane of the present visual, such as one kept from an earlier
    // visual. Reserving, using or freeing it then returns false and changes nothing.
    return parkingVisualModel->Lanes.FindOrDefault([&](const Ref<ParkingLane>& lane) { return lane->HasSlot(slot); });
}

Ref<ParkingLane> ParkingView::GetRandomAvailableLane() {
    const List<Ref<ParkingLane>>& lanes = parkingVisualModel->Lanes;
    // Lanes are drawn, not bays, so a lane with one free bay is as likely as one with six. With
    // room in lanes 0, 1 and 2, three draws from a fresh bag give each of them once, which spreads
    // the cars.
    return GetLane(availableIndexes.Draw(lanes.Count(), [&](int index) { return lanes[index]->HasSlotAvailable(); }));
}

Ref<ParkingSlot> ParkingView::GetRandomAvailableSlot() {
    const Ref<ParkingLane> lane = GetRandomAvailableLane();
    return lane ? lane->GetRandomAvailableSlot() : nullptr;
}

bool ParkingView::ReserveSlot(const Ref<ParkingSlot>& slot) {
    const Ref<ParkingLane> lane = FindParentLane(slot);
    if (!lane) {
        return false;
    }
    lane->ReserveSlot(*slot);
    // The sign is not refreshed here, because a bay that is only reserved still counts as free on
    // it.
    reservedPositions[slot->GlobalIndex] = true;
    return true;
}

bool ParkingView::UseSlot(const Ref<ParkingSlot>& slot) {
    const Ref<ParkingLane> lane = FindParentLane(slot);
    if (!lane) {
        return false;
    }
    lane->UseSlot(*slot);
    usedPositions[slot->GlobalIndex] = true;
    RefreshSign();
    return true;
}

bool ParkingView::FreeSlot(const Ref<ParkingSlot>& slot) {
    const Ref<ParkingLane> lane = FindParentLane(slot);
    if (!lane) {
        return false;
    }
    lane->FreeSlot(*slot);
    // Both flags must go, or the next visual would restore the bay as taken.
    reservedPositions[slot->GlobalIndex] = usedPositions[slot->GlobalIndex] = false;
    RefreshSign();
    return true;
}

bool ParkingView::CheckUndergroundIndex(int index, const std::string& purpose) const {
    // The index is checked against the flags, which are as long as the largest car park; the lane
    // itself passes over one beyond its capacity.
    if (!undergroundReserved.HasIndex(index) || !UndergroundLane()) {
        Debug::LogErrorFormat("#Parking# Trying to {} underground slot {} but that's out of bounds.", purpose, index);
        return false;
    }
    return true;
}

bool ParkingView::ReserveUndergroundSlot(int index) {
    if (!CheckUndergroundIndex(index, "reserve")) {
        return false;
    }
    undergroundReserved[index] = true;
    UndergroundLane()->ReserveSlot(index);
    return true;
}

bool ParkingView::UseUndergroundSlot(int index) {
    if (!CheckUndergroundIndex(index, "use")) {
        return false;
    }
    undergroundUsed[index] = true;
    UndergroundLane()->UseSlot(index);
    RefreshSign();
    return true;
}

bool ParkingView::FreeUndergroundSlot(int index) {
    if (!CheckUndergroundIndex(index, "free")) {
        return false;
    }
    undergroundReserved[index] = undergroundUsed[index] = false;
    UndergroundLane()->FreeSlot(index);
    RefreshSign();
    return true;
}

Ref<ParkingQueueSlot> ParkingView::GetQueueSlot(int index) const {
    return parkingVisualModel->QueueSlots.HasIndex(index) ? parkingVisualModel->QueueSlots[index] : nullptr;
}

int ParkingView::GetFirstAvailableQueueSlotIndex() const {
    const int count = parkingVisualModel->QueueSlotsCount();
    int index = count;
    // Searches from the back, where cars join, and stops at the first one taken. With 5 places and
    // cars at 0 and 2, it passes 4 and 3 and returns 3; place 1 is free but lies behind the car at
    // 2. In an empty queue index -1 has no slot, which ends the loop at 0.
    while (IsQueueSlotAvailable(index - 1)) {
        --index;
    }
    return index < count ? index : -1;
}

bool ParkingView::IsQueueSlotAvailable(int index) const {
    const Ref<ParkingQueueSlot> slot = GetQueueSlot(index);
    return slot && !slot->IsUsed;
}

bool ParkingView::UseQueueSlot(int index, CarMovementView& car) {
    const Ref<ParkingQueueSlot> slot = GetQueueSlot(index);
    if (slot) {
        slot->Use(car);
    }
    // True means that the place exists, not that it was free before; IsQueueSlotAvailable tells
    // that.
    return static_cast<bool>(slot);
}

bool ParkingView::FreeQueueSlot(int index) {
    const Ref<ParkingQueueSlot> slot = GetQueueSlot(index);
    if (slot) {
        slot->Free();
    }
    return static_cast<bool>(slot);
}

List<Vec3> ParkingView::CreatePathFromSlotToMarket(const Ref<ParkingSlot>& slot) const {
    const Ref<ParkingLane> lane = FindParentLane(slot);
    // The footpath counts bays from the start of its own lane, so the global index won't do: in a
    // lane that starts at 6, slot 8 is bay 2.
    return lane->CreatePathFromSlotToMarket(lane->IndexOf(slot));
}

List<Vec3> ParkingView::CreatePathFromMarketToSlot(const Ref<ParkingSlot>& slot) const {
    const Ref<ParkingLane> lane = FindParentLane(slot);
    return lane->CreatePathFromMarketToSlot(lane->IndexOf(slot));
}

List<Vec3> ParkingView::SelectRandomOnFootEntryPath() const {
    // There is a single container for the way in, so nothing is drawn here.
    return Paths::Through(parkingVisualModel->OnFootEntryPathContainer->Children());
}

List<Vec3> ParkingView::SelectRandomOnFootExitPath() const {
    // Each call draws anew, so two calls for the same walker may give different ways out.
    return Paths::Through(IEnumerableUtils::GetRandomElement(parkingVisualModel->OnFootExitPathContainers)->Children());
}

} // namespace game
