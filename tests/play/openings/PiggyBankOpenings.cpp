#include "game/features/offers/piggy_bank/IPiggyBankSystem.h"
#include "game/park/market/MarketSystem.h"
#include "game/ui/GalvoraUISystem.h"
#include "support/MenuOpenings.h"

namespace game {

MENU_OPENING(PiggyBankMenu, [](GalvoraUISystem& ui) {
    support::ParkService<MarketSystem>().SetStatistic("REACH_EVOLUTION_MAIN", 1, /*ignoreEvent=*/true);
    for (int videos = 0; videos < 12; ++videos) {
        support::ParkService<IPiggyBankSystem>().AddIncome();
    }
    ui.ShowPiggyBankMenu();
});

} // namespace game
