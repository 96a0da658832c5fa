/*
 * Declares the panel that shows the current helicopter's reward and starts its video. Show and
 * Hide move one canvas through one slider, while the private methods fill in the panel and handle
 * the tap and the video's end. The injected services supply the state; the referenced nodes,
 * sprites and colours are what it is drawn with.
 */
#pragma once

#include "game/ui/animations/SlidingPanel.h"
#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class CanvasGroup;
class Graphic;
class Image;
class Label;
class Sprite;
}

namespace game {

class GalvoraUISystem;
class IAnalyticsProvider;
class IGameDynamicModel;
class IResourcesUIService;
class IVideoService;
class MarketAnalytics;
class MarketButton;
class VIPSystem;
class VipVideoService;

/// Offers what the investor's helicopter has brought, for a video.
class VipRewardWidget : public BaseWidget {
public:
    static void Describe(Type<VipRewardWidget>& type);

    static constexpr const char* ANALYTICS_CONTEXT = "INVESTOR_VIP_WIDGET";
    // Names the game variable that chooses between the popup and the video itself.
    static constexpr const char* OPEN_WATCH_VIP_VIDEO_POPUP_KEY = "open_watch_vip_video_popup";

    // A constant yes: the widget has no condition of its own.
    bool IsEnabled() const { return true; }
    void Show();
    void Hide();

    // Either setter changes icon, background colour and amount together, so one reward type leaves
    // nothing of the other behind.
    void SetVideoRewardAsTokens(int gemsRewardAmount);
    void SetVideoRewardAsMoney(double moneyRewardAmount);

protected:
    void InitializeInternal() override;
    void SubscribeToEventsInternal() override;

private:
    void RefreshData();
    void OnButtonClicked();
    void OnVideoFinished(bool wasWatched);

    Inject<IGameDynamicModel> _gameDynamicModel;
    Inject<IAnalyticsProvider> _analyticsProvider;
    Inject<IVideoService> _videoService;
    Inject<IResourcesUIService> _resourcesUIService;
    Inject<VIPSystem> _vipSystem;
    Inject<MarketAnalytics> _marketAnalytics;
    Inject<GalvoraUISystem> _uiSystem;
    Inject<VipVideoService> _vipVideoService;

    Ref<MarketButton> _button;
    Ref<CanvasGroup> _canvas;
    Ref<Image> _vipIcon;
    Ref<Label> _amount;
    Ref<Graphic> _amountBackground;
    Ref<Node> _videoIconContainer;
    Ref<Image> _currencyIcon;
    Ref<Node> _freeTab;
    Ref<Sprite> _vipMoneyIcon;
    Ref<Sprite> _vipHcIcon;
    Color _moneyColor;
    Color _hcColor;
    SlidingPanel _slider;
};

} // namespace game
