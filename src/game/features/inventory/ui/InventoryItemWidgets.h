/*
 * Declares three item cards, each with a listener interface for the menu that hosts it. A card is
 * given its data and its listener together through SetData, and the other methods rely on both.
 * The Consume methods of a listener are the request that a tap makes, and its On...Use methods are
 * meant for the time after the use.
 */
#pragma once

#include "game/features/inventory/ui/ItemInventoryWidget.h"

namespace engine {
class Image;
}

namespace game {

class DraftBoosterController;
class GalvoraInGameStaticModel;
class GalvoraItemStaticModel;
class MarketGameStaticModel;
class NoAdsItemsService;
class TimeWarpService;
class UINoAdsItemModel;
class UITimeWarpModel;

// The card calls ConsumeNoAdsItem; OnNoAdsItemUse is left to whoever carries out the use.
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
    // Empty until SetData, so Refresh and Quantity must not be called earlier.
    Ref<UINoAdsItemModel> _itemUIModel;
    Weak<INoAdsItemInventoryWidgetEventsListener> _listener;
};

class ITimeWarpInventoryWidgetEventsListener : public virtual Object {
public:
    // The money is that of the card's own model, handed over so that the listener need not work it
    // out.
    virtual void ConsumeTimeWarpItem(const std::string& timeWarpItemId, double moneyGenerated) = 0;
    virtual void OnTimeWarpUse() = 0;
};

/// The time warps of one length that the player holds, with the money that one would bring now.
class TimeWarpInventoryWidget : public ItemInventoryWidget {
public:
    static void Describe(Type<TimeWarpInventoryWidget>& type);

    void SetData(const GalvoraInGameStaticModel& article, ITimeWarpInventoryWidgetEventsListener& listener);
    void Refresh();
    int Quantity() const override;

protected:
    void OnMainButtonClicked() override;

private:
    Inject<MarketGameStaticModel> _gameStaticModel;
    Inject<TimeWarpService> _timeWarpService;
    // Bound from the layout through FIELDS, and given the current money's sprite at each refresh.
    Ref<Image> _moneyIcon;
    Ref<UITimeWarpModel> _timeWarpUIModel;
    Weak<ITimeWarpInventoryWidgetEventsListener> _listener;
};

class IDraftBoosterInventoryWidgetEventsListener : public virtual Object {
public:
    virtual void ConsumeBoosterItem(const std::string& draftBoosterItemId) = 0;
    virtual void OnBoosterUse() = 0;
};

/// The income boosters of one kind that the player holds.
class DraftBoosterInventoryWidget : public ItemInventoryWidget {
public:
    void SetData(DraftBoosterController& boosterController, IDraftBoosterInventoryWidgetEventsListener& listener);
    void Refresh();
    int Quantity() const override;

protected:
    void OnMainButtonClicked() override;

private:
    // The source of the item's row, the amount and the recent mark; SetData has to set it before
    // anything is shown.
    Ref<DraftBoosterController> _boosterController;
    Weak<IDraftBoosterInventoryWidgetEventsListener> _listener;
};

} // namespace game
