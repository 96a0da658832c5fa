// Not built yet: asking for one of these menus opens nothing.
#include "game/ui/GalvoraUISystem.h"

namespace game {

void GalvoraUISystem::ShowStellarPrestigeMenu() {}

void GalvoraUISystem::ShowStellarPrestigeConfirmationMenu(const Action<>& onConfirm) {}

Sequence GalvoraUISystem::ShowStellarResetMenu() {
    return NewSequence();
}

Sequence GalvoraUISystem::HideStellarResetMenu() {
    return NewSequence();
}

void GalvoraUISystem::RefreshStellarPrestigeMenu() {}

} // namespace game
