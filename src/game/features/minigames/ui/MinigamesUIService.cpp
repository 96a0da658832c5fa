/*
 * Gives the minigames' screens one place to open menus, load and unload a minigame, buy the
 * points' doubling and look up texts and pictures. Much of it passes straight on to an injected
 * system. The progress methods do arithmetic of their own: they measure an event's points from the
 * start of a span between two goals. Points still held in the resources cache can be left out.
 */
#include "game/features/minigames/ui/MinigamesUIService.h"

#include "engine/core/locale/Localization.h"
#include "engine/render/sprites/Sprite.h"
#include "game/base/services/assets/IAssetProvider.h"
#include "game/features/minigames/IMinigamesSystem.h"
#include "game/features/minigames/MinigamesConstants.h"
#include "game/features/minigames/MinigamesEventsListener.h"
#include "game/features/minigames/ui/MinigameMenu.h"
#include "game/features/rewards/ui/IResourcesCacheService.h"
#include "game/features/store/GalvoraInAppStaticModel.h"
#include "game/features/store/IGalvoraInAppPurchaseAdapter.h"
#include "game/features/weekday_events/IWeekdayEventsSystem.h"
#include "game/features/weekday_events/MinigameEventController.h"
#include "game/features/weekday_events/WeekdayEventModel.h"
#include "game/features/weekday_events/WeekdayEventsUseCases.h"
#include "game/park/common/LanguageConstants.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/UIServices.h"

namespace game {
namespace {

// Picks where the current span begins. At the highest goal the last span is kept: with goals of
// 10, 20 and 50, a previous goal of 50 gives 20, while 10 stays 10.
double SpanStart(const IWeekdayEventModel& event, double previousGoal) {
    return previousGoal == event.MaxProgress() ? event.GetPenultimateGoal() : previousGoal;
}

} // namespace

DESCRIBE(MinigamesUIService) {
    INJECT(_uiSystem, _minigamesSystem, _eventsListener, _weekdayEventsSystem, _purchaseAdapter, _resourcesCache,
           _assetProvider);
}

void MinigamesUIService::ShowMinigameMenu(const std::string& minigameId) {
    _uiSystem->ShowMinigameMenu(minigameId);
}

// Both parameters are copies, as the coroutine may outlive the caller's arguments while it waits
// for the load.
Routine MinigamesUIService::LaunchMinigame(std::string minigameId, Action<> onComplete) {
    co_await _minigamesSystem->LoadMinigame(minigameId);
    onComplete();
}

void MinigamesUIService::PreHideMinigame() {
    _minigamesSystem->PreUnloadMinigame();
}

void MinigamesUIService::CloseMinigame() {
    StartRoutine(*this, _minigamesSystem->UnloadMinigame());
}

void MinigamesUIService::ShowInfo(const std::string& minigameId) {
    _eventsListener->OnMinigameInfoMenuShown();
    _uiSystem->ShowMinigameInfoMenu(minigameId);
}

void MinigamesUIService::PurchaseInApp(const std::string& eventId) {
    // The menu is looked up when the purchase calls back, as it may have closed by then.
    const auto refresh = [this] {
        if (const Ref<MinigameMenu> menu = _uiSystem->FindVisibleMenu<MinigameMenu>()) {
            menu->Refresh();
        }
    };
    // An unknown event sells nothing; the product is the same for those that are found.
    if (_weekdayEventsSystem->Find(eventId)) {
        _purchaseAdapter->Purchase(MinigameEventController::POINTS_X2_PREMIUM, {WeekdayEventsUseCases::Context}, {},
                                   {this, refresh});
    }
}

// The key is in capitals: "pirates" gives "PIRATES_NAME".
std::string MinigamesUIService::GetName(const std::string& minigameTemplateId) const {
    return Localization::Get(ToUpper(minigameTemplateId) + "_NAME", LanguageConstants::SHEET_MINIGAMES);
}

std::string MinigamesUIService::GetDescription(const std::string& minigameTemplateId) const {
    return Localization::Get(ToUpper(minigameTemplateId) + "_DESC", LanguageConstants::SHEET_MINIGAMES);
}

// Resource names are in lower case: "Pirates" gives "minigame_illustration_pirates".
Ref<Sprite> MinigamesUIService::GetMinigameIllustration(const std::string& minigameTemplateId) const {
    return _assetProvider->ProvideResourceByName("minigame_illustration_" + ToLower(minigameTemplateId));
}

Ref<Sprite> MinigamesUIService::GetMinigameAccessIcon(const std::string& minigameId) const {
    return _assetProvider->ProvideResourceByName("icon_main_minigame_" + ToLower(minigameId));
}

double MinigamesUIService::GetCurrentProgressToNextGoal(const IWeekdayEventModel& event,
                                                        bool syncronizedWithCache) const {
    const double cache = FlyingPoints(syncronizedWithCache);
    // With 35 points, 5 of them cached, and a previous goal of 20, the result is 35 - 5 - 20 = 10.
    return event.Progress() - cache - SpanStart(event, event.GetPrevGoal(cache));
}

double MinigamesUIService::GetRequiredProgressToNextGoal(const IWeekdayEventModel& event,
                                                         bool syncronizedWithCache) const {
    const double cache = FlyingPoints(syncronizedWithCache);
    // Takes the same start as the current progress, so that the two make one fraction: from 20 to
    // a next goal of 50 it is 30.
    return event.GetNextGoal(cache) - SpanStart(event, event.GetPrevGoal(cache));
}

double MinigamesUIService::GetCurrentProgressToNextGoalToClaim(const IWeekdayEventModel& event,
                                                               bool syncronizedWithCache) const {
    return event.Progress() - FlyingPoints(syncronizedWithCache) - SpanStart(event, event.GetPrevGoalClaimed());
}

double MinigamesUIService::GetRequiredProgressToNextGoalToClaim(const IWeekdayEventModel& event) const {
    return event.GetNextGoalToClaim() - SpanStart(event, event.GetPrevGoalClaimed());
}

// Zero makes the callers' subtraction fall away when the cache is not wanted.
double MinigamesUIService::FlyingPoints(bool isWanted) const {
    return isWanted ? _resourcesCache->GetCachedAmount(MinigamesConstants::ProgressKey) : 0;
}

BIND_UI_SERVICE(IMinigamesUIService, MinigamesUIService);

} // namespace game
