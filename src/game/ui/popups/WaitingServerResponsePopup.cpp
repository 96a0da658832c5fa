#include "game/ui/popups/WaitingServerResponsePopup.h"

#include "game/base/services/audio/AudioSystem.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"

namespace game {

REGISTER(WaitingServerResponsePopup);

Sequence PopupsSystem::ShowWaitingServerResponsePopup() {
    return ShowPopup(_uiSystem->GetMenu<WaitingServerResponsePopup>());
}

} // namespace game
