/*
 * Declares a menu that listens to its own widgets: they report a purchase, a booster or a watched
 * video, and the menu answers by refreshing itself. Most of these events can change both the
 * multipliers and the inventory, so they lead to RefreshAll, while a tap on the shop button needs
 * just Refresh.
 */
#pragma once

#include "game/features/boosters/ui/MultiplierSummaryWidget.h"
#include "game/features/inventory/ui/IInventorySubmenu.h"
#include "game/features/inventory/ui/InventorySubmenu.h"
#include "game/features/offers/permanent_boosters/ui/PermanentBoostersMultiPurposeWidget.h"
#include "game/features/offers/vip_campaign/ui/VIPCampaignWidget.h"
#include "game/ui/menus/MarketMenu.h"

namespace engine {
class ScrollRect;
} // namespace engine

namespace game {

class BrandBonusWidget;
class IVipCampaignMenuUIService;
class ParallaxEffect;

/// All that multiplies the park's income: what runs now, the campaign, and the inventory.
class MarketingCampaignMenu : public MarketMenu,
                              public IMultiplierSummaryWidgetEventsListener,
                              public IVIPCampaignEventsListener,
                              public IInventoryGridWidgetEventsListener,
                              public IPermanentBoostersMultiPurposeWidgetEventsListener {
public:
    static void Describe(Type<MarketingCampaignMenu>& type);

    /// Moves the figures and countdowns on.
    void Refresh() override;
    // The id is not used: whichever island changed, the whole menu is refreshed.
    void RefreshIslandElements(const std::string& islandId) override;
    /// Also lists the running boosters and the inventory anew.
    void RefreshAll();

    // Constant, so RefreshAll keeps the inventory's node active each time.
    bool ShouldShowInventory() const { return true; }

    // VIPCampaignWidget calls this after a watched video has been rewarded.
    void OnActivateVIPCampaign() override { RefreshAll(); }
    void OnBoosterUse() override { RefreshAll(); }
    void OnBoosterEnd() override { RefreshAll(); }
    void OnNoAdsPurchase() override { RefreshAll(); }
    void OnQualitySealPurchase() override { RefreshAll(); }
    void OnShopButtonClicked() override { Refresh(); }

protected:
    void InitializeInternal() override;
    void PreShow() override;
    void GainFocusInternal() override;
    void PreHide() override;

private:
    void RefreshBrandBonus();

    Inject<IVipCampaignMenuUIService> _menuUIService;

    Ref<MultiplierSummaryWidget> _multiplierSummaryWidget;
    Ref<PermanentBoostersMultiPurposeWidget> _permanentBoostersMultiPurposeWidget;
    Ref<BrandBonusWidget> _brandBonusWidget;
    Ref<VIPCampaignWidget> _vipCampaignWidget;
    // Both layouts exist in the menu, and InitializeInternal activates one and hides the other.
    Ref<IInventorySubmenu> _inventoryWidget_Rework;
    Ref<IInventorySubmenu> _inventoryWidget_Control;
    Ref<ParallaxEffect> _parallax;
    Ref<ScrollRect> _list;
    // Null until InitializeInternal has run. It points at one of the two above and is no third
    // widget.
    Ref<IInventorySubmenu> _inventoryWidget; ///< The one of the two that is in use.
};

} // namespace game
