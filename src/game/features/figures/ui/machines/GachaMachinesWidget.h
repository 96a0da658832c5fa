#pragma once

#include "game/features/figures/ui/machines/ShopGachaWidget.h"
#include "game/ui/widgets/base/BaseWidget.h"

namespace game {

class GalvoraUISystem;
class IShopUIService;
class MarketButton;
class MarketGameStaticModel;
class ShopGachaInAppWidget;
class ShopGachaWidget;
class UserController;

/// The three machines side by side, as the shop and the figures' own popup show them.
class GachaMachinesWidget : public BaseWidget {
public:
    static void Describe(Type<GachaMachinesWidget>& type);

    /// It hears of a tap on any of them.
    void SetListener(const Ref<ShopGachaWidget::Listener>& listener);
    void Refresh();

    /// Opens the popup of a spin, or offers gems when the player cannot pay for it.
    void OfferSpin(const std::string& spinId);

protected:
    void SubscribeToEventsInternal() override;

private:
    Inject<MarketGameStaticModel> _gameStaticModel;
    Inject<IShopUIService> _shopUIService;
    Inject<GalvoraUISystem> _uiSystem;
    Inject<UserController> _userController;
    Ref<ShopGachaWidget> _normalGachaWidget;
    Ref<ShopGachaWidget> _premiumGachaWidget;
    Ref<ShopGachaInAppWidget> _inAppGachaWidget;
    Ref<MarketButton> _inAppGachaButton;
    Weak<ShopGachaWidget::Listener> _listener;
};

} // namespace game
