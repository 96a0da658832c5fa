/*
 * Holds together one run of an event: its model, progress, rewards and timing. The phases come
 * from comparing the record's timestamps with the time provider, so they need no ticking, but
 * Initialize must have set the model before they are asked for.
 */
#include "game/features/rotating_events/RotatingEventBaseController.h"

#include "game/base/kernel/time/ITimeProvider.h"
#include "game/base/kernel/time/TimeUtils.h"
#include "game/features/rotating_events/RotatingEventPremiumPassService.h"
#include "game/features/rotating_events/RotatingEventsProgressSubController.h"
#include "game/features/rotating_events/RotatingEventsRewardsSubController.h"

namespace game {

DESCRIBE(RotatingEventBaseController) {
    INJECT(_container, _timeProvider, _premiumPassService);
}

REGISTER(ClassicRotatingEventController);
REGISTER(QuestRotatingEventController);

void RotatingEventBaseController::Initialize(const Ref<RotatingEventModel>& eventModel) {
    model = eventModel;
    Progress = _container->Create<RotatingEventsProgressSubController>();
    Rewards = _container->Create<RotatingEventsRewardsSubController>();
    // Comes after the model and Progress are set, as the rewards receive this controller.
    Rewards->Initialize(*this);

    // In the very second of the start this is still false, as hasStarted needs a negative time.
    HasTriggeredStartEvent = hasStarted();
    HasTriggeredEndEvent = timeToFinish() <= 0;
}

bool RotatingEventBaseController::shouldShowCountdown() const {
    // With a show time of 100 and a finish at 500, this holds from 100 to 500 inclusive.
    return SecondsUntil(model->data->showTimestamp) <= 0 && !hasFinished();
}

int RotatingEventBaseController::eventDuration() const {
    // Hours 12 to 60 give 172800 seconds, taken from the template and not from the record's
    // timestamps.
    return TimeUtils::HoursToSeconds(model->staticModel->hoursEnd - model->staticModel->hoursStart);
}

bool RotatingEventBaseController::HasPremiumPass() const {
    return _premiumPassService->HasPremiumPass();
}

int RotatingEventBaseController::SecondsUntil(int64_t timestamp) const {
    return ToInt(static_cast<double>(timestamp - _timeProvider->Time()));
}

} // namespace game
