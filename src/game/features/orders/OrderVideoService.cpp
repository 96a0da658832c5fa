/*
 * Shows the rewarded video for orders and supplies the two times, in seconds, that go with it.
 */
#include "game/features/orders/OrderVideoService.h"

#include "game/base/data/model/IGameDynamicModel.h"
#include "game/features/videos/IVideoService.h"

namespace game {

namespace {

constexpr double DefaultCooldownSeconds = 180;
constexpr double DefaultReduceSeconds = 300;

} // namespace

DESCRIBE(OrderVideoService) {
    INJECT(_videoService, _gameDynamicModel);
}

void OrderVideoService::ShowVideo(const Action<>& onSuccess, const Action<>& onFail) {
    // Folds the single yes or no answer into two callbacks, so exactly one of them runs.
    const auto onShown = [onSuccess, onFail](bool wasWatched) { (wasWatched ? onSuccess : onFail)(); };
    _videoService->ShowVideo("ORDER", {this, onShown});
}

float OrderVideoService::GetVideoCooldown() const {
    // Read on each call, so a changed variable takes effect without a restart; 180 is the
    // fallback.
    return static_cast<float>(_gameDynamicModel->GetVariableDouble("order_video_cooldown", DefaultCooldownSeconds));
}

float OrderVideoService::GetVideoReduceTime() const {
    return static_cast<float>(_gameDynamicModel->GetVariableDouble("order_video_reduce", DefaultReduceSeconds));
}

} // namespace game
