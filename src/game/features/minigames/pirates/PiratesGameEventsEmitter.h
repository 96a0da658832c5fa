#pragma once

#include "game/ui/menus/Menu.h"

namespace game {

class AudioSystem;
class GalvoraUISystem;
class IMinigamesEventsListener;
class IMinigamesPointsService;
class IMinigamesSystem;
class IResourcesCacheService;
class PiratesGameController;
class PiratesParticlesUseCases;
class SelectSystem;
class TutorialSystem;

/// Tells the park, the menus, the tutorials and the minigame what happens on the beach.
class IPiratesGameEventsEmitter : public virtual Object {
public:
    virtual void OnGameInitialized() = 0;
    virtual void OnGameDisposed() = 0;
    virtual void OnChestShow() = 0;
    /// The shuffle is over.
    virtual void OnVisualsSetup() = 0;

    /// The player has picked, which ends the level.
    virtual void OnChestOpened(PiratesGameController& game, bool success) = 0;
    virtual void OnWithdraw() = 0;

    // Points are held back from their counters until they have flown there.
    virtual void OnPointsAdded(int pointsWon) = 0;
    virtual void OnSafePointsAdded(int pointsAdded) = 0;
    virtual void OnChestSuccessOpened(int pointsWon, Node& origin, Node& target) = 0;
    virtual void OnAcceptSafePoints(Node& origin, Node& target) = 0;

    /// The chest that has ended a run is open.
    virtual void OnChestFinishOpen(PiratesGameController& game, bool success, int pointsWon) = 0;
    virtual void OnAllChestsOpened(bool hasWonGame) = 0;
};

class PiratesGameEventsEmitter : public IPiratesGameEventsEmitter {
public:
    static constexpr const char* TUTORIAL_CHEST_OPEN = "MINIGAMES/PIRATES/CHEST_OPEN";
    static constexpr const char* TUTORIAL_SETUP_VISUALS_EVENT = "MINIGAMES/PIRATES/CHEST_SETUP";
    static constexpr const char* TUTORIAL_CHEST_SHOW = "MINIGAMES/PIRATES/CHEST_SHOW";

    static void Describe(Type<PiratesGameEventsEmitter>& type);

    void OnGameInitialized() override;
    void OnGameDisposed() override;
    void OnChestShow() override;
    void OnVisualsSetup() override;

    void OnChestOpened(PiratesGameController& game, bool success) override;
    void OnWithdraw() override;

    void OnPointsAdded(int pointsWon) override;
    void OnSafePointsAdded(int pointsAdded) override;
    void OnChestSuccessOpened(int pointsWon, Node& origin, Node& target) override;
    void OnAcceptSafePoints(Node& origin, Node& target) override;

    void OnChestFinishOpen(PiratesGameController& game, bool success, int pointsWon) override;
    void OnAllChestsOpened(bool hasWonGame) override;

private:
    void CompleteLevel(bool victory);
    void TellTutorial(const std::string& eventName);

    Inject<SelectSystem> _selectSystem;
    Inject<IMinigamesSystem> _minigamesSystem;
    Inject<IMinigamesPointsService> _pointsService;
    Inject<IMinigamesEventsListener> _eventsListener;
    Inject<IResourcesCacheService> _resourcesCache;
    Inject<PiratesParticlesUseCases> _particles;
    Inject<GalvoraUISystem> _uiSystem;
    Inject<TutorialSystem> _tutorialSystem;
    Inject<AudioSystem> _audioSystem;
    MenuHold _openChest; ///< Until the next level stands.
};

} // namespace game
