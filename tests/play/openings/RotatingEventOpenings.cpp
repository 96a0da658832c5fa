/*
 * Registers openings for the menus and popups of the quest rotating event. Those for the hub, the
 * progress menu and the chest first call RunEvent, which changes the current event's model and
 * progress in the park; the others open on whatever state the event already has. The hub and
 * progress openings are templates over the page, so each instantiation is an ordinary function
 * that takes the UI system, just like the lambdas beside them.
 */
#include "game/base/server/ServerTimeController.h"
#include "game/features/rotating_events/RotatingEventsService.h"
#include "game/features/rotating_events/ranking/IFakeRankingSystem.h"
#include "game/features/rotating_events/ui/older/QuestRotatingEventEndPopup.h"
#include "game/features/rotating_events/ui/older/QuestRotatingEventEntryPopup.h"
#include "game/features/rotating_events/ui/older/QuestRotatingEventProgressMenu.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/menus/MenuPages.h"
#include "support/MenuOpenings.h"

namespace game {
namespace {

/// Starts the announced event, with some points.
void RunEvent() {
    // The controller is dereferenced at once, so the park must already have an event.
    RotatingEventBaseController& event = *support::ParkService<RotatingEventsService>().eventController();
    // One unit before the server's present time puts the start in the past, so a check against the
    // server clock finds the event begun. The finish time is left as it was.
    event.model->data->startTimestamp = support::ParkService<ServerTimeController>().GetServerTimestamp() - 1;
    event.Progress->SetProgress(70);
}

// The hub takes its page as an argument of the show call, so no menu object has to be fetched
// first.
template <eRotatingEventHubSubMenu page>
void OpenHub(GalvoraUISystem& ui) {
    RunEvent();
    ui.ShowQuestRotatingEventHubMenu(page);
}

template <eSubmenuType page>
void OpenProgress(GalvoraUISystem& ui) {
    RunEvent();
    QuestRotatingEventProgressMenu& menu = ui.GetMenu<QuestRotatingEventProgressMenu>();
    // The page is chosen before the menu is shown, so that it opens there directly.
    menu.SetSubMenu(page);
    ui.ShowMenu(menu);
}

MENU_OPENING(EventHubPrizes, OpenHub<eRotatingEventHubSubMenu::PRIZES>);
MENU_OPENING(EventHubQuests, OpenHub<eRotatingEventHubSubMenu::QUESTS>);
MENU_OPENING(EventHubRank, OpenHub<eRotatingEventHubSubMenu::RANK>);
MENU_OPENING(EventScoreboard, [](GalvoraUISystem& ui) { ui.ShowRotatingEventScoreboardMenu(); });
MENU_OPENING(EventChest, [](GalvoraUISystem& ui) {
    RunEvent(); // The player may have left the last one from its scoreboard.
    const RotatingEventsService& events = support::ParkService<RotatingEventsService>();
    if (!events.rankingController()) { // Whoever has left an event from its scoreboard has no place in it any more.
        // The new ranking takes its id and finish time from the running event, so that both
        // describe the same run.
        const RotatingEventDynamicModel& run = *events.eventController()->model->data;
        support::ParkService<IFakeRankingSystem>().CreateRankingController(run.id, ToInt(run.finishTimestamp));
    }
    // Points can only be added once a ranking controller exists. It is asked for again here rather
    // than kept from the check above, since it may have been created in between.
    events.rankingController()->AddPoints(1e6);
    ui.ShowSelectableTokensRewardMenu();
});
MENU_OPENING(EventProgressRewards, OpenProgress<eSubmenuType::REWARDS>);
MENU_OPENING(EventProgressTasks, OpenProgress<eSubmenuType::TASKS>);
MENU_OPENING(EventInfo, [](GalvoraUISystem& ui) { ui.ShowQuestRotatingEventInfoMenu(); });
MENU_OPENING(EventIntroduction, [](GalvoraUISystem& ui) { ui.ShowNewQuestRotatingEventMenu({}); });
MENU_OPENING(EventEntry, [](GalvoraUISystem& ui) { ui.Popups->ShowQuestRotatingEventEntryPopup(); });
MENU_OPENING(EventOlderEntry,
             [](GalvoraUISystem& ui) { ui.Popups->ShowPopup(ui.GetMenu<QuestRotatingEventEntryPopup>()); });
MENU_OPENING(EventOlderEnd,
             [](GalvoraUISystem& ui) { ui.Popups->ShowPopup(ui.GetMenu<QuestRotatingEventEndPopup>()); });
MENU_OPENING(EventPass, [](GalvoraUISystem& ui) { ui.ShowQuestRotatingEventVipOfferMenu(); });
MENU_OPENING(EventPassCard, [](GalvoraUISystem& ui) { ui.ShowQuestRotatingEventVipOfferMiniMenu(); });

} // namespace
} // namespace game
