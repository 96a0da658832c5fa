/*
 * Runs a token ride as a repeating show, and tells a listener when it is activated and
 * deactivated. Init leaves it inactive with a bonuses service already set; ActivateGenerator
 * refreshes the looks, marks the model active and reports the level. Tick replaces the parent's
 * without calling it, so the batch cycle is not advanced from here. DeactivateGenerator moves the
 * visitors out before it stops the routines and drops the employees.
 */
#include "game/park/generators/controllers/GeneratorControllerToken.h"

#include "game/park/generators/bonuses/GeneratorBonusesService.h"
#include "game/park/generators/employees/EmployeeController.h"
#include "game/park/generators/events/GeneratorTokenEventListener.h"
#include "game/park/generators/model/GeneratorModelToken.h"
#include "game/park/generators/views/GeneratorViewBase.h"
#include "game/park/visitors/people/IPeopleController.h"

namespace game {

namespace {

void TeleportAllToWaitingZone(const List<Ref<IPeopleController>>& visitors) {
    for (const Ref<IPeopleController>& visitor : visitors) {
        visitor->GoToWaitingZone();
        visitor->TeleportToWaitZone();
    }
}

} // namespace

DESCRIBE(GeneratorControllerToken) {
    INJECT(_listener, _generatorBonusesServiceFactory);
}

void GeneratorControllerToken::Init(const Ref<GeneratorModelBase>& model, const Ref<GeneratorViewBase>& view) {
    GeneratorControllerCommon::Init(model, view);
    GeneratorModelToken()->SetBonusesService(_generatorBonusesServiceFactory->Create(*this));
    GeneratorModelToken()->SetActiveState(false);
    _view->ForceActivateAllCabins();
    PlayAnimation();
}

void GeneratorControllerToken::Tick(float deltaTime) {
    // Its tokens may have levelled it where it stands.
    if (IsActive() && Level() != _activatedLevel) {
        ActivateGenerator();
        PlayAnimation();
    }
    _animationTimer -= deltaTime;
    if (_animationTimer <= 0) {
        PlayAnimation();
    }
}

bool GeneratorControllerToken::BuildOrLevelUp(bool changeVisuals) {
    GeneratorModelToken()->SetActiveState(IsActive());
    return GeneratorControllerBase::BuildOrLevelUp(changeVisuals);
}

void GeneratorControllerToken::ActivateGenerator() {
    // Tick compares against this, so each change of level activates the ride once more: activated
    // at 2 and then raised to 3, it reports 3 on the next tick and not again after that.
    _activatedLevel = Level();
    RefreshVisuals(true);
    GeneratorModelToken()->SetActiveState(true);
    _listener->OnGeneratorTokenActivated(GetId(), Level());
}

void GeneratorControllerToken::DeactivateGenerator() {
    // Each list is swapped for an empty one first, so the model no longer holds these visitors
    // while they are being moved.
    TeleportAllToWaitingZone(std::exchange(_model->peopleQueue, {}));
    TeleportAllToWaitingZone(std::exchange(_model->peopleOnTicket, {}));
    // This reads the employees, so it has to come before they are cleared below.
    TeleportAllToWaitingZone(EmptyCabins());

    StopAllRoutines();
    _employees.Clear();
    GeneratorModelToken()->SetActiveState(false);
    _listener->OnGeneratorTokenDeactivated(GetId());
}

Ref<game::GeneratorModelToken> GeneratorControllerToken::GeneratorModelToken() const {
    return _model.As<game::GeneratorModelToken>();
}

float GeneratorControllerToken::AnimationDuration() const {
    return _model->amusementAnimationDuration + SecondsBetweenShowRuns;
}

bool GeneratorControllerToken::IsActive() const {
    return GeneratorModelToken()->IsActive();
}

int GeneratorControllerToken::Level() const {
    return _model->Level();
}

const GeneratorStaticModelCommonWithBonuses& GeneratorControllerToken::BonusesRecord() const {
    return *GeneratorModelToken()->StaticModel();
}

void GeneratorControllerToken::PlayAnimation() {
    PlayAmusementAnimation();
    StartAllEmployees();
    _animationTimer = AnimationDuration();
}

// Gathers the riders before the cabins are forced to finish, because the caller still has to move
// them. For each employee, those on their way out are taken before their leaving is cut short, and
// those in peopleDispatching after it.
List<Ref<IPeopleController>> GeneratorControllerToken::EmptyCabins() {
    List<Ref<IPeopleController>> riders;
    for (const Ref<EmployeeController>& employee : _employees) {
        riders.AddRange(employee->PeopleLeavingCabin());
        employee->ForceTerminateLeaveCabin();
        riders.AddRange(employee->Model()->peopleDispatching);
    }
    ForceEndProducingNow(true);
    return riders;
}

} // namespace game
