/*
 * Finds the manager that a ride's record names, registers the manager's bonus for the ride and
 * keeps the manager's figure in the world in step with the ride. The factory creates the object
 * and calls Initialize, which leads to Assign; until that succeeds _managerController is null and
 * the getters return their defaults. Afterwards the refresh methods bring the bonus and the figure
 * up to date whenever they are called. Bonuses are filed by ride, bonus and source, with the
 * manager's id as the source.
 */
#include "game/park/generators/manager/GeneratorManagerSubController.h"

#include "game/base/kernel/diagnostics/Debug.h"
#include "game/features/managers/GeneratorManagerView.h"
#include "game/features/managers/GeneratorManagersUseCases.h"
#include "game/features/managers/IGeneratorManagersSystem.h"
#include "game/park/bonuses/IBonusesSystem.h"
#include "game/park/generators/controllers/GeneratorControllerBase.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/generators/views/GeneratorViewBase.h"

namespace game {

DESCRIBE(GeneratorManagerSubController) {
    INJECT(_generatorManagersSystem, _bonusesSystem, _generatorManagersUseCases);
}

// The ride is held weakly, so this object does not keep it alive.
GeneratorManagerSubController::GeneratorManagerSubController(GeneratorControllerBase& generator)
    : _generator(generator) {}

void GeneratorManagerSubController::Initialize() {
    if (HasManagerAssociated()) {
        Assign(GeneratorManagerAssociated());
    }
}

bool GeneratorManagerSubController::Assign(const std::string& managerId) {
    if (_managerController) {
        Debug::LogErrorFormat("#GENERATORS# Cannot assign manager {}, {} already have a manager assigned", managerId,
                              _generator->GetId());
        return false;
    }
    _managerController = _generatorManagersSystem->Find(managerId);
    // After a failed search the pointer is still null, so Assign may be tried again with another
    // id.
    if (!_managerController) {
        Debug::LogError("#GENERATORS# Cannot find manager with id " + managerId);
        return false;
    }

    // Must come before ApplyAllBonuses, which gets the bonus's source id from ManagerId and so
    // from this field.
    _generator->Model()->manager = managerId;
    ApplyAllBonuses();
    RefreshManagerView();
    return true;
}

const std::string& GeneratorManagerSubController::GeneratorManagerAssociated() const {
    return _generator->Model()->staticModel->generator_manager_associated;
}

// Depends on the controller and not on the model alone: an id left in the model counts for nothing
// until Assign has found its manager.
std::string GeneratorManagerSubController::ManagerId() const {
    return _managerController ? _generator->Model()->manager : "";
}

float GeneratorManagerSubController::CurrentBonusValue() const {
    return _managerController ? _managerController->Model()->BonusValue() : 0;
}

int GeneratorManagerSubController::Level() const {
    return _managerController ? _managerController->Model()->Level() : -1;
}

void GeneratorManagerSubController::RefreshManagerBonuses() {
    // The manager's new value replaces its old one, and what other sources give the ride stays.
    if (_managerController) {
        ApplyAllBonuses();
    }
}

void GeneratorManagerSubController::RefreshManagerView() {
    if (!_managerController) {
        return;
    }

    // A manager of level 0 or a ride not yet built shows no figure, and one already standing is
    // removed. Otherwise a standing figure is moved to the view's current pivot, and a missing one
    // is spawned there.
    if (!HasManagerUnlocked() || !_generator->Model()->IsBuilt()) {
        if (_managerController->IsSpawned()) {
            _managerController->DespawnFromWorld();
        }
    } else if (_managerController->IsSpawned()) {
        _managerController->RefreshWorldPivot(*_generator->View()->GetGeneratorManagerPivot());
    } else {
        _managerController->SpawnInWorld(*_generator->View()->GetGeneratorManagerPivot());
    }
}

void GeneratorManagerSubController::ShowCollectAnimation() {
    if (_managerController && _managerController->View()) {
        _managerController->View()->DoCollectAnimation();
    }
}

// Needs an assigned manager, since it reads the controller without a check. The value is the total
// from the use cases, not the BonusValue that CurrentBonusValue returns.
void GeneratorManagerSubController::ApplyAllBonuses() {
    ApplyBonus(ManagerId(), _managerController->Model()->BonusId(), _generator->GetId(),
               _generatorManagersUseCases->GetCurrentTotalBonus(ManagerId()));
}

void GeneratorManagerSubController::ApplyBonus(const std::string& sourceId, const std::string& bonusId,
                                               const std::string& ownerId, float value) {
    _bonusesSystem->UpdateLocalBonus(ownerId, bonusId, sourceId, value);
}

// The arguments run from manager to ride, the reverse of the order that the bonuses system takes.
void GeneratorManagerSubController::UnapplyBonus(const std::string& managerId, const std::string& bonusId,
                                                 const std::string& generatorId) {
    _bonusesSystem->RemoveLocalBonus(generatorId, bonusId, managerId);
}

void GeneratorManagerSubController::UnapplyAllBonuses(const std::string& generatorId) {
    _bonusesSystem->RemoveAllLocalBonuses(generatorId);
}

DESCRIBE(GeneratorManagerSubControllerFactory) {
    INJECT(_container);
}

Ref<IGeneratorManagerSubController>
GeneratorManagerSubControllerFactory::CreateController(GeneratorControllerBase& generator) {
    const auto controller = _container->Create<GeneratorManagerSubController>(generator);
    // Initialize uses the injected systems, so it is called on the finished object and not from
    // the constructor.
    controller->Initialize();
    return controller;
}

} // namespace game
