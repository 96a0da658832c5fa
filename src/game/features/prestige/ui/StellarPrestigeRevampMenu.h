#pragma once

#include "game/ui/menus/MarketMenu.h"

namespace engine {
class Animator;
class Label;
} // namespace engine

namespace game {

class GalvoraButton;
class IStellarPrestigeRevampMenuUIModel;
class IStellarPrestigeRevampMenuUIService;
class ParallaxEffect;
class PrestigeInProgressWidget;
class ProgressBarWidget;

/// Shows what a prestige would bring and, once that is confirmed, plays it. For that it leaves the stack of menus,
/// which the park's restart empties, and stays on the screen by itself until the new island stands.
class StellarPrestigeRevampMenu : public MarketMenu {
public:
    static void Describe(Type<StellarPrestigeRevampMenu>& type);

    bool HideCameraOnShow() const override { return false; }
    void SetModel(const Ref<Object>& model) override;
    void Refresh() override;
    bool CanClose() const override { return MarketMenu::CanClose() && !_ignoreButtonEvents; }

    /// For the end of its clip.
    void OnTransitionToPrestigeAnimationFinished();

protected:
    void SubscribeToEventsInternal() override;
    void PreShow() override;
    void OnUpdate() override;

private:
    void OnPrestigeConfirmed();
    void OnPrestigeAnimationCompleted();
    void OnGone();

    Inject<IStellarPrestigeRevampMenuUIService> _uiService;
    float _prestigeHideDelay = 0.5f; ///< In seconds.
    Ref<Animator> _animator;         ///< Its trigger "prestige" turns the offer into the count.
    Ref<ParallaxEffect> _defaultParallax;
    Ref<ParallaxEffect> _prestigeParallax;
    Ref<ParallaxEffect> _progressBarParallax;
    Ref<Label> _starBonusDescLabel;
    Ref<Label> _currentStarsLabel;
    Ref<Label> _totalEarningsLabel;
    Ref<Label> _baseStarsGeneratedLabel;
    Ref<ProgressBarWidget> _nextStarProgressBar;
    Ref<GalvoraButton> _prestigeButton;
    Color _purchasedBonusColor;
    Color _noBonusColor;
    Ref<Node> _prestigeCondition;
    Ref<Label> _minStarsNeededLabel;
    Ref<Node> _bonusToObtain;
    Ref<Label> _bonusToObtainLabel;
    Ref<PrestigeInProgressWidget> _prestigeInProgressWidget;

    Ref<IStellarPrestigeRevampMenuUIModel> _model;
    bool _ignoreButtonEvents = false; ///< From the confirmation until it has gone.
};

} // namespace game
