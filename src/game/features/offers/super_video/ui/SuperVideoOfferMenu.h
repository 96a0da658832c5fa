/*
 * Declares the menu of the super video's spin, which draws a model from its service and sends the
 * player's taps back to it.
 */
#pragma once

#include "game/ui/menus/MarketMenu.h"

namespace engine {
class Label;
class ScrollRect;
} // namespace engine

namespace game {

class BuyButtonBasic;
class GachaItemWidgetPool;
class ISuperVideoOfferMenuUIModel;
class ISuperVideoOfferMenuUIService;
class ProgressBarLabelWidget;
class SuperVideoButton;

/// Offers the super video's spin, for the video or for gems in its place, and shows the wait for the next.
class SuperVideoOfferMenu : public MarketMenu {
public:
    static void Describe(Type<SuperVideoOfferMenu>& type);

    void Refresh() override;
    bool HideCameraOnShow() const override { return false; }

private:
    void SubscribeToEventsInternal() override;
    void PreShow() override;
    // Turns the menu from waiting to claimable by itself when the time is up. Prizes and attempts
    // are left to Refresh.
    void TickInternal(float deltaTime) override { RefreshState(); }
    void RefreshState();
    void RefreshAttempts();

    Inject<ISuperVideoOfferMenuUIService> _menuService;
    Ref<Node> _offerVisualClaimable;
    Ref<Node> _offerVisualCooldown;
    Ref<Node> _claimableButtons;
    Ref<Node> _cooldownButtons;
    Ref<ScrollRect> _scrollRect;
    Ref<GachaItemWidgetPool> _gachaItemWidgetPool;
    Ref<ProgressBarLabelWidget> _cooldownProgressBarWidget;
    Ref<BuyButtonBasic> _buyButton;
    Ref<SuperVideoButton> _superVideoWidget;
    Ref<GalvoraButton> _owedSpinButton;
    // Every label in the list gets the same number, as with the maximum below.
    List<Ref<Label>> _availableAttemptsLabels;
    List<Ref<Label>> _maxAttemptsLabels;
    // Set in PreShow. Each refresh reads it without a check, so none may come earlier.
    Ref<ISuperVideoOfferMenuUIModel> _model;
};

} // namespace game
