// Not built yet: asking for one of these menus opens nothing.
#include "game/ui/GalvoraUISystem.h"

namespace game {

Sequence GalvoraUISystem::ShowWeekdayEventMenu() {
    return NewSequence();
}

Sequence GalvoraUISystem::ShowWeekdayEventVipOfferMenu() {
    return NewSequence();
}

Sequence GalvoraUISystem::ShowEventPerkSelectionMenu(const std::string& eventId, const std::string& eventRewardId) {
    return NewSequence();
}

Sequence GalvoraUISystem::ShowPerksCollectionMenu() {
    return NewSequence();
}

Sequence GalvoraUISystem::ShowPerkInfoMenu(const std::string& perkId) {
    return NewSequence();
}

void GalvoraUISystem::ShowManagerEventsInfoMenu() {}

} // namespace game
