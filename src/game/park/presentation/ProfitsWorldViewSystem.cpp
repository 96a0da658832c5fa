/*
 * Holds the on and off state of the income labels and passes the work to the spawn service. The
 * state lives in the preferences, so it outlasts the scene, while the initialised flag guards the
 * calls that touch labels.
 */
#include "game/park/presentation/ProfitsWorldViewSystem.h"

#include "game/park/presentation/ProfitsWorldViewSpawnService.h"
#include "platform/device/Preferences.h"

namespace game {

namespace {

constexpr const char* SwitchKey = "PROFITS_WORLD_VIEW_ACTIVE";

} // namespace

DESCRIBE(ProfitsWorldViewSystem) {
    INJECT(_spawnService, _eventsEmitter);
}

void ProfitsWorldViewSystem::Initialize() {
    _spawnService->Initialize();
    _isInitialized = true;
}

void ProfitsWorldViewSystem::Dispose() {
    _spawnService->Dispose();
    _isInitialized = false;
}

bool ProfitsWorldViewSystem::IsShowing() const {
    return platform::Preferences::GetInt(SwitchKey) == 1;
}

void ProfitsWorldViewSystem::Toggle() {
    if (!_isInitialized) {
        return;
    }
    const bool shouldShow = !IsShowing();
    if (shouldShow) {
        _spawnService->SpawnViews();
    } else {
        _spawnService->HideViews();
    }
    // Saved before the emitter runs, because its listeners read the state back through IsShowing.
    platform::Preferences::SetInt(SwitchKey, shouldShow ? 1 : 0);
    _spawnService->RefreshViews();
    _eventsEmitter->OnProfitsWorldViewToggled(shouldShow);
}

void ProfitsWorldViewSystem::TrySpawnNewViews() {
    if (_isInitialized && IsShowing()) {
        // SpawnViews never removes a label, so all are cleared first to drop those of rides that
        // no longer qualify.
        _spawnService->HideViews();
        _spawnService->SpawnViews();
    }
}

void ProfitsWorldViewSystem::Tick(float deltaTime) {
    if (_isInitialized && IsShowing()) {
        _spawnService->RefreshViews();
    }
}

void ProfitsWorldViewSystem::HideAllViews() {
    if (_isInitialized) {
        _spawnService->HideViews();
    }
}

} // namespace game
