/*
 * Turns the video events of the message bus into two steps: a start purges the gameplay pool and
 * tells the gameplay system that a video is playing, and an end takes that back. Nothing arrives
 * before Subscribe or after UnSubscribe.
 */
#include "game/features/videos/GameVideoEventsReceiver.h"

#include "game/base/kernel/bus/IMessageBus.h"
#include "game/base/kernel/pools/SceneObjectPool.h"
#include "game/base/services/video/VideoEvents.h"
#include "game/boot/park/GameplaySystem.h"

namespace game {

DESCRIBE(GameVideoEventsReceiver) {
    INJECT(_gameplaySystem, _messageBus);
    INJECT_ID(_pool, SceneObjectPool::GameplayId);
}

void GameVideoEventsReceiver::Subscribe() {
    _messageBus->Subscribe<OpenedVideo>({this, &GameVideoEventsReceiver::OnVideoStarted});
    _messageBus->Subscribe<StartedVideo>({this, &GameVideoEventsReceiver::OnVideoStarted});
    // The ways in which a video can end share one handler, so a failed video releases the park
    // too. No count is kept: several events for one video just set the same value again.
    _messageBus->Subscribe<EndedVideo>({this, &GameVideoEventsReceiver::OnVideoEnded});
    _messageBus->Subscribe<FailedVideo>({this, &GameVideoEventsReceiver::OnVideoEnded});
    _messageBus->Subscribe<RewardedVideo>({this, &GameVideoEventsReceiver::OnVideoEnded});
    _messageBus->Subscribe<ClosedVideo>({this, &GameVideoEventsReceiver::OnVideoEnded});
}

void GameVideoEventsReceiver::UnSubscribe() {
    _messageBus->UnSubscribeAll(this);
}

void GameVideoEventsReceiver::OnVideoStarted() {
    _pool->Purge();
    _gameplaySystem->SetIsVideoPlaying(true);
}

void GameVideoEventsReceiver::OnVideoEnded() {
    _gameplaySystem->SetIsVideoPlaying(false);
}

} // namespace game
