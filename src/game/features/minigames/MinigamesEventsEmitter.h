/*
 * Declares the notifications that mark a minigame's life, and the class that answers them.
 * MinigamesSystem sends them for creation, loading, unloading and finishing, while
 * MinigamesEventsListener passes on the end of a level. Creation, a loaded level and a retry have
 * empty bodies here, so they change nothing in this class.
 */
#pragma once

#include "game/ui/menus/Menu.h"

namespace game {

class AudioSystem;
class BiGameEventUseCases;
class GalvoraUISystem;
class IMinigameController;
class SaveSystem;

/// Turns the comings and goings of minigames into saves, music and a menu that stays while one loads.
class IMinigamesEventsEmitter : public virtual Object {
public:
    virtual void OnMinigameCreated(IMinigameController& minigame) = 0;
    virtual void OnMinigameStartsLoad(IMinigameController& minigame) = 0;
    virtual void OnMinigameLoaded(IMinigameController& minigame) = 0;
    // MinigamesSystem sends this after a level is reloaded; the first load ends with
    // OnMinigameLoaded instead.
    virtual void OnMinigameLevelLoaded(IMinigameController& minigame) = 0;
    virtual void OnMinigameLevelEnds(IMinigameController& minigame, bool victory) = 0;
    virtual void OnMinigameLevelRetry(IMinigameController& minigame) = 0;
    // When a minigame is finished during play this comes before OnMinigameFinished, while its
    // unload routine may still be running.
    virtual void OnMinigameUnloaded(IMinigameController& minigame) = 0;
    virtual void OnMinigameFinished(IMinigameController& minigame) = 0;
};

class MinigamesEventsEmitter : public IMinigamesEventsEmitter {
public:
    static void Describe(Type<MinigamesEventsEmitter>& type);

    void OnMinigameCreated(IMinigameController& minigame) override {}
    void OnMinigameStartsLoad(IMinigameController& minigame) override;
    void OnMinigameLoaded(IMinigameController& minigame) override;
    void OnMinigameLevelLoaded(IMinigameController& minigame) override {}
    void OnMinigameLevelEnds(IMinigameController& minigame, bool victory) override;
    void OnMinigameLevelRetry(IMinigameController& minigame) override {}
    void OnMinigameUnloaded(IMinigameController& minigame) override;
    void OnMinigameFinished(IMinigameController& minigame) override;

private:
    Inject<GalvoraUISystem> _uiSystem;
    Inject<AudioSystem> _audioSystem;
    Inject<SaveSystem> _saveSystem;
    Inject<BiGameEventUseCases> _gameEvents;
    MenuHold _loading;
};

} // namespace game
