/*
 * Declares the lookups from a minigame, or its id, to the weekday event built around it, and a
 * test of an event's type.
 */
#pragma once

#include "game/features/weekday_events/WeekdayEventController.h"

namespace game {

class IMinigameController;
class IMinigamesSystem;
class IWeekdayEventsSystem;
class MinigameEventController;

/// Finds the weekday event that runs a minigame.
class WeekdayEventMinigameUseCases : public virtual Object {
public:
    static void Describe(Type<WeekdayEventMinigameUseCases>& type);

    Ref<MinigameEventController> GetWeekdayEventControllerForMinigame(const Ref<IMinigameController>& minigame) const;
    // An id that is not among the current minigames gives null.
    Ref<MinigameEventController> GetWeekdayEventControllerForMinigame(const std::string& minigameId) const;
    // Static, as it reads only the event's own model.
    static bool IsMinigameEvent(const IWeekdayEventController* event);

private:
    Inject<IWeekdayEventsSystem> _weekdayEventsSystem;
    Inject<IMinigamesSystem> _minigamesSystem;
};

} // namespace game
