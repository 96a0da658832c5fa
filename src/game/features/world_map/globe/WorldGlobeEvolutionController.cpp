/*
 * Joins one node's view to its model: the state and the multiplier are read from the model and
 * pushed to the view, while selection and ticks are passed straight on. Nothing here watches the
 * model, so a change in it shows only once RefreshState is called.
 */
#include "game/features/world_map/globe/WorldGlobeEvolutionController.h"

#include "game/features/world_map/IWorldGlobeSystem.h"
#include "game/features/world_map/globe/WorldGlobeEvolutionModel.h"
#include "game/features/world_map/globe/WorldGlobeEvolutionView.h"

namespace game {

WorldGlobeEvolutionController::WorldGlobeEvolutionController(Ref<WorldGlobeEvolutionView> view,
                                                             Ref<IWorldGlobeEvolutionModel> model)
    : _view(std::move(view)), _model(std::move(model)) {}

Ref<IWorldGlobeEvolutionView> WorldGlobeEvolutionController::View() const {
    return _view;
}

eWorldGlobeEvolutionState WorldGlobeEvolutionController::State() const {
    return _forcedState ? *_forcedState : _model->State();
}

void WorldGlobeEvolutionController::RefreshState() {
    // A forced state replaces only the state. The multiplier beside it still comes from the model.
    _view->ShowState(State(), _model->GetMultiplier());
}

void WorldGlobeEvolutionController::Select(bool instantly) {
    _view->Select(instantly);
}

void WorldGlobeEvolutionController::Unselect() {
    _view->Unselect();
}

void WorldGlobeEvolutionController::Tick(float deltaTime) {
    _view->Tick(deltaTime);
}

} // namespace game
