/*
 * Shows the arcade, its minigame infos, rewards and results, and the pirates popups. A game
 * variable decides from which evolution the arcade is open, so openings that need a running
 * minigame set it through RunningMinigame and use the id that it returns. RunningEvent goes one
 * step further and turns that id into the id of the weekday event behind it. The others pass a
 * fixed id or none.
 */
#include "game/base/buildings/selfcheck/TestRunner.h"
#include "game/base/data/model/IGameDynamicModel.h"
#include "game/base/data/variables/GameVariableModel.h"
#include "game/features/minigames/IMinigamesSystem.h"
#include "game/features/weekday_events/MinigameEventController.h"
#include "game/features/weekday_events/WeekdayEventMinigameUseCases.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "support/MenuOpenings.h"

namespace game {
namespace {

using support::ParkService;

/// Opens the arcade to a new player, and answers the id of a minigame that runs today.
std::string RunningMinigame() {
    // The variable must already exist, and its value is text, so the number is written as a
    // string.
    ParkService<IGameDynamicModel>().GetGameVariables().At("arcade_center_evolution")->Value = "0";
    // Takes the first key after the arcade is opened; at least one minigame must be running.
    return ParkService<IMinigamesSystem>().CurrentMinigames().Keys().First();
}

// Goes from the minigame's id to its event controller and from there to the model's id, because
// the menu for a finished minigame takes the event's id and not the minigame's.
std::string RunningEvent() {
    const std::string minigameId = RunningMinigame();
    return ParkService<WeekdayEventMinigameUseCases>().GetWeekdayEventControllerForMinigame(minigameId)->Model()->Id();
}

MENU_OPENING(ArcadeCenterMenu, [](GalvoraUISystem& ui) {
    // Called only to open the arcade; the id is not needed here.
    RunningMinigame();
    ui.ShowArcadeCenterMenu();
});
MENU_OPENING(ArcadeComingSoon, [](GalvoraUISystem& ui) {
    // With "1" instead of "0", a new player has not come far enough, so the menu shows the arcade
    // as still to come.
    ParkService<IGameDynamicModel>().GetGameVariables().At("arcade_center_evolution")->Value = "1";
    ui.ShowArcadeCenterMenu();
});
MENU_OPENING(ArcadeInfo, [](GalvoraUISystem& ui) { ui.ShowMinigameGeneralInfoMenu(); });
MENU_OPENING(ArcadeInfoDucks, [](GalvoraUISystem& ui) { ui.ShowMinigameInfoMenu("DUCKS"); });
MENU_OPENING(ArcadeInfoPirates, [](GalvoraUISystem& ui) { ui.ShowMinigameInfoMenu("PIRATES"); });
MENU_OPENING(ArcadeInfoPachinko, [](GalvoraUISystem& ui) { ui.ShowMinigameInfoMenu("PACHINKO"); });
MENU_OPENING(ArcadeCollection, [](GalvoraUISystem& ui) { ui.ShowMinigamesCollectionMenu(); });
// The argument is evaluated before the call, so the arcade is open by the time the menu is shown.
MENU_OPENING(ArcadeRewards, [](GalvoraUISystem& ui) { ui.ShowWeekdayEventRewardMenu(RunningMinigame()); });
MENU_OPENING(ArcadeMissingTickets, [](GalvoraUISystem& ui) { ui.ShowMinigameMissingResourcesMenu(RunningMinigame()); });
MENU_OPENING(ArcadeFinalReward, [](GalvoraUISystem& ui) { ui.ShowMinigamesFinalRewardMenu(); });
MENU_OPENING(ArcadeFinished, [](GalvoraUISystem& ui) { ui.ShowMinigameFinishedMenu(RunningEvent()); });
MENU_OPENING(ArcadeRankingResult, [](GalvoraUISystem& ui) { ui.ShowMinigameRankingResultMenu("DUCKS"); });
MENU_OPENING(ArcadePiratesGoalCheck, [](GalvoraUISystem& ui) { ui.Popups->ShowPiratesGoalCheckPopup(); });
MENU_OPENING(ArcadePiratesWin, [](GalvoraUISystem& ui) { ui.Popups->ShowPiratesWinPopup(); });
MENU_OPENING(ArcadePiratesWithdraw, [](GalvoraUISystem& ui) { ui.Popups->ShowPiratesWithdrawPopup(); });
// Without tries, the minigame's menu opens the offer of more.
MENU_OPENING(ArcadePlayAgain, [](GalvoraUISystem& ui) { ui.ShowMinigameMenu(RunningMinigame()); });

} // namespace
} // namespace game
