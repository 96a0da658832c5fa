/*
 * Passes each change of an island's money on to the open menus, and additions also to prestige and
 * the progress goals. Both directions queue an analytics event, as EARN or SINK, but only when the
 * caller gives a context.
 */
#include "game/park/currencies/MoneyEventsEmitter.h"

#include "game/base/server/game_events/BiGameEventUseCases.h"
#include "game/features/prestige/IPrestigeService.h"
#include "game/park/currencies/CurrencyAmount.h"
#include "game/park/progress_goals/IProgressGoalsExtraDataSystem.h"
#include "game/park/ui/ride/RideMenu.h"
#include "game/park/ui/ride/RideUpgradesSubmenu.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/menus/MarketMenu.h"

namespace game {

DESCRIBE(MoneyEventsEmitter) {
    INJECT(_prestigeEventsListener, _progressGoalsExtraData, _biGameEvents, _uiSystem);
}

void MoneyEventsEmitter::OnMoneyAdded(double money, const List<std::string>& context, const std::string& source) {
    TryRefreshMenus();
    _prestigeEventsListener->OnMoneyAdded(money);
    _progressGoalsExtraData->AddEarnedMoney(source, money);
    // An empty context keeps the change out of analytics, though menus, prestige and goals have
    // heard of it by now.
    if (!context.IsEmpty()) {
        _biGameEvents->EnqueueResourceEvent(eResourceEventType::EARN, money, CurrencyIds::Money, context);
    }
}

// Spending is not reported to prestige or the goals, which hear only of earnings from here.
void MoneyEventsEmitter::OnMoneySubstracted(double money, const List<std::string>& context) {
    TryRefreshMenus();
    if (!context.IsEmpty()) {
        _biGameEvents->EnqueueResourceEvent(eResourceEventType::SINK, money, CurrencyIds::Money, context);
    }
}

void MoneyEventsEmitter::TryRefreshMenus() {
    const Ref<RideMenu> rideMenu = _uiSystem->FindVisibleMenu<RideMenu>();
    if (rideMenu && rideMenu->UpgradesSubmenu().IsVisible()) {
        rideMenu->UpgradesSubmenu().RefreshUpgrades();
    }
    // These menus are looked up by name, so a renamed one would drop out of the refresh without a
    // compile error.
    for (const char* name : {"ParkingMenu", "EntryMenu", "ToiletMenu", "WorldMapMenu"}) {
        if (const Ref<MarketMenu> menu = _uiSystem->FindVisibleMenu(name)) {
            menu->Refresh();
        }
    }
}

} // namespace game
