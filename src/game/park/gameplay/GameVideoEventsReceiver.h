#pragma once

#include "game/Game.h"

namespace game::kernel {
class IMessageBus;
} // namespace game::kernel

namespace game::park {
class GameplaySystem;
class SceneObjectPool;
} // namespace game::park

namespace game::park {

/// Pauses the park, and frees the memory that it can spare, while a video plays.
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

} // namespace game::park
