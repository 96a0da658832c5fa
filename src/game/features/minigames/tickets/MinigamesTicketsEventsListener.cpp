/*
 * Answers ticket additions and spendings by refreshing the menus on screen, then playing an effect
 * on the minigame's menu. Both handlers call RefreshMenus first, which also hands back the menu
 * that owns the effects. Without that menu the refresh still happens, but no effect is played.
 */
#include "game/features/minigames/tickets/MinigamesTicketsEventsListener.h"

#include "game/features/minigames/MinigamesConstants.h"
#include "game/features/minigames/ui/MinigameMenu.h"
#include "game/features/minigames/ui/MinigameTicketEffectsWidget.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/menus/MarketMenu.h"

namespace game {

DESCRIBE(MinigamesTicketsEventsListener) {
    INJECT(_uiSystem);
}

void MinigamesTicketsEventsListener::OnTicketsAdded(const std::string& ticketId, double amount) {
    const Ref<MinigameMenu> menu = RefreshMenus();
    if (!menu) {
        return;
    }
    if (ticketId == MinigamesConstants::GeneralTickets) {
        menu->TicketEffects().PlayGeneralTicketAddAnimation(ticketId, amount);
    } else {
        menu->TicketEffects().PlaySpecificTicketAddAnimation(ticketId, amount, menu->GeneralTicketsTarget());
    }
}

void MinigamesTicketsEventsListener::OnTicketsSpent(const std::string& ticketId, double amount) {
    const Ref<MinigameMenu> menu = RefreshMenus();
    if (!menu) {
        return;
    }
    if (ticketId == MinigamesConstants::GeneralTickets) {
        menu->TicketEffects().PlayGeneralTicketSpentAnimation(ticketId, amount);
    } else {
        menu->TicketEffects().PlaySpecificTicketSpentAnimation(ticketId, amount);
    }
}

Ref<MinigameMenu> MinigamesTicketsEventsListener::RefreshMenus() {
    // These two are looked up by name and refreshed whole; either is skipped when it is not
    // visible.
    for (const char* name : {"ArcadeCenterMenu", "MinigamePlayAgainMenu"}) {
        if (const Ref<MarketMenu> menu = _uiSystem->FindVisibleMenu(name)) {
            menu->Refresh();
        }
    }
    const Ref<MinigameMenu> menu = _uiSystem->FindVisibleMenu<MinigameMenu>();
    // RefreshTickets redraws just the ticket widgets, so the name, rewards and booster are left
    // alone.
    if (menu) {
        menu->RefreshTickets();
    }
    return menu;
}

} // namespace game
