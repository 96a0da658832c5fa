#pragma once

#include "game/Game.h"

namespace game::park {

/// What the purchase of an island asks of the park that loads next.
struct IslandArrivalFlags {
    bool SendIslandReachedEvent = false;
    bool ShowParkWelcome = false;
};

/// The park's main loop.
class GameplaySystem : public Component {
public:
    static IslandArrivalFlags& ArrivalFlags() { return PerRun<IslandArrivalFlags>(); }
    void TryShowWelcomeBack(const Action<>& onComplete);
    void CheckSendIslandReachedEvent();
};

} // namespace game::park
