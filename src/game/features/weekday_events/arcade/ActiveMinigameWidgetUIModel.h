/*
 * Declares what a minigame card reads: an interface for the widget, its implementation over an
 * event controller, and the smaller model behind the progress bar. The widget depends on the
 * interface alone, so it can be shown with another source of data. Both implementations take their
 * event in the constructor and their services by injection, so they have to be created through the
 * container before they are used.
 */
#pragma once

#include "game/ui/widgets/bars/ProgressBarUIModel.h"

namespace engine {
class Sprite;
}

namespace game {

class IMinigameRewardsUIModel;
class IMinigamesUIService;
class ITicketsTrackerWidgetUIModel;
class IWeekdayEventModel;
class IWeekdayEventRewardListWidgetUIModel;
class MinigameEventController;

/// The points towards the next reward to claim.
class ActiveMinigameProgressBarUIModel : public IProgressBarLabelModel {
public:
    static void Describe(Type<ActiveMinigameProgressBarUIModel>& type);

    explicit ActiveMinigameProgressBarUIModel(Ref<IWeekdayEventModel> event);

    // CurrentAmount and MaxAmount both refer to the next goal to claim, so the bar starts over
    // when that goal changes; it doesn't span the whole event.
    double CurrentAmount() const override;
    double MaxAmount() const override;
    NumberToText NumberToTextMethod() const override;

private:
    Inject<IMinigamesUIService> _uiService;
    Ref<IWeekdayEventModel> _event;
};

/// A minigame whose event is running.
class IActiveMinigameWidgetUIModel : public virtual Object {
public:
    // Key for the illustration, name and description. It comes from the event's static data, so it
    // doesn't need a minigame controller.
    virtual std::string MinigameTemplateId() const = 0;
    virtual std::string MinigameId() const = 0;
    virtual int TimeLeft() const = 0;
    virtual Ref<IProgressBarLabelModel> ProgresBarModel() const = 0;
    virtual Ref<Sprite> Illustration() const = 0;
    virtual std::string Name() const = 0;
    virtual std::string Description() const = 0;
    // Returns the same object on each call, unlike the three other model getters, whose
    // implementations create a new one.
    virtual Ref<IMinigameRewardsUIModel> Rewards() const = 0;
    virtual Ref<ITicketsTrackerWidgetUIModel> TicketsTracker() const = 0;
    virtual Ref<IWeekdayEventRewardListWidgetUIModel> WeekdayEventRewardListWidgetModel() const = 0;
};

class ActiveMinigameWidgetUIModel : public IActiveMinigameWidgetUIModel {
public:
    static void Describe(Type<ActiveMinigameWidgetUIModel>& type);

    explicit ActiveMinigameWidgetUIModel(Ref<MinigameEventController> event);

    std::string MinigameTemplateId() const override;
    std::string MinigameId() const override;
    int TimeLeft() const override;
    Ref<IProgressBarLabelModel> ProgresBarModel() const override;
    Ref<Sprite> Illustration() const override;
    std::string Name() const override;
    std::string Description() const override;
    Ref<IMinigameRewardsUIModel> Rewards() const override;
    Ref<ITicketsTrackerWidgetUIModel> TicketsTracker() const override;
    Ref<IWeekdayEventRewardListWidgetUIModel> WeekdayEventRewardListWidgetModel() const override;

private:
    // Runs once the injected members are set, and fills _rewards from them.
    void OnInject() override;

    Inject<Container> _container;
    Inject<IMinigamesUIService> _uiService;
    Ref<MinigameEventController> _event;
    Ref<IMinigameRewardsUIModel> _rewards;
};

} // namespace game
