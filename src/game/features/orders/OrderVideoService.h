#pragma once

#include "game/Game.h"

namespace game {

class IGameDynamicModel;
class IVideoService;

/// The videos that hurry the orders.
class IOrderVideoService : public virtual Object {
public:
    virtual void ShowVideo(const Action<>& onSuccess, const Action<>& onFail) = 0;
    // In seconds.
    virtual float GetVideoCooldown() const = 0;
    virtual float GetVideoReduceTime() const = 0;
};

/// Shows the park's rewarded videos, and takes their worth from the player's variables.
class OrderVideoService : public IOrderVideoService {
public:
    static void Describe(Type<OrderVideoService>& type);

    void ShowVideo(const Action<>& onSuccess, const Action<>& onFail) override;
    float GetVideoCooldown() const override;
    float GetVideoReduceTime() const override;

private:
    Inject<IVideoService> _videoService;
    Inject<IGameDynamicModel> _gameDynamicModel;
};

} // namespace game
