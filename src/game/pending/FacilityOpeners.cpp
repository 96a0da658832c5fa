#include "game/ui/core/GalvoraUISystem.h"

namespace game::ui {

void GalvoraUISystem::ShowRideMenu(const GeneratorModelBase& model) {}

void GalvoraUISystem::ShowEntryMenu() {}

void GalvoraUISystem::ShowParkingMenu(const ParkingController& parking) {}

void GalvoraUISystem::ShowToiletMenu() {}

void GalvoraUISystem::ShowRideLevelsInfoMenu(const std::string& generatorId) {}

void GalvoraUISystem::ShowRideLevelsMenu() {}

void GalvoraUISystem::ShowGeneratorVaultInfoMenu() {}

void GalvoraUISystem::ShowOfficeManagerMenu(eOfficeManagerTab tabSelected) {}

void GalvoraUISystem::ShowStatsMenu() {}

void GalvoraUISystem::ShowCompleteBuildingRidesMenu() {}

void GalvoraUISystem::ShowPermanentUpgradesMenu() {}

} // namespace game::ui
