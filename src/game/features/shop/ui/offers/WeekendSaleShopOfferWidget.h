/*
 * Declares the weekend sale's card, the listener it reports to and its pool. The card stands
 * between two listeners: it receives purchase clicks from the pack's preview and passes them to
 * its own listener. Its content comes from the model and is drawn by the face.
 */
#pragma once

#include "game/features/offers/sales/ui/InAppOfferPreviewWidget.h"
#include "game/features/shop/ui/offers/WeekendSaleShopOfferWidgetUIModel.h"
#include "game/ui/widgets/base/BaseWidget.h"
#include "game/ui/widgets/pools/WidgetPool.h"

namespace game {

class GalvoraButton;
class SaleShopOfferFace;

class IWeekendSaleShopOfferWidgetEventsListener : public virtual Object {
public:
    virtual void OnWeekendSaleOfferInfoButtonClicked(const std::string& saleId) = 0;
    virtual void OnWeekendSalePurchaseInAppButtonClicked(const std::string& saleId, const std::string& inAppId) = 0;
};

/// The shop's card for the weekend's sale.
class WeekendSaleShopOfferWidget
    : public BaseWidgetOf<IWeekendSaleShopOfferWidgetUIModel, IWeekendSaleShopOfferWidgetEventsListener>,
      public IInAppOfferPreviewWidgetEventsListener {
public:
    static void Describe(Type<WeekendSaleShopOfferWidget>& type);

    // The call brings only the pack's id; the card adds the sale's id from its model before
    // passing it on.
    void OnPurchaseInAppButtonClicked(const std::string& inAppId) override;

protected:
    void InitializeInternal() override;
    void SubscribeToEventsInternal() override;
    void RefreshInternal() override;
    void TickInternal(float deltaTime) override;

private:
    Ref<SaleShopOfferFace> _face;
    Ref<GalvoraButton> _infoButton;
    Ref<GalvoraButton> _button;
};

// Adds nothing to WidgetPool, but gives this instantiation a name that REGISTER can take.
class WeekendSaleShopOfferWidgetPool : public WidgetPool<WeekendSaleShopOfferWidget, IWeekendSaleShopOfferWidgetUIModel,
                                                         IWeekendSaleShopOfferWidgetEventsListener> {};

} // namespace game
