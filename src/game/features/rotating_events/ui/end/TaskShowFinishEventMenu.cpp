#include "game/base/kernel/tasks/Task.h"
#include "game/boot/park/GameplaySystem.h"
#include "game/features/rotating_events/RotatingEventsService.h"
#include "game/features/rotating_events/ui/RotatingEventsUIService.h"
#include "game/park/model/MarketModel.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/menus/MenusClosed.h"

namespace game {

/// Shows the end of an event that has finished while the game was closed.
class TaskShowFinishEventMenu : public Task {
public:
    static void Describe(Type<TaskShowFinishEventMenu>& type) {
        INJECT(_uiSystem, _gameplaySystem, _rotatingEventsService, _rotatingEventsUIService);
    }

private:
    void DoStart() override {
        if (_rotatingEventsService->HasAnyUnclaimedEvent()) {
            StartRoutine(ShowWhenNothingIsOpen());
        } else {
            StartRoutine(CompleteAtHome()); // It may have been shown just now, by the event itself.
        }
    }

    Routine ShowWhenNothingIsOpen() {
        co_await MenusClosed(_uiSystem);
        _rotatingEventsUIService->ClaimRankingRewardsAndShowFinishMenu(
            {this, [this] { StartRoutine(CompleteAtHome()); }});
    }

    /// The end sends the player home from the event's island. A greeting on the way could take the place of the welcome
    /// back, which the journey waits for.
    Routine CompleteAtHome() {
        co_await Until([this] { return !_gameplaySystem->IsTravelling(); });
        Complete();
    }

    Inject<GalvoraUISystem> _uiSystem;
    Inject<GameplaySystem> _gameplaySystem;
    Inject<RotatingEventsService> _rotatingEventsService;
    Inject<RotatingEventsUIService> _rotatingEventsUIService;
};

REGISTER(TaskShowFinishEventMenu);

} // namespace game
