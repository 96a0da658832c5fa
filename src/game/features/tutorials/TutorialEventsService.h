#pragma once

#include "game/Game.h"

namespace game {

class IMessageBus;
class TutorialSystem;

class ITutorialEventsService : public virtual Object {};

/// Hands the bus's events to the tutorial system for as long as the scene lasts; most of them only while one plays.
class TutorialEventsService : public ITutorialEventsService {
public:
    static void Describe(Type<TutorialEventsService>& type);

    void OnInject() override;

private:
    template <class T>
    using Handler = void (TutorialSystem::*)(const T&);

    template <class T>
    void Route(Handler<T> handler, bool sendOnlyToActiveTutorials);
    template <class T>
    void OnEventReceived(const T& event, Handler<T> handler, bool sendOnlyToActiveTutorials = true);

    Inject<IMessageBus> _messageBus;
    Inject<TutorialSystem> _tutorialSystem;
};

} // namespace game
