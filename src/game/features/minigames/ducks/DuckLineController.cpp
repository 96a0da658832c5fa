/*
 * Builds a row of ducks, either shuffled or from a record, and answers questions about it. The
 * ducks' own states are the single source: the counts and the values still to be found are worked
 * out from them at each call. Views come from the gameplay pool and go back to it in Dispose.
 */
#include "game/features/minigames/ducks/DuckLineController.h"

#include "game/base/kernel/collections/ArrayUtils.h"
#include "game/base/kernel/pools/SceneObjectPool.h"
#include "game/features/minigames/ducks/DuckSettings.h"
#include "game/features/minigames/ducks/views/DuckLineView.h"
#include "game/features/minigames/ducks/views/DuckSlotView.h"

namespace game {

const List<Ref<DuckSlotController>>& DuckLineModel::SlotControllers() const {
    return slotControllers;
}

DESCRIBE(DuckLineController) {
    INJECT_ID(_gameplayPool, SceneObjectPool::GameplayId);
}

DuckLineController::DuckLineController(Ref<DuckLineView> view, IDucksSlotEventsEmitter& slotEmitter)
    : _model(New<DuckLineModel>()), _view(std::move(view)), _slotEmitter(slotEmitter) {}

void DuckLineController::LoadLevel(int numberOfSlots) {
    List<int> values;
    for (int value = 0; value < numberOfSlots; ++value) {
        values.Add(value);
    }
    while (!values.IsEmpty()) {
        // Each draw removes its value, so no two ducks share one. For three ducks, drawing place
        // 2, then 0, then 0 hides 2, 0, 1 from left to right.
        CreateSlot(values.TakeAt(Random::Range(0, values.Count())));
    }
    _view->SetData(_model);
}

void DuckLineController::LoadLevel(const DuckLinePersistentData& record) {
    for (const DuckSlotPersistentData& slot : record.slots) {
        // The duck is numbered by its place in the record, so the order of the saved slots is the
        // order on screen.
        CreateSlot(slot.realValue).LoadPersistentData(slot);
    }
    _view->SetData(_model);
}

// The ducks go back before the line, because their nodes hang below the line's own node.
void DuckLineController::Dispose() {
    for (const Ref<DuckSlotController>& slot : Slots()) {
        _gameplayPool->unloadObject(slot->View().GetNode());
    }
    _model->slotControllers.Clear();
    _gameplayPool->unloadObject(_view->GetNode());
}

const List<Ref<DuckSlotController>>& DuckLineController::Slots() const {
    return _model->slotControllers;
}

DuckSlotController& DuckLineController::SlotAt(int index) const {
    return *ArrayUtils::SafeGet(Slots(), index);
}

int DuckLineController::NumberOfSlots() const {
    return Slots().Count();
}

// A miss counts as discovered too, so this means that the attempt is over, not that it is won.
// AllSucceed tells the two apart.
bool DuckLineController::IsAllDiscovered() const {
    return CountOf(eDuckSlotState::Covered) == 0;
}

bool DuckLineController::IsAnyDiscovered() const {
    return CountOf(eDuckSlotState::Covered) < NumberOfSlots();
}

bool DuckLineController::AllSucceed() const {
    return CountOf(eDuckSlotState::Succeed) == NumberOfSlots();
}

// Hits are left as they are, which is how they carry over to the next attempt.
void DuckLineController::CoverFailed() {
    for (const Ref<DuckSlotController>& slot : Slots()) {
        if (slot->Model().State() == eDuckSlotState::Failed) {
            slot->Cover();
        }
    }
}

List<int> DuckLineController::GetRealValuesUncovered() const {
    List<int> values;
    for (const Ref<DuckSlotController>& slot : Slots()) {
        if (slot->CanBeDiscovered()) {
            values.Add(slot->Model().RealValue());
        }
    }
    // Unsorted, the values would stand in the order of the ducks and the firing order would give
    // away where each one hides.
    values.Sort();
    return values;
}

DuckLinePersistentData DuckLineController::GeneratePersistentData() const {
    return {Slots().Select([](const auto& slot) { return slot->GeneratePersistentData(); }), NumberOfSlots()};
}

std::string DuckLineController::ToString() const {
    std::string text = "- ";
    for (const Ref<DuckSlotController>& slot : Slots()) {
        text += slot->ToString() + " - ";
    }
    return text;
}

DuckSlotController& DuckLineController::CreateSlot(int value) {
    const auto model = New<DuckSlotModel>();
    // The count before the duck is added is its index, so the first gets 0. Reading it after the
    // Add below would shift them all by one.
    model->slotIndex = NumberOfSlots();
    model->realValue = value;
    const Ref<DuckSlotView> view = _gameplayPool->Provide<DuckSlotView>(DuckConstants::DUCK_SLOT_VIEW);
    view->GetNode().SetParent(_view->SlotsParent(), Keep::Local);
    return *_model->slotControllers.Add(New<DuckSlotController>(model, view, *_slotEmitter));
}

int DuckLineController::CountOf(eDuckSlotState state) const {
    return Slots().CountIf([state](const auto& slot) { return slot->Model().State() == state; });
}

} // namespace game
