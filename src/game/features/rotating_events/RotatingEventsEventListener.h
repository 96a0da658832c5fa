/*
 * Declares the listener that carries an event's start, progress and end to the systems around it.
 * A live end and an end found while loading share ClearEvent, which calls the three private steps
 * below it.
 */
#pragma once

#include "game/features/rotating_events/IRotatingEventsEventListener.h"

namespace game {

// Names are enough for the injected members, so the full headers are included only by the source
// file that calls into them.
class DraftBoosterSystem;
class GalvoraUISystem;
class IGeneratorManagersSystem;
class INewQuestRotatingEventMenuService;
class IProgressGoalsExtraDataSystem;
class IRotatingEventQuestsSystem;
class MarketSystem;
class RotatingEventsUIService;
class UserController;

/// Keeps the rest of the game in step with the event, and clears what belonged to it when it is over.
class RotatingEventsEventListener : public IRotatingEventsEventListener {
public:
    static void Describe(Type<RotatingEventsEventListener>& type);

    void OnRotatingEventStarted(RotatingEventBaseController& controller) override;
    void OnRotatingEventFinished(RotatingEventBaseController& controller) override;
    void OnRotatingEventLoadAsFinished() override;
    void OnProgressAdded(double percentage) override;

private:
    void ClearEvent();
    // Has to run before the two resets that follow it.
    void RecordEndData();
    void ResetEventManagers();
    // Touches the prestige and entry counts as well as those of the quest group rewards.
    void ResetEventStatistics();

    // The injected members are named again in the INJECT list of the source file; a new one has to
    // be added in both places.
    Inject<GalvoraUISystem> _uiSystem;
    Inject<MarketSystem> _marketSystem;
    Inject<IRotatingEventQuestsSystem> _questsSystem;
    Inject<IProgressGoalsExtraDataSystem> _progressGoalsExtraData;
    Inject<UserController> _userController;
    Inject<IGeneratorManagersSystem> _managersSystem;
    Inject<INewQuestRotatingEventMenuService> _newEventMenuService;
    Inject<RotatingEventsUIService> _eventsUIService;
    Inject<DraftBoosterSystem> _draftBoosterSystem;
};

} // namespace game
