#pragma once

#include "game/features/shop/ui/InGameShopWidget.h"

namespace engine {
class Image;
class Label;
} // namespace engine

namespace game {

class GalvoraUISystem;
class MarketGameStaticModel;
class UITimeWarpModel;
class UserController;

/// A time warp: it shows the money that it would bring, and asks before it is bought.
class TimeWarpShopWidget : public InGameShopWidget {
public:
    static void Describe(Type<TimeWarpShopWidget>& type);

protected:
    void RefreshInternal() override;
    void OnBuyButtonClicked() override;

private:
    Ref<UITimeWarpModel> MakeTimeWarp() const;

    Inject<Container> _container;
    Inject<MarketGameStaticModel> _gameStaticModel;
    Inject<GalvoraUISystem> _galvoraUISystem;
    Inject<UserController> _userController;
    Ref<Label> _timeLabel;
    Ref<Image> _moneyIcon;
};

} // namespace game
