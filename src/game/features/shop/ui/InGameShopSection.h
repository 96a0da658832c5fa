#pragma once

#include "game/features/shop/IShopUIService.h"
#include "game/features/shop/ui/ShopSectionWidget.h"
#include "game/ui/widgets/base/BaseWidget.h"
#include "game/ui/widgets/pools/WidgetPool.h"

namespace engine {
class Image;
class Label;
}

namespace game {

class GalvoraButton;
class GalvoraUISystem;
class MarketGameStaticModel;
class UITimeWarpModel;
class UserController;

class IInGameShopWidgetListener : public virtual Object {
public:
    virtual void OnBuyButtonClicked(const std::string& inGameId) = 0;
};

/// An article for gems.
class InGameShopWidget : public BaseWidgetOf<IInGameUIModel, IInGameShopWidgetListener> {
public:
    using Listener = IInGameShopWidgetListener;

    static void Describe(Type<InGameShopWidget>& type);

protected:
    void SubscribeToEventsInternal() override;
    void RefreshInternal() override;
    virtual void OnBuyButtonClicked() { _listener->OnBuyButtonClicked(_model->Id()); }

    Ref<Label> _amountLabel;

private:
    Ref<Image> _icon;
    Ref<Label> _priceLabel;
    Ref<GalvoraButton> _buyButton;
    std::string _amountFormat; ///< A text's key; without one the bare amount shows.
};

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

class InGameShopWidgetsPool : public WidgetPool<InGameShopWidget, IInGameUIModel, IInGameShopWidgetListener> {};

/// The articles whose rows name this section.
class InGameShopSection : public SimpleShopSection, public IInGameShopWidgetListener {
public:
    static void Describe(Type<InGameShopSection>& type);

    void OnBuyButtonClicked(const std::string& inGameId) override { _uiService->PurchaseInGame(inGameId); }

protected:
    void InitializeInternal() override { _widgetsPool->SetListener(this); }
    void RefreshInternal() override;

private:
    Ref<InGameShopWidgetsPool> _widgetsPool;
};

} // namespace game
