/*
 * Works out whether a research that the player owns counts at present, and looks up its bonus for
 * a level. The level reported by the header's CurrentLevel depends on this: it drops to 0 while
 * the event that the research belongs to is not running.
 */
#include "game/features/figures/PremiumResearchController.h"

#include "game/base/kernel/collections/ArrayUtils.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/features/rotating_events/RotatingEventsService.h"
#include "game/features/weekday_events/IWeekdayEventsSystem.h"

namespace game {

DESCRIBE(PremiumResearchController) {
    INJECT(_rotatingEventsService, _weekdayEventsSystem);
}

float PremiumResearchController::GetBonusInLevel(int level) const {
    if (_staticModel->bonus_in_level.IsEmpty()) {
        Debug::LogError("#PREMIUM RESEARCH CONTROLLER# Bonus by level is null in " + TemplateId());
    }
    return ArrayUtils::GetByLevel(_staticModel->bonus_in_level, level);
}

bool PremiumResearchController::IsEventActive() const {
    // IsActive checks that the dynamic model exists before it comes here. A rotating event id
    // takes precedence over a weekly one, and a research with neither is permanent.
    if (!_dynamicModel->eventID.empty()) {
        return IsRotatingEventActive();
    }
    return _dynamicModel->weeklyEventId.empty() || IsWeekdayEventOpen();
}

bool PremiumResearchController::IsRotatingEventActive() const {
    // The event controller is fetched only once an event is known to exist.
    if (!_rotatingEventsService->hasEvent()) {
        return false;
    }
    const Ref<RotatingEventBaseController> event = _rotatingEventsService->eventController();
    return event->model->data->id == _dynamicModel->eventID && event->isActive();
}

bool PremiumResearchController::IsWeekdayEventOpen() const {
    const auto isOwnEvent = [this](const IWeekdayEventController& event) {
        // Id and start time must both match. A research stored with start 1000 does not count in a
        // run of the same id that began at 2000, nor in its own run once closed.
        const Ref<IWeekdayEventDynamicModel> run = event.Model()->DynamicModel();
        return !run->Closed() && run->Id() == _dynamicModel->weeklyEventId &&
               run->CreationTimeStamp() == _dynamicModel->weeklyEventStartTimestamp;
    };
    return !_weekdayEventsSystem->Find(isOwnEvent).IsEmpty();
}

} // namespace game
