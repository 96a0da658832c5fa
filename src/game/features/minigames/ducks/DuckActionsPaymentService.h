#pragma once

#include "game/Game.h"

namespace game {

class GalvoraUISystem;
class IMinigamesSystem;
class MinigamesTicketsUseCases;

/// Pays for attempts with the ducks' tickets.
class IDuckActionsPaymentService : public virtual Object {
public:
    virtual bool HasBullets(const std::string& minigameId) const = 0;
    /// Whether there are general tickets to convert.
    virtual bool CanPayForAction(const std::string& minigameId) const = 0;
    /// Without tickets it opens the play-again menu, and answers false.
    virtual bool TryPayForAction(const std::string& minigameId) = 0;
    virtual void ShowPurchaseTicketsMenu(const std::string& minigameId) = 0;
};

class DuckActionsPaymentService : public IDuckActionsPaymentService {
public:
    static void Describe(Type<DuckActionsPaymentService>& type);

    bool HasBullets(const std::string& minigameId) const override;
    bool CanPayForAction(const std::string& minigameId) const override;
    bool TryPayForAction(const std::string& minigameId) override;
    void ShowPurchaseTicketsMenu(const std::string& minigameId) override;

private:
    Inject<MinigamesTicketsUseCases> _ticketsUseCases;
    Inject<IMinigamesSystem> _minigamesSystem;
    Inject<GalvoraUISystem> _uiSystem;
};

} // namespace game
