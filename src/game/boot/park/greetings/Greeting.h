#pragma once

#include "game/base/kernel/tasks/Task.h"
#include "game/features/offers/UnaskedOffers.h"
#include "game/features/rotating_events/RotatingEventBaseController.h"
#include "game/features/rotating_events/RotatingEventsService.h"
#include "game/features/tutorials/TutorialSystem.h"
#include "game/park/market/MarketSystem.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/waiting/WaitingService.h"

namespace game {

class GameplaySystem;

/// How much a greeting matters to the player.
enum class eGreeting {
    Owed,  ///< It pays or ends something, so it always comes.
    News,  ///< A tutorial that greets the player takes its place.
    Offer, ///< As news, but only for a player who has done nothing yet, and has not just been made another offer. It
           ///< waits for a later menu to close while he enjoys what he has just won.
};

/// One popup for a player who has just arrived. The scene lists them in the order of their turn and says what each is
/// for; a popup only says whether it has something to show. It comes over the bare park, and the next one waits until
/// it has closed and what it has paid has arrived.
class Greeting : public Task {
public:
    static void Describe(Type<Greeting>& type);

protected:
    /// Opens the popup if it is due. False when nothing opened.
    virtual bool TryShow() = 0;
    virtual void OnClosed() {}
    virtual void Continue() { Complete(); }

    void DoStart() override { StartRoutine(Greet()); }

    bool IsOnEventIsland() const {
        const Ref<RotatingEventBaseController> event = _rotatingEvents->eventController();
        return event && event->model->staticModel->islandID == _marketSystem->Model()->currentIslandId;
    }

    /// A greeting before this one has led to another island, whose own greetings have begun.
    bool HasTravelled() const { return _tutorialSystem->AreTutorialSystemActive(); }

    Inject<GalvoraUISystem> _uiSystem;
    Inject<TutorialSystem> _tutorialSystem;
    Inject<MarketSystem> _marketSystem;
    Inject<RotatingEventsService> _rotatingEvents;
    Inject<UnaskedOffers> _unaskedOffers;

private:
    Routine Greet();
    bool IsWelcome() const;
    /// A journey and an expansion count too: they are covered, and have a welcome of their own at their end.
    bool IsAnythingOpen() const;

    eGreeting kind = eGreeting::News;

    Inject<GameplaySystem> _gameplaySystem;
};

} // namespace game
