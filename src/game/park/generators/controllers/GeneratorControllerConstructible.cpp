/*
 * Ties a ride to the sub-controller that follows its construction, and settles the cabins before
 * they are emptied or closed. FollowConstruction creates that sub-controller, and the tick,
 * refresh and state-change methods use it without a check, so it must run before them; Reset alone
 * copes with its absence.
 */
#include "game/park/generators/controllers/GeneratorControllerConstructible.h"

#include "game/park/generators/construction/GeneratorConstructionTimeSubController.h"
#include "game/park/generators/model/GeneratorModelCommon.h"

namespace game {

DESCRIBE(GeneratorControllerConstructible) {
    INJECT(_constructionTimeFactory);
}

void GeneratorControllerConstructible::FollowConstruction() {
    _constructionTimeSubController = _constructionTimeFactory->Create(*this);
    // The sub-controller has to exist by now: should this call report a change,
    // OnConstructionStateChanged refreshes it.
    EnsureConstructionState();
}

void GeneratorControllerConstructible::TickConstruction(float deltaTime) {
    _constructionTimeSubController->Tick(deltaTime);
}

void GeneratorControllerConstructible::Reset() {
    // The popup hangs in the template, and must be back in its pool before that goes.
    if (_constructionTimeSubController) {
        _constructionTimeSubController->Reset();
    }
    GeneratorControllerBase::Reset();
}

Ref<GeneratorModelCommon> GeneratorControllerConstructible::Model() const {
    return _model.As<GeneratorModelCommon>();
}

bool GeneratorControllerConstructible::RefreshVisuals(bool changeVisuals, const Action<>&) {
    // The base gets this class's own hook, so one passed in by a caller is dropped.
    const bool hasChanged = GeneratorControllerBase::RefreshVisuals(
        changeVisuals, {this, &GeneratorControllerConstructible::BeforeRefreshVisuals});
    RefreshGenerator();
    RefreshEmployees();
    _constructionTimeSubController->Refresh();
    return hasChanged;
}

void GeneratorControllerConstructible::BeforeRefreshVisuals() {
    _constructionTimeSubController->ReleasePopupToPool();
    if (_model->IsAttractionRide()) {
        SettleCabins();
        ForceEndProducingNow(true);
    }
}

void GeneratorControllerConstructible::OnConstructionStateChanged(bool inProgress) {
    if (inProgress) {
        // The same order as before a change of looks: visitors are settled first, then the cabins
        // are dealt with.
        SettleCabins();
        EnsureClosedByConstruction();
    } else {
        EnsureOpenAfterConstruction();
    }
    _constructionTimeSubController->Refresh();
}

} // namespace game
