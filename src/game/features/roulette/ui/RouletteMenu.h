/*
 * Holds the parts of the roulette's menu and the calls that drive it from outside: a refresh, the
 * spin animation, the pump effect and the switch for the buttons. The two content nodes form a
 * pair, of which Refresh shows one, depending on whether a spin is available. What the menu
 * displays comes from Model, and its purchases go through _menuService.
 */
#pragma once

#include "engine/tween/Tween.h"
#include "game/ui/menus/MarketMenu.h"

namespace engine {
class AudioPlayer;
class CanvasGroup;
class Label;
} // namespace engine

namespace game {

class BuyButtonBasic;
class GalvoraButton;
class IRouletteMenuUIModel;
class IRouletteMenuUIService;
class ParallaxEffect;
class PremiumMarketTestABButton;
class RouletteSpinsBarWidget;
class RouletteWidget;
class SuperVideoButton;

/// The wheel with the ways to pay for its spin, or else the time until tomorrow's.
class RouletteMenu : public MarketMenu {
public:
    static void Describe(Type<RouletteMenu>& type);

    bool HideCameraOnShow() const override { return false; }
    void Refresh() override;
    /// Not while the wheel turns.
    bool CanClose() const override;

    // The buttons go off at the call itself, not when the returned sequence starts, and a callback
    // in that sequence turns them on again.
    Sequence AnimateSpin(const std::string& rewardId);
    void AnimatePump();
    void EnableButtons() { SetButtonsEnabled(true); }
    void DisableButtons() { SetButtonsEnabled(false); }

protected:
    void InitializeInternal() override;
    void SubscribeToEventsInternal() override;
    void PreShow() override;
    void TickInternal(float deltaTime) override;

private:
    void RefreshButtons();
    void RefreshSpinsLeft();
    void RefreshTimer();
    void SetButtonsEnabled(bool isEnabled);
    void OnGemsButtonClicked();

    Inject<IRouletteMenuUIService> _menuService;
    Ref<RouletteWidget> _rouletteWidget;
    Ref<Node> _availableContent;
    Ref<Node> _notAvailableContent;
    Ref<CanvasGroup> _buttonsGroup;
    Ref<PremiumMarketTestABButton> _normalVideoButton;
    Ref<BuyButtonBasic> _gemsButton;
    Ref<SuperVideoButton> _superVideoButton;
    Ref<Node> _noVideosLeft;
    Ref<GalvoraButton> _retryButton;
    Ref<Label> _timerLabel;
    // Several labels can show the same number, so RefreshSpinsLeft writes it to the whole list.
    List<Ref<Label>> _availableLabels;
    List<Ref<Label>> _totalLabels;
    Ref<RouletteSpinsBarWidget> _spinsBar;
    Ref<ParallaxEffect> _parallaxEffect;
    Ref<AudioPlayer> _spinAudio;
    // Null until the first PreShow; later shows replace it.
    Ref<IRouletteMenuUIModel> Model;
};

} // namespace game
