/*
 * Declares the entry to the arcade as a widget, its model and the listener for its click. The
 * model tells whether a minigame runs and which icon stands for it, and supplies the ticket
 * counter. AccessWidget provides the common behaviour of such entries; this class plugs in its
 * button and passes the click on to the listener.
 */
#pragma once

#include "game/ui/widgets/base/AccessWidget.h"
#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class Image;
class Sprite;
}

namespace game {

class GalvoraButton;
class IMinigamesUIService;
class IWeekdayEventController;
class IWeekdayEventsSystem;
class TicketsTrackerWidget;
class TicketsTrackerWidgetUIModel;

/// The minigame that ends first, and the tickets to play it.
class IArcadeAccessWidgetUIModel : public virtual Object {
public:
    virtual bool HasOnGoingEvent() const = 0;
    // Null when HasOnGoingEvent is false, so ask that first.
    virtual Ref<Sprite> MinigameIcon() const = 0;
    virtual Ref<TicketsTrackerWidgetUIModel> TicketsTracker() const = 0;
};

/// Hears its button.
class IArcadeAccessWidgetEventsListener : public virtual Object {
public:
    virtual void OnArcadeAccessButtonClicked() = 0;
};

/// The minigames of the weekday events.
class ArcadeAccessWidgetUIModel : public IArcadeAccessWidgetUIModel {
public:
    static void Describe(Type<ArcadeAccessWidgetUIModel>& type);

    bool HasOnGoingEvent() const override;
    Ref<Sprite> MinigameIcon() const override;
    Ref<TicketsTrackerWidgetUIModel> TicketsTracker() const override;

private:
    // The one place that decides which events count as running; HasOnGoingEvent and MinigameIcon
    // both rest on it. It searches all events at each call, so keep the result if it is needed
    // twice.
    List<Ref<IWeekdayEventController>> OnGoingEvents() const;

    Inject<Container> _diContainer;
    Inject<IMinigamesUIService> _minigamesUIService;
    Inject<IWeekdayEventsSystem> _weekdayEventsSystem;
};

/// The HUD's way to the arcade centre.
class ArcadeAccessWidget
    : public AccessWidget<BaseWidgetOf<IArcadeAccessWidgetUIModel, IArcadeAccessWidgetEventsListener>> {
public:
    static void Describe(Type<ArcadeAccessWidget>& type);

    Node& TicketsTarget() const;

protected:
    GalvoraButton& AccessButton() const override;
    void OnAccessButtonClicked() override;
    void TickInternal(float deltaTime) override;
    void RefreshInternal() override;

private:
    // AccessButton returns a reference to this, so it must be bound before the base class asks for
    // it.
    Ref<GalvoraButton> _accessButton;
    Ref<TicketsTrackerWidget> _ticketsTrackerWidget;
    Ref<Image> _activeMinigameImage;
    Ref<Node> _inactiveMinigameIcon;
};

} // namespace game
