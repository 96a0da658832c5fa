/*
 * Registers openings for the season pass menus and popups. Nearly all of them first call
 * RunningPass, which rewrites the first pass controller's model so that the pass has begun, and
 * then show their menu. The info menu is opened without that step.
 */
#include "game/base/server/ServerTimeController.h"
#include "game/features/season_pass/ISeasonPassEventSystem.h"
#include "game/features/season_pass/ui/ISeasonPassUIService.h"
#include "game/features/season_pass/ui/classic/SeasonPassMenu.h"
#include "game/features/season_pass/ui/tiered/NewSeasonPassMenu.h"
#include "game/ui/PopupsSystem.h"
#include "support/MenuOpenings.h"

namespace game {

namespace {

/// A pass without the wait for its start, far enough along for an offer.
ISeasonPassEventController& RunningPass() {
    // 12 * 86400 = 1036800 seconds, added to the start below to give the end.
    constexpr int TwelveDays = 12 * 86400;
    // Takes the first controller, so the park needs at least one season pass event.
    ISeasonPassEventController& pass = *support::ParkService<ISeasonPassEventSystem>().EventControllers().First();
    pass.Model()->StartTimestamp = support::ParkService<ServerTimeController>().GetServerTimestamp();
    pass.Model()->EndTimestamp = pass.Model()->StartTimestamp + TwelveDays;
    pass.Model()->SeasonPassPoints = 280;
    // A tick of zero length makes the controller run its update on the new times and points
    // without letting time pass. It has to come after the model is filled in.
    pass.Tick(0);
    return pass;
}

MENU_OPENING(NewSeasonPassMenu, [](GalvoraUISystem& ui) {
    RunningPass();
    ui.ShowSeasonPassMenu();
});

MENU_OPENING(NewSeasonPassQuests, [](GalvoraUISystem& ui) {
    RunningPass();
    ui.ShowSeasonPassMenu();
    // The quests page is selected on the menu after it has been shown, unlike the progress menu of
    // the rotating event, which gets its page beforehand.
    ui.GetMenu<NewSeasonPassMenu>().SelectSubmenu(NewSeasonPassMenu::eSubmenu::QUESTS, true);
});

MENU_OPENING(SeasonPassMenu, [](GalvoraUISystem& ui) {
    RunningPass();
    ui.ShowMenu(ui.GetMenu<SeasonPassMenu>());
});

MENU_OPENING(SeasonPassRemoveQuest, [](GalvoraUISystem& ui) {
    RunningPass();
    // The engine has to run before the quest list is read below, because First() needs at least
    // one quest to be there.
    support::Stage([] { Engine::Current().Run(2); }); // The server deals the quests.
    const auto quests = support::ParkService<ISeasonPassUIService>().GetQuestSubMenuModel()->AvailableQuestsModels();
    ui.Popups->ShowRemoveTemporaryQuestPopup(quests.First(), {});
});

MENU_OPENING(SeasonPassOffersMenu, [](GalvoraUISystem& ui) {
    RunningPass();
    ui.ShowSeasonPassOffersMenu();
});

MENU_OPENING(SeasonPassOfferMenu, [](GalvoraUISystem& ui) {
    // RunningPass returns the controller, so the offer's id is read from the static model of the
    // very pass that was just started.
    ui.ShowSeasonPassOfferMenu(RunningPass().Model()->StaticModel()->endSeasonOfferInAppId);
});

MENU_OPENING(SkipEventLevelMenu, [](GalvoraUISystem& ui) {
    RunningPass();
    ui.ShowSkipSeasonPassLevelMenu();
});

MENU_OPENING(SeasonPassInfoMenu, [](GalvoraUISystem& ui) { ui.ShowSeasonPassInfoMenu(); });

} // namespace

} // namespace game
