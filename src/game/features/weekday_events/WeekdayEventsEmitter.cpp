/*
 * Reacts to the start, progress, finish and reward claims of a weekday event by resetting perks,
 * saving, refreshing visible menus and sending analytics. A start is handled in two steps: the
 * server's records are refreshed first, and OnStartConfirmed does the rest once that has
 * succeeded. A finish is handled at once, except for closing the menus, which a routine puts off
 * until nothing stands in its way.
 */
#include "game/features/weekday_events/WeekdayEventsEmitter.h"

#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/services/analytics/AnalyticsEvents.h"
#include "game/base/services/analytics/IAnalyticsProvider.h"
#include "game/boot/saves/SaveSystem.h"
#include "game/features/managers_event/ManagerEventProgressFxUseCases.h"
#include "game/features/managers_event/perks/IPerksSystem.h"
#include "game/features/minigames/IMinigameController.h"
#include "game/features/minigames/ui/MinigameMenu.h"
#include "game/features/tutorials/TutorialSystem.h"
#include "game/features/weekday_events/MinigameEventController.h"
#include "game/features/weekday_events/WeekdayEventController.h"
#include "game/features/weekday_events/WeekdayEventModel.h"
#include "game/features/weekday_events/WeekdayEventStaticModel.h"
#include "game/features/weekday_events/WeekdayEventsAvailabilityService.h"
#include "game/features/weekday_events/WeekdayEventsRepository.h"
#include "game/hud/MainMenu.h"
#include "game/park/market/MarketSystem.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/menus/MarketMenu.h"
#include "game/ui/waiting/WaitingService.h"

namespace game {
namespace {

constexpr const char* EventMenuName = "WeekdayEventMenu";

// The static model must not be null here. AddMissingControllers in WeekdayEventsSystem builds
// controllers only for models that have one.
bool IsOfType(const IWeekdayEventModel& model, const char* type) {
    return model.StaticModel()->Type() == type;
}

// Spells out the sum for the log without computing it: FinalPoints is printed as given. Points 10
// and 6, multipliers 1.5 and 2.5, extra 3 and a final 63 read "Base points (10 + 6) x1.5 x2.5 +3 =
// 63". Extra points of zero or less are left out.
std::string Explain(const ManagerEventPointsData& points) {
    std::string text = fmt::format("Base points ({} + {})", points.BasePoints, points.BasePerkPoints);
    for (const float multiplier : points.Multipliers) {
        text += fmt::format(" x{}", multiplier);
    }
    if (points.ExtraPoints > 0) {
        text += fmt::format(" +{}", points.ExtraPoints);
    }
    return text + fmt::format(" = {}", points.FinalPoints);
}

} // namespace

DESCRIBE(WeekdayEventsEmitter) {
    INJECT(_repository, _perksSystem, _saveSystem, _marketSystem, _progressFx, _uiSystem, _tutorialSystem,
           _availability, _analytics);
}

void WeekdayEventsEmitter::OnWeekdayEventStarted(IWeekdayEventController& event) {
    // The lambda holds the model by Ref and not the event by reference, because the answer arrives
    // after this method has returned.
    _repository->RefreshCurrentEventModels({this, [this, model = event.Model()] { OnStartConfirmed(*model); }});
}

void WeekdayEventsEmitter::OnWeekdayEventFinished(IWeekdayEventController& event) {
    const Ref<IWeekdayEventModel> model = event.Model();
    Debug::Log("#WEEKDAY EVENTS# Event finished " + model->Id());
    if (IsOfType(*model, WeekdayEventsConstants::MANAGERS_EVENT_TYPE)) {
        _perksSystem->ResetPerks();
    }
    // Comes after the perks are reset, so that the save already holds the reset state.
    SaveAndRefreshMenus();
    const bool isArcadeGame =
        IsOfType(*model, WeekdayEventsConstants::MINIGAMES_EVENT_TYPE) && _availability->IsSystemAvailable();
    // IsPlaying is asked now and its result handed over, since the game's menu may be gone by the
    // time the routine stops waiting.
    if (isArcadeGame || _uiSystem->FindVisibleMenu(EventMenuName)) {
        StartRoutine(*this, CloseAllMenus(model->Id(), IsPlaying(event)));
    }
    _analytics->SendEvent(DesignEvent("TOTAL_PROGRESS", {}, {"WEEKDAY_EVENT", "WEEKDAY_EVENT_FINISHED"},
                                      static_cast<float>(model->Progress())));
}

void WeekdayEventsEmitter::OnProgressAdded(IWeekdayEventController& event, double points,
                                           const std::optional<ManagerEventPointsData>& details) {
    Debug::LogFormat("#WEEKDAY EVENTS# Progress added {}", points);
    // Without details there is nothing to explain or animate, and the event menu is not refreshed
    // either.
    if (!details) {
        return;
    }
    Debug::Log("#WEEKDAY EVENTS# Progress detailed -> " + Explain(*details));
    _progressFx->ShowEventProgressFx(*details);
    RefreshIfVisible(EventMenuName);
}

void WeekdayEventsEmitter::OnRewardsClaimedSuccess(IWeekdayEventController& event,
                                                   const List<Ref<IWeekdayEventRewardStaticModel>>& rewards) {
    Debug::Log("#WEEKDAY EVENTS# Reward claimed success");
    // One analytics event goes out for each reward, so an empty list sends none. The prizes and
    // the menu are dealt with in WeekdayEventsUseCases::ClaimPrizes.
    for (const Ref<IWeekdayEventRewardStaticModel>& reward : rewards) {
        _analytics->SendEvent(DesignEvent(reward->Id(), {}, {"WEEKDAY_EVENT", "WEEKDAY_EVENT_REWARD_CLAIMED"}));
    }
}

void WeekdayEventsEmitter::OnRewardsClaimedError(IWeekdayEventController& event,
                                                 const List<Ref<IWeekdayEventRewardStaticModel>>& rewards) {
    Debug::Log("#WEEKDAY EVENTS# Reward claimed error");
}

void WeekdayEventsEmitter::OnStartConfirmed(const IWeekdayEventModel& model) {
    // The server's answer can come after this object has been destroyed, and the injected systems
    // must not be used then.
    if (IsDestroyed()) {
        return;
    }
    Debug::Log("#WEEKDAY EVENTS# Event started " + model.Id());
    if (IsOfType(model, WeekdayEventsConstants::MANAGERS_EVENT_TYPE)) {
        _perksSystem->ResetPerks();
        // Counted here and not in OnWeekdayEventStarted, so a start adds to the statistic only
        // after a successful refresh, and before the save below.
        _marketSystem->AddToStatistic(WeekdayEventsConstants::MANAGERS_EVENTS_COUNT, 1);
    }
    SaveAndRefreshMenus();
}

void WeekdayEventsEmitter::SaveAndRefreshMenus() {
    _saveSystem->Save();
    if (_uiSystem->GetMainMenu().IsVisible()) {
        _uiSystem->GetMainMenu().Refresh();
    }
    RefreshIfVisible("ArcadeCenterMenu");
}

// A menu that is not on screen is left alone, as the lookup then gives null.
void WeekdayEventsEmitter::RefreshIfVisible(const std::string& menuName) {
    if (const Ref<MarketMenu> menu = _uiSystem->FindVisibleMenu(menuName)) {
        menu->Refresh();
    }
}

bool WeekdayEventsEmitter::IsPlaying(const IWeekdayEventController& event) const {
    const Ref<MinigameMenu> game = _uiSystem->FindVisibleMenu<MinigameMenu>();
    // The cast gives null for an event that is not a minigame, which makes the answer false. The
    // ids are compared because the open game may belong to something other than this event.
    const auto* minigameEvent = dynamic_cast<const MinigameEventController*>(&event);
    return game && minigameEvent && minigameEvent->MinigameController() &&
           minigameEvent->MinigameController()->Id() == game->MinigameId();
}

// The id is taken by value because the routine outlives the call that starts it, and a reference
// could dangle across the wait.
Routine WeekdayEventsEmitter::CloseAllMenus(std::string eventId, bool wasPlaying) {
    // All four conditions must hold at the same moment. A tutorial that starts while a menu is
    // still moving prolongs the wait.
    co_await Until([this] {
        return _uiSystem->CanCloseMenus() && !_uiSystem->IsMenuTransitioning() && !WaitingService::IsWaiting() &&
               !_tutorialSystem->IsAnyTutorialRunning();
    });
    // Hiding comes first, or the finished menu would be hidden along with the rest.
    _uiSystem->HideAllMenusInstantly();
    if (wasPlaying) {
        _uiSystem->ShowMinigameFinishedMenu(eventId);
    }
}

} // namespace game
