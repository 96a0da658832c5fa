#pragma once

#include "game/features/shop/ui/ShopMenuFooter.h"
#include "game/features/shop/ui/ShopMenuNavigation.h"
#include "game/ui/menus/MarketMenu.h"
#include "game/ui/menus/MenuPages.h"

namespace engine {
class ScrollRect;
}

namespace game {

class AlertsBadgesControllerWidget;
class ParallaxEffect;
class SeasonSaleModel;

/// The shop: one long page of sections, with tabs that jump to them.
class ShopMenu : public MarketMenu, public ShopMenuNavButtonListener {
public:
    static void Describe(Type<ShopMenu>& type);

    std::string OfferId() const override { return "SHOP"; }

    /// Scrolls there now if it is open, and otherwise as it opens.
    void TabToSection(eShopSection shopSection);
    void TabToTopSection() { _tabToTarget = _navigation->TabToTopSection(); }
    void OnNavButtonPressed(eShopSection section) override { TabToSection(section); }

    void RefreshElements();
    void RefreshLimitedOffersSection();
    /// Nothing to do: the section of the offers asks for the season's sale itself.
    void SetSeasonSale(const Ref<SeasonSaleModel>& sale) {}

    /// Only the clocks.
    void Refresh() override;

protected:
    void InitializeInternal() override;
    void PreShow() override;
    void GainFocusInternal() override { RefreshElements(); }

private:
    Routine ScrollOnceLaidOut(eShopSection shopSection);

    Ref<ScrollRect> _scrollRect;
    Ref<ParallaxEffect> _parallax;
    Ref<ShopMenuFooter> _footer;
    Ref<AlertsBadgesControllerWidget> _badges;
    Ref<ShopMenuNavigation> _navigation;
    ShopSections _shopSectionWidgets;
    eShopSection _tabToTarget = eShopSection::NONE;
};

} // namespace game
