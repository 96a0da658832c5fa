#pragma once

#include "game/Game.h"

namespace game {

class IMinigamesSystem;

/// A developer's handles on the pachinko.
class GamePachinkoShortcuts : public Component {
public:
    static void Describe(Type<GamePachinkoShortcuts>& type);

    void StartGame();
    void ExitGame();

private:
    Inject<IMinigamesSystem> _minigamesSystem;
};

/// The place for such handles inside the pachinko's scene.
class MinigamePachinkoShortcuts : public Component {};

} // namespace game
