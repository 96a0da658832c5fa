#include "game/base/kernel/tasks/Task.h"
#include "game/features/rotating_events/RotatingEventsService.h"
#include "game/features/rotating_events/ui/RotatingEventsUIService.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

/// Shows the end of an event that has finished while the game was closed.
class TaskShowFinishEventMenu : public Task {
public:
    static void Describe(Type<TaskShowFinishEventMenu>& type) {
        INJECT(_uiSystem, _rotatingEventsService, _rotatingEventsUIService);
    }

private:
    void DoStart() override {
        if (_rotatingEventsService->HasAnyUnclaimedEvent()) {
            StartRoutine(ShowWhenNothingIsOpen());
        } else {
            Complete();
        }
    }

    Routine ShowWhenNothingIsOpen() {
        do {
            co_await EndOfFrame();
        } while (_uiSystem->HasMenuVisible() || _uiSystem->HasPopupVisible());
        _rotatingEventsUIService->ClaimRankingRewardsAndShowFinishMenu({this, &Task::Complete});
    }

    Inject<GalvoraUISystem> _uiSystem;
    Inject<RotatingEventsService> _rotatingEventsService;
    Inject<RotatingEventsUIService> _rotatingEventsUIService;
};

REGISTER(TaskShowFinishEventMenu);

} // namespace game
