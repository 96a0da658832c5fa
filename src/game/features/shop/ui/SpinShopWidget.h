/*
 * Declares a card that sells one spin, the listener that receives its clicks by spin id, and the
 * pool for such cards.
 */
#pragma once

#include "game/features/shop/IShopUIService.h"
#include "game/ui/widgets/base/BaseWidget.h"
#include "game/ui/widgets/pools/WidgetPool.h"

namespace engine {
class Image;
} // namespace engine

namespace game {

class BuyButtonBasic;
class PremiumMarketButton;

class ISpinShopWidgetEventsListener : public virtual Object {
public:
    virtual void OnBuyButtonClicked(const std::string& spinId) = 0;
    virtual void OnVideoButtonClicked(const std::string& spinId) = 0;
};

/// A spin and its price.
class SpinShopWidget : public BaseWidgetOf<ISpinUIModel, ISpinShopWidgetEventsListener> {
public:
    static void Describe(Type<SpinShopWidget>& type);

protected:
    void InitializeInternal() override;
    void SubscribeToEventsInternal() override;
    void RefreshInternal() override;
    void TickInternal(float deltaTime) override;
    // The id is read from the model at click time, so a card that was given another spin reports
    // the one it shows now.
    virtual void OnBuyButtonClicked() { _listener->OnBuyButtonClicked(_model->Id()); }
    // Empty here; a derived card can override it to react when the player lacks the resources.
    virtual void OnBuyWithoutResourcesButtonClicked() {}

    Ref<PremiumMarketButton> _videoButton;

private:
    Ref<Image> _icon;
    Ref<BuyButtonBasic> _buyButton;
};

class SpinShopWidgetsPool : public WidgetPool<SpinShopWidget, ISpinUIModel, ISpinShopWidgetEventsListener> {};

} // namespace game
