#pragma once

#include "game/Game.h"

namespace game {

class IMinigamesSystem;
class SelectSystem;
class TutorialSystem;

/// Tells the park, the tutorials and the minigame what happens at the booth.
class IDucksEventsEmitter : public virtual Object {
public:
    virtual void OnGameInitialized() = 0;
    virtual void OnGameDisposed() = 0;
    /// `levelCompleted` is whether that was the line's last shot.
    virtual void OnSlotDiscovered(int index, bool success, bool levelCompleted) = 0;
    virtual void OnLineRestored() = 0;
    virtual void OnLevelFinished() = 0;
};

class DucksEventsEmitter : public IDucksEventsEmitter {
public:
    static constexpr const char* TUTORIAL_SLOT_EVENT = "MINIGAMES/DUCK_SLOT_DISCOVERED";

    static void Describe(Type<DucksEventsEmitter>& type);

    void OnGameInitialized() override;
    void OnGameDisposed() override;
    void OnSlotDiscovered(int index, bool success, bool levelCompleted) override;
    void OnLineRestored() override {}
    void OnLevelFinished() override;

private:
    Inject<SelectSystem> _selectSystem;
    Inject<IMinigamesSystem> _minigamesSystem;
    Inject<TutorialSystem> _tutorialSystem;
};

} // namespace game
