#pragma once

#include "game/Game.h"

namespace game {

class GalvoraUISystem;
class IMinigamesSystem;
class IMinigamesTicketsService;

/// The keys, which are the pirates' own tickets. A run costs one.
class IPiratesActionsPaymentService : public virtual Object {
public:
    virtual bool HasKeys(const std::string& minigameId) const = 0;
    virtual void ConsumeKey(const std::string& minigameId) = 0;
    virtual bool CanAddKey(const std::string& minigameId) const = 0;
    /// `onKeyAdded` is for a service that converts tickets on the spot, and is told whether that worked.
    virtual void TryToAddKey(const std::string& minigameId, const Action<bool>& onKeyAdded = {}) = 0;
    virtual void ShowPurchaseTicketsMenu(const std::string& minigameId) = 0;
};

class PiratesActionsPaymentService : public IPiratesActionsPaymentService {
public:
    static void Describe(Type<PiratesActionsPaymentService>& type);

    bool HasKeys(const std::string& minigameId) const override;
    void ConsumeKey(const std::string& minigameId) override;
    bool CanAddKey(const std::string& minigameId) const override;
    /// Opens the play-again menu and never calls back: the player picks again afterwards.
    void TryToAddKey(const std::string& minigameId, const Action<bool>& onKeyAdded) override;
    void ShowPurchaseTicketsMenu(const std::string& minigameId) override;

private:
    double KeysOf(const std::string& minigameId) const;

    Inject<IMinigamesTicketsService> _ticketsService;
    Inject<IMinigamesSystem> _minigamesSystem;
    Inject<GalvoraUISystem> _uiSystem;
};

} // namespace game
