/*
 * Shows the menus around figures: premium research, purchases, the gacha section and a won figure.
 * Some need only a call on the UI system, while others first fetch a static model by its id from a
 * park service.
 */
#include "game/base/server/GachaPrizesModel.h"
#include "game/features/figures/PremiumResearchSystem.h"
#include "game/features/rewards/ui/IRewardsUIService.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "support/MenuOpenings.h"

namespace game {

namespace {

using support::ParkService;

// Shared by the research and reward openings, so the tables must hold a research with this id.
constexpr const char* Figure = "FIGURE_CAPTAIN_PANDA";

MENU_OPENING(PremiumResearchesMenu, [](GalvoraUISystem& ui) { ui.ShowPremiumResearchesMenu(); });
MENU_OPENING(FiguresPurchasesMenu, [](GalvoraUISystem& ui) { ui.ShowFiguresPurchaseMenu(); });
MENU_OPENING(FiguresShop, [](GalvoraUISystem& ui) { ui.ShowShopGachaSection(); });
MENU_OPENING(FiguresMachine, [](GalvoraUISystem& ui) {
    ui.ShowGachaInfoPopup(ParkService<MarketGameStaticModel>().GetGachaSpin("EPIC_GACHA_SPIN"));
});
MENU_OPENING(PremiumResearchConfirmationMenu,
             [](GalvoraUISystem& ui) { ui.ShowPremiumResearchConfirmationMenu(Figure, 3, {}); });
MENU_OPENING(BuyPremiumResearchPopup, [](GalvoraUISystem& ui) {
    // The two numbers are fixed samples and are not read from the research model.
    ui.Popups->ShowBuyPremiumResearchPopup(ParkService<PremiumResearchSystem>().GetResearchStaticModel(Figure), 3, 110);
});
// The rewards service shows the prize itself, so the UI parameter stays unnamed.
MENU_OPENING(RewardFigure, [](GalvoraUISystem&) {
    ParkService<IRewardsUIService>().ShowRewards(
        List<Ref<GachaPrizesModel>>{New<GachaPrizesModel>("RESEARCH", Figure, 1)});
});

} // namespace

} // namespace game
