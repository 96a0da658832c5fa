#include "game/ui/core/GalvoraUISystem.h"
#include "game/ui/core/PopupsSystem.h"

namespace game::ui {

bool GalvoraUISystem::HasMenuVisible() const {
    return false;
}

bool GalvoraUISystem::HasPopupVisible() const {
    return false;
}

Sequence GalvoraUISystem::CloseTo(Menu& target, bool instantly) {
    return NewSequence();
}

Sequence GalvoraUISystem::HideAllMenus() {
    return NewSequence();
}

void GalvoraUISystem::HideAllMenusInstantly() {}

void GalvoraUISystem::DisableMainMenu() {}

Sequence GalvoraUISystem::HideMainMenu(float duration) {
    return NewSequence();
}

void GalvoraUISystem::HideHeaderInstantly() {}

void GalvoraUISystem::RefreshMoneyType(const std::string& islandId) {}

void GalvoraUISystem::ShowCurrentMoneyType() {}

void GalvoraUISystem::ShowAllMoneyTypes() {}

void GalvoraUISystem::ShowExtraMoneyType(const std::string& id) {}

Sequence GalvoraUISystem::ShowWhitePanel() {
    return NewSequence();
}

Sequence GalvoraUISystem::HideWhitePanel() {
    return NewSequence();
}

Sequence GalvoraUISystem::FadeInUIContainer() {
    return NewSequence();
}

Sequence GalvoraUISystem::FadeOutUIContainer() {
    return NewSequence();
}

void GalvoraUISystem::ShowProgressWidgets(float duration) {}

void GalvoraUISystem::HideProgressWidgets(float duration) {}

void GalvoraUISystem::DestroyAllProgressWidgets() {}

void GalvoraUISystem::ChangeIslandIfNecessary() {}

void GalvoraUISystem::ShowMaintenanceMenu() {}

void GalvoraUISystem::ShowHacksMenu() {}

void GalvoraUISystem::ShowStellarPrestigeMenu() {}

void GalvoraUISystem::ShowStellarPrestigeConfirmationMenu(const Action<>& onConfirm) {}

Sequence GalvoraUISystem::ShowStellarResetMenu() {
    return NewSequence();
}

Sequence GalvoraUISystem::HideStellarResetMenu() {
    return NewSequence();
}

void GalvoraUISystem::RefreshStellarPrestigeMenu() {}

void GalvoraUISystem::ShowBuildSpecialRideMenu(const std::string& slotId) {}

void GalvoraUISystem::ShowSpecialRideInfoMenu(const std::string& rideId) {}

void GalvoraUISystem::ShowSpecialRideInfoMenu(const std::string& rideId, const std::string& slotId) {}

void GalvoraUISystem::ShowSpecialRideTokensMenu(const std::string& rideId, int lastTokensReceived) {}

void GalvoraUISystem::ShowLegendaryRideSwapMenu(const std::string& newRideId) {}

void GalvoraUISystem::OnServerSecondElapsed() {}

void GalvoraUISystem::RefreshHeaderOrder(const Ref<MarketMenu>& topMenu) {}

void GalvoraUISystem::SetIsWorldCameraOn(bool isOn) {}

Sequence PopupsSystem::ShowPopup(MarketMenu& popup) {
    return NewSequence();
}

bool PopupsSystem::HasPopupVisible() const {
    return false;
}

Sequence PopupsSystem::HideCurrentPopup() {
    return NewSequence();
}

Sequence PopupsSystem::ShowErrorPopup() {
    return NewSequence();
}

Sequence PopupsSystem::ShowWaitingServerResponsePopup() {
    return NewSequence();
}

bool PopupsSystem::IsWaitingServerResponsePopupCurrent() const {
    return false;
}

bool PopupsSystem::CanShowQuantitiesPopup() const {
    return false;
}

void PopupsSystem::ShowFAQPopup() {}

void PopupsSystem::ShowSocialMediaPopup() {}

void PopupsSystem::ShowMigrationPopup() {}

void PopupsSystem::ShowSpecialRideLockedPopup(const std::string& rideId) {}

void PopupsSystem::ShowSpecialRideLevelsInfoPopup(const std::string& rideId) {}

} // namespace game::ui
