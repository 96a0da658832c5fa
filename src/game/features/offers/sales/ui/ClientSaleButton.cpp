/*
 * Shows a client sale as an icon with a countdown and passes clicks to a listener.
 * SetClientSaleModel stores the sale with its info record and draws both parts; later RefreshTimer
 * calls update the time alone.
 */
#include "game/features/offers/sales/ui/ClientSaleButton.h"

#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/kernel/format/TimeExtensionsUtil.h"
#include "game/base/services/assets/IAssetProvider.h"
#include "game/features/offers/sales/ClientSaleService.h"
#include "game/features/offers/sales/SaleInfoStaticModel.h"
#include "game/features/offers/sales/SaleStaticModel.h"
#include "game/park/tables/GalvoraGameStaticModelProvider.h"

namespace game {

DESCRIBE(ClientSaleButton) {
    INJECT(_assetProvider, _salesRepository, _clienSaleService);
    FIELDS(_icon, _timeLeftLabel);
}

void ClientSaleButton::Initialize() {
    onClick.Add({this, &ClientSaleButton::OnClicked});
}

void ClientSaleButton::Dispose() {
    // Names the same object and method as Initialize, which is how the handler is found again.
    onClick.Remove({this, &ClientSaleButton::OnClicked});
    _listener = nullptr;
}

// Needs a sale that isn't null, since its id is read at once.
void ClientSaleButton::SetClientSaleModel(const Ref<SaleStaticModel>& sale) {
    _clientSaleModel = sale;
    _clientSaleInfoModel = _salesRepository->GetSaleInfo(sale->id);
    RefreshData();
}

void ClientSaleButton::RefreshData() {
    // Without an info record neither the icon nor the countdown changes here.
    if (_clientSaleModel && _clientSaleInfoModel) {
        _icon->SetSprite(_assetProvider->ProvideResourceByName(_clientSaleInfoModel->hud_icon));
        RefreshTimer();
    }
}

void ClientSaleButton::RefreshTimer() {
    if (_clientSaleModel) {
        // A remaining time below zero counts as zero: -5 is stored and shown as 0.
        _timeLeft = std::max(_clienSaleService->GetClientSaleRemainingTime(_clientSaleModel->id), 0);
        _timeLeftLabel->SetText(ToCountdown(_timeLeft));
    }
}

void ClientSaleButton::OnClicked() {
    if (_listener) {
        _listener->OnClientSaleButtonClicked(*this);
    }
}

} // namespace game
