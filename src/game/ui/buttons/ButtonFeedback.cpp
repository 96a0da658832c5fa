/*
 * Plays a button's sounds and, while a tutorial runs, announces clicks on the message bus under
 * the name of the button's node. Without a sound service it stays silent.
 */
#include "game/ui/buttons/ButtonFeedback.h"

#include "game/base/kernel/bus/IMessageBus.h"
#include "game/base/services/audio/AudioSystem.h"
#include "game/features/tutorials/TutorialSystem.h"
#include "game/park/common/ParkEvents.h"

namespace game {

DESCRIBE(ButtonFeedback) {
    INJECT_OPTIONAL(_soundService, _tutorialSystem, _messageBus);
}

void ButtonFeedback::PlayClip(const std::string& soundName) const {
    if (_soundService) {
        _soundService->Play(soundName);
    }
}

bool ButtonFeedback::IsTutorialRunning() const {
    // A missing tutorial system counts as no tutorial running.
    return _tutorialSystem && _tutorialSystem->IsAnyTutorialRunning();
}

void ButtonFeedback::ReportClickToTutorial(const Node& button) const {
    if (IsTutorialRunning()) {
        _messageBus->Notify(ButtonClickedEvent{button.Name()});
    }
}

} // namespace game
