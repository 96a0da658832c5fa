/*
 * Runs the menu that gathers the income multipliers, and opens or refreshes it for the UI system.
 * InitializeInternal picks one of two inventory widgets and makes this menu the listener of its
 * parts, so it has to run before any refresh. RefreshAll redoes the summary and the inventory and
 * then calls Refresh, which handles the lighter updates.
 */
#include "game/features/offers/vip_campaign/ui/MarketingCampaignMenu.h"

#include "engine/ui/controls/ScrollRect.h"
#include "game/base/data/variables/TestABUtils.h"
#include "game/features/offers/vip_campaign/ui/IVipCampaignMenuUIService.h"
#include "game/features/world_map/ui/BrandBonusWidget.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/menus/BringToFront.h"
#include "game/ui/utils/Parallax.h"

namespace game {

void GalvoraUISystem::ShowMultiplierMenu() {
    BringToFront(*this, GetMenu<MarketingCampaignMenu>());
}

void GalvoraUISystem::RefreshMarketingCampaignMenu() {
    // A menu that is absent or hidden is left alone, since PreShow refreshes everything when it
    // next opens.
    if (const auto menu = FindMenu("MarketingCampaignMenu").As<MarketingCampaignMenu>(); menu && menu->IsVisible()) {
        menu->RefreshAll();
    }
}

DESCRIBE(MarketingCampaignMenu) {
    INJECT(_menuUIService);
    FIELDS(_inventoryWidget_Rework, _inventoryWidget_Control, _list);
    PARTS(_multiplierSummaryWidget, _permanentBoostersMultiPurposeWidget, _brandBonusWidget, _vipCampaignWidget,
          _parallax);
}

void MarketingCampaignMenu::Refresh() {
    _multiplierSummaryWidget->RefreshWidgetsInfo();
    _permanentBoostersMultiPurposeWidget->Refresh();
    _vipCampaignWidget->Refresh();
    RefreshBrandBonus();
}

void MarketingCampaignMenu::RefreshIslandElements(const std::string& islandId) {
    RefreshAll();
}

void MarketingCampaignMenu::RefreshAll() {
    _multiplierSummaryWidget->Refresh();
    _inventoryWidget->GetNode().SetActive(ShouldShowInventory());
    _inventoryWidget->Refresh();
    Refresh();
}

void MarketingCampaignMenu::InitializeInternal() {
    MarketMenu::InitializeInternal();
    const bool isRework = TestABUtils::X2MenuRework();
    _inventoryWidget_Rework->GetNode().SetActive(isRework);
    _inventoryWidget_Control->GetNode().SetActive(!isRework);
    // Chosen once here, and RefreshAll and PreHide use it without a null check.
    _inventoryWidget = isRework ? _inventoryWidget_Rework : _inventoryWidget_Control;
    // The chosen widget is missing from PARTS above because which one is used is known only now.
    AddPart(*_inventoryWidget);

    _inventoryWidget->SetListener(*this);
    _multiplierSummaryWidget->SetListener(*this);
    _vipCampaignWidget->SetListener(*this);
    _permanentBoostersMultiPurposeWidget->SetListener(this);
}

void MarketingCampaignMenu::PreShow() {
    MarketMenu::PreShow();
    // The data has to be set before RefreshAll, which refreshes this widget through Refresh.
    _permanentBoostersMultiPurposeWidget->SetData(_menuUIService->GetPermanentBoostersMultiPurposeWidget());
    RefreshAll();
    if (UiSystem->MenusInStack().Count() == 1) { // Over the shop, the list stays where the player left it.
        _list->SetVerticalNormalizedPosition(1);
    }
}

void MarketingCampaignMenu::GainFocusInternal() {
    MarketMenu::GainFocusInternal();
    // Another menu may have changed boosters or inventory while it was in front.
    RefreshAll();
}

void MarketingCampaignMenu::PreHide() {
    MarketMenu::PreHide();
    _inventoryWidget->ResetRecentlyAdquiredState();
}

void MarketingCampaignMenu::RefreshBrandBonus() {
    _brandBonusWidget->GetNode().SetActive(TestABUtils::WorldMap());
    // The data is fetched anew at each refresh, and not at all while the widget is hidden.
    if (TestABUtils::WorldMap()) {
        _brandBonusWidget->SetData(_menuUIService->GetBrandBonusModel());
        _brandBonusWidget->Refresh();
    }
}

} // namespace game
