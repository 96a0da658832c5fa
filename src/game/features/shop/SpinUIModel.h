#pragma once

#include "game/features/shop/IShopUIService.h"

namespace engine {
class Sprite;
} // namespace engine

namespace game {

class GachaSpinStaticModel;
class IResourceUIModel;
class MarketGameStaticModel;
class VideoDailyCounterSpinUseCases;

class SpinUIModel : public ISpinUIModel {
public:
    static void Describe(Type<SpinUIModel>& type);
    explicit SpinUIModel(Ref<GachaSpinStaticModel> spin) : _spin(std::move(spin)) {}

    std::string Id() const override;
    Ref<Sprite> Icon() const override;
    Ref<IResourceUIModel> Cost() const override;

private:
    Inject<MarketGameStaticModel> _gameStaticModel;
    Ref<GachaSpinStaticModel> _spin;
};

/// A pack of managers' cards, which may be had for a video a few times a day.
class ManagerSpinUIModel : public SpinUIModel {
public:
    enum class eState { BUY, VIDEO, VIDEO_COOLDOWN };

    static void Describe(Type<ManagerSpinUIModel>& type);
    using SpinUIModel::SpinUIModel;

    eState State() const;
    bool IsVideoAvailable() const;
    bool IsVideoSpin() const;
    int TimeRemainingToNextVideo() const;
    int MaxCounter() const;
    /// The videos that are left today.
    int CurrentCounter() const;

private:
    Inject<IShopUIService> _shopUIService;
    Inject<VideoDailyCounterSpinUseCases> _videoSpins;
};

} // namespace game
