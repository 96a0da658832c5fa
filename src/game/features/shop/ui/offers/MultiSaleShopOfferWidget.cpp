/*
 * Runs a card that pages through the packs of one sale. New data rebuilds the tabs and selects the
 * first page; after that, a tab click selects a page, the paginator reports the change, and
 * ShowPage puts that pack on the face. Both buttons of the card ask for details, whereas a
 * purchase comes from the pack preview.
 */
#include "game/features/shop/ui/offers/MultiSaleShopOfferWidget.h"

#include "game/features/shop/ui/offers/SaleShopOfferFace.h"
#include "game/ui/buttons/GalvoraButton.h"

namespace game {

DESCRIBE(MultiSaleShopOfferWidget) {
    FIELDS(_time);
    PARTS(_face, _paginatorWidget, _infoButton, _button);
}

void MultiSaleShopOfferWidget::InitializeInternal() {
    _face->SetListener(this);
    _paginatorWidget->SetListener(this);
}

void MultiSaleShopOfferWidget::SubscribeToEventsInternal() {
    const Action<> showInfo{this, [this] { _listener->OnMultiSaleOfferInfoButtonClicked(_model->SaleId()); }};
    Listen(_infoButton->onClick, showInfo);
    Listen(_button->onClick, showInfo);
}

void MultiSaleShopOfferWidget::SetDataInternal(const Ref<IMultiSaleShopOfferWidgetUIModel>& model) {
    // The old selection is dropped before the tabs are replaced, so that page 0 is selected
    // afresh.
    _paginatorWidget->ResetSelectedPage();
    _paginatorWidget->ShowPageIndicators(model->PageIndicatorModels());
    _paginatorWidget->Select(0, /*triggerCallbacks=*/true);
}

void MultiSaleShopOfferWidget::RefreshInternal() {
    _face->ShowSale(*_model);
    _time->SetActive(_model->HasTime());
    _paginatorWidget->Pool()->RefreshWidgets();
    // Shows the selected pack again, so a refresh keeps the page and picks up a change in its
    // purchase state.
    ShowPage(_paginatorWidget->SelectedPage()->Index());
}

void MultiSaleShopOfferWidget::TickInternal(float deltaTime) {
    _face->ShowTimeLeft(_model->TimeLeft());
}

void MultiSaleShopOfferWidget::OnMultiSaleShopOfferPageButtonClicked(int pageIndex) {
    _paginatorWidget->Select(pageIndex, /*triggerCallbacks=*/true);
}

void MultiSaleShopOfferWidget::OnPageChanged(int newPageIndex, std::optional<int> prevPageIndex) {
    ShowPage(newPageIndex);
}

void MultiSaleShopOfferWidget::ShowPage(int pageIndex) {
    // The index must lie within the sale's packs. Tabs are numbered from the same list, so index 2
    // is the third pack.
    _button->SetInteractable(_face->ShowPack(_model->InAppOfferPreviewModels()[pageIndex]));
}

void MultiSaleShopOfferWidget::OnPurchaseInAppButtonClicked(const std::string& inAppId) {
    _listener->OnMultiSalePurchaseInAppButtonClicked(_model->SaleId(), inAppId);
}

REGISTER(MultiSaleShopOfferWidgetPool);

} // namespace game
