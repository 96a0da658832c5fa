/*
 * Holds the event's goals and the points gathered so far, and answers how far the player is from
 * them. AddProgress goes through SetProgress, so both ways of changing the points share one path.
 * RealCurrentProgress returns the stored number, while goal checks use CurrentProgress.
 */
#pragma once

#include "game/features/rotating_events/IRotatingEventsProgressSubController.h"

namespace game {

class IRotatingEventsEventListener;

/// Keeps the progress, and tells the events' listener of every change.
class RotatingEventsProgressSubController : public IRotatingEventsProgressSubController {
public:
    /// What a unit of progress is worth in the server's ranking.
    static constexpr float RANKING_PROGRESS_CONVERSOR = 0.000001f;

    static void Describe(Type<RotatingEventsProgressSubController>& type);

    void SetGoals(const List<float>& goals) override;
    void SetProgress(double progress) override;
    void AddProgress(double amount) override { SetProgress(_currentProgress + amount); }

    double RealCurrentProgress() const override { return _currentProgress; }
    // A progress of 5,000,000 ranks as about 5.
    double RankingRealProgress() const override { return _currentProgress * RANKING_PROGRESS_CONVERSOR; }
    double CurrentProgress() const override;
    // Takes the last goal as the highest, so the goals must be in ascending order. Without goals
    // it is 0, and HasReachMaxProgress is true at once.
    double MaxProgress() const override { return _goals.IsEmpty() ? 0 : _goals.Last(); }
    bool HasReachMaxProgress() const override { return MaxProgress() <= CurrentProgress(); }
    float NormalizedProgress() const override;
    double CurrentProgressPercentage() const override;

    double PreviousGoal() const override;
    double NextGoal() const override;
    double NextGoalProgressLeft() const override { return NextGoal() - CurrentProgress(); }
    float CurrentStepPercentage() const override;
    int GetGoalIndex(double goal) const override;

private:
    Inject<IRotatingEventsEventListener> _listener;
    List<double> _goals;
    double _currentProgress = 0;
};

} // namespace game
