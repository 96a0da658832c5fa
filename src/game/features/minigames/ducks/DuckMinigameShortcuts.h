/*
 * Declares a component of parameterless commands for the ducks minigame; the slot index is a
 * field, starting at 0, because DiscoverSlot takes no argument.
 */
#pragma once

#include "game/Game.h"

namespace game {

class DuckGameController;
class IMinigamesSystem;

/// A developer's handles on the ducks.
class DuckMinigameShortcuts : public Component {
public:
    static void Describe(Type<DuckMinigameShortcuts>& type);

    void InitializeDuckGame();
    void DiscoverSlot();
    void PrintLogs();
    void ExitPiratesGame();

private:
    Ref<DuckGameController> FindGame() const;

    Inject<IMinigamesSystem> _minigamesSystem;
    int slotIndex = 0;
};

} // namespace game
