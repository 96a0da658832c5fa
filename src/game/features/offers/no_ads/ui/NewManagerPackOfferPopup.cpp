/*
 * Shows the starter pack's hours, money and gems, and passes the buttons on to its UI service.
 * Open sets the sale before it shows the popup, and SetSale fetches the model that Refresh spreads
 * over the labels and the buy button. The close button asks through the service first and closes
 * the popup only on acceptance.
 */
#include "game/features/offers/no_ads/ui/NewManagerPackOfferPopup.h"

#include "engine/ui/graphics/Label.h"
#include "game/base/kernel/format/ExtensionsUtil.h"
#include "game/features/offers/no_ads/ui/NewManagerPackOfferPopupUIService.h"
#include "game/features/offers/ui/OfferButton.h"
#include "game/features/offers/ui/OfferMenus.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/buttons/GalvoraButton.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

DESCRIBE(NewManagerPackOfferPopup) {
    INJECT(_uiService);
    FIELDS(_hoursLabel, _moneyQuantityLabel, _gemsQuantityLabel);
    PARTS(_infoButton, _buyButton);
}

void NewManagerPackOfferPopup::Open(GalvoraUISystem& ui) {
    NewManagerPackOfferPopup& popup = ui.GetMenu<NewManagerPackOfferPopup>();
    // Must precede ShowMenu, because Refresh reads the model that SetSale stores.
    popup.SetSale(SaleId);
    ui.ShowMenu(popup);
}

void NewManagerPackOfferPopup::SetSale(const std::string& saleStaticId) {
    _model = _uiService->GetPopupUIModel(saleStaticId);
    Refresh();
}

void NewManagerPackOfferPopup::Refresh() {
    _hoursLabel->SetText(_model->DurationFormatted());
    _moneyQuantityLabel->SetText(ToShortUnitWithUnits(_model->Money()));
    _gemsQuantityLabel->SetText(NumberUtils::ToReadableValue(_model->Gems()));
    _buyButton->SetOffer(_model);
}

void NewManagerPackOfferPopup::OnCloseButtonClicked() {
    // The second action is empty: a player who cancels simply stays in the popup.
    _uiService->TryClosePackOffer({this, [this] { CloseOfferMenu(*UiSystem, this); }}, {});
}

void NewManagerPackOfferPopup::SubscribeToEventsInternal() {
    PopupMenu::SubscribeToEventsInternal();
    Listen(_infoButton->onClick, {this, [this] { _uiService->OpenGeneralManagerInfo(); }});
    // The purchase takes no sale id; the service uses SaleId.
    Listen(_buyButton->onClick, {this, [this] { _uiService->PurchasePackOffer(); }});
}

} // namespace game
