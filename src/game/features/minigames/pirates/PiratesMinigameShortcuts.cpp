/*
 * Lets a developer start, steer and leave a pirates game without the normal play input. Starting
 * and leaving take one of two ways, depending on whether a weekday event hosts the pirates:
 * through the menus if so, straight through the minigames system if not. The chest, reward and log
 * commands all go through FindGame, which logs an error and gives null when there is no loaded
 * pirates game, so they then do nothing more.
 */
#include "game/features/minigames/pirates/PiratesMinigameShortcuts.h"

#include "game/base/kernel/collections/ArrayUtils.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/features/minigames/IMinigameController.h"
#include "game/features/minigames/IMinigamesSystem.h"
#include "game/features/minigames/MinigamesConstants.h"
#include "game/features/minigames/pirates/PiratesGameController.h"
#include "game/features/minigames/pirates/PiratesMinigameController.h"
#include "game/features/minigames/ui/MinigamesUIService.h"
#include "game/features/weekday_events/IWeekdayEventsSystem.h"
#include "game/features/weekday_events/MinigameEventController.h"
#include "game/features/weekday_events/WeekdayEventController.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

DESCRIBE(PiratesMinigameShortcuts) {
    INJECT(_minigamesSystem, _uiService, _weekdayEventsSystem, _uiSystem);
    FIELDS(difficulty, chestIndex);
    METHODS(StartPiratesGame, SetDifficulty, OpenCorrectChest, OpenSkullChest, OpenChest, ClaimRewards, PrintLogs,
            ExitPiratesGame);
}

void PiratesMinigameShortcuts::StartPiratesGame() {
    if (const Ref<IMinigameController> minigame = MinigameOfEvent()) {
        // The event already owns a minigame, so its menu is shown instead of creating a second
        // one.
        _uiService->ShowMinigameMenu(minigame->Id());
    } else {
        // With no event, a minigame is created just for this call and loaded by its new id.
        StartLastingRoutine(_minigamesSystem->LoadMinigame(
            _minigamesSystem->CreateMinigame(MinigamesConstants::PIRATES_ID, "SHORTCUT")->Id()));
    }
}

void PiratesMinigameShortcuts::SetDifficulty() {
    if (const auto pirates = _minigamesSystem->PlayingMinigame().As<PiratesMinigameController>()) {
        // The field counts from 1 and the index from 0, so difficulty 1 selects index 0.
        pirates->DifficultySubController().SetDifficultyIndex(difficulty - 1);
    } else {
        Debug::LogError("Pirates game not playing");
    }
}

void PiratesMinigameShortcuts::OpenCorrectChest() {
    OpenFirst(false);
}

void PiratesMinigameShortcuts::OpenSkullChest() {
    OpenFirst(true);
}

void PiratesMinigameShortcuts::OpenChest() {
    if (const Ref<PiratesGameController> game = FindGame()) {
        game->OnTryOpenChest(chestIndex);
    }
}

void PiratesMinigameShortcuts::ClaimRewards() {
    if (const Ref<PiratesGameController> game = FindGame()) {
        // Withdraws before logging, so that the log is taken after the withdrawal.
        game->Withdraw();
        game->PrintLogs();
    }
}

void PiratesMinigameShortcuts::PrintLogs() {
    if (const Ref<PiratesGameController> game = FindGame()) {
        game->PrintLogs();
    }
}

void PiratesMinigameShortcuts::ExitPiratesGame() {
    if (MinigameOfEvent()) {
        _uiSystem->HideAllMenus();
    } else {
        StartLastingRoutine(_minigamesSystem->UnloadMinigame());
    }
}

// Gives null unless the first event that names the pirates is run by a MinigameEventController.
// Start and exit both ask this, so they choose the same way as long as the events stay the same.
Ref<IMinigameController> PiratesMinigameShortcuts::MinigameOfEvent() const {
    const auto events = _weekdayEventsSystem->Find([](const IWeekdayEventController& event) {
        return event.Model()->StaticModel()->Minigame() == MinigamesConstants::PIRATES_ID;
    });
    const auto event = ArrayUtils::SafeGet(events, 0).As<MinigameEventController>();
    return event ? event->MinigameController() : nullptr;
}

Ref<PiratesGameController> PiratesMinigameShortcuts::FindGame() const {
    const auto pirates = _minigamesSystem->PlayingMinigame().As<PiratesMinigameController>();
    // A pirates minigame can be playing before its first load has made the inner game, so both are
    // checked.
    if (!pirates || !pirates->PiratesGame()) {
        Debug::LogError("Pirates game not initialized");
        return nullptr;
    }
    return pirates->PiratesGame();
}

void PiratesMinigameShortcuts::OpenFirst(bool hasSkull) {
    if (const Ref<PiratesGameController> game = FindGame()) {
        // Passes on the index of the first chest whose skull flag matches. With flags false, true,
        // false, asking for a skull gives 1 and asking for none gives 0.
        game->OnTryOpenChest(
            game->Chests().FindIndex([&](const auto& chest) { return chest->Model().HasSkull() == hasSkull; }));
    }
}

} // namespace game
