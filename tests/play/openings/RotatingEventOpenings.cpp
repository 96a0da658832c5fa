#include "game/base/server/ServerTimeController.h"
#include "game/features/rotating_events/RotatingEventsService.h"
#include "game/features/rotating_events/ui/older/QuestRotatingEventEndPopup.h"
#include "game/features/rotating_events/ui/older/QuestRotatingEventEntryPopup.h"
#include "game/features/rotating_events/ui/older/QuestRotatingEventProgressMenu.h"
#include "game/park/ui/build_office/BuildOfficeMenu.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/menus/MenuPages.h"
#include "support/MenuOpenings.h"

namespace game {
namespace {

/// Starts the announced event, with some points.
void RunEvent() {
    RotatingEventBaseController& event = *support::ParkService<RotatingEventsService>().eventController();
    event.model->data->startTimestamp = support::ParkService<ServerTimeController>().GetServerTimestamp() - 1;
    event.Progress->SetProgress(70);
}

template <eRotatingEventHubSubMenu page>
void OpenHub(GalvoraUISystem& ui) {
    RunEvent();
    ui.ShowQuestRotatingEventHubMenu(page);
}

template <eSubmenuType page>
void OpenProgress(GalvoraUISystem& ui) {
    RunEvent();
    QuestRotatingEventProgressMenu& menu = ui.GetMenu<QuestRotatingEventProgressMenu>();
    menu.SetSubMenu(page);
    ui.ShowMenu(menu);
}

MENU_OPENING(EventHubPrizes, OpenHub<eRotatingEventHubSubMenu::PRIZES>);
MENU_OPENING(EventHubQuests, OpenHub<eRotatingEventHubSubMenu::QUESTS>);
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
MENU_OPENING(EventRideInfo, [](GalvoraUISystem& ui) { ui.ShowSpecialRideInfoMenu("STAR_CAROUSEL"); });
MENU_OPENING(EventRideChoice, [](GalvoraUISystem& ui) { ui.ShowBuildSpecialRideMenu("MAIN_SLOT"); });
MENU_OPENING(EventRideOffice, [](GalvoraUISystem& ui) {
    BuildOfficeMenu& office = ui.GetMenu<BuildOfficeMenu>();
    ui.ShowMenu(office).OnComplete({&office, [&office] {
                                        office.GetNode().GetComponentInChildren<TabButtonsGroup>()->Select(
                                            1, /*instantly=*/true, /*triggerCallbacks=*/true);
                                    }});
});
MENU_OPENING(EventRideTokens, [](GalvoraUISystem& ui) { ui.ShowSpecialRideTokensMenu("STAR_CAROUSEL", 0); });
MENU_OPENING(EventRideSwap, [](GalvoraUISystem& ui) { ui.ShowLegendaryRideSwapMenu("STAR_CAROUSEL"); });

} // namespace
} // namespace game
