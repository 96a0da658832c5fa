/*
 * Declares the tabs that stand for the packs of a sale: the tab, its four states, the pool that
 * spawns tabs and the paginator that holds them. A tab keeps its selection and maps it, with the
 * purchase state, to one of the states. A click on a tab goes to the listener and does not select
 * the tab directly, so the paginator stays in charge of which page is selected.
 */
#pragma once

#include "engine/tween/Tween.h"
#include "game/features/shop/ui/offers/PageIndicatorMultiSaleShopOfferWidgetUIModel.h"
#include "game/ui/widgets/base/WidgetWithListenedStates.h"
#include "game/ui/widgets/base/WidgetWithStates.h"
#include "game/ui/widgets/paginators/PaginatorWidget.h"

namespace engine {
class Image;
class Label;
} // namespace engine

namespace game {

class GalvoraButton;

// Extends the paginator's listener, so one object gets both the tab clicks and the page changes
// that follow from them.
class IPageIndicatorMultiSaleShopOfferWidgetEventsListener : public IPaginatorEventsListener {
public:
    virtual void OnMultiSaleShopOfferPageButtonClicked(int pageIndex) = 0;
};

using eSalePageState = IPageIndicatorMultiSaleShopOfferWidgetUIModel::eState;

/// A face of a pack's tab. One for sale has its chest and price, and one that is not selected has a button.
class PageIndicatorMultiSaleShopOfferBaseState
    : public ListenedStateWidget<IPageIndicatorMultiSaleShopOfferWidgetUIModel,
                                 IPageIndicatorMultiSaleShopOfferWidgetEventsListener> {
public:
    static void Describe(Type<PageIndicatorMultiSaleShopOfferBaseState>& type);

    void Refresh() override;

protected:
    void SubscribeToEventsInternal() override;

private:
    Ref<Image> _offerImage;
    Ref<Label> _priceLabel;
    Ref<GalvoraButton> _button;
};

// Ties a state class to one value of the enum; a new value would need a class of its own here.
class PageIndicatorMultiSaleShopOfferNotPurchasedSelectedState
    : public StateFor<PageIndicatorMultiSaleShopOfferBaseState, eSalePageState::NOT_PURCHASED_SELECTED> {};
class PageIndicatorMultiSaleShopOfferNotPurchasedUnselectedState
    : public StateFor<PageIndicatorMultiSaleShopOfferBaseState, eSalePageState::NOT_PURCHASED_UNSELECTED> {};
class PageIndicatorMultiSaleShopOfferPurchasedSelectedState
    : public StateFor<PageIndicatorMultiSaleShopOfferBaseState, eSalePageState::PURCHASED_SELECTED> {};
class PageIndicatorMultiSaleShopOfferPurchasedUnselectedState
    : public StateFor<PageIndicatorMultiSaleShopOfferBaseState, eSalePageState::PURCHASED_UNSELECTED> {};

/// The tab of one pack of a sale. It keeps its selection when it is redrawn.
class PageIndicatorMultiSaleShopOfferWidget
    : public WidgetWithStates<IPageIndicatorMultiSaleShopOfferWidgetUIModel,
                              IPageIndicatorMultiSaleShopOfferWidgetEventsListener>,
      public IPageIndicator {
public:
    int Index() const override { return _model->PageIndex(); }
    // The instantly flag makes no difference, since the tab switches its state at once in both
    // cases.
    Sequence Select(bool instantly) override { return SetSelected(true); }
    Sequence Unselect(bool instantly) override { return SetSelected(false); }

protected:
    void RefreshInternal() override;
    void SetListenerInternal(const Ref<IPageIndicatorMultiSaleShopOfferWidgetEventsListener>& listener) override;

private:
    Sequence SetSelected(bool isSelected);

    // Kept in the tab and not in its model, so a refresh after a purchase changes the state
    // without losing the selection.
    bool _isSelected = false;
};

class PageIndicatorMultiSaleShopOfferWidgetPool
    : public BasePageIndicatorWidgetPool<PageIndicatorMultiSaleShopOfferWidget,
                                         IPageIndicatorMultiSaleShopOfferWidgetUIModel> {
public:
    // Call this before tabs are spawned: a tab gets the listener at spawn, and a later call does
    // not reach tabs already there.
    void SetListener(const Ref<IPageIndicatorMultiSaleShopOfferWidgetEventsListener>& listener) {
        _listener = listener;
    }

protected:
    void SpawnWidgetInternalBeforeSetData(PageIndicatorMultiSaleShopOfferWidget& tab,
                                          const Ref<IPageIndicatorMultiSaleShopOfferWidgetUIModel>& page) override;

private:
    // Weak, so the pool does not keep alive the card, which itself holds the paginator.
    Weak<IPageIndicatorMultiSaleShopOfferWidgetEventsListener> _listener;
};

/// The row of those tabs.
class MultiSaleShopOfferPaginatorWidget
    : public BasePaginatorWidget<PageIndicatorMultiSaleShopOfferWidget, IPageIndicatorMultiSaleShopOfferWidgetUIModel> {
public:
    // Gives the base's pool as the type that takes a tab listener.
    Ref<PageIndicatorMultiSaleShopOfferWidgetPool> Pool() const;

protected:
    void SetListenerInternal(const Ref<IPaginatorEventsListener>& listener) override;
};

} // namespace game
