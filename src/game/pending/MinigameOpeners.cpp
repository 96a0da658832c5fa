// Not built yet: the menus of the minigames. Asking for one opens nothing.

#include "game/ui/core/GalvoraUISystem.h"
#include "game/ui/core/PopupsSystem.h"

namespace game::ui {

// Callers may chain further steps on the opening of this menu, so they get a sequence even though
// nothing is added to it.
Sequence GalvoraUISystem::ShowArcadeCenterMenu() {
    return NewSequence();
}

// With no return value, the caller gets no sign that the menu stayed shut. The id is not checked
// either.
void GalvoraUISystem::ShowMinigameMenu(const std::string& minigameId) {}

Sequence GalvoraUISystem::ShowMinigameInfoMenu(const std::string& minigameId) {
    return NewSequence();
}

Sequence GalvoraUISystem::ShowMinigameGeneralInfoMenu() {
    return NewSequence();
}

// This one takes the id of a weekday event, where its neighbours take that of a minigame. It is
// not read.
Sequence GalvoraUISystem::ShowMinigameFinishedMenu(const std::string& weekdayEventId) {
    return NewSequence();
}

void GalvoraUISystem::ShowMinigameMissingResourcesMenu(const std::string& minigameId) {}

void GalvoraUISystem::ShowMinigameRankingResultMenu(const std::string& minigameId) {}

void GalvoraUISystem::ShowMinigamePlayAgainMenu(const std::string& minigameId) {}

void GalvoraUISystem::ShowMinigamesCollectionMenu() {}

Sequence GalvoraUISystem::ShowMinigamesFinalRewardMenu() {
    return NewSequence();
}

void PopupsSystem::ShowPiratesWithdrawPopup() {}

void PopupsSystem::ShowPiratesWinPopup() {}

void PopupsSystem::ShowPiratesGoalCheckPopup() {}

} // namespace game::ui
