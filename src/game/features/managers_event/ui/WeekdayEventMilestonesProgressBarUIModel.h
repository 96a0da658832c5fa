/*
 * Holds the models behind the event's progress bar: the bar model creates the goal models, which
 * carry plain values and need no injection.
 */
#pragma once

#include "game/ui/widgets/bars/MilestonesProgressBarWidget.h"

namespace game {

class IWeekdayEventController;
class IWeekdayEventsSystem;

// A snapshot, which does not follow the event's progress after construction.
class WeekdayEventMilestoneUIModel : public IMilestoneUIModel {
public:
    WeekdayEventMilestoneUIModel(int points, bool isReached) : _points(points), _isReached(isReached) {}

    int Points() const override { return _points; }
    bool IsReached() const override { return _isReached; }

private:
    int _points;
    bool _isReached;
};

/// The event's points, and each of its goals once. An event that is not found has neither.
class WeekdayEventMilestonesProgressBarUIModel : public IMilestonesProgressBarUIModel {
public:
    static void Describe(Type<WeekdayEventMilestonesProgressBarUIModel>& type);

    explicit WeekdayEventMilestonesProgressBarUIModel(std::string eventId);
    void OnInject() override;

    List<Ref<IMilestoneUIModel>> Milestones() const override;
    double CurrentPoints() const override;

private:
    Inject<IWeekdayEventsSystem> _weekdayEventsSystem;
    // Empty until `OnInject` runs, and afterwards too if the id finds no event. Both getters check
    // for that.
    Ref<IWeekdayEventController> _event;
    std::string _eventId;
};

} // namespace game
