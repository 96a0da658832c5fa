/*
 * Registers three openings of the piggy bank menu that differ only in how many times income is
 * added before the menu is shown.
 */
#include "game/features/offers/piggy_bank/IPiggyBankSystem.h"
#include "game/park/market/MarketSystem.h"
#include "game/ui/GalvoraUISystem.h"
#include "support/MenuOpenings.h"

namespace game {
namespace {

/// After that many more videos.
void ShowPiggyBank(GalvoraUISystem& ui, int videos) {
    support::Stage([videos] {
        // The statistic is set before the first income is added, and its event is suppressed. With
        // videos = 3 the loop then adds income three times; with 0 it adds none.
        support::ParkService<MarketSystem>().SetStatistic("REACH_EVOLUTION_MAIN", 1, /*ignoreEvent=*/true);
        for (int video = 0; video < videos; ++video) {
            support::ParkService<IPiggyBankSystem>().AddIncome();
        }
    });
    ui.ShowPiggyBankMenu();
}

MENU_OPENING(PiggyBankMenuFilling, [](GalvoraUISystem& ui) { ShowPiggyBank(ui, 3); });
MENU_OPENING(PiggyBankMenu, [](GalvoraUISystem& ui) { ShowPiggyBank(ui, 9); });
MENU_OPENING(PiggyBankMenuFull, [](GalvoraUISystem& ui) { ShowPiggyBank(ui, 4); });

} // namespace
} // namespace game
