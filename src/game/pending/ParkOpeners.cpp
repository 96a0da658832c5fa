// Not built yet: some menus that the park's systems open. Asking for one opens nothing.

#include "game/ui/core/GalvoraUISystem.h"
#include "game/ui/core/PopupsSystem.h"

namespace game::ui {

void GalvoraUISystem::ShowHacksMenu() {}

void GalvoraUISystem::ShowStellarPrestigeMenu() {}

// onConfirm is not called, so whatever depends on the player's consent does not run. Calling it
// here would act as if the player had agreed.
void GalvoraUISystem::ShowStellarPrestigeConfirmationMenu(const Action<>& onConfirm) {}

// Goes with HideStellarResetMenu: both return a new sequence with nothing added, so neither adds a
// step to a caller's chain.
Sequence GalvoraUISystem::ShowStellarResetMenu() {
    return NewSequence();
}

Sequence GalvoraUISystem::HideStellarResetMenu() {
    return NewSequence();
}

void GalvoraUISystem::RefreshStellarPrestigeMenu() {}

void GalvoraUISystem::ShowBuildSpecialRideMenu(const std::string& slotId) {}

void GalvoraUISystem::ShowSpecialRideInfoMenu(const std::string& rideId) {}

// This overload also takes the slot. Neither of the two reads its arguments, so it makes no
// difference which one is called.
void GalvoraUISystem::ShowSpecialRideInfoMenu(const std::string& rideId, const std::string& slotId) {}

void GalvoraUISystem::ShowSpecialRideTokensMenu(const std::string& rideId, int lastTokensReceived) {}

void GalvoraUISystem::ShowLegendaryRideSwapMenu(const std::string& newRideId) {}

void PopupsSystem::ShowMigrationPopup() {}

void PopupsSystem::ShowSpecialRideLockedPopup(const std::string& rideId) {}

void PopupsSystem::ShowSpecialRideLevelsInfoPopup(const std::string& rideId) {}

} // namespace game::ui
