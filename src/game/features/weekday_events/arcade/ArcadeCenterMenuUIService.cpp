/*
 * Supplies the arcade menu with its data and opens a minigame from it. The model narrows the
 * weekday events down to active minigame events, and then to those whose card can be shown. For
 * the time without a running minigame it asks the coming service what is next and when. The
 * service creates the model and carries out the change from the arcade to a minigame's menu.
 */
#include "game/features/weekday_events/arcade/ArcadeCenterMenuUIService.h"

#include "game/features/minigames/MinigamesConstants.h"
#include "game/features/minigames/ui/MinigameRankingListWidget.h"
#include "game/features/minigames/ui/MinigamesUIService.h"
#include "game/features/weekday_events/IWeekdayEventsSystem.h"
#include "game/features/weekday_events/MinigameEventController.h"
#include "game/features/weekday_events/WeekdayEventStaticModel.h"
#include "game/features/weekday_events/WeekdayEventsComingService.h"
#include "game/features/weekday_events/arcade/ActiveMinigameWidgetUIModel.h"
#include "game/features/weekday_events/arcade/ComingSoonMinigameWidget.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/UIServices.h"

namespace game {

DESCRIBE(ArcadeCenterMenuUIModel) {
    INJECT(_container, _weekdayEventsSystem, _comingService);
}

List<Ref<IActiveMinigameWidgetUIModel>> ArcadeCenterMenuUIModel::ActiveMinigames() const {
    List<Ref<IActiveMinigameWidgetUIModel>> cards;
    for (const Ref<MinigameEventController>& event : OpenEvents()) {
        // The controller is required because the card's model reads the minigame id from it. An
        // event that has started but has no controller gets no card.
        if (event->Model()->HasStarted() && event->MinigameController()) {
            cards.Add(_container->Create<ActiveMinigameWidgetUIModel>(event));
        }
    }
    return cards;
}

Ref<IComingSoonMinigameWidgetUIModel> ArcadeCenterMenuUIModel::ComingSoonModel() const {
    const std::string next = _comingService->GetNextMinigameId();
    // An empty id means that nothing is scheduled; the general id then stands in, so the card
    // still has a name and a picture to look up.
    return _container->Create<ComingSoonMinigameWidgetUIModel>(next.empty() ? MinigamesConstants::GENERAL_ID : next);
}

int ArcadeCenterMenuUIModel::NextMinigameTimeLeft() const {
    return _comingService->GetTimeLeftNextWeekdayEvent(WeekdayEventsConstants::MINIGAMES_EVENT_TYPE);
}

std::string ArcadeCenterMenuUIModel::InfoMinigameId() const {
    // Uses OpenEvents without asking for a start, so an active event that has not begun can supply
    // the id although it has no card.
    return OpenEvents().IsEmpty() ? "" : OpenEvents().First()->Model()->StaticModel()->Minigame();
}

Ref<IMinigameRankingListWidgetUIModel> ArcadeCenterMenuUIModel::RankingList() const {
    return New<MinigameRankingListWidgetUIModel>();
}

List<Ref<MinigameEventController>> ArcadeCenterMenuUIModel::OpenEvents() const {
    const auto events = _weekdayEventsSystem->Events().Select(
        [](const auto& event) { return event.template As<MinigameEventController>(); });
    // Select yields null for events of other types, so the null check must come before IsActive.
    // Of a minigame event that is active, one that is over and one of another type, just the first
    // remains.
    return events.Where([](const auto& event) { return event && event->IsActive(); });
}

DESCRIBE(ArcadeCenterMenuUIService) {
    INJECT(_container, _uiSystem, _minigamesUIService);
}

Ref<IArcadeCenterMenuUIModel> ArcadeCenterMenuUIService::GetMenuUIModel() const {
    return _container->Create<ArcadeCenterMenuUIModel>();
}

void ArcadeCenterMenuUIService::PlayMinigame(const std::string& minigameId) {
    // Between the two menus the park looks free, and a tutorial or a sale would open under the minigame.
    _uiSystem->DisableMainMenu();
    _uiSystem->HideAllMenusInstantly();
    _minigamesUIService->ShowMinigameMenu(minigameId);
    // Ends what DisableMainMenu began. A return added in between would leave the main menu
    // disabled.
    _uiSystem->EnableMainMenu();
}

BIND_UI_SERVICE(IArcadeCenterMenuUIService, ArcadeCenterMenuUIService);

} // namespace game
