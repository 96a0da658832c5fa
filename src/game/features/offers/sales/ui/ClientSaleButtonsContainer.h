#pragma once

#include "game/features/offers/sales/ui/ClientSaleButton.h"
#include "game/ui/widgets/base/BaseWidget.h"

namespace game {

class ClientSaleViewRotationService;
class PopupsSystem;

/// The HUD's buttons for the client's sales: one for each tier or, without the new monetisation, one for the newest
/// one-shot sale.
class ClientSaleButtonsContainer : public BaseWidget, public IClientSaleButtonEventsListener {
public:
    static void Describe(Type<ClientSaleButtonsContainer>& type);

    /// It gives up its place in the column while it has no button.
    void SetupClientSales();
    /// Moves the countdowns on.
    void Refresh();

    void OnClientSaleButtonClicked(ClientSaleButton& button) override;

private:
    void InitializeInternal() override;
    void DisposeInternal() override;
    List<Ref<ClientSaleButton>> Buttons() const;
    void SetupButton(ClientSaleButton& button, const Ref<SaleStaticModel>& sale, bool isWanted);

    Inject<PopupsSystem> _popups;
    Inject<ClientSaleViewRotationService> _clientSaleRotationService;
    Inject<ClientSaleService> _clientSaleService;
    Ref<ClientSaleButton> _oneShotSaleButton;
    Ref<ClientSaleButton> _weeklySaleButton;
    List<Ref<ClientSaleButton>> _tierSaleButtons;
};

} // namespace game
