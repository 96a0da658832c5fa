#pragma once

#include "game/base/kernel/tasks/Task.h"
#include "game/features/rotating_events/RotatingEventBaseController.h"
#include "game/features/rotating_events/RotatingEventsService.h"
#include "game/features/tutorials/TutorialSystem.h"
#include "game/park/market/MarketSystem.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

/// A task that completes when its popup has closed, or at once when it has none to show.
class ParkPopupTask : public Task {
public:
    static void Describe(Type<ParkPopupTask>& type);

protected:
    /// Opens the popup if it is due. False when nothing opened.
    virtual bool TryShow() = 0;
    virtual void OnClosed() {}
    virtual void Continue() { Complete(); }

    bool MustStartTutorial() const { return _tutorialSystem->ShouldStartAnyEntryTutorial(); }
    bool IsAnythingOpen() const { return _uiSystem->HasMenuInStack() || _uiSystem->HasMenuVisible(); }

    bool IsOnEventIsland() const {
        const Ref<RotatingEventBaseController> event = _rotatingEvents->eventController();
        return event && event->model->staticModel->islandID == _marketSystem->Model()->currentIslandId;
    }

    Inject<GalvoraUISystem> _uiSystem;
    Inject<TutorialSystem> _tutorialSystem;
    Inject<MarketSystem> _marketSystem;
    Inject<RotatingEventsService> _rotatingEvents;

private:
    void DoStart() final { StartRoutine(ShowAndWait()); }

    Routine ShowAndWait() {
        if (TryShow()) {
            co_await NextFrame();
            co_await Until([this] { return !IsAnythingOpen(); });
            OnClosed();
        }
        Continue();
    }
};

} // namespace game
