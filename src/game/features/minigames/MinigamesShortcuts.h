#pragma once

#include "game/Game.h"

namespace game {

class IMinigamesSystem;
class IMinigamesUIService;
class IWeekdayEventsSystem;

/// A developer's handles on the minigames.
class MinigamesShortcuts : public Component {
public:
    static void Describe(Type<MinigamesShortcuts>& type);

    /// The one that started last.
    void OpenActiveMinigame();
    void PrintCurrentMinigames();

private:
    Inject<IWeekdayEventsSystem> _weekdayEventsSystem;
    Inject<IMinigamesSystem> _minigamesSystem;
    Inject<IMinigamesUIService> _uiService;
};

} // namespace game
