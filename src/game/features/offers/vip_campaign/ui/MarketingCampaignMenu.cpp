#include "game/base/data/variables/TestABUtils.h"
#include "game/features/boosters/ui/MultiplierSummaryWidget.h"
#include "game/features/inventory/ui/InventorySubmenu.h"
#include "game/features/offers/permanent_boosters/ui/PermanentBoostersMultiPurposeWidget.h"
#include "game/features/offers/vip_campaign/ui/IVipCampaignMenuUIService.h"
#include "game/features/offers/vip_campaign/ui/VIPCampaignWidget.h"
#include "game/features/world_map/ui/BrandBonusWidget.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/UIComponent.h"
#include "game/ui/menus/MarketMenu.h"
#include "game/ui/utils/Parallax.h"

namespace game {

/// All that multiplies the park's income: what runs now, the campaign, and the inventory.
class MarketingCampaignMenu : public MarketMenu,
                              public IMultiplierSummaryWidgetEventsListener,
                              public IVIPCampaignEventsListener,
                              public IInventoryGridWidgetEventsListener,
                              public IPermanentBoostersMultiPurposeWidgetEventsListener {
public:
    static void Describe(Type<MarketingCampaignMenu>& type);

    void Refresh() override {
        _multiplierSummaryWidget->RefreshWidgetsInfo();
        _permanentBoostersMultiPurposeWidget->Refresh();
        _vipCampaignWidget->Refresh();
        RefreshBrandBonus();
    }

    void RefreshIslandElements(const std::string& islandId) override { RefreshAll(); }

    void RefreshAll() {
        _multiplierSummaryWidget->Refresh();
        _inventoryWidget->Refresh();
        Refresh();
    }

    void OnActivateVIPCampaign() override { RefreshAll(); }
    void OnBoosterUse() override { RefreshAll(); }
    void OnBoosterEnd() override { RefreshAll(); }
    void OnNoAdsPurchase() override { RefreshAll(); }
    void OnQualitySealPurchase() override { RefreshAll(); }
    void OnShopButtonClicked() override { Refresh(); }

protected:
    void InitializeInternal() override {
        MarketMenu::InitializeInternal();
        const bool isRework = TestABUtils::X2MenuRework();
        _inventoryWidget_Rework->GetNode().SetActive(isRework);
        _inventoryWidget_Control->GetNode().SetActive(!isRework);
        _inventoryWidget = isRework ? _inventoryWidget_Rework : _inventoryWidget_Control;
        AddPart(*_inventoryWidget);

        _inventoryWidget->SetListener(*this);
        _multiplierSummaryWidget->SetListener(*this);
        _vipCampaignWidget->SetListener(*this);
        _permanentBoostersMultiPurposeWidget->SetListener(this);
    }

    void PreShow() override {
        MarketMenu::PreShow();
        _permanentBoostersMultiPurposeWidget->SetData(_menuUIService->GetPermanentBoostersMultiPurposeWidget());
        RefreshAll();
    }

    void GainFocusInternal() override {
        MarketMenu::GainFocusInternal();
        RefreshAll();
    }

    void PreHide() override {
        MarketMenu::PreHide();
        _inventoryWidget->ResetRecentlyAdquiredState();
    }

private:
    void RefreshBrandBonus() {
        _brandBonusWidget->GetNode().SetActive(TestABUtils::WorldMap());
        if (TestABUtils::WorldMap()) {
            _brandBonusWidget->SetData(_menuUIService->GetBrandBonusModel());
            _brandBonusWidget->Refresh();
        }
    }

    Inject<IVipCampaignMenuUIService> _menuUIService;

    Ref<MultiplierSummaryWidget> _multiplierSummaryWidget;
    Ref<PermanentBoostersMultiPurposeWidget> _permanentBoostersMultiPurposeWidget;
    Ref<BrandBonusWidget> _brandBonusWidget;
    Ref<VIPCampaignWidget> _vipCampaignWidget;
    Ref<IInventorySubmenu> _inventoryWidget_Rework;
    Ref<IInventorySubmenu> _inventoryWidget_Control;
    Ref<ParallaxEffect> _parallax;
    Ref<IInventorySubmenu> _inventoryWidget; ///< The one of the two that is in use.
};

DESCRIBE(MarketingCampaignMenu) {
    INJECT(_menuUIService);
    FIELDS(_inventoryWidget_Rework, _inventoryWidget_Control);
    PARTS(_multiplierSummaryWidget, _permanentBoostersMultiPurposeWidget, _brandBonusWidget, _vipCampaignWidget,
          _parallax);
}

void GalvoraUISystem::ShowMultiplierMenu() {
    if (auto& menu = GetMenu<MarketingCampaignMenu>(); !menu.IsVisible()) {
        ShowMenu(menu);
    }
}

void GalvoraUISystem::RefreshMarketingCampaignMenu() {
    if (const auto menu = FindMenu("MarketingCampaignMenu").As<MarketingCampaignMenu>(); menu && menu->IsVisible()) {
        menu->RefreshAll();
    }
}

} // namespace game
