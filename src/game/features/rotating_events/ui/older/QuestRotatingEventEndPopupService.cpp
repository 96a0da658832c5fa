/*
 * Sums up an event for the older end popup and leaves the ended event once that popup has closed.
 * The points are copied into the model when it is created, while the ride is named by its id.
 */
#include "game/features/rotating_events/ui/older/QuestRotatingEventEndPopupService.h"

#include "game/features/rotating_events/RotatingEventsService.h"
#include "game/features/rotating_events/ui/IQuestRelatedRotatingEventUIService.h"
#include "game/features/rotating_events/ui/RotatingEventsUIService.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/ui/UIServices.h"

namespace game {

REGISTER(QuestRotatingEventEndPopupModel);

int QuestRotatingEventEndPopupModel::CurrentPoints() const {
    return ToInt(_achievedProgress);
}

int QuestRotatingEventEndPopupModel::TotalPoints() const {
    return ToInt(_totalProgress);
}

DESCRIBE(QuestRotatingEventEndPopupService) {
    INJECT(_diContainer, _rotatingEventsService, _eventUIService, _tables, _rotatingEventsUIService);
}

Ref<IQuestRotatingEventEndPopupModel> QuestRotatingEventEndPopupService::GetPopupModel() const {
    const auto ended = _rotatingEventsUIService->EndedEvent();
    const auto current = _rotatingEventsService->eventController();
    // An ended event takes precedence and has its static data looked up by id. The controller is
    // used only when there is none, so one of the two must exist.
    const auto event = ended ? _tables->GetRotatingEvent(ended->EventStaticID) : current->model->staticModel;
    return _diContainer->Create<QuestRotatingEventEndPopupModel>(
        _eventUIService->GetRideOfEvent(event->id),
        ended ? ended->ProgressAchieved : current->Progress->CurrentProgress(),
        event->rewardGoals.IsEmpty() ? 0 : event->rewardGoals.Last());
}

void QuestRotatingEventEndPopupService::OnEndEventPopupHideCompleted() {
    _rotatingEventsUIService->LeaveEndedEvent(/*isSettled=*/false);
}

BIND_UI_SERVICE(IQuestRotatingEventEndPopupService, QuestRotatingEventEndPopupService);

} // namespace game
