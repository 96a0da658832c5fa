#include "game/boot/park/greetings/ParkPopupTask.h"
#include "game/features/tutorials/ETutorial.h"

namespace game {

class TaskShowVipOffer : public ParkPopupTask {
    bool TryShow() override {
        if (!IsOnEventIsland() || !_rotatingEvents->IsQuestEvent() || MustStartTutorial() ||
            !_tutorialSystem->IsCompleted(ETutorial::FinalRewardRotatingEvent) ||
            _rotatingEvents->eventController()->HasPremiumPass()) {
            return false;
        }
        _uiSystem->ShowQuestRotatingEventVipOfferMenu();
        return true;
    }
};

REGISTER(TaskShowVipOffer);

} // namespace game
