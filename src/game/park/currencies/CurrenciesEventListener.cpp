/*
 * Passes changes of a currency on to those who show or count them. A gain or a spend of a local
 * currency goes first to the tickets listener if it is a minigame ticket, then to the ride menu if
 * that is visible, and last to the analytics if the change carries a context. Spent gems go
 * straight to the gems progress, with none of these checks.
 */
#include "game/park/currencies/CurrenciesEventListener.h"

#include "game/base/server/game_events/BiGameEventUseCases.h"
#include "game/features/minigames/tickets/IMinigamesTicketsService.h"
#include "game/park/analytics/GemsProgressUseCases.h"
#include "game/park/currencies/ResourceUtils.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/menus/MarketMenu.h"

namespace game {

namespace {

bool IsMinigameTicket(const std::string& currencyType) {
    // The type arrives as a string, so it is turned into a resource before the check can be made.
    return ResourceUtils::IsMinigameTicket(ResourceUtils::ToResource(currencyType));
}

} // namespace

DESCRIBE(CurrenciesEventListener) {
    INJECT(_ticketsListener, _uiSystem, _biGameEvents);
}

void CurrenciesEventListener::OnAmountAdded(double delta, double total, const std::string& currencyType,
                                            const List<std::string>& context, const std::string& tag) {
    if (IsMinigameTicket(currencyType)) {
        _ticketsListener->OnTicketsAdded(currencyType, delta);
    }
    RefreshRideMenu();
    // An empty context keeps the change out of the analytics only: the tickets listener and the
    // menu have already been told by now.
    if (!context.IsEmpty()) {
        _biGameEvents->EnqueueResourceEvent(eResourceEventType::EARN, delta, currencyType, context);
    }
}

void CurrenciesEventListener::OnAmountSpent(double delta, double total, const std::string& currencyType,
                                            const List<std::string>& context, const std::string& tag) {
    if (IsMinigameTicket(currencyType)) {
        _ticketsListener->OnTicketsSpent(currencyType, delta);
    }
    RefreshRideMenu();
    if (!context.IsEmpty()) {
        // The delta is passed on as it came, without a change of sign, so the event type is what
        // tells a spend from a gain.
        _biGameEvents->EnqueueResourceEvent(eResourceEventType::SINK, delta, currencyType, context);
    }
}

void CurrenciesEventListener::RefreshRideMenu() {
    // The menu is looked up on each change instead of being kept, since it may have opened or
    // closed in between; if none is found, nothing is refreshed.
    if (const Ref<MarketMenu> rideMenu = _uiSystem->FindVisibleMenu("RideMenu")) {
        rideMenu->Refresh();
    }
}

DESCRIBE(PremiumCurrenciesEventsListener) {
    INJECT(_gemsProgress);
}

void PremiumCurrenciesEventsListener::OnGemsSpent(int delta, int total, const std::string& currencyType,
                                                  const List<std::string>& context) {
    _gemsProgress->AddGemsSinkEvent(delta, context);
}

} // namespace game
