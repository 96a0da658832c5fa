/*
 * Opens the menu of the running minigame event that started last, or logs the ids of the created
 * minigames.
 */
#include "game/features/minigames/MinigamesShortcuts.h"

#include "game/base/kernel/diagnostics/Debug.h"
#include "game/features/minigames/IMinigamesSystem.h"
#include "game/features/minigames/ui/MinigamesUIService.h"
#include "game/features/weekday_events/IWeekdayEventsSystem.h"
#include "game/features/weekday_events/MinigameEventController.h"
#include "game/features/weekday_events/WeekdayEventController.h"
#include "game/features/weekday_events/WeekdayEventMinigameUseCases.h"

namespace game {

DESCRIBE(MinigamesShortcuts) {
    INJECT(_weekdayEventsSystem, _minigamesSystem, _uiService);
    METHODS(OpenActiveMinigame, PrintCurrentMinigames);
}

void MinigamesShortcuts::OpenActiveMinigame() {
    auto events = _weekdayEventsSystem->Find([](const IWeekdayEventController& event) {
        // Finished and future events drop out, and the minigame check is what makes the cast below
        // valid.
        return event.Model()->HasStarted() && !event.Model()->HasFinished() &&
               WeekdayEventMinigameUseCases::IsMinigameEvent(&event);
    });
    // Sorted by start, so events begun at 100, 300 and 200 end with 300, which Last picks; with no
    // events nothing opens.
    events.SortBy([](const auto& event) { return event->Model()->DynamicModel()->StartTimeStamp(); });
    if (!events.IsEmpty()) {
        _uiService->ShowMinigameMenu(events.Last().Cast<MinigameEventController>()->MinigameController()->Id());
    }
}

void MinigamesShortcuts::PrintCurrentMinigames() {
    // The map key is the unique id, made of the static id and a suffix.
    for (const auto& [id, minigame] : _minigamesSystem->CurrentMinigames()) {
        Debug::Log("Template Id: " + minigame->TemplateId() + "   Dynamic Id: " + id);
    }
}

} // namespace game
