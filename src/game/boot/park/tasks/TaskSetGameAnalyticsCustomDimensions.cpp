/*
 * Refreshes the three custom dimensions of the analytics service one after another and completes
 * in the same call, so events sent after this task follow the update.
 */
#include "game/base/kernel/tasks/Task.h"
#include "game/park/analytics/IGameAnalyticsCustomDimensionsService.h"

namespace game {

class TaskSetGameAnalyticsCustomDimensions : public Task {
public:
    static void Describe(Type<TaskSetGameAnalyticsCustomDimensions>& type);

protected:
    void DoStart() override {
        _dimensions->UpdateDimension01();
        _dimensions->UpdateDimension02();
        _dimensions->UpdateDimension03();
        Complete();
    }

private:
    Inject<IGameAnalyticsCustomDimensionsService> _dimensions;
};

DESCRIBE(TaskSetGameAnalyticsCustomDimensions) {
    INJECT(_dimensions);
}

} // namespace game
