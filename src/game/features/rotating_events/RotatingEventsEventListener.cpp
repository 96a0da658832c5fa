/*
 * Passes the start, the progress and the end of an event on to the menus, the quests, the
 * boosters, the managers and the statistics. An event can end while the game runs or be found over
 * while a save loads. Both ways go through ClearEvent, which records the end figures before it
 * resets levels and counts, and the first way then also updates the menus. The class holds no
 * state of the event itself, so what it does depends on being called at the right moment.
 */
#include "game/features/rotating_events/RotatingEventsEventListener.h"

#include "game/base/data/user/UserController.h"
#include "game/base/data/variables/TestABUtils.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/features/boosters/drafts/DraftBoosterSystem.h"
#include "game/features/managers/IGeneratorManagersSystem.h"
#include "game/features/prestige/RotatingEventPrestigeConstants.h"
#include "game/features/quests/QuestConstants.h"
#include "game/features/rotating_events/RotatingEventBaseController.h"
#include "game/features/rotating_events/props/CentralStatueLeveling.h"
#include "game/features/rotating_events/quests/IRotatingEventQuestGroupRewardService.h"
#include "game/features/rotating_events/quests/IRotatingEventQuestsSystem.h"
#include "game/features/rotating_events/ui/INewQuestRotatingEventMenuService.h"
#include "game/features/rotating_events/ui/RotatingEventsUIService.h"
#include "game/features/rotating_events/ui/hub/QuestRotatingEventHubMenu.h"
#include "game/hud/MainMenu.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/model/MarketModel.h"
#include "game/park/progress_goals/IProgressGoalsExtraDataSystem.h"
#include "game/park/view/MarketView.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"

namespace game {
namespace {

/// The entry popup of the older menus. The revamped one follows the event's state by itself.
constexpr const char* EntryPopup = "QuestRotatingEventEntryPopup";
// Managers of this rarity lose their levels when the event ends.
constexpr const char* EventRarity = "EVENT";

} // namespace

DESCRIBE(RotatingEventsEventListener) {
    INJECT(_uiSystem, _marketSystem, _questsSystem, _progressGoalsExtraData, _userController, _managersSystem,
           _newEventMenuService, _eventsUIService, _draftBoosterSystem);
}

void RotatingEventsEventListener::OnRotatingEventStarted(RotatingEventBaseController& controller) {
    _uiSystem->GetMainMenu().ShowRotatingEventCountDown();
    // The popup is refreshed only if it is open now; it is not opened here.
    if (const Ref<MarketMenu> popup = _uiSystem->FindVisibleMenu(EntryPopup)) {
        popup->Refresh();
    }
    _questsSystem->OnRotatingEventStarted(controller);
    _progressGoalsExtraData->SetEventStartData(controller);
    // The menu comes last, when the quests and the progress goals have already been told of the
    // event.
    _newEventMenuService->TryShowMenu();
}

void RotatingEventsEventListener::OnRotatingEventFinished(RotatingEventBaseController& controller) {
    Debug::Log("#RotatingEvent# OnRotatingEventFinished");
    // The event's data is cleared first, so the menus that are closed or asked for below come
    // after the reset.
    ClearEvent();
    _uiSystem->GetMainMenu().HideRotatingEventCountDown();
    if (const Ref<MarketMenu> popup = _uiSystem->FindVisibleMenu(EntryPopup)) {
        // Closing is a routine of its own. It is started here, and the steps below do not wait for
        // its end.
        StartRoutine(*this, _uiSystem->CloseMenu(popup));
    }
    // With the revamp on, the finish menu is asked for wherever the player is. Without it, only a
    // player who is on an event island gets it.
    if (TestABUtils::CarnivalRevamp() || _marketSystem->IsCurrentIslandEventIsland()) {
        _eventsUIService->ShowFinishMenuWhenPossible();
    }
}

void RotatingEventsEventListener::OnRotatingEventLoadAsFinished() {
    // No menu is touched here, since this is called during the loading of a save.
    ClearEvent();
}

void RotatingEventsEventListener::OnProgressAdded(double percentage) {
    _uiSystem->RefreshEventProgressMenus();
    if (const auto hub = _uiSystem->FindVisibleMenu<QuestRotatingEventHubMenu>()) {
        hub->Refresh();
    }
    // The board is refreshed only while the HUD is visible.
    if (MainMenu& hud = _uiSystem->GetMainMenu(); hud.IsVisible()) {
        hud.RefreshQuestRotatingEventBoard();
    }
    // There may be no view, or a view without a statue, so both are tested. The statue gets the
    // percentage as it came, on a scale to 100 and not to 1.
    if (const Ref<MarketView> view = _marketSystem->View(); view && view->CentralStatue()) {
        view->CentralStatue()->UpdateMesh(percentage);
    }
}

void RotatingEventsEventListener::ClearEvent() {
    _draftBoosterSystem->ResetEventGroupModels();
    _questsSystem->OnRotatingEventFinished();
    // The end figures are taken before the managers' levels and the statistics are reset, so those
    // two steps cannot spoil them. Keep this order.
    RecordEndData();
    ResetEventManagers();
    ResetEventStatistics();
}

void RotatingEventsEventListener::RecordEndData() {
    // The gems are read from the user at this moment, so this has to run when the event ends and
    // not later, when they may have been spent.
    _progressGoalsExtraData->SetPremiumEnd(_userController->GetResourceAmount(QuestConstants::RESOURCE_GEMS));
    _progressGoalsExtraData->SetPrizeTokensEnd();
    _progressGoalsExtraData->SetPrizeLevelEnd();
}

void RotatingEventsEventListener::ResetEventManagers() {
    for (const Ref<IGeneratorManagerController>& manager : _managersSystem->Managers()) {
        // The other managers are kept between events, so only those of the event's rarity go back.
        if (manager->Model()->StaticModel()->Rarity() == EventRarity) {
            manager->ResetLevel();
        }
    }
}

/// This also runs while the park loads, when the quests must not yet hear of a change.
void RotatingEventsEventListener::ResetEventStatistics() {
    // This has to be a reference: a copy of the map would take the zeros and leave the model's own
    // counts as they were.
    Map<std::string, double>& statistics = _marketSystem->Model()->statistics;
    statistics.Set(RotatingEventPrestigeConstants::PRESTIGE_COUNT_STATISTIC, 0);
    statistics.Set(RotatingEventPrestigeConstants::ROTATING_EVENT_ENTER_STATISTIC, 0);
    // The quest group rewards keep statistics of their own, which the map above does not cover.
    _questsSystem->GroupRewards()->ResetStatistics();
}

} // namespace game
