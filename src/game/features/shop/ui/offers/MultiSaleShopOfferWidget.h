/*
 * Declares the card for a sale of several packs, along with its listener and pool. The card
 * listens to its own parts: tabs report clicks, the paginator reports page changes, and pack
 * previews report purchases. It adds the sale's id to a purchase and passes it to its own
 * listener.
 */
#pragma once

#include "game/features/offers/sales/ui/InAppOfferPreviewWidget.h"
#include "game/features/shop/ui/offers/MultiSaleShopOfferWidgetUIModel.h"
#include "game/features/shop/ui/offers/PageIndicatorMultiSaleShopOfferWidget.h"
#include "game/ui/widgets/base/BaseWidget.h"
#include "game/ui/widgets/pools/WidgetPool.h"

namespace game {

class GalvoraButton;
class SaleShopOfferFace;

class IMultiSaleShopOfferWidgetEventsListener : public virtual Object {
public:
    virtual void OnMultiSaleOfferInfoButtonClicked(const std::string& saleId) = 0;
    virtual void OnMultiSalePurchaseInAppButtonClicked(const std::string& saleId, const std::string& inAppId) = 0;
};

/// The shop's card for a sale of several packs, which shows one at a time. It starts on the first.
class MultiSaleShopOfferWidget
    : public BaseWidgetOf<IMultiSaleShopOfferWidgetUIModel, IMultiSaleShopOfferWidgetEventsListener>,
      public IPageIndicatorMultiSaleShopOfferWidgetEventsListener,
      public IInAppOfferPreviewWidgetEventsListener {
public:
    static void Describe(Type<MultiSaleShopOfferWidget>& type);

    void OnMultiSaleShopOfferPageButtonClicked(int pageIndex) override;
    // Reached through Select with callbacks on, both for a new sale and for a tab click; showing a
    // page does not need the previous index.
    void OnPageChanged(int newPageIndex, std::optional<int> prevPageIndex) override;
    void OnPurchaseInAppButtonClicked(const std::string& inAppId) override;

protected:
    void InitializeInternal() override;
    void SubscribeToEventsInternal() override;
    void SetDataInternal(const Ref<IMultiSaleShopOfferWidgetUIModel>& model) override;
    void RefreshInternal() override;
    void TickInternal(float deltaTime) override;

private:
    // Used by a page change and by a refresh, so the pack and the main button agree in both cases.
    void ShowPage(int pageIndex);

    // Hidden as a whole for a sale without a time limit.
    Ref<Node> _time;
    Ref<SaleShopOfferFace> _face;
    Ref<MultiSaleShopOfferPaginatorWidget> _paginatorWidget;
    Ref<GalvoraButton> _infoButton;
    Ref<GalvoraButton> _button;
};

class MultiSaleShopOfferWidgetPool : public WidgetPool<MultiSaleShopOfferWidget, IMultiSaleShopOfferWidgetUIModel,
                                                       IMultiSaleShopOfferWidgetEventsListener> {};

} // namespace game
