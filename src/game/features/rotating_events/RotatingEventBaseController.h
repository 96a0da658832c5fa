#pragma once

#include "game/features/rotating_events/IRotatingEventsProgressSubController.h"
#include "game/features/rotating_events/IRotatingEventsRewardsSubController.h"
#include "game/features/rotating_events/RotatingEventModel.h"

namespace game {

class IRotatingEventPremiumPassService;
class ITimeProvider;

/// The rotating event that the server has named. By the server's clock it is hidden, announced, running and finished.
class RotatingEventBaseController : public virtual Object {
public:
    static void Describe(Type<RotatingEventBaseController>& type);

    void Initialize(const Ref<RotatingEventModel>& eventModel);
    void Tick(float deltaTime) {}

    /// From the second of the start to the one before the finish.
    bool isActive() const { return timeToStart() <= 0 && timeToFinish() > 0; }

    /// These two hold from the second after.
    bool hasStarted() const { return timeToStart() < 0; }
    bool hasFinished() const { return timeToFinish() < 0; }

    bool shouldShowCountdown() const;

    // In seconds. The first two turn negative.
    int timeToStart() const { return SecondsUntil(model->data->startTimestamp); }
    int timeToFinish() const { return SecondsUntil(model->data->finishTimestamp); }
    int timestampToShow() const { return std::max(isActive() ? timeToFinish() : timeToStart(), 0); }
    int eventDuration() const;

    bool HasPremiumPass() const;

    Ref<RotatingEventModel> model;
    Ref<IRotatingEventsProgressSubController> Progress;
    Ref<IRotatingEventsRewardsSubController> Rewards;
    bool HasTriggeredStartEvent = false;
    bool HasTriggeredEndEvent = false;

private:
    int SecondsUntil(int64_t timestamp) const;

    Inject<Container> _container;
    Inject<ITimeProvider> _timeProvider;
    Inject<IRotatingEventPremiumPassService> _premiumPassService;
};

// The class tells the type.
class ClassicRotatingEventController : public RotatingEventBaseController {};
class QuestRotatingEventController : public RotatingEventBaseController {};

} // namespace game
