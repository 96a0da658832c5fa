/*
 * Offers the premium pass of a quest event to a player on its island who has finished the final
 * reward tutorial and has no pass yet.
 */
#include "game/boot/park/greetings/Greeting.h"
#include "game/features/tutorials/ETutorial.h"

namespace game {

class TaskShowVipOffer : public Greeting {
    bool TryShow() override {
        // `IsOnEventIsland` must stay first: it ensures that `eventController()` is not null when
        // used below.
        if (!IsOnEventIsland() || !_rotatingEvents->IsQuestEvent() ||
            !_tutorialSystem->IsCompleted(ETutorial::FinalRewardRotatingEvent) ||
            _rotatingEvents->eventController()->HasPremiumPass() || !_unaskedOffers->MayCome(OfferId)) {
            return false;
        }
        _uiSystem->ShowQuestRotatingEventVipOfferMenu();
        _unaskedOffers->OnShown(OfferId);
        return true;
    }

    static constexpr const char* OfferId = "EVENT_PASS";
};

REGISTER(TaskShowVipOffer);

} // namespace game
