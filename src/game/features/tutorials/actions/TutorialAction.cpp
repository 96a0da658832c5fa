/*
 * Gives the steps of a tutorial's graph their shared helpers: deferred events, logged lookups of
 * nodes, a lock on input, and an OnEnter that runs an instant step and finishes it in the same
 * call.
 */
#include "game/features/tutorials/actions/TutorialAction.h"

#include "engine/scene/Scene.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/ui/GalvoraUISystem.h"

namespace game::actions {

DESCRIBE(TutorialAction) {
    INJECT(TutorialSystem, _marketSystem, _uiSystem);
}

Action<> TutorialAction::Sending(const GraphEvent& event) {
    // Captures the event by value, since the caller's reference may be gone by the time the
    // callback runs.
    return {this, [this, event] { SendEvent(event); }};
}

Ref<Node> TutorialAction::FindElement(const std::string& name) {
    const Ref<Node> element = Scenes::FindNode(name);
    if (!element) {
        Debug::Log("Unable to find object with name " + name);
    }
    return element;
}

void TutorialAction::LockEverything() {
    constexpr const char* NameOfNoControl = "perrito_bonito_123";
    TutorialSystem->LockInput(NameOfNoControl);
}

void InstantTutorialAction::OnEnter() {
    Run();
    Finish();
}

} // namespace game::actions
