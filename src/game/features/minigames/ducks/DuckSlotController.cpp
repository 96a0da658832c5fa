/*
 * Moves one duck between covered, hit and missed, and turns its state into a save record or a
 * short text. The controller hands its model to the view in the constructor and changes that same
 * model afterwards. Cover refreshes the view at once, while Discover and LoadPersistentData leave
 * the refresh to their caller.
 */
#include "game/features/minigames/ducks/DuckSlotController.h"

#include "game/features/minigames/ducks/views/DuckSlotView.h"

namespace game {

namespace {

constexpr Color Red{1, 0, 0};
constexpr Color Grey{0.5f, 0.5f, 0.5f};
constexpr Color Green{0, 1, 0};
constexpr Color Blue{0, 0, 1};
constexpr Color Yellow{1, 0.92156863f, 0.015686275f};
constexpr Color Black{0, 0, 0};
constexpr Color Magenta{1, 0, 1};

} // namespace

List<Color> DuckSlotModel::ColorsAvailable() const {
    return {Red, Grey, Green, Blue, Yellow, Black, Magenta};
}

DuckSlotController::DuckSlotController(Ref<DuckSlotModel> model, Ref<DuckSlotView> view,
                                       IDucksSlotEventsEmitter& slotEmitter)
    : _model(std::move(model)), _view(std::move(view)) {
    _view->SetData(_model, slotEmitter);
}

const IDuckSlotModel& DuckSlotController::Model() const {
    return *_model;
}

DuckSlotView& DuckSlotController::View() const {
    return *_view;
}

bool DuckSlotController::CanBeDiscovered() const {
    return _model->state == eDuckSlotState::Covered;
}

// With a real value of 3, a 3 gives Succeed and true, and a 2 gives Failed and false. Nothing here
// asks CanBeDiscovered, so a second call replaces the first result.
bool DuckSlotController::Discover(int predictedValue) {
    const bool isHit = predictedValue == _model->realValue;
    _model->triedValue = predictedValue;
    _model->state = isHit ? eDuckSlotState::Succeed : eDuckSlotState::Failed;
    return isHit;
}

// The real value stays, so the duck hides the same answer for the next attempt.
void DuckSlotController::Cover() {
    _model->state = eDuckSlotState::Covered;
    _model->triedValue = 0;
    _view->Refresh();
}

DuckSlotPersistentData DuckSlotController::GeneratePersistentData() const {
    return {static_cast<int>(_model->state), _model->realValue, _model->triedValue};
}

void DuckSlotController::LoadPersistentData(const DuckSlotPersistentData& record) {
    _model->state = static_cast<eDuckSlotState>(record.state);
    _model->realValue = record.realValue;
    _model->triedValue = record.triedValue;
}

std::string DuckSlotController::ToString() const {
    if (CanBeDiscovered()) {
        return "?";
    }
    return fmt::format("{}({})", _model->state == eDuckSlotState::Succeed ? "v" : "X", _model->triedValue);
}

} // namespace game
