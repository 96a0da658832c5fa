/*
 * Builds a token ride on the plot of a slot from a copy of its authored view, a model from the
 * factory and a controller from the pool. New assignments and saved records both go through
 * `PlaceGenerator`, which has all the parts in hand before it takes the old ride down.
 * `model.generatorController` alone marks the slot as occupied: the tick, the id and the saved
 * record follow from it.
 */
#include "game/features/legendary_rides/slots/TokenGeneratorSlotController.h"

#include "engine/core/locale/Format.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/kernel/pools/SceneObjectPool.h"
#include "game/park/generators/controllers/GeneratorControllerToken.h"
#include "game/park/generators/model/GeneratorModelFactory.h"
#include "game/park/generators/model/GeneratorModelToken.h"
#include "game/park/generators/views/GeneratorView.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/visitors/walking/PathFindingSystem.h"

namespace game {

DESCRIBE(TokenGeneratorsSettingsModel) {
    FIELDS(id, view);
}

DESCRIBE(TokenGeneratorsSettings) {
    FIELDS(tokenGeneratorsViews);
}

Ref<GeneratorViewToken> TokenGeneratorsSettings::GetView(const std::string& generatorId) const {
    for (const TokenGeneratorsSettingsModel& ride : tokenGeneratorsViews) {
        if (ride.id == generatorId) {
            return ride.view;
        }
    }
    Debug::LogWarning("No view found for id " + generatorId + ", assigning first view available");
    return tokenGeneratorsViews.First().view;
}

std::string TokenGeneratorSlotModel::TokenGeneratorId() const {
    return generatorController ? generatorController->GetId() : "";
}

DESCRIBE(TokenGeneratorSlotController) {
    INJECT(_container, _settings, _modelFactory, _marketSystem, _pathFindingSystem, _eventsEmitter);
    INJECT_ID(_pool, SceneObjectPool::GameplayId);
}

TokenGeneratorSlotController::TokenGeneratorSlotController(const Ref<TokenGeneratorSlotView>& slotView)
    : _id(slotView->Id()), view(slotView) {
    // Starts the plot off empty, with its placeholders shown, whatever state they were authored
    // in.
    view->RemoveGeneratorView();
}

void TokenGeneratorSlotController::AssignGenerator(const std::string& generatorId) {
    // Placing the same ride again would tear it down and rebuild it, and announce a removal on the
    // way.
    if (HasGeneratorAssigned() && GeneratorId() == generatorId) {
        Debug::Log("#TokenGeneratorSlot# Generator already in slot");
        return;
    }
    PlaceGenerator(generatorId);
    _pathFindingSystem->Manage();
    _eventsEmitter->OnGeneratorAssignedOnSlot(Id(), generatorId);
}

void TokenGeneratorSlotController::PlaceGenerator(const std::string& generatorId) {
    // Comes after the system has set the plot's state, so a saved ride shows its plot even where
    // empty slots are switched off.
    SetViewEnableState(true);
    const Ref<GeneratorViewToken> viewTemplate = _settings->GetView(generatorId);
    const Ref<GeneratorModelToken> rideModel =
        _modelFactory->Create(generatorId, _marketSystem->CurrentIslandModel()).As<GeneratorModelToken>();
    // The message leaves blank the part that is missing: a view without a model gives "View <id>
    // model ".
    if (!viewTemplate || !rideModel) {
        Debug::LogError(Format("#TokenGeneratorSlot# View {0} model {1}", viewTemplate ? generatorId : "",
                               rideModel ? generatorId : ""));
        return;
    }
    if (rideModel->Level() == 0) {
        Debug::LogError("#TokenGeneratorSlot# Generator " + generatorId + " at level 0. No available for slot!");
        return;
    }
    // Taken from the pool only after the checks above, so their early returns have nothing to give
    // back.
    const Ref<GeneratorControllerToken> ride = _pool->Provide<GeneratorControllerToken>(rideModel->Controller());
    if (!ride) {
        Debug::LogError("#TokenGeneratorSlot# Couldn't get controller from pool");
        return;
    }

    // The old ride goes only once the new one is certain, so each failure above leaves it
    // standing. In a swap the removal is announced before the assignment.
    RemoveCurrentGenerator();
    const Ref<GeneratorViewToken> rideView = view->CreateGeneratorView(viewTemplate, *_container);
    rideView->Init(rideModel);
    ride->Init(rideModel, rideView);
    model.generatorController = ride;
    ride->ActivateGenerator();
}

void TokenGeneratorSlotController::RemoveCurrentGenerator() {
    if (!Ride()) {
        return;
    }
    Ride()->DeactivateGenerator();
    Dispose();
    // Sent last, so that a menu which refreshes on it finds the slot already empty.
    _eventsEmitter->OnGeneratorRemovedFromSlot(Id());
}

// Unlike `RemoveCurrentGenerator`, neither deactivates the ride nor sends an event. A second call
// does nothing.
void TokenGeneratorSlotController::Dispose() {
    if (!Ride()) {
        return;
    }
    Ride()->GeneratorModelToken()->SetActiveState(false);
    Ride()->Reset();
    if (view) {
        view->RemoveGeneratorView();
    }
    _pool->unloadObject(Ride()->GetNode());
    // Cleared last, since `Ride()` reads it in the steps above.
    model = {};
}

void TokenGeneratorSlotController::Tick(float deltaTime) {
    if (Ride()) {
        Ride()->Tick(deltaTime);
    }
}

// Leaves out the path update and the event of `AssignGenerator`. An empty id keeps the slot as the
// constructor left it.
void TokenGeneratorSlotController::LoadPersistentData(const TokenGeneratorSlotPersistenceModel& record) {
    if (!record.generatorId.empty()) {
        PlaceGenerator(record.generatorId);
    }
}

} // namespace game
