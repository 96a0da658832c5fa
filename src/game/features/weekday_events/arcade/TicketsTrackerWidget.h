/*
 * Declares the ticket counter that the arcade's cards and its entry on the HUD share. The widget
 * reads everything through its model, which keeps no amounts and asks two services instead. Much
 * of the widget is optional, so a small layout can show the icon and the count while a larger one
 * adds the maximum, the countdown and the panels.
 */
#pragma once

#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class Image;
class Label;
class Sprite;
}

namespace game {

class IMinigamesTicketsService;
class IResourcesUIService;

/// The arcade's tickets, and when more will come.
class ITicketsTrackerWidgetUIModel : public virtual Object {
public:
    virtual Ref<Sprite> TicketIcon() const = 0;
    // Whole tickets, though the type is double: the implementation cuts off the fraction.
    virtual double CurrentTickets() const = 0;
    virtual double MaxTickets() const = 0;
    virtual int TimeLeftNewTickets() const = 0;
    virtual double NewTicketsAmount() const = 0;
    // Separate from HasGeneratedMax: this one and that one are asked of the service independently,
    // and the panel for new tickets depends on both.
    virtual bool HasMaxTickets() const = 0;
    virtual bool HasGeneratedMax() const = 0;
};

class TicketsTrackerWidgetUIModel : public ITicketsTrackerWidgetUIModel {
public:
    static void Describe(Type<TicketsTrackerWidgetUIModel>& type);

    Ref<Sprite> TicketIcon() const override;
    double CurrentTickets() const override;
    double MaxTickets() const override;
    int TimeLeftNewTickets() const override;
    double NewTicketsAmount() const override;
    bool HasMaxTickets() const override;
    bool HasGeneratedMax() const override;

private:
    Inject<IResourcesUIService> _resourcesUIService;
    Inject<IMinigamesTicketsService> _ticketsService;
};

/// The count of the arcade's tickets, with the countdown to the next.
class TicketsTrackerWidget : public BaseWidgetOf<ITicketsTrackerWidgetUIModel> {
public:
    static void Describe(Type<TicketsTrackerWidget>& type);

    // Returns the node of the ticket picture, which ArcadeAccessWidget passes on as its target for
    // tickets.
    Node& TicketIcon() const;

protected:
    void RefreshInternal() override;
    void TickInternal(float deltaTime) override;

private:
    void RefreshTimeLeft();

    Ref<Image> _ticketImage;
    Ref<Label> _currentTicketsLabel;
    // This label and the four members after it can be null, depending on the layout; check them
    // before use.
    Ref<Label> _maxTicketsLabel;
    Ref<Label> _newTicketsAmountLabel;
    Ref<Label> _timeLeftNewTicketsLabel;
    Ref<Node> _newTicketsPanel;
    Ref<Node> _maxGeneratedPanel;
    // Used while at least one whole ticket is left; at zero the other colour applies.
    Color _enoughTicketsColor;
    Color _notEnoughTicketsColor;
};

} // namespace game
