/*
 * Declares a menu that draws itself from an IPiggyBankMenuModel and listens to the info panel it
 * contains. The overridden hooks of MarketMenu drive it: the model arrives before the menu is
 * shown, and the refreshes and ticks read from it. Two flags keep what the last refresh found, so
 * that an animated one can tell which steps are new.
 */
#pragma once

#include "game/features/offers/piggy_bank/ui/PiggyBankInfoWidget.h"
#include "game/ui/menus/MarketMenu.h"

namespace engine {
class Animator;
class Label;
class Slider;
} // namespace engine

namespace game {

class BackgroundParallax;
class IPiggyBankMenuModel;
class IPiggyBankUIService;
class PiggyBankGemsStepWidget;
class PiggyBankParticlesUseCases;

/// Shows how full the piggy bank is, and sells it once it holds its minimum.
class PiggyBankMenu : public MarketMenu, public PiggyBankInfoWidget::IListener {
public:
    // Widths of the buy button: the big one while the bank's level can still rise, the small one
    // at the highest level.
    static constexpr float BUY_BUTTON_BIG_SIZE = 500;
    static constexpr float BUY_BUTTON_SMALL_SIZE = 335;

    static void Describe(Type<PiggyBankMenu>& type);

    bool HideCameraOnShow() const override { return false; }
    std::string OfferId() const override { return "PIGGY_BANK"; }

    // Replaces the model, which must not be null, and redraws everything without celebrating.
    void SetData(const Ref<IPiggyBankMenuModel>& model);
    /// Runs once, when the menu has next closed.
    void SetOnClosed(const Action<>& onClosed) { _onClosed = onClosed; }

    // Needs a model, so SetData has to have run before.
    void RefreshProgress();
    /// Also celebrates a step that the gems have just reached.
    void RefreshProgressAnimated();

    /// Between these the new gems fly.
    const Ref<Node>& FXOrigin() const { return _fxOrigin; }
    const Ref<Node>& FXTarget() const { return _fxTarget; }

    void OnInfoWidgetHide() override;

protected:
    void InitializeInternal() override;
    void SubscribeToEventsInternal() override;
    void PreShow() override;
    void PostShow() override;
    void PreHide() override;
    void PostHide() override;
    void TickInternal(float deltaTime) override;

private:
    void RefreshBar();
    void RefreshOffer();
    void OnBuyButtonClicked();
    void OnInfoButtonClicked();

    Inject<IPiggyBankUIService> _uiService;
    Inject<PiggyBankParticlesUseCases> _piggyBankParticlesUseCases;

    Ref<BackgroundParallax> _parallax;
    Ref<Animator> _animator;
    Ref<Node> _fxOrigin;
    Ref<Node> _fxTarget;
    Ref<Node> _timeLeftTab;
    Ref<Label> _timeLeftLabel;
    Ref<Label> _levelLabel;
    Color _levelMaxColor;
    Color _levelNormalColor;
    Ref<Label> _currentAmountLabel;

    Ref<Slider> _progressSlider;
    Ref<Label> _progressLabel;
    Ref<Label> _minProgressGemsLabel;
    Ref<Label> _maxProgressGemsLabel;
    Ref<PiggyBankGemsStepWidget> _minStepWidget;
    Ref<PiggyBankGemsStepWidget> _maxStepWidget;

    Ref<Node> _notReachedTab;
    Ref<Label> _saveAtLeastLabel;
    Ref<GalvoraButton> _buyButton;
    Ref<Label> _priceLabel;
    Ref<Label> _discountLabel;
    Ref<Label> _buyInfoLabel;
    Ref<Label> _bottomInfoLabel;

    Ref<Node> _infoTab;
    Ref<Node> _infoLabel;
    Ref<Node> _fullInfoLabel;
    Ref<GalvoraButton> _infoButton;
    Ref<PiggyBankInfoWidget> _piggyBankInfoWidget;

    // Empty until the first SetData, and kept after the menu is hidden.
    Ref<IPiggyBankMenuModel> Model;
    // A later SetOnClosed replaces a callback that has not run yet.
    Action<> _onClosed;
    // Whether the last refresh found the minimum and the maximum reached. Only a change from false
    // to true is celebrated.
    bool _lastMinIsReached = false;
    bool _lastMaxIsReached = false;
};

} // namespace game
