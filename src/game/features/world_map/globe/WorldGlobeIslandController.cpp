/*
 * Handles the nodes of one island as a group, passing refreshes, selection and ticks to the
 * controllers in a map keyed by evolution index. After SelectEvolution at most one node of the
 * island is selected. Showing and hiding act on the island's own scene node.
 */
#include "game/features/world_map/globe/WorldGlobeIslandController.h"

#include "game/features/world_map/globe/WorldGlobeEvolutionController.h"
#include "game/features/world_map/globe/WorldGlobeIslandModel.h"

namespace game {

DESCRIBE(WorldGlobeIslandView) {
    FIELDS(_islandId);
}

WorldGlobeIslandController::WorldGlobeIslandController(Ref<WorldGlobeIslandView> view,
                                                       Ref<IWorldGlobeIslandModel> model,
                                                       EvolutionsByIndex evolutionControllers)
    : _view(std::move(view)), _model(std::move(model)), _evolutionControllers(std::move(evolutionControllers)) {}

List<Ref<IWorldGlobeEvolutionController>> WorldGlobeIslandController::Evolutions() const {
    // The map holds concrete controllers, so a new list of interface references is built on each
    // call, and adding to it or removing from it leaves the map alone.
    List<Ref<IWorldGlobeEvolutionController>> evolutions;
    evolutions.AddRange(_evolutionControllers.Values());
    return evolutions;
}

void WorldGlobeIslandController::Show() {
    _view->GetNode().SetActive(true);
    for (const auto& [index, evolution] : _evolutionControllers) {
        evolution->RefreshState();
    }
}

void WorldGlobeIslandController::Hide() {
    // The selection is left as it was, so a node selected before hiding is still selected on the
    // next Show.
    _view->GetNode().SetActive(false);
}

void WorldGlobeIslandController::SelectEvolution(int evolutionIndex, bool instantly) {
    // The others go first because Unselect makes the free camera live. Run after Select, it would
    // take the view back from the chosen node's camera.
    for (const auto& [index, evolution] : _evolutionControllers) {
        if (index != evolutionIndex) {
            evolution->Unselect();
        }
    }
    // An index without a node here selects nothing, and by then all the nodes are unselected.
    if (const Ref<WorldGlobeEvolutionController> selected = _evolutionControllers.GetOr(evolutionIndex)) {
        selected->Select(instantly);
    }
}

void WorldGlobeIslandController::Tick(float deltaTime) {
    for (const auto& [index, evolution] : _evolutionControllers) {
        evolution->Tick(deltaTime);
    }
}

} // namespace game
