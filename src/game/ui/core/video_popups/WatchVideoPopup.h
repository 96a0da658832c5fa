#pragma once

#include "game/ui/core/menus/PopupMenu.h"
#include "game/ui/shop/permanent_boosters/PermanentBoostersMultiPurposeWidget.h"

namespace engine {
class Image;
class Label;
} // namespace engine
namespace game::modules {
class IPiggyBankSystem;
class NoAdsItemsService;
class NoAdsSaleController;
} // namespace game::modules
namespace game::park {
class MarketAnalytics;
class VipVideoService;
} // namespace game::park
namespace game::services {
class IAnalyticsProvider;
}

namespace game::ui {

class PremiumMarketTestABButton;

/// Offers a reward for a video. It hides itself before the video starts; closing it without one dismisses the offer.
class WatchVideoPopup : public PopupMenu, public IPermanentBoostersWidgetListener {
public:
    static void Describe(Type<WatchVideoPopup>& type);

    virtual void SetVideoRewardAsMoney(double amount);
    virtual void SetVideoRewardAsTokens(int amount);

    void Refresh() override;
    void OnCloseButtonClicked() override;

    void OnNoAdsPurchase() override { Refresh(); }
    void OnQualitySealPurchase() override { Refresh(); }
    void OnShopButtonClicked() override { Refresh(); }

protected:
    /// What the analytics call it.
    virtual std::string PopupAnalyticSource() const = 0;
    /// By default it shows an investor's video.
    virtual void OnWatchVideoButtonClickedEvent();
    virtual void ClaimVideoReward() {}
    virtual void FailVideoReward() {}
    /// The player has turned the offer down.
    virtual void OnClosePopupActions() = 0;
    virtual void SetGemsAreaActive(bool isActive);
    virtual void RefreshPiggyBank();

    void InitializeInternal() override;
    void SubscribeToEventsInternal() override;
    void UnSubscribeToEventsInternal() override;
    void PreShow() override;
    void TickInternal(float deltaTime) override;

    void OnVideoFinished(bool wasWatched);
    bool SkipsAds() const;
    void SendWatchVideoAnalytics(const std::string& action, const std::string& currency = {});
    void SendAdAnalytics(const std::string& context);

    Inject<IAnalyticsProvider> _analytics;
    Inject<MarketAnalytics> _marketAnalytics;
    Ref<PremiumMarketTestABButton> _watchVideoButton;
    Ref<PermanentBoostersMultiPurposeWidget> _permanentBoostersMultiPurposeWidget;

    bool _hasWatchedVideo = false;
    bool CanBeClosedManually = true;
    bool IsTokenReward = false;
    double MoneyAmount = 0;
    int TokensAmount = 0;

private:
    Inject<VipVideoService> _vipVideoService;
    Inject<IPiggyBankSystem> _piggyBankSystem;
    Inject<NoAdsSaleController> _noAdsSaleController;
    Inject<NoAdsItemsService> _noAdsItemsService;

    // Only an investor's popups have these.
    Ref<Node> _moneyBarView;
    Ref<Image> _moneyIcon;
    Ref<Label> _moneyLabel;
    Ref<Node> _tokensBarView;
    Ref<Label> _tokensLabel;

    Ref<Node> _piggyBankArea;
    Ref<Label> _piggyBankLabel;
    Ref<Node> _piggyBankAmountSubArea;
    Ref<Node> _piggyBankFullSubArea;
};

} // namespace game::ui
