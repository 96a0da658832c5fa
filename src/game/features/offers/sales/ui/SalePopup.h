#pragma once

#include "game/ui/menus/PopupMenu.h"

namespace engine {
class Label;
} // namespace engine

namespace game {

class MarketGameStaticModel;
class SaleDynamicModel;
class SalePurchaseButton;
class ServerSalePresenter;

/// The popup of the server's sale. It closes when the sale is over.
class SalePopup : public PopupMenu {
public:
    static void Describe(Type<SalePopup>& type);

    void SetSale(const Ref<SaleDynamicModel>& sale);
    void Refresh() override;
    bool HeaderInteractable() const override { return false; }
    std::string OfferId() const override;

private:
    void SubscribeToEventsInternal() override;
    void PreShow() override;
    void OnBuyButtonClick();

    Inject<MarketGameStaticModel> _staticModel;
    Ref<ServerSalePresenter> _presenter;
    Ref<Label> _timerLabel;
    Ref<SalePurchaseButton> _buyButton;
};

} // namespace game
