#include "game/base/data/screens/SplashScreen.h"
#include "game/base/kernel/scenes/InjectionSystem.h"
#include "game/base/kernel/tasks/Task.h"
#include "game/base/server/Errand.h"
#include "game/base/server/WebCallJsonEngine.h"
#include "game/ui/waiting/WaitingService.h"

namespace game {

namespace {

constexpr double SecondsBetweenChecks = 0.1;
constexpr int ChecksBeforeCover = 10;

} // namespace

/// Lets the calls and errands that are under way finish, and then stops the engine that sends them.
/// On a bad line that can take minutes, in which the park stands still, so the waiting popup covers it.
class TaskStopWebCallEngine : public Task {
public:
    static void Describe(Type<TaskStopWebCallEngine>& type);

private:
    void DoStart() override { StartRoutine(StopWhenIdle()); }
    Routine StopWhenIdle();

    bool IsBusy() const;
    void CoverPark() const;

    Inject<IWebCallEngine> _webEngine;
};

DESCRIBE(TaskStopWebCallEngine) {
    INJECT(_webEngine);
}

Routine TaskStopWebCallEngine::StopWhenIdle() {
    co_await Seconds(SecondsBetweenChecks);
    for (int checks = 1; IsBusy(); ++checks) {
        if (checks == ChecksBeforeCover) {
            CoverPark();
        }
        co_await Seconds(SecondsBetweenChecks);
    }
    _webEngine->Stop();
    Complete();
}

bool TaskStopWebCallEngine::IsBusy() const {
    return !_webEngine->IsLazy() || Errand::IsExchangeUnderWay();
}

void TaskStopWebCallEngine::CoverPark() const {
    const Ref<Container> park = InjectionSystem::CurrentContainer();
    if (park && !Scenes::FindComponent<SplashScreen>()) {
        park->Resolve<WaitingService>()->CoverUntilRestart();
    }
}

} // namespace game
