/*
 * Runs the shop page and the calls of the UI system that open or refresh it. Opening stores a
 * target section, refreshes the content and scrolls once the layout has settled; if the page is
 * already visible, the scroll starts at once. The menu finds its sections as it initializes and
 * shares that list with the navigation, while the footer reports its taps back here. Full
 * refreshes rebuild visibility and content, and the regular Refresh just advances clocks and
 * badges.
 */
#include "game/features/shop/ui/ShopMenu.h"

#include "engine/ui/controls/ScrollRect.h"
#include "game/features/figures/ui/purchase/FiguresPurchasesMenu.h"
#include "game/features/shop/IShopUIService.h"
#include "game/features/shop/ui/ShopMenuFooter.h"
#include "game/features/shop/ui/ShopMenuNavigation.h"
#include "game/features/shop/ui/ShopSectionWidget.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/UIComponent.h"
#include "game/ui/badges/AlertIndicator.h"
#include "game/ui/menus/BringToFront.h"
#include "game/ui/menus/MarketMenu.h"
#include "game/ui/menus/MenuPages.h"
#include "game/ui/utils/Parallax.h"

namespace game {

DESCRIBE(ShopMenu) {
    FIELDS(_scrollRect, _badges);
    PARTS(_parallax, _footer, _navigation);
}

void GalvoraUISystem::ShowShopMenu(eShopSection section) {
    ShopMenu& shop = GetMenu<ShopMenu>();
    // The target is set before the menu comes to the front, because PreShow takes it from there.
    shop.TabToSection(section);
    BringToFront(*this, shop);
}

void GalvoraUISystem::ShowShopGachaSection() {
    ShowShopMenu(eShopSection::GACHA);
}

void GalvoraUISystem::ShowShopDraftBoostersSection() {
    ShowShopMenu(eShopSection::BOOSTERS);
}

void GalvoraUISystem::ShowShopInappSection() {
    ShowShopMenu(eShopSection::TOKENS);
}

void GalvoraUISystem::ShowShopPermanentUpgradesSection() {
    ShowShopMenu(eShopSection::PERMANENT_UPGRADES);
}

bool GalvoraUISystem::IsShopSectionAvailable(eShopSection section) const {
    return _container->Resolve<IShopUIService>()->IsSectionAvailable(section);
}

void GalvoraUISystem::RefreshShop() {
    if (const Ref<ShopMenu> shop = FindVisibleMenu<ShopMenu>()) {
        shop->RefreshElements();
    }
}

void GalvoraUISystem::RefreshShopDrafts() {
    // The figures menu shows drafts too, so it is refreshed beside the shop if it is visible.
    RefreshShop();
    if (const Ref<FiguresPurchasesMenu> figures = FindVisibleMenu<FiguresPurchasesMenu>()) {
        figures->Refresh();
    }
}

void ShopMenu::InitializeInternal() {
    MarketMenu::InitializeInternal();
    // Hidden sections are included because a later refresh may show them; left out here, they
    // would never be refreshed at all.
    _shopSectionWidgets = _scrollRect->GetNode().GetComponentsInChildren<ShopSectionWidget>(Inactive::Include);
    for (const Ref<ShopSectionWidget>& section : _shopSectionWidgets) {
        AddPart(*section);
    }
    _badges->Initialize();
    _footer->SetListener(*this);
    _navigation->SetData(_shopSectionWidgets);
}

void ShopMenu::PreShow() {
    RefreshElements();
    // Taking the target also clears it, so one request steers one opening. An opening without a
    // request goes to NO_ADS, or to the next visible section after it.
    const eShopSection target = std::exchange(_tabToTarget, eShopSection::NONE);
    StartLastingRoutine(ScrollOnceLaidOut(target == eShopSection::NONE ? eShopSection::NO_ADS : target));
}

Routine ShopMenu::ScrollOnceLaidOut(eShopSection shopSection) {
    // RefreshElements has just switched sections on and off, so their positions are reliable only
    // after a layout pass. Scrolling at once would aim at old places.
    co_await NextFrame();
    co_await EndOfFrame();
    _navigation->TabToSection(shopSection);
}

void ShopMenu::TabToSection(eShopSection shopSection) {
    _tabToTarget = shopSection;
    // NONE clears a stored request and scrolls nowhere.
    if (IsVisible() && shopSection != eShopSection::NONE) {
        _navigation->TabToSection(shopSection);
    }
}

void ShopMenu::RefreshElements() {
    for (const Ref<ShopSectionWidget>& section : _shopSectionWidgets) {
        section->Refresh();
    }
    _footer->Refresh();
    _badges->Refresh();
}

void ShopMenu::RefreshLimitedOffersSection() {
    for (const Ref<ShopSectionWidget>& section : _shopSectionWidgets) {
        if (section->ShopSection() == eShopSection::LIMITED_OFFERS) {
            section->Refresh();
        }
    }
}

void ShopMenu::Refresh() {
    for (const Ref<ShopSectionWidget>& section : _shopSectionWidgets) {
        // Hidden sections ignore this call themselves.
        section->OnSecondElapsed();
    }
    _badges->Refresh();
}

} // namespace game
