/*
 * Ties the office's buildings tab to the life of this page, so that the tab is initialised,
 * refreshed, ticked and disposed along with it.
 */
#include "game/park/ui/build_office/BuildOfficeStandardSubmenu.h"

#include "game/park/ui/office/OfficeManagerBuildingsTab.h"

namespace game {

DESCRIBE(BuildOfficeStandardSubmenu) {
    FIELDS(_officeManagerBuildingsTab);
}

void BuildOfficeStandardSubmenu::InitializeInternal() {
    SubMenuView::InitializeInternal();
    _officeManagerBuildingsTab->Initialize();
}

void BuildOfficeStandardSubmenu::DisposeInternal() {
    SubMenuView::DisposeInternal();
    _officeManagerBuildingsTab->Dispose();
}

void BuildOfficeStandardSubmenu::PreShow() {
    // PreShow returns nothing, so the tab's opening animation is completed here instead of being
    // handed to a caller.
    _officeManagerBuildingsTab->ShowAnimated(0).Complete(Callbacks::Run); // Within another sequence it would wait.
}

void BuildOfficeStandardSubmenu::RefreshInternal() {
    _officeManagerBuildingsTab->Refresh();
}

void BuildOfficeStandardSubmenu::TickInternal(float deltaTime) {
    _officeManagerBuildingsTab->Tick(deltaTime);
}

} // namespace game
