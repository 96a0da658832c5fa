/*
 * Registers openings for the shop, its purchase popups and the multiplier menu. Popups that sell
 * an item get a UI model from OnSale, which joins the item's table entry with the in-app product
 * that sells it. The bus booster popups share one such model recipe in Bus.
 */
#include "game/features/inventory/ui/UIItemModel.h"
#include "game/features/offers/vip_campaign/IVipCampaignService.h"
#include "game/features/store/GalvoraInGameStaticModel.h"
#include "game/park/tables/GalvoraGameStaticModelProvider.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "support/MenuOpenings.h"

namespace game {

namespace {

/// The model of an item, as the shop offers it.
template <class Model, class... Details>
Ref<Model> OnSale(const std::string& itemId, const Details&... details) {
    // Item and in-app product are both looked up by the same id, and the first product found is
    // used. The id therefore needs an item and at least one product in the tables.
    const MarketGameStaticModel& tables = support::ParkService<MarketGameStaticModel>();
    // The item is the first constructor argument, and any details follow it, such as the booster
    // that Bus passes.
    const Ref<Model> model = support::ParkService<Container>().Create<Model>(tables.GetItem(itemId), details...);
    model->AssociateIngame(tables.FindIngamesByItemId(itemId).First());
    return model;
}

Ref<UIGalvoraBoosterModel> Bus() {
    // One id serves two lookups, the shop item and the booster itself, so it must be present in
    // both tables.
    const std::string id = "BUS_BOOSTER_DOUBLE";
    return OnSale<UIGalvoraBoosterModel>(id, support::ParkService<GalvoraGameStaticModelProvider>().GetBooster(id));
}

} // namespace

MENU_OPENING(ShopMenu, [](GalvoraUISystem& ui) { ui.ShowShopDraftBoostersSection(); });
MENU_OPENING(BuyTokensPopup, [](GalvoraUISystem& ui) { ui.Popups->ShowBuyTokensPopup(2000); });
MENU_OPENING(BuyTimeWarpPopup, [](GalvoraUISystem& ui) {
    const Ref<UITimeWarpModel> warp = OnSale<UITimeWarpModel>("TIME_WARP_MONEY_2H");
    // The money figure is worked out by this call, so it comes before the popup receives the
    // model.
    warp->RefreshMoneyGenerated();
    ui.Popups->ShowBuyTimeWarpPopup(warp);
});
MENU_OPENING(BuyDraftBoosterPopup, [](GalvoraUISystem& ui) {
    ui.Popups->ShowBuyDraftBoosterPopup(OnSale<UIDraftBoosterModel>("BOOSTER_X5_LONG"));
});
MENU_OPENING(BuyGalvoraBoosterPopup, [](GalvoraUISystem& ui) { ui.Popups->ShowBuyGalvoraBoosterPopup(Bus()); });
MENU_OPENING(BuyGalvoraBoosterConfirmationPopup,
             [](GalvoraUISystem& ui) { ui.Popups->ShowBuyGalvoraBoosterConfirmationPopup(Bus()); });
MENU_OPENING(DraftBoosterMultiplierInfoPopup,
             [](GalvoraUISystem& ui) { ui.Popups->ShowDraftBoosterMultiplierInfoPopup(); });
MENU_OPENING(MarketingCampaignMenu, [](GalvoraUISystem& ui) {
    // Adds video time to the campaign first, so the menu opens with some time on it.
    support::ParkService<IVipCampaignService>().AddVideoPowerUpTime();
    ui.ShowMultiplierMenu();
});

} // namespace game
