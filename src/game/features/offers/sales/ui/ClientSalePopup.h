#pragma once

#include "game/features/offers/sales/ui/ClientSalePopupBase.h"

namespace game {

class SalePresentationView;

/// The popup of any client sale that has none of its own. Closing a one-time offer asks first.
class ClientSalePopup : public ClientSalePopupBase {
public:
    static void Describe(Type<ClientSalePopup>& type);

    bool HeaderInteractable() const override { return false; }
    void OnCloseButtonClicked() override;

private:
    void ShowContents() override;
    void OnBuyButtonClick() override;

    Ref<SalePresentationView> _presentation;
};

} // namespace game
