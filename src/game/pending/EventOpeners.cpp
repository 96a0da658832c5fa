// Not built yet: the menus of the events. Asking for one opens nothing.

#include "game/ui/core/GalvoraUISystem.h"
#include "game/ui/core/PopupsSystem.h"

namespace game::ui {

// The submenu type is ignored, and the caller gets no sign that nothing was shown.
void GalvoraUISystem::ShowQuestRotatingEventProgressMenu(eSubmenuType submenuType) {}

void GalvoraUISystem::ShowQuestRotatingEventHubMenu() {}

void GalvoraUISystem::ShowQuestRotatingEventInfoMenu() {}

void GalvoraUISystem::ShowQuestRotatingEventVipOfferMenu() {}

void GalvoraUISystem::ShowQuestRotatingEventVipOfferMiniMenu() {}

void GalvoraUISystem::ShowNewQuestRotatingEventMenu(const Action<>& onHide) {
    // There is no menu to hide, so the callback runs at once, before this returns. A caller that
    // goes on only after the menu is hidden would otherwise wait for ever.
    onHide();
}

void GalvoraUISystem::ShowRotatingEventScoreboardMenu() {}

void GalvoraUISystem::ShowSkipRotatingEventLevelMenu() {}

void GalvoraUISystem::TryShowFinishRotatingEventMenu() {}

void GalvoraUISystem::ShowQuestRotatingEventEndPopup() {}

Sequence GalvoraUISystem::ShowWeekdayEventMenu() {
    // Callers expect a sequence, so they get a new one to which nothing has been added here. The
    // other openers that answer a sequence do the same.
    return NewSequence();
}

Sequence GalvoraUISystem::ShowWeekdayEventVipOfferMenu() {
    return NewSequence();
}

void GalvoraUISystem::ShowWeekdayEventRewardMenu(const std::string& minigameId) {}

Sequence GalvoraUISystem::ShowEventPerkSelectionMenu(const std::string& eventId, const std::string& eventRewardId) {
    // Both ids are ignored, and no perk is chosen.
    return NewSequence();
}

Sequence GalvoraUISystem::ShowPerksCollectionMenu() {
    return NewSequence();
}

Sequence GalvoraUISystem::ShowPerkInfoMenu(const std::string& perkId) {
    return NewSequence();
}

void GalvoraUISystem::ShowSeasonPassMenu() {}

void GalvoraUISystem::ShowSeasonPassInfoMenu() {}

void GalvoraUISystem::ShowSeasonPassOffersMenu() {}

void GalvoraUISystem::ShowSeasonPassOfferMenu(const std::string& offerId) {}

void GalvoraUISystem::ShowSkipSeasonPassLevelMenu() {}

void PopupsSystem::ShowQuestRotatingEventEntryPopup() {}

// `GalvoraUISystem` has a method of the same name; the two are separate, and neither calls the
// other.
void PopupsSystem::ShowQuestRotatingEventEndPopup() {}

void GalvoraUISystem::RefreshEventRideBanner() {}

} // namespace game::ui
