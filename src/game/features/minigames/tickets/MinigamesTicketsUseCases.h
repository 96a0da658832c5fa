#pragma once

#include "game/Game.h"

namespace game {

class ConversorsUseCases;
class GalvoraUISystem;
class IConversorsService;
class IMinigamesTicketsService;

struct MinigamesTicketsEvents {
    static std::string GetVisitManagerEvent(const std::string& manager);
};

/// Pays for tries with a minigame's own tickets.
class MinigamesTicketsUseCases : public virtual Object {
public:
    static void Describe(Type<MinigamesTicketsUseCases>& type);

    bool HasEnoughSpecificTickets(const std::string& minigameCostId, double amount) const;
    bool HasGeneralTickets() const;

    /// How many of a minigame's tickets a general one gives.
    int GetConversionRate(const std::string& minigameCostId) const;
    /// False when that has added nothing.
    bool TryConvertGeneralTicket(const std::string& minigameCostId);
    /// Converts general tickets until there are enough.
    bool TryToSpendTicketForAction(const std::string& minigameCostId, int amount);
    void ShowSpendTicketsPopup(const std::string& minigameId);

private:
    Inject<IMinigamesTicketsService> _ticketsService;
    Inject<IConversorsService> _conversorsService;
    Inject<ConversorsUseCases> _conversorsUseCases;
    Inject<GalvoraUISystem> _uiSystem;
};

} // namespace game
