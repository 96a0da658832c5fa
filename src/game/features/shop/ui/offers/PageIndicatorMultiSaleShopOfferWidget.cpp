/*
 * Draws the tabs of a multi-pack sale, passes on their clicks and switches their looks. A tab
 * picks one of four states from whether its pack is purchased and whether it is selected. The
 * listener travels from the card through the paginator to the tab pool, which gives it to a tab at
 * spawn, and the tab gives it to its states.
 */
#include "game/features/shop/ui/offers/PageIndicatorMultiSaleShopOfferWidget.h"

#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/ui/buttons/GalvoraButton.h"

namespace game {

DESCRIBE(PageIndicatorMultiSaleShopOfferBaseState) {
    // Optional because this one description serves four states, which differ in the parts they
    // have.
    OPTIONAL_FIELDS(_offerImage, _priceLabel);
    OPTIONAL_PARTS(_button);
}

void PageIndicatorMultiSaleShopOfferBaseState::Refresh() {
    // The label stands for the image too: a state with a price label must also have an image.
    if (_priceLabel) {
        _offerImage->SetSprite(_model->OfferIcon());
        _priceLabel->SetText(_model->Price());
    }
}

void PageIndicatorMultiSaleShopOfferBaseState::SubscribeToEventsInternal() {
    if (_button) {
        Listen(_button->onClick,
               {this, [this] { _listener->OnMultiSaleShopOfferPageButtonClicked(_model->PageIndex()); }});
    }
}

REGISTER(PageIndicatorMultiSaleShopOfferWidget);

void PageIndicatorMultiSaleShopOfferWidget::RefreshInternal() {
    using enum eSalePageState;
    if (_model->IsPurchased()) {
        // A selected tab of an unpurchased pack is NOT_PURCHASED_SELECTED; once the pack is
        // bought, the next refresh makes it PURCHASED_SELECTED.
        SetState(_isSelected ? PURCHASED_SELECTED : PURCHASED_UNSELECTED);
    } else {
        SetState(_isSelected ? NOT_PURCHASED_SELECTED : NOT_PURCHASED_UNSELECTED);
    }
}

void PageIndicatorMultiSaleShopOfferWidget::SetListenerInternal(
    const Ref<IPageIndicatorMultiSaleShopOfferWidgetEventsListener>& listener) {
    // Inactive states are included, as they need the listener by the time the tab switches to
    // them.
    for (const auto& state :
         GetNode().GetComponentsInChildren<PageIndicatorMultiSaleShopOfferBaseState>(Inactive::Include)) {
        state->SetListener(listener);
    }
}

Sequence PageIndicatorMultiSaleShopOfferWidget::SetSelected(bool isSelected) {
    // Stored before the refresh, which chooses the state from it.
    _isSelected = isSelected;
    Refresh();
    return NewSequence();
}

REGISTER(PageIndicatorMultiSaleShopOfferWidgetPool);

void PageIndicatorMultiSaleShopOfferWidgetPool::SpawnWidgetInternalBeforeSetData(
    PageIndicatorMultiSaleShopOfferWidget& tab, const Ref<IPageIndicatorMultiSaleShopOfferWidgetUIModel>& page) {
    tab.GetNode().SetName(page->TierId());
    tab.SetListener(_listener);
}

REGISTER(MultiSaleShopOfferPaginatorWidget);

Ref<PageIndicatorMultiSaleShopOfferWidgetPool> MultiSaleShopOfferPaginatorWidget::Pool() const {
    return _pageIndicatorWidgetsPool.As<PageIndicatorMultiSaleShopOfferWidgetPool>();
}

void MultiSaleShopOfferPaginatorWidget::SetListenerInternal(const Ref<IPaginatorEventsListener>& listener) {
    // The listener has to be a tab listener as well, as the card is, for the pool to take it.
    Pool()->SetListener(listener.As<IPageIndicatorMultiSaleShopOfferWidgetEventsListener>());
}

REGISTER(PageIndicatorMultiSaleShopOfferNotPurchasedSelectedState);

REGISTER(PageIndicatorMultiSaleShopOfferNotPurchasedUnselectedState);

REGISTER(PageIndicatorMultiSaleShopOfferPurchasedSelectedState);

REGISTER(PageIndicatorMultiSaleShopOfferPurchasedUnselectedState);

} // namespace game
