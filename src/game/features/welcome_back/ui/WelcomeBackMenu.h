#pragma once

#include "game/park/model/MarketProductionSimulationModel.h"
#include "game/ui/menus/MarketMenu.h"

namespace engine {
class Image;
class Label;
class LayoutElement;
} // namespace engine
namespace game {

class ButtonPriceReactive;
class CurrencyRewardsUseCases;
class GemSpendingService;
class GeneratorVaultUseCases;
class IAnalyticsProvider;
class IColorLibrary;
class IConversorsService;
class ICurrenciesSystem;
class IProgressGoalsExtraDataSystem;
class IVideoService;
class MarketAnalytics;
class MarketSystem;
class ParallaxEffect;
class PremiumMarketTestABButton;
class RotatingEventsService;
class SaveSystem;

/// Shows what the park earned while the player was away. A video doubles it or gems triple it; closing pays it.
/// `GameplaySystem::TryShowWelcomeBack` has counted it, and pays it without this menu after a short absence.
class WelcomeBackMenu : public MarketMenu {
public:
    static void Describe(Type<WelcomeBackMenu>& type);

    void SetTimeLapsed(int seconds) { _timeLapsed = seconds; }
    void SetMoneyEarned(const MarketProductionSimulationModelList& production) { _moneyEarned = production; }

    void RefreshIslandElements(const std::string& islandId) override;

    /// Only its player closes it: the offers to multiply the earnings are gone with it.
    bool CanClose() const override { return false; }
    bool HeaderInteractable() const override { return false; }
    /// Not while a multiplier is being paid for, or the payment would buy nothing.
    void OnCloseButtonClicked() override;

protected:
    void InitializeInternal() override;
    void SubscribeToEventsInternal() override;
    void PreShow() override;
    void GainFocusInternal() override;
    void TickInternal(float deltaTime) override;
    void PreHide() override;

private:
    void RefreshManagerPanels();
    void RefreshMaxTimeTexts();
    void RefreshElapsedTimeTexts();
    void RefreshWelcomeBackMultiplier();
    void RefreshPremiumOffer();
    void RefreshAutomationContent();
    Color AmountColor() const;
    int PremiumPrice() const;
    bool IsMinimumPremiumTimeReached() const;
    bool IsMoneyOfUse() const;

    bool CanBuyMultiplier() const { return _multiplier == 1 && !_isBuyingMultiplier; }
    void OnMultiplyButtonClick();
    void OnVideoFinished(bool wasWatched);
    void OnPremiumMultiplyButtonClicked();
    void ApplyMultiplier(int multiplier);

    Inject<IColorLibrary> _colorLibrary;
    Inject<MarketSystem> _marketSystem;
    Inject<IVideoService> _videoService;
    Inject<SaveSystem> _saveSystem;
    Inject<RotatingEventsService> _rotatingEventsService;
    Inject<IAnalyticsProvider> _analytics;
    Inject<MarketAnalytics> _marketAnalytics;
    Inject<IProgressGoalsExtraDataSystem> _progressGoalsExtraData;
    Inject<ICurrenciesSystem> _currenciesSystem;
    Inject<CurrencyRewardsUseCases> _currencyRewards;
    Inject<IConversorsService> _conversors;
    Inject<GemSpendingService> _gemSpending;
    Inject<GeneratorVaultUseCases> _vaultUseCases;

    // The earnings.
    Ref<ParallaxEffect> _parallaxEffect;
    Ref<Image> _topBannerImage;
    Ref<LayoutElement> _incomeDataLayout;
    Ref<Image> _moneyIcon;
    Ref<Label> _moneyEarnedLabel;
    Ref<Label> _moneyUnitLabel;
    Ref<Node> _automatedArea;
    Ref<Node> _automatedOnArea;
    Ref<Node> _automatedOffArea;
    Ref<Button> _automatedInfoButton;
    Ref<Label> _automatedAmountLabel;
    Ref<Label> _automatedUnitLabel;

    // The choices.
    Ref<Button> _continueButton;
    Ref<PremiumMarketTestABButton> _videoButton;
    Ref<ButtonPriceReactive> _premiumReactive;
    Ref<Label> _premiumAmountLabel;
    Ref<Label> _premiumLabel;
    Ref<Label> _multipliedLabel;

    // The panel without a general manager.
    Ref<Node> _normalUserWidget;
    Ref<Image> _normalManager;
    Ref<Label> _directorNormalNameLabel;
    Ref<Label> _directorDescriptionLabel;
    Ref<Label> _noManagerTimeElapsedLabel;
    Ref<Label> _noManagerMaxTimeLabel;
    Ref<Button> _hireButton;
    Color _normalTimeColor;
    Color _warningTimeColor;

    // The panel with one.
    Ref<Node> _premiumUserWidget;
    Ref<Image> _premiumManager;
    Ref<Label> _directorPremiumNameLabel;
    Ref<Label> _directorHiredDescriptionLabel;
    Ref<Label> _withManagerTimeElapsedLabel;
    Ref<Label> _withManagerMaxTimeLabel;
    Ref<Image> _premiumTimeBorder;
    Ref<Label> _premiumHiredLabel;

    int _timeLapsed = 0;     ///< Seconds.
    int _earningSeconds = 0; ///< Those that brought money, which a director hired in between does not change.
    MarketProductionSimulationModelList _moneyEarned;
    int _multiplier = 1;
    bool _isBuyingMultiplier = false;
};

} // namespace game
