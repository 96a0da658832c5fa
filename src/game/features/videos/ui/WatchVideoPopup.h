#pragma once

#include "game/features/offers/permanent_boosters/ui/PermanentBoostersMultiPurposeWidget.h"
#include "game/ui/menus/PopupMenu.h"

namespace engine {
class Image;
class Label;
} // namespace engine
namespace game {

class CloseClockWidget;
class CurrencyBarView;
class IAnalyticsProvider;
class IPermanentBoostersUIService;
class IPiggyBankSystem;
class MarketAnalytics;
class MarketButton;
class NoAdsItemsService;
class NoAdsSaleController;
class PremiumMarketTestABButton;
class VipVideoService;

/// Offers a reward for a video. It hides itself before the video starts; closing it without one dismisses the offer.
class WatchVideoPopup : public PopupMenu, public IPermanentBoostersMultiPurposeWidgetEventsListener {
public:
    static void Describe(Type<WatchVideoPopup>& type);

    virtual void SetVideoRewardAsMoney(double amount);
    virtual void SetVideoRewardAsTokens(int amount);

    void Refresh() override;
    bool CanClose() const override { return PopupMenu::CanClose() && (!_hasWatchedVideo || CanBeClosedManually); }
    void OnCloseButtonClicked() override;

    void OnNoAdsPurchase() override { Refresh(); }
    void OnQualitySealPurchase() override { Refresh(); }
    void OnShopButtonClicked() override { Refresh(); }

protected:
    /// The hint of what a video adds to the piggy bank. A popup may lay it out more than once.
    struct PiggyBankUIElements {
        Node& Area;
        engine::Label& Label;
        Node& AmountSubArea;
        Node& FullSubArea;
    };

    /// What the analytics call it.
    virtual std::string PopupAnalyticSource() const = 0;
    /// By default it shows an investor's video.
    virtual void OnWatchVideoButtonClickedEvent();
    virtual void ClaimVideoReward() {}
    virtual void FailVideoReward() {}
    /// The player has turned the offer down.
    virtual void OnClosePopupActions() = 0;
    virtual void SetGemsAreaActive(bool isActive);
    virtual void RefreshPiggyBank(const PiggyBankUIElements& elements);
    /// Whether closing has to wait for a clock.
    virtual bool ShouldShowClockWidget() const { return false; }

    void InitializeInternal() override;
    void SubscribeToEventsInternal() override;
    void PreShow() override;
    void TickInternal(float deltaTime) override;

    /// Where its reward flies from.
    Node& GetSourceRewardPosition() const { return GetNode(); }

    void OnVideoFinished(bool wasWatched);
    void ShowMoney(CurrencyBarView& bar, double amount) const;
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
    Inject<IPermanentBoostersUIService> _permanentBoostersUIService;
    Ref<CloseClockWidget> _closeClockWidget;
    Ref<MarketButton> _alternativeCloseButton;

    // Only an investor's popups have these.
    Ref<CurrencyBarView> _moneyBarView;
    Ref<CurrencyBarView> _tokensBarView;

    Ref<Node> _piggyBankArea;
    Ref<Label> _piggyBankLabel;
    Ref<Node> _piggyBankAmountSubArea;
    Ref<Node> _piggyBankFullSubArea;
};

} // namespace game
