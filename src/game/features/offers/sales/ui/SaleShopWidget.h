#pragma once

#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class Label;
} // namespace engine

namespace game {

class MarketButton;
class PopupsSystem;
class SaleService;
class ServerSalePresenter;

/// The shop's card for the server's current sale. It hides itself when that ends.
class SaleShopWidget : public BaseWidget {
public:
    static void Describe(Type<SaleShopWidget>& type);

    /// Without a sale it stays as it was.
    void SetData();

private:
    void SubscribeToEventsInternal() override;
    void TickInternal(float deltaTime) override;

    Inject<SaleService> _saleService;
    Inject<PopupsSystem> _popups;
    Ref<ServerSalePresenter> _presenter;
    Ref<Label> _timerValue;
    Ref<MarketButton> _buyButton;
    Ref<MarketButton> _infoButton;
};

} // namespace game
