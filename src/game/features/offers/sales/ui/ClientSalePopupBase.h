#pragma once

#include "game/ui/menus/PopupMenu.h"

namespace engine {
class Label;
} // namespace engine

namespace game {

class ClientSaleService;
class IClientSaleUIService;
class InAppStaticModel;
class MarketGameStaticModel;
class SalePurchaseButton;
class SaleStaticModel;

/// The base of a popup that sells the main pack of a client sale. It counts down, and closes when the sale is over.
class ClientSalePopupBase : public PopupMenu {
public:
    static void Describe(Type<ClientSalePopupBase>& type);

    void SetClientSaleModel(const Ref<SaleStaticModel>& sale);
    std::string OfferId() const override;
    void Refresh() override;

protected:
    void SubscribeToEventsInternal() override;
    void PreShow() override;

    /// Called only when the sale has all its records.
    virtual void ShowContents() = 0;
    virtual void OnBuyButtonClick() = 0;
    void Close();

    Inject<ClientSaleService> _clientSaleService;
    Inject<IClientSaleUIService> _clientSaleUIService;
    Inject<MarketGameStaticModel> _staticModel;
    Ref<SaleStaticModel> _saleStaticModel;
    Ref<InAppStaticModel> _inAppStaticModel;

private:
    Ref<Node> _timer;
    Ref<Label> _timerLabel;
    Ref<SalePurchaseButton> _buyButton;
};

} // namespace game
