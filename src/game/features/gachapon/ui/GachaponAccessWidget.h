/*
 * Splits the HUD entry to the gachapon into an interface for its figures, a listener for its click
 * and a widget that works through those two. GachaponAccessUIModel answers the first from injected
 * services, so the widget itself needs none. BaseWidgetOf is given the model and listener types,
 * and the widget fills in its protected steps.
 */
#pragma once

#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class Label;
}

namespace game {

class IGachaponService;
class IMainMenuUIService;
class IResourcesUIService;
class MarketButton;

/// The player's gachapon tickets, and when the next come.
class IGachaponAccessUIModel : public virtual Object {
public:
    virtual int CurrentTickets() const = 0;
    virtual int MaxTickets() const = 0;
    virtual float TimeLeftNewTickets() const = 0;
    virtual int NewTicketsAmount() const = 0;
    // When false, the widget turns its node off, and its refresh reads none of the other values.
    virtual bool ShouldBeVisible() const = 0;
};

/// Hears its button.
class IGachaponAccessWidgetEventsListener : public virtual Object {
public:
    virtual void OnGachaponAccessButtonClicked() = 0;
};

/// The tickets as the counters show them.
class GachaponAccessUIModel : public IGachaponAccessUIModel {
public:
    static void Describe(Type<GachaponAccessUIModel>& type);

    int CurrentTickets() const override;
    int MaxTickets() const override;
    float TimeLeftNewTickets() const override;
    int NewTicketsAmount() const override;
    bool ShouldBeVisible() const override;

private:
    Inject<IGachaponService> _gachaponService;
    Inject<IMainMenuUIService> _mainMenuUIService;
    Inject<IResourcesUIService> _resourcesUIService;
};

/// The HUD's way to the gachapon.
class GachaponAccessWidget : public BaseWidgetOf<IGachaponAccessUIModel, IGachaponAccessWidgetEventsListener> {
public:
    static void Describe(Type<GachaponAccessWidget>& type);

protected:
    void SubscribeToEventsInternal() override;
    void SetDataInternal(const Ref<IGachaponAccessUIModel>& model) override;
    // Rewrites the countdown only, which spares a full refresh at each tick.
    void TickInternal(float deltaTime) override;
    void RefreshInternal() override;

private:
    void RefreshTimeLeft();

    Ref<MarketButton> _button;
    Ref<Label> _ticketsLabel;
    Ref<Label> _newTicketsAmountLabel;
    Ref<Label> _timeLeftNewTicketsLabel;
    // Tints the cap and its slash, not the player's own count.
    Color _maxTicketsColor;
    // After a refresh of a visible widget, either this or _noTicketsIcon is active, never both.
    Ref<Node> _hasTicketsIcon;
    Ref<Node> _noTicketsIcon;
};

} // namespace game
