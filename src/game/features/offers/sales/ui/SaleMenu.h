#pragma once

#include "game/ui/menus/MarketMenu.h"

namespace engine {
class Label;
} // namespace engine

namespace game {

class MarketButton;
class SaleDynamicModel;
class ServerSalePresenter;

/// A menu for the server's sale, which stays open until the player leaves or buys.
class SaleMenu : public MarketMenu {
public:
    static void Describe(Type<SaleMenu>& type);

    void SetSale(const Ref<SaleDynamicModel>& sale);
    void Refresh() override;

private:
    void SubscribeToEventsInternal() override;
    void OnBuyButtonClick();

    Ref<ServerSalePresenter> _presenter;
    Ref<Label> _timerLabel;
    Ref<MarketButton> _buyButton;
};

} // namespace game
