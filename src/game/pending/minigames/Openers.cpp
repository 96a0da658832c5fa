// Not built yet: asking for one of these menus opens nothing.
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"

namespace game {

void GalvoraUISystem::ShowMinigameMenu(const std::string& minigameId) {}

Sequence GalvoraUISystem::ShowMinigameInfoMenu(const std::string& minigameId) {
    return NewSequence();
}

Sequence GalvoraUISystem::ShowMinigameGeneralInfoMenu() {
    return NewSequence();
}

Sequence GalvoraUISystem::ShowMinigameFinishedMenu(const std::string& weekdayEventId) {
    return NewSequence();
}

void GalvoraUISystem::ShowMinigameMissingResourcesMenu(const std::string& minigameId) {}

void GalvoraUISystem::ShowMinigameRankingResultMenu(const std::string& minigameId) {}

void GalvoraUISystem::ShowMinigamePlayAgainMenu(const std::string& minigameId) {}

Sequence GalvoraUISystem::ShowMinigamesFinalRewardMenu() {
    return NewSequence();
}

void PopupsSystem::ShowPiratesWithdrawPopup() {}

void PopupsSystem::ShowPiratesWinPopup() {}

void PopupsSystem::ShowPiratesGoalCheckPopup() {}

} // namespace game
