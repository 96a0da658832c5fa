/*
 * Debug commands without parameters: what SetDifficulty and OpenChest need is read from the fields
 * difficulty and chestIndex, which must be set before the call. The other commands ignore both.
 */
#pragma once

#include "game/Game.h"

namespace game {

class GalvoraUISystem;
class IMinigameController;
class IMinigamesSystem;
class IMinigamesUIService;
class IWeekdayEventsSystem;
class PiratesGameController;

/// A developer's handles on the pirates.
class PiratesMinigameShortcuts : public Component {
public:
    static void Describe(Type<PiratesMinigameShortcuts>& type);

    void StartPiratesGame();
    void SetDifficulty();
    void OpenCorrectChest();
    void OpenSkullChest();
    void OpenChest();
    void ClaimRewards();
    void PrintLogs();
    void ExitPiratesGame();

private:
    Ref<IMinigameController> MinigameOfEvent() const;
    Ref<PiratesGameController> FindGame() const;
    void OpenFirst(bool hasSkull);

    Inject<IMinigamesSystem> _minigamesSystem;
    Inject<IMinigamesUIService> _uiService;
    Inject<IWeekdayEventsSystem> _weekdayEventsSystem;
    Inject<GalvoraUISystem> _uiSystem;
    // Counts from 1, unlike the index that is made from it.
    int difficulty = 1;
    // Counts from 0 and is handed on unchanged by OpenChest.
    int chestIndex = 0;
};

} // namespace game
