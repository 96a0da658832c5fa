/*
 * Fills the buttons of the client's sales from the rotation service and shows those that are
 * wanted. NewMonetization() decides between the one-shot button and the tier buttons.
 * InitializeInternal makes the container the listener of its buttons, so their clicks end in a
 * popup here, and Refresh passes the timer update on to them.
 */
#include "game/features/offers/sales/ui/ClientSaleButtonsContainer.h"

#include "game/base/data/variables/TestABUtils.h"
#include "game/features/offers/sales/ClientSaleViewRotationService.h"
#include "game/features/offers/sales/SaleStaticModel.h"
#include "game/ui/PopupsSystem.h"

namespace game {

DESCRIBE(ClientSaleButtonsContainer) {
    INJECT(_popups, _clientSaleRotationService, _clientSaleService);
    FIELDS(_oneShotSaleButton, _weeklySaleButton, _tierSaleButtons);
}

void ClientSaleButtonsContainer::SetupClientSales() {
    const bool isByTier = TestABUtils::NewMonetization();
    SetupButton(*_oneShotSaleButton, _clientSaleRotationService->GetCurrentOneShotSale(), !isByTier);
    SetupButton(*_weeklySaleButton, _clientSaleRotationService->GetCurrentWeeklySale(), false);

    const List<int> tiers = _clientSaleRotationService->GetTiers();
    for (int index = 0; index < _tierSaleButtons.Count(); ++index) {
        // Buttons match tiers by position: with tiers 1 and 3 and three buttons, the first two
        // take those tiers and the third gets null and is hidden.
        const Ref<SaleStaticModel> sale =
            tiers.HasIndex(index) ? _clientSaleRotationService->GetCurrentSaleForTier(tiers[index]) : nullptr;
        SetupButton(*_tierSaleButtons[index], sale,
                    isByTier && sale && !_clientSaleService->IsClientSaleFullyPurchased(sale->id));
    }
    // Has to follow the setup of all buttons, because it reads the active flags set there.
    if (!Buttons().Any([](const auto& button) { return button->GetNode().IsActiveSelf(); })) {
        GetNode().SetActive(false);
    }
}

void ClientSaleButtonsContainer::SetupButton(ClientSaleButton& button, const Ref<SaleStaticModel>& sale,
                                             bool isWanted) {
    button.GetNode().SetActive(sale && isWanted);
    // A hidden button gets its sale too, so its countdown stays current. Without a sale it keeps
    // the previous one.
    if (sale) {
        button.SetClientSaleModel(sale);
    }
}

void ClientSaleButtonsContainer::Refresh() {
    for (const Ref<ClientSaleButton>& button : Buttons()) {
        button->RefreshTimer();
    }
}

void ClientSaleButtonsContainer::OnClientSaleButtonClicked(ClientSaleButton& button) {
    _popups->ShowClientSalePopup(button.ClientSaleModel());
}

void ClientSaleButtonsContainer::InitializeInternal() {
    for (const Ref<ClientSaleButton>& button : Buttons()) {
        button->Initialize();
        button->SetListener(this);
    }
}

void ClientSaleButtonsContainer::DisposeInternal() {
    // Undoes InitializeInternal: Dispose removes the click handler and clears the listener.
    for (const Ref<ClientSaleButton>& button : Buttons()) {
        button->Dispose();
    }
}

// Builds the list anew on each call, so setting up, refreshing and disposing cover the same
// buttons.
List<Ref<ClientSaleButton>> ClientSaleButtonsContainer::Buttons() const {
    List<Ref<ClientSaleButton>> buttons{_oneShotSaleButton, _weeklySaleButton};
    buttons.AddRange(_tierSaleButtons);
    return buttons;
}

} // namespace game
