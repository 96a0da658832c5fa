/*
 * Switches one tutorial's node and graph on and off together, and hands questions to its
 * conditions and events to its graph. Initialize has to come first, since the other methods use
 * the components it looks up. It leaves the tutorial switched off.
 */
#include "game/features/tutorials/TutorialController.h"

#include "engine/graphs/StateMachine.h"
#include "game/features/tutorials/conditions/TutorialConditions.h"

namespace game {

DESCRIBE(TutorialController) {
    INJECT(_container);
    FIELDS(Tutorial);
}

void TutorialController::Initialize() {
    StateMachine = GetComponent<engine::StateMachine>();
    _conditions = GetComponent<TutorialConditions>();
    _isPostponed = false;
    Disable();
}

void TutorialController::Enable() {
    GetNode().SetActive(true);
    StateMachine->SetComponentEnabled(true);
    // The graph's actions get their services here, on each Enable, before the graph runs them.
    for (const Ref<StateAction>& action : StateMachine->Actions()) {
        _container->InjectInto(*action);
    }
}

void TutorialController::Disable() {
    GetNode().SetActive(false);
    StateMachine->SetComponentEnabled(false);
}

bool TutorialController::ShouldStart() const {
    return !_isPostponed && _conditions && _conditions->ShouldStart();
}

// Being postponed does not matter here: it only keeps a tutorial from starting.
bool TutorialController::ShouldBeCompleted() const {
    return _conditions && _conditions->ShouldBeCompleted();
}

void TutorialController::SendEvent(const std::string& eventName) {
    StateMachine->SendEvent(eventName);
}

} // namespace game
