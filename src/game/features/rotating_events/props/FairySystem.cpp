/*
 * Keeps as many pooled fairies flying on an event island as the player has claimed rewards. The
 * system compares the two counts and adds what is missing, and each controller passes its calls on
 * to one view. On any other island all fairies go back to the pool.
 */
#include "game/features/rotating_events/props/FairySystem.h"

#include "game/base/data/user/UserModel.h"
#include "game/base/kernel/pools/SceneObjectPool.h"
#include "game/features/rotating_events/props/FairyView.h"
#include "game/park/market/MarketSystem.h"

namespace game {

FairyController::FairyController(FairyView& view) : _view(view) {}

void FairyController::Initialize() {
    _view->Initialize();
}

void FairyController::SpawnFairy() {
    _view->SpawnAtRandomSpot();
}

void FairyController::StartMoving() {
    _view->GoToRandomSpot();
}

Node& FairyController::Dispose() {
    // The view is stopped before its node is handed out, so the pool does not receive a fairy that
    // still flies.
    _view->Dispose();
    return _view->GetNode();
}

Node& FairyController::VisualObject() const {
    return _view->VisualObject();
}

Vec3 FairyController::WorldPosition() const {
    return _view->VisualWorldPosition();
}

DESCRIBE(FairySystem) {
    INJECT_ID(_gameplayPool, SceneObjectPool::GameplayId);
    INJECT(_marketSystem, _userModel);
}

void FairySystem::Initialize() {
    Dispose();
    RefreshActiveFairies();
}

void FairySystem::RefreshActiveFairies() {
    if (!_marketSystem->IsCurrentIslandEventIsland()) {
        Dispose();
        return;
    }
    const int earned = _userModel->RotatingEventsClaimedRewards().Count();
    // Repeated calls are harmless: with 3 rewards and 1 fairy, two are created, and a second call
    // creates none. A lower count removes nothing here, but Initialize starts over from an empty
    // list.
    while (_activeFairies.Count() < earned) {
        CreateFairy();
    }
}

void FairySystem::CreateFairy() {
    const Ref<FairyController> fairy =
        New<FairyController>(*_gameplayPool->getObject("FairyView")->GetComponent<FairyView>());
    _activeFairies.Add(fairy);
    // The order matters: Initialize hides the pooled view and clears its last spot, SpawnFairy
    // shows and places it, and StartMoving plans a path from that place.
    fairy->Initialize();
    fairy->SpawnFairy();
    fairy->StartMoving();
}

void FairySystem::Dispose() {
    // The list is emptied before the loop, so IdCounter already answers 0 while the nodes go back.
    for (const Ref<FairyController>& fairy : std::exchange(_activeFairies, {})) {
        _gameplayPool->unloadObject(fairy->Dispose());
    }
}

void FairyInstaller::InstallBindings(Container& container) {
    container.Bind<FairySystem>();
}

} // namespace game
