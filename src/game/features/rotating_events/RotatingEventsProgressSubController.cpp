/*
 * Keeps an event's progress and goals, and works out how far the player is along the track. Each
 * step between goals has the same share of the whole, however many points it takes. The goals must
 * be in ascending order.
 */
#include "game/features/rotating_events/RotatingEventsProgressSubController.h"

#include "game/features/rotating_events/IRotatingEventsEventListener.h"

namespace game {

DESCRIBE(RotatingEventsProgressSubController) {
    INJECT(_listener);
}

void RotatingEventsProgressSubController::SetGoals(const List<float>& goals) {
    _goals = goals.Select([](float goal) { return static_cast<double>(goal); });
}

void RotatingEventsProgressSubController::SetProgress(double progress) {
    // The raw value is stored and limited only when it is read, so goals that are set later apply
    // to it too.
    _currentProgress = progress;
    _listener->OnProgressAdded(CurrentProgressPercentage());
}

double RotatingEventsProgressSubController::CurrentProgress() const {
    // The goals began as floats, so the progress is rounded the same way. Otherwise 0.1 would fall
    // just short of a goal of 0.1.
    return static_cast<float>(std::max(0.0, std::min(_currentProgress, MaxProgress())));
}

float RotatingEventsProgressSubController::NormalizedProgress() const {
    if (_goals.IsEmpty()) {
        return 0;
    }
    // With goals 10, 30 and 60, a progress of 20 has reached 1 goal and half of the next step: 1.5
    // of 3 gives 0.5. With all reached, the step adds 1 more, which Clamp01 takes off.
    const float steps = static_cast<float>(GetGoalIndex(CurrentProgress())) + CurrentStepPercentage();
    return Clamp01(steps / static_cast<float>(_goals.Count()));
}

double RotatingEventsProgressSubController::CurrentProgressPercentage() const {
    // Rounds up, so the smallest progress already shows as 1.
    return std::ceil(NormalizedProgress() * 100);
}

double RotatingEventsProgressSubController::PreviousGoal() const {
    const int reached = GetGoalIndex(CurrentProgress());
    return reached > 0 ? _goals[reached - 1] : 0;
}

double RotatingEventsProgressSubController::NextGoal() const {
    const int reached = GetGoalIndex(CurrentProgress());
    return _goals.HasIndex(reached) ? _goals[reached] : MaxProgress();
}

float RotatingEventsProgressSubController::CurrentStepPercentage() const {
    const double span = NextGoal() - PreviousGoal();
    // Without a span there is no step left, and the division by 0 is avoided.
    return span > 0 ? static_cast<float>((CurrentProgress() - PreviousGoal()) / span) : 1;
}

int RotatingEventsProgressSubController::GetGoalIndex(double goal) const {
    // A goal that is met exactly counts as reached: 30 gives 2 for goals 10, 30 and 60.
    const int firstAhead = _goals.FindIndex([&](double candidate) { return candidate > goal; });
    return firstAhead < 0 ? _goals.Count() : firstAhead;
}

} // namespace game
