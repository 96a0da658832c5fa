/*
 * Gives a button its sound and tells a running tutorial which button was clicked. A missing sound
 * service means silence, and a missing tutorial system counts as no tutorial.
 */
#include "game/ui/core/buttons/ButtonFeedback.h"

#include "game/kernel/bus/IMessageBus.h"
#include "game/park/common/ParkEvents.h"
#include "game/quests/tutorial/TutorialSystem.h"
#include "game/services/audio/AudioSystem.h"

namespace game::ui {

DESCRIBE(ButtonFeedback) {
    INJECT_OPTIONAL(_soundService, _tutorialSystem, _messageBus);
}

void ButtonFeedback::PlayClip(const std::string& soundName) const {
    if (_soundService) {
        _soundService->Play(soundName);
    }
}

bool ButtonFeedback::IsTutorialRunning() const {
    return _tutorialSystem && _tutorialSystem->IsAnyTutorialRunning();
}

// The event carries the node's name, so renaming a button's node changes what the listeners
// receive.
void ButtonFeedback::ReportClickToTutorial(const Node& button) const {
    if (IsTutorialRunning()) {
        _messageBus->Notify(ButtonClickedEvent{button.Name()});
    }
}

} // namespace game::ui
