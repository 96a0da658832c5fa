#pragma once

#include "game/features/legendary_rides/ui/SpecialRideUIModel.h"

namespace game {

class IQuestRelatedRotatingEventUIService;
class MarketGameStaticModel;
class RotatingEventsService;
class RotatingEventsUIService;

/// How far an event has brought the player and its ride.
class IQuestRotatingEventEndPopupModel : public virtual ISpecialRideUIModel {
public:
    int CurrentVisualLevel() const { return Level(); }

    // The points reached, and those of the last goal.
    virtual int CurrentPoints() const = 0;
    virtual int TotalPoints() const = 0;
};

/// The ride as it stands now, with the points as they were.
class QuestRotatingEventEndPopupModel : public IQuestRotatingEventEndPopupModel, public SpecialRideUIModel {
public:
    QuestRotatingEventEndPopupModel(std::string rideId, double achievedProgress, double totalProgress)
        : SpecialRideUIModel(std::move(rideId)), _achievedProgress(achievedProgress), _totalProgress(totalProgress) {}

    int CurrentPoints() const override;
    int TotalPoints() const override;

private:
    double _achievedProgress;
    double _totalProgress;
};

/// What the older end of an event shows, and what follows it.
class IQuestRotatingEventEndPopupService : public virtual Object {
public:
    /// Of the ended event, else of the current one.
    virtual Ref<IQuestRotatingEventEndPopupModel> GetPopupModel() const = 0;
    virtual void OnEndEventPopupHideCompleted() = 0;
};

/// Sums up the event whose end is being shown.
class QuestRotatingEventEndPopupService : public IQuestRotatingEventEndPopupService {
public:
    static void Describe(Type<QuestRotatingEventEndPopupService>& type);

    Ref<IQuestRotatingEventEndPopupModel> GetPopupModel() const override;

    // Its ranking was settled before it opened.
    void OnEndEventPopupHideCompleted() override;

private:
    Inject<Container> _diContainer;
    Inject<RotatingEventsService> _rotatingEventsService;
    Inject<IQuestRelatedRotatingEventUIService> _eventUIService;
    Inject<MarketGameStaticModel> _tables;
    Inject<RotatingEventsUIService> _rotatingEventsUIService;
};

} // namespace game
