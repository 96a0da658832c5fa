/*
 * Declares a banner that sells one pack, with the model it draws and the listener it reports to.
 * The banner does no buying itself: it hands over an id.
 */
#pragma once

#include "game/features/shop/IShopUIService.h"
#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class Image;
class Label;
class Sprite;
}

namespace game {

class GalvoraButton;

class IInAppBannerWidgetModel : public virtual IInAppUIModel {
public:
    // Asked at each refresh, and false hides the whole banner.
    virtual bool ShouldShow() const = 0;
    virtual Ref<Sprite> ResearchIcon() const = 0;
    virtual std::string Description() const = 0;
};

class InAppBannerWidgetListener : public virtual Object {
public:
    virtual void OnBuyButtonClicked(const std::string& inAppId) = 0;
};

/// A strip that sells one pack.
class InAppBannerWidget : public BaseWidgetOf<IInAppBannerWidgetModel, InAppBannerWidgetListener> {
public:
    using Listener = InAppBannerWidgetListener;

    static void Describe(Type<InAppBannerWidget>& type);

protected:
    void SubscribeToEventsInternal() override;
    void RefreshInternal() override;

private:
    Ref<Label> _priceLabel;
    // May be null, as may _description: a layout can leave either out.
    Ref<Image> _icon;
    Ref<Label> _description;
    Ref<GalvoraButton> _buyButton;
};

} // namespace game
