/*
 * Runs a manager's progress and its figure in the park. Fragments and levels change through the
 * controller, which then tells the events emitter, while costs and bonuses are looked up by level
 * in the rarity's tables. An independent manager also puts its global bonus on at initialization
 * and takes it off at disposal. LevelUp itself renews neither bonus nor figure; RefreshBonuses and
 * RefreshVisuals do that.
 */
#include "game/features/managers/GeneratorManagerController.h"

#include "game/base/kernel/collections/ArrayUtils.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/features/managers/GeneratorManagerView.h"
#include "game/features/managers_event/perks/IPerksSystem.h"
#include "game/features/managers_event/perks/PerkEffects.h"
#include "game/park/points/IPointsSystem.h"

namespace game {

DESCRIBE(GeneratorManagerModel) {
    INJECT(_bonusService);
}

double GeneratorManagerModel::FragmentsLevelUpCost() const {
    // Asks for the level to be reached, not the present one: a manager at level 2 pays the entry
    // for level 3.
    return ArrayUtils::GetByLevel(_rarity->FragmentsAmountToLevelUp(), level + 1);
}

double GeneratorManagerModel::DiscoveryPointsLevelUpCost() const {
    return ArrayUtils::GetByLevel(_rarity->DiscoveryPointsToLevelUp(), level + 1);
}

float GeneratorManagerModel::GetBonusValue(int atLevel) const {
    // The tables start at level 1, so a manager at level 0 has no entry and gives no bonus.
    if (atLevel < 1) {
        return 0;
    }
    return _bonusService->GetExternalBonus(_staticModel->Id()) *
           ArrayUtils::GetByLevel(_rarity->BonusValues(), atLevel);
}

DESCRIBE(GeneratorManagerController) {
    INJECT(_eventsEmitter, _viewPoolService, _perksSystem);
}

std::string GeneratorManagerController::GetForcedRarity() const {
    // Only the caller sees this rarity. Costs and bonuses keep to the rarity record that the model
    // was made with.
    return PerkEffects::CurrentRarity(*_perksSystem, _model->StaticModel()->Rarity());
}

void GeneratorManagerController::AddFragments(int amount) {
    // A negative amount is dropped without an event. Zero passes and still raises one.
    if (amount < 0) {
        return;
    }
    _model->fragments += amount;
    _eventsEmitter->OnGeneratorManagerFragmentsAdded(*this, amount);
}

void GeneratorManagerController::RemoveFragments(int amount) {
    // Refuses the whole amount rather than stopping at zero: taking 5 from 3 logs an error and
    // leaves 3.
    if (!HaveEnoughFragments(amount)) {
        Debug::LogError("#GENERATOR MANAGERS# Not enough fragments to remove " + Id());
        return;
    }
    _model->fragments -= amount;
    _eventsEmitter->OnGeneratorManagerFragmentsRemoved(*this, amount);
}

void GeneratorManagerController::LevelUp() {
    if (!_model->CanLevelUp()) {
        return;
    }
    ++_model->level;
    // The step from 0 to 1 is the hiring and raises two events, first the unlocking and then the
    // level-up.
    if (_model->level == 1) {
        _eventsEmitter->OnGeneratorManagerUnlocked(*this);
    }
    _eventsEmitter->OnGeneratorManagerLevelUp(*this);
}

void GeneratorManagerController::ResetLevel() {
    // Back at 0, the manager's next LevelUp reaches 1 and so raises the unlocking event again.
    _model->level = 0;
    _model->fragments = 0;
    _eventsEmitter->OnGeneratorManagerReset(*this);
}

Ref<GeneratorManagerView> GeneratorManagerController::View() const {
    return _view;
}

bool GeneratorManagerController::IsSpawned() const {
    return static_cast<bool>(_view);
}

void GeneratorManagerController::SpawnInWorld(const Ref<Node>& origin) {
    // Gives back the old figure first. Otherwise the next line would overwrite the last reference
    // to it, and it could not be returned to its pool.
    DespawnFromWorld();
    _view = _viewPoolService->Spawn(Id());
    // Null for a manager that has no pool; it then simply has no figure.
    if (_view) {
        _view->Initialize();
        RefreshWorldPivot(origin);
    }
}

void GeneratorManagerController::RefreshWorldPivot(const Ref<Node>& origin) {
    // Copies the place once, so it must be called again if the origin moves.
    if (_view && origin) {
        _view->GetNode().SetPosition(origin->Position());
        _view->GetNode().SetRotation(origin->Rotation());
    }
}

void GeneratorManagerController::DespawnFromWorld() {
    // The pool service ignores a null view, so this may be called with no figure out.
    _viewPoolService->Despawn(_view);
    _view = nullptr;
}

Ref<GeneratorManagerPersistentData> GeneratorManagerController::GeneratePersistentData() const {
    const Ref<GeneratorManagerPersistentData> record = New<GeneratorManagerPersistentData>();
    record->id = Id();
    record->level = _model->level;
    record->fragments = _model->fragments;
    return record;
}

void GeneratorManagerController::LoadPersistentData(const GeneratorManagerPersistentData& record) {
    // Writes the fields directly and raises no events, so a loaded level does not count as a
    // hiring.
    _model->level = record.level;
    _model->fragments = record.fragments;
}

DESCRIBE(IndependentManagerController) {
    INJECT(_bonusService, _pointsSystem);
}

void IndependentManagerController::InitializeInternal() {
    _bonusService->ApplyIndependentBonus(Id());
    RefreshVisuals();
}

void IndependentManagerController::DisposeInternal() {
    _bonusService->UnapplyIndependentBonus(Id());
    DespawnFromWorld();
}

void IndependentManagerController::RefreshBonuses() {
    // Takes the bonus off and applies it again, so that it is filed with the manager's present
    // value.
    _bonusService->UnapplyIndependentBonus(Id());
    _bonusService->ApplyIndependentBonus(Id());
}

void IndependentManagerController::RefreshVisuals() {
    const Ref<IPointView> point = _pointsSystem->FindPoint(Id());
    // Without a point or before the hiring, no figure may stand. One already out is only moved,
    // which keeps its animation going.
    if (!point || !Model()->IsUnlocked()) {
        DespawnFromWorld();
    } else if (IsSpawned()) {
        RefreshWorldPivot(point->Transform());
    } else {
        SpawnInWorld(point->Transform());
    }
}

} // namespace game
