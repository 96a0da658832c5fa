#pragma once

#include "game/Game.h"

namespace game {

class GameplaySystem;
class IMessageBus;
class SceneObjectPool;

/// Holds the park, and frees the memory that it can spare, while a video plays.
class GameVideoEventsReceiver : public virtual Object {
public:
    static void Describe(Type<GameVideoEventsReceiver>& type);

    void Subscribe();
    void UnSubscribe();

private:
    void OnVideoStarted();
    void OnVideoEnded();

    Inject<GameplaySystem> _gameplaySystem;
    Inject<IMessageBus> _messageBus;
    Inject<SceneObjectPool> _pool;
};

} // namespace game
