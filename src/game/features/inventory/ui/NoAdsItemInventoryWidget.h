/*
 * Declares the card of a timed no-ads item and the listener that uses the item up for it. The card
 * keeps a UI model of the item's row and asks the service for the amount held.
 */
#pragma once

#include "game/features/inventory/ui/ItemInventoryWidget.h"

namespace game {

class GalvoraItemStaticModel;
class NoAdsItemsService;
class UINoAdsItemModel;

class INoAdsItemInventoryWidgetEventsListener : public virtual Object {
public:
    virtual void ConsumeNoAdsItem(const std::string& noAdsItemId) = 0;
    virtual void OnNoAdsItemUse() = 0;
};

/// The no-ads items of one length that the player holds.
class NoAdsItemInventoryWidget : public ItemInventoryWidget {
public:
    static void Describe(Type<NoAdsItemInventoryWidget>& type);

    void SetData(const Ref<GalvoraItemStaticModel>& item, INoAdsItemInventoryWidgetEventsListener& listener);
    void Refresh();
    int Quantity() const override;

protected:
    void OnMainButtonClicked() override;

private:
    Inject<NoAdsItemsService> _noAdsItemsService;
    Ref<UINoAdsItemModel> _itemUIModel;
    // Weak, as the listener may itself hold the card.
    Weak<INoAdsItemInventoryWidgetEventsListener> _listener;
};

} // namespace game
