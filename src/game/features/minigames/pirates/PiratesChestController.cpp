/*
 * Joins a chest's model to its view: the constructor readies the view and gives it the model and
 * the emitter, and opening runs the view and then marks the model.
 */
#include "game/features/minigames/pirates/PiratesChestController.h"

#include "game/features/minigames/pirates/views/PiratesChestView.h"

namespace game {

PiratesChestModel::PiratesChestModel(int index, bool hasSkull, int points)
    : _index(index), _points(points), _hasSkull(hasSkull) {}

PiratesChestController::PiratesChestController(Ref<PiratesChestModel> model, Ref<PiratesChestView> view,
                                               IPiratesChestEventsEmitter& emitter)
    : _model(std::move(model)), _view(std::move(view)) {
    _view->Initialize();
    // Must use the member, since the `model` parameter has been moved from.
    _view->SetData(_model, emitter);
}

const IPiratesChestModel& PiratesChestController::Model() const {
    return *_model;
}

IPiratesChestView& PiratesChestController::View() const {
    return *_view;
}

void PiratesChestController::OpenChest(bool isSimulated) {
    _view->OpenChest(false, isSimulated);
    // Set after the view's call, so while that runs the model still reads as closed.
    _model->isOpened = true;
}

void PiratesChestController::Dispose() {
    _view->Dispose();
}

} // namespace game
