#pragma once

#include "game/features/rotating_events/ui/RotatingEventUIModel.h"
#include "game/ui/widgets/bars/MilestonesProgressBarWidget.h"

namespace game {

/// One goal of the event.
class RotatingEventMilestoneUIModel : public IMilestoneUIModel {
public:
    RotatingEventMilestoneUIModel(int points, bool isReached) : _points(points), _isReached(isReached) {}

    int Points() const override { return _points; }
    bool IsReached() const override { return _isReached; }

private:
    int _points;
    bool _isReached;
};

/// The event's goals, and its whole points. It has neither without an event.
class RotatingEventMilestonesProgressBarUIModel : public IMilestonesProgressBarUIModel, public RotatingEventUIModel {
public:
    List<Ref<IMilestoneUIModel>> Milestones() const override;
    double CurrentPoints() const override;
};

// The hub's track runs along the same goals as that of the older menu.
using QuestRotatingEventMilestoneUIModel = RotatingEventMilestoneUIModel;
using QuestRotatingEventMilestonesProgressBarUIModel = RotatingEventMilestonesProgressBarUIModel;

} // namespace game
