/*
 * Stands between the widgets of a reward list and the event they show. The list model is the way
 * in: it makes one model per reward and one for the bar, which in turn makes its milestones. These
 * models refer to the event and work out their answers on request, except for the milestones,
 * which hold plain values.
 */
#pragma once

#include "game/features/minigames/pirates/ui/MapWidgetUIModel.h"
#include "game/ui/widgets/bars/MilestonesProgressBarWidget.h"

namespace game {

class IRewardInfoWidgetModel;
class IWeekdayEventController;
class IWeekdayEventModel;
class IWeekdayEventRewardStaticModel;

/// One reward of an event, and its goal.
class IWeekdayEventRewardWidgetUIModel : public virtual Object {
public:
    // Each value has a state class of its own in WeekdayEventRewardWidget.h, so a new value needs
    // one there as well.
    enum class eState { NOT_CLAIMED, CLAIMED };

    virtual eState State() const = 0;
    virtual std::string RewardPoints() const = 0;
    virtual List<Ref<IRewardInfoWidgetModel>> CreateMinigamesRewardInfoWidgetModels() const = 0;
};
// Has to name the same values as the enum.
ENUM_NAMES(IWeekdayEventRewardWidgetUIModel::eState, NOT_CLAIMED, CLAIMED);

class WeekdayEventRewardWidgetUIModel : public IWeekdayEventRewardWidgetUIModel {
public:
    static void Describe(Type<WeekdayEventRewardWidgetUIModel>& type);

    WeekdayEventRewardWidgetUIModel(Ref<IWeekdayEventController> event, Ref<IWeekdayEventRewardStaticModel> reward);

    IWeekdayEventRewardWidgetUIModel::eState State() const override;
    std::string RewardPoints() const override;
    List<Ref<IRewardInfoWidgetModel>> CreateMinigamesRewardInfoWidgetModels() const override;

private:
    // Filled by injection, so this model is made through a container, unlike the bar's models,
    // which inject nothing and are made with New.
    Inject<Container> _container;
    Ref<IWeekdayEventController> _event;
    Ref<IWeekdayEventRewardStaticModel> _reward;
};

// A snapshot: whether it is reached is settled by the maker and does not follow later points, so
// progress calls for new milestones.
class MinigameRewardMilestoneUIModel : public IMilestoneUIModel {
public:
    MinigameRewardMilestoneUIModel(int points, bool isReached);

    int Points() const override { return _points; }
    bool IsReached() const override { return _isReached; }

private:
    int _points;
    bool _isReached;
};

/// An event's points along its goals.
class MinigameRewardMilestonesProgressBarUIModel : public IMilestonesProgressBarUIModel {
public:
    explicit MinigameRewardMilestonesProgressBarUIModel(Ref<IWeekdayEventModel> event);

    List<Ref<IMilestoneUIModel>> Milestones() const override;
    // Goals are compared with this double as it is, without rounding: 99.5 would not reach 100.
    double CurrentPoints() const override;

private:
    Ref<IWeekdayEventModel> _event;
};

/// All rewards of an event.
class IWeekdayEventRewardListWidgetUIModel : public virtual Object {
public:
    virtual List<Ref<IWeekdayEventRewardWidgetUIModel>> CreateWeekdayEventRewardWidgetModels() const = 0;
    virtual Ref<IMilestonesProgressBarUIModel> ProgressBarModel() const = 0;
};

class WeekdayEventRewardListWidgetUIModel : public IWeekdayEventRewardListWidgetUIModel {
public:
    static void Describe(Type<WeekdayEventRewardListWidgetUIModel>& type);

    explicit WeekdayEventRewardListWidgetUIModel(Ref<IWeekdayEventController> event);

    List<Ref<IWeekdayEventRewardWidgetUIModel>> CreateWeekdayEventRewardWidgetModels() const override;
    Ref<IMilestonesProgressBarUIModel> ProgressBarModel() const override;

private:
    Inject<Container> _container;
    Ref<IWeekdayEventController> _event;
};

} // namespace game
