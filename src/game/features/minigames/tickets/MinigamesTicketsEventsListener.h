#pragma once

#include "game/features/minigames/tickets/IMinigamesTicketsService.h"

namespace game {

class GalvoraUISystem;
class MinigameMenu;

/// Refreshes the menus that are open, and plays the effects of the minigame's.
class MinigamesTicketsEventsListener : public IMinigamesTicketsEventsListener {
public:
    static void Describe(Type<MinigamesTicketsEventsListener>& type);

    void OnTicketsAdded(const std::string& ticketId, double amount) override;
    void OnTicketsSpent(const std::string& ticketId, double amount) override;

private:
    /// Answers the minigame's menu, if that is visible.
    Ref<MinigameMenu> RefreshMenus();

    Inject<GalvoraUISystem> _uiSystem;
};

} // namespace game
