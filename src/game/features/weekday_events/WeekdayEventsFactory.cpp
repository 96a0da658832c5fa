/*
 * Picks the controller class by the event's type: minigame events get MinigameEventController, and
 * every other type, unknown ones included, falls back to WeekdayEventController.
 */
#include "game/features/weekday_events/WeekdayEventsFactory.h"

#include "game/features/weekday_events/MinigameEventController.h"
#include "game/features/weekday_events/WeekdayEventController.h"
#include "game/features/weekday_events/WeekdayEventModel.h"
#include "game/features/weekday_events/WeekdayEventStaticModel.h"

namespace game {

DESCRIBE(WeekdayEventsFactory) {
    INJECT(_container);
}

Ref<WeekdayEventController> WeekdayEventsFactory::Create(const Ref<IWeekdayEventModel>& model) const {
    // Reads the static model unchecked, so callers must pass a model that has one.
    if (model->StaticModel()->Type() == WeekdayEventsConstants::MINIGAMES_EVENT_TYPE) {
        return _container->Create<MinigameEventController>(model);
    }
    return _container->Create<WeekdayEventController>(model);
}

} // namespace game
