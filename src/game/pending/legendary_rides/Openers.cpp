// Not built yet: asking for one of these menus opens nothing.
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"

namespace game {

// Swallows requests for the ride menus and popups. They return void, so callers get no sign that
// nothing opened.
void GalvoraUISystem::ShowBuildSpecialRideMenu(const std::string& slotId) {}

void GalvoraUISystem::ShowSpecialRideInfoMenu(const std::string& rideId) {}

// Doesn't forward to the overload without a slot, so filling in one leaves the other empty.
void GalvoraUISystem::ShowSpecialRideInfoMenu(const std::string& rideId, const std::string& slotId) {}

// lastTokensReceived goes unread, and no token balance changes here.
void GalvoraUISystem::ShowSpecialRideTokensMenu(const std::string& rideId, int lastTokensReceived) {}

void GalvoraUISystem::ShowLegendaryRideSwapMenu(const std::string& newRideId) {}

void PopupsSystem::ShowSpecialRideLockedPopup(const std::string& rideId) {}

void PopupsSystem::ShowSpecialRideLevelsInfoPopup(const std::string& rideId) {}

void GalvoraUISystem::ShowSelectableTokensRewardMenu() {}

} // namespace game
