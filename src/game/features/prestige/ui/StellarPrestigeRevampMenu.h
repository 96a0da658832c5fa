#pragma once

#include "game/ui/menus/MarketMenu.h"

namespace engine {
class CanvasGroup;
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
    void SetData(const Ref<IStellarPrestigeRevampMenuUIModel>& model);
    void Refresh() override;
    void OnCloseButtonClicked() override;

    /// For the end of its clip.
    void OnTransitionToPrestigeAnimationFinished();

protected:
    void SubscribeToEventsInternal() override;
    void PreShow() override;

private:
    void OnPrestigeConfirmed();
    Routine Leave();

    Inject<IStellarPrestigeRevampMenuUIService> _uiService;
    float _prestigeHideDelay = 0.5f; ///< In seconds.
    Ref<CanvasGroup> _offerGroup;
    Ref<CanvasGroup> _countingGroup; ///< Takes the offer's place once the prestige is confirmed.
    List<Ref<ParallaxEffect>> _patterns;
    Ref<Label> _starBonusDescLabel;
    Ref<Label> _currentStarsLabel;
    Ref<Label> _totalEarningsLabel;
    Ref<Label> _baseStarsGeneratedLabel;
    Ref<ProgressBarWidget> _nextStarProgressBar;
    Ref<GalvoraButton> _prestigeButton;
    Ref<Node> _prestigeCondition;
    Ref<Label> _minStarsNeededLabel;
    Ref<Node> _bonusToObtain;
    Ref<Label> _bonusToObtainLabel;
    Ref<PrestigeInProgressWidget> _prestigeInProgressWidget;

    Ref<IStellarPrestigeRevampMenuUIModel> _model;
    bool _ignoreButtonEvents = false; ///< From the confirmation until it has gone.
};

} // namespace game
