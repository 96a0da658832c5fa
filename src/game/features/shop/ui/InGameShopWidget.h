/*
 * Declares the article widget, the listener that hears its taps and the pool that shows such
 * widgets from models. A tap travels from the button through the widget to the listener, carrying
 * the id of the model shown.
 */
#pragma once

#include "game/features/shop/IShopUIService.h"
#include "game/ui/widgets/base/BaseWidget.h"
#include "game/ui/widgets/pools/WidgetPool.h"

namespace engine {
class Image;
class Label;
} // namespace engine

namespace game {

class GalvoraButton;

// The virtual base lets an implementer of several such interfaces hold a single Object.
class IInGameShopWidgetListener : public virtual Object {
public:
    virtual void OnBuyButtonClicked(const std::string& inGameId) = 0;
};

/// An article for gems.
class InGameShopWidget : public BaseWidgetOf<IInGameUIModel, IInGameShopWidgetListener> {
public:
    using Listener = IInGameShopWidgetListener;

    static void Describe(Type<InGameShopWidget>& type);

protected:
    void SubscribeToEventsInternal() override;
    void RefreshInternal() override;
    // Needs both a model and a listener; derived widgets may replace the reaction to the tap.
    virtual void OnBuyButtonClicked() { _listener->OnBuyButtonClicked(_model->Id()); }

    Ref<Label> _amountLabel;

private:
    Ref<Image> _icon;
    Ref<Label> _priceLabel;
    Ref<GalvoraButton> _buyButton;
    std::string _amountFormat; ///< A text's key; without one the bare amount shows.
};

class InGameShopWidgetsPool : public WidgetPool<InGameShopWidget, IInGameUIModel, IInGameShopWidgetListener> {};

} // namespace game
